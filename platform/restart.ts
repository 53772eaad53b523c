import { reloadAppAsync } from "expo";
import { TextInput } from "react-native";

/** Starts the app's code anew, as if it had been closed and opened. What stands in a form is gone then. */
export const restartApp = () => reloadAppAsync("The phone has another time zone");

/** Whether the cursor stands in a text field. */
export const isTyping = () => TextInput.State.currentlyFocusedInput() !== null;
