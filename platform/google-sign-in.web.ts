import { showAlert } from "./alert.web";

// The phone's Google service has no twin in a browser. These test identities stand in for its accounts;
// only the development server accepts their tokens.
const identities = [
  { name: "Maryam Test", email: "maryam@example.com" },
  { name: "Yusuf Test", email: "yusuf@example.com" },
];

export function configureGoogle() {}
export async function checkPlayServices() {}
export async function forgetGoogleAccount() {}

export const chooseGoogleAccount = () =>
  new Promise<{ idToken: string | null } | null>((resolve) =>
    showAlert("Google", "Test accounts", [
      ...identities.map(({ name, email }) => ({
        text: `${name} (${email})`,
        onPress: () => resolve({ idToken: `test-google:${email}:${name}` }),
      })),
      { text: "✕", onPress: () => resolve(null) },
    ]),
  );
