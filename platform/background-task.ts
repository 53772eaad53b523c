import { requireOptionalNativeModule } from "expo";
import * as BackgroundTask from "expo-background-task";
import * as TaskManager from "expo-task-manager";

const { Success, Failed } = BackgroundTask.BackgroundTaskResult;

/**
 * Names what the phone may run while the app is closed; false tells it that the work failed. To be called when the app's
 * code starts: the phone may start it for this alone.
 */
export const defineBackgroundTask = (name: string, run: () => Promise<boolean>) =>
  TaskManager.defineTask(name, async () => ((await run()) ? Success : Failed));

/** Runs the task again and again, at least so many minutes apart, also after a restart of the phone. */
export const registerBackgroundTask = (name: string, minutes: number) =>
  BackgroundTask.registerTaskAsync(name, { minimumInterval: minutes });

export const unregisterBackgroundTask = (name: string) => BackgroundTask.unregisterTaskAsync(name);
export const isBackgroundTaskRegistered = (name: string) => TaskManager.isTaskRegisteredAsync(name);

const caller = requireOptionalNativeModule<{ callDaily: () => Promise<void> }>("DailyCall");

/**
 * The tasks above wait for a connection. From now on the phone also calls the app once a day without one, as if a widget
 * had to be drawn, and whenever its clock is set.
 */
export const callDaily = async () => caller?.callDaily();
