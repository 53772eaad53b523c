import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { easeOut } from "@/constants/motion";
import { useColors } from "@/lib/theme/theme-provider";
import { type CSSStyle, MovingView } from "@/platform/moving-view";
import { SheetHeader } from "./bottom-sheet";
import { Overlay } from "./overlay";
import { Row } from "./row";

type Props = {
  visible: boolean;
  /** Asked for by the cross, the dimmed screen behind and the back button. */
  onClose: () => void;
  title?: string;
  /** Buttons that stay in sight below what scrolls; they share the line while there is room. */
  actions?: ReactNode;
  /** Instead of the scheme's own background. */
  background?: string;
  children?: ReactNode;
};

/** A question, short form or something to read, in the middle of the screen. `useDialog` keeps whether it is open. */
export function Dialog({ visible, onClose, title, actions, background, children }: Props) {
  const colors = useColors();
  const look = { backgroundColor: background ?? colors.background, borderColor: colors.border };
  return (
    <Overlay place="middle" title={title} visible={visible} onBack={onClose} onTapOutside={onClose}>
      <MovingView style={[styles.dialog, look, appear]}>
        <SheetHeader title={title} onClose={onClose} />
        <ScrollView style={styles.body} contentContainerStyle={{ gap: 12 }} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        {actions && <Actions>{actions}</Actions>}
      </MovingView>
    </Overlay>
  );
}

/** As wide as the dialog together; with large letters each has a line of its own. */
function Actions({ children }: PropsWithChildren) {
  const isGroup = isValidElement<PropsWithChildren>(children) && children.type === Fragment;
  return (
    <Row gap={8} wrap align="stretch">
      {Children.map(
        isGroup ? children.props.children : children,
        (action) => action && <View style={styles.action}>{action}</View>,
      )}
    </Row>
  );
}

const appear: CSSStyle<ViewStyle> = {
  animationName: { from: { transform: [{ scale: 0.94 }] }, to: { transform: [{ scale: 1 }] } },
  animationDuration: 200,
  animationTimingFunction: easeOut,
};

const styles = StyleSheet.create({
  dialog: {
    width: "100%",
    maxWidth: 440,
    maxHeight: "100%",
    alignSelf: "center",
    gap: 12,
    paddingTop: 12,
    paddingBottom: 20,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 24,
  },
  body: { flexGrow: 0, flexShrink: 1 },
  action: { flexGrow: 1, maxWidth: "100%" },
});
