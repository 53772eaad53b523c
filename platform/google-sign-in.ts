import { GoogleSignin } from "@react-native-google-signin/google-signin";

export type GoogleClients = { webClientId: string; iosClientId?: string };

export const configureGoogle = (clients: GoogleClients) => GoogleSignin.configure({ ...clients, offlineAccess: false });

/** Fails when the phone lacks Google Play services, after offering to update them. */
export async function checkPlayServices() {
  await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
}

export async function forgetGoogleAccount() {
  await GoogleSignin.signOut();
}

/** Shows the account chooser; null when the user closes it. */
export async function chooseGoogleAccount(): Promise<{ idToken: string | null } | null> {
  const answer = await GoogleSignin.signIn();
  return answer.type === "success" ? { idToken: answer.data.idToken } : null;
}
