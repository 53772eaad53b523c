/** A page does nothing while it is closed. Its twin keeps what a phone would run, so that tests can. */
export const scheduler = {
  tasks: new Map<string, () => Promise<boolean>>(),
  /** Minutes between two runs, by the task's name. */
  registered: new Map<string, number>(),
  callsDaily: false,
};

export function defineBackgroundTask(name: string, run: () => Promise<boolean>) {
  scheduler.tasks.set(name, run);
}

export async function registerBackgroundTask(name: string, minutes: number) {
  scheduler.registered.set(name, minutes);
}

export async function unregisterBackgroundTask(name: string) {
  scheduler.registered.delete(name);
}

export const isBackgroundTaskRegistered = async (name: string) => scheduler.registered.has(name);

export async function callDaily() {
  scheduler.callsDaily = true;
}
