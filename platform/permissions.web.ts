import { showAlert } from "./alert.web";
import { pageStorage } from "./page-storage";
import type { Permission, PermissionStatus } from "./permissions";

export type { Permission, PermissionStatus };

/** These two the user grants on a page of the phone's settings only. */
export type Right = Permission | "do-not-disturb" | "alarms";

/** "never" is a refusal for good: the phone no longer asks. */
export type Answer = "granted" | "denied" | "never";

// A browser has no such rights; its twin keeps the user's answers. In a page they outlive a reload and can be set by hand:
// localStorage["veltari-permission:location"] = "never"
const PREFIX = "veltari-permission:";

const answerTo = (right: Right) => pageStorage.getItem(PREFIX + right);

/** Answers in the user's place, also in tests; null forgets the answer. */
export function answerPermission(right: Right, answer: Answer | null) {
  if (answer === null) pageStorage.removeItem(PREFIX + right);
  else pageStorage.setItem(PREFIX + right, answer);
}

export async function getPermission(permission: Permission): Promise<PermissionStatus> {
  const answer = answerTo(permission);
  return answer === null || answer === "granted" ? (answer ?? "undetermined") : "denied";
}

export async function requestPermission(permission: Permission): Promise<PermissionStatus> {
  const known = answerTo(permission);
  if (known !== "granted" && known !== "never") {
    const answers: Record<string, Answer> = { Allow: "granted", "Don't allow": "denied", Never: "never" };
    const answer = await ask(`Allow Veltari to use ${permission}?`, Object.keys(answers));
    answerPermission(permission, answers[answer]);
  }
  return getPermission(permission);
}

export const isRefusedForGood = async (permission: Permission) => answerTo(permission) === "never";

export const hasDoNotDisturbAccess = async () => answerTo("do-not-disturb") === "granted";
export const getAlarmSetting = async (): Promise<number> => (answerTo("alarms") === "granted" ? 1 : 0);
export const openAlarmSettings = () => openSettingsPage("alarms & reminders", ["alarms"]);
export const openAppSettings = () => openSettingsPage("app info", ["location", "notifications", "camera", "motion"]);

/** A page of the phone's settings, on which the user turns one right on or off and returns. */
export async function openSettingsPage(name: string, rights: Right[]) {
  const switches = Object.fromEntries(
    rights.map((right) => {
      const granted = answerTo(right) === "granted";
      return [`Turn ${granted ? "off" : "on"} ${right}`, () => answerPermission(right, granted ? "denied" : "granted")];
    }),
  );
  const chosen = await ask(`Phone settings: ${name}`, [...Object.keys(switches), "Back"]);
  switches[chosen]?.();
}

const ask = (title: string, answers: string[]) =>
  new Promise<string>((resolve) =>
    showAlert(
      title,
      undefined,
      answers.map((text) => ({ text, onPress: () => resolve(text) })),
    ),
  );
