import { BackHandler } from "react-native";

/** Listens to the phone's back button; a listener that answers false leaves the press to the platform. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener("hardwareBackPress", listener);
  return () => subscription.remove();
}
