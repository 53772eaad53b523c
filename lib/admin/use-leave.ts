import { useNavigation } from "expo-router";
import { goBackOr } from "@/lib/navigation/go-back";

/** Goes back once a change has arrived, unless the user has left this screen while the server was slow. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) goBackOr("/admin/panel");
  };
}
