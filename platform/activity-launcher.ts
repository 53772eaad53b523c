import { type IntentLauncherParams, startActivityAsync } from "expo-intent-launcher";

export type ActivityOptions = Pick<IntentLauncherParams, "data" | "type" | "flags" | "extra">;

/** Starts an activity of the phone, such as a page of its settings, and waits until the user returns. */
export async function startActivity(action: string, options?: ActivityOptions) {
  await startActivityAsync(action, options);
}
