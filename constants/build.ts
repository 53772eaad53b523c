import * as Application from "expo-application";
import Constants from "expo-constants";

const build = Constants.expoConfig;
const extra = build?.extra ?? {};

/** The version name of the installed package; a page has none, so there the build's own counts. */
export const INSTALLED_VERSION: string = Application.nativeApplicationVersion ?? build?.version ?? "0.0.0";

/** Where this build gets its updates: from the app store, or from our own server. */
export const DISTRIBUTION_CHANNEL: "github" | "play" = extra.distribution === "github" ? "github" : "play";

export const CHILD_MONITORING_ENABLED: boolean = extra.releaseFeatures?.childMonitoring === true;

export const APP_PACKAGE = "com.veltari.app";
export const WEBSITE_URL = "https://veltari.com";
/** Followed by a phone number, it opens a chat with it. */
export const CLICK_TO_CHAT_URL = "https://wa.me";

const googleClient = (id: string) => `${id}.apps.googleusercontent.com`;

export const GOOGLE_WEB_CLIENT_ID: string =
  extra.googleWebClientId || googleClient("731904268150-t4kwq8zp2mxv6nd0rb3yhc9sjfe1lgua");
export const GOOGLE_IOS_CLIENT_ID: string =
  extra.googleIosClientId || googleClient("731904268150-w9fe2nq5xkd0hz7pt3bvm8ly1rcsa6jo");

/** The support number of the build itself; the server's own goes before it. */
export const SUPPORT_WHATSAPP = "";

/** Dummies: whoever publishes the app puts the beneficiary's own here. No such account exists. */
export const DONATE_URL = "https://example.org/donate";
export const BUNQ_URL = "https://bunq.example.org/veltari";
export const BANK_TRANSFER_DETAILS = {
  beneficiary: "VOORBEELD / EXAMPLE",
  iban: "NL00 TEST 0000 0000 00",
  swift: "TESTNL00",
};
