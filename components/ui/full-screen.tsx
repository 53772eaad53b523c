import type { ReactNode } from "react";
import { Modal } from "react-native";
import { TabsBelow } from "@/lib/navigation/tabs-below";
import { useOwnBack } from "@/lib/navigation/use-own-back";
import { ThemeVariables } from "@/lib/theme/theme-provider";
import { DirectedView } from "./directed-view";

type Props = {
  visible: boolean;
  /** The phone's back button. Without it the screen closes by its own controls alone. */
  onBack?: () => void;
  children: ReactNode;
};

/** A task that takes the whole screen for a while. */
export function FullScreen({ visible, onBack, children }: Props) {
  // A phone's modal hears the button itself, a browser's doesn't.
  useOwnBack(visible, () => onBack?.());
  return (
    <Modal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
    >
      <ThemeVariables>
        <DirectedView>
          <TabsBelow value={false}>{children}</TabsBelow>
        </DirectedView>
      </ThemeVariables>
    </Modal>
  );
}
