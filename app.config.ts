import { copyFileSync, existsSync, mkdirSync } from "node:fs";
import path from "node:path";
import type { ExpoConfig } from "expo/config";
import { AndroidConfig, withAndroidManifest, withDangerousMod } from "expo/config-plugins";
import { version } from "./package.json";

const green = "#1B4332";

/** "play" hands updates to the store; "github" builds update themselves. */
const distribution = process.env.VELTARI_DISTRIBUTION ?? "play";
const apiBaseUrl = process.env.VELTARI_API_URL;
/** Only such builds let parents see which apps a child uses. */
const childMonitoring = process.env.VELTARI_CHILD_MONITORING === "1";

/** Each release needs a higher number than the one before it. */
const versionCode = version.split(".").reduce((code, part) => code * 1000 + Number(part), 0);

const WRITE_FILES = "android.permission.WRITE_EXTERNAL_STORAGE";

/** Belongs to whoever publishes the app: without it the server's notifications don't reach a phone. */
const googleServicesFile = path.join(__dirname, "google-services.json");

/** By its first name the phone calls the app; the second one stands in the phone's list, where people search for it. */
const widget = (name: string, title: string, targetCellHeight: number, picture: string, minHeight = 180) => ({
  name,
  previewImage: `./assets/images/widgets/${picture}.png` as const,
  label: `Veltari فيلتاري: ${title}`,
  minWidth: "250dp" as const,
  minHeight: `${minHeight}dp` as const,
  targetCellWidth: 4,
  targetCellHeight,
  resizeMode: "horizontal|vertical" as const,
  updatePeriodMillis: 30 * 60_000,
});

const widgets = [
  widget("PrayerWidget", "Gebed / Prayer / الصلاة", 3, "prayer"),
  widget("DhikrWidget", "Dhikr / الذكر", 4, "dhikr"),
  widget("GoalWidget", "Doel / Goal / الهدف", 4, "goal"),
  widget("HijriWidget", "Hijri / التاريخ الهجري", 2, "hijri", 110),
  widget("CombinedWidget", "Alles / All / الشامل", 4, "combined"),
];

const config: ExpoConfig = {
  name: "Veltari",
  slug: "veltari",
  version,
  scheme: "veltari",
  orientation: "portrait",
  icon: "./assets/images/icon.png",
  userInterfaceStyle: "automatic",
  backgroundColor: "#FFFFFF",
  platforms: ["android", "web"],
  android: {
    package: "com.veltari.app",
    versionCode,
    ...(existsSync(googleServicesFile) && { googleServicesFile }),
    adaptiveIcon: { foregroundImage: "./assets/images/adaptive-icon.png", backgroundColor: green },
    permissions: [
      "android.permission.POST_NOTIFICATIONS",
      "android.permission.ACCESS_COARSE_LOCATION",
      "android.permission.ACCESS_FINE_LOCATION",
      "android.permission.VIBRATE",
      "android.permission.REQUEST_IGNORE_BATTERY_OPTIMIZATIONS",
      // The store leaves the last two to the apps of clocks, calendars and calls: there the user is asked for alarms.
      ...(distribution === "github"
        ? [
            "android.permission.REQUEST_INSTALL_PACKAGES",
            "android.permission.USE_FULL_SCREEN_INTENT",
            "android.permission.USE_EXACT_ALARM",
          ]
        : []),
    ],
    // The project's template and some packages ask for these; the app has no use for them.
    blockedPermissions: [
      "android.permission.RECORD_AUDIO",
      "android.permission.ACTIVITY_RECOGNITION",
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.READ_EXTERNAL_STORAGE",
      ...(distribution === "github" ? [] : [WRITE_FILES]),
    ],
    // A family's data goes to its own account and nowhere else, so not into the phone's cloud backup either.
    allowBackup: false,
  },
  web: { bundler: "metro", output: "single", favicon: "./assets/images/favicon.png" },
  plugins: [
    ["expo-router", { root: "./screens" }],
    ["expo-splash-screen", { image: "./assets/images/splash.png", imageWidth: 200, backgroundColor: "#F8FAF9" }],
    ["expo-localization", { supportsRTL: false }],
    ["expo-notifications", { icon: "./assets/images/notification-icon.png", color: green }],
    "expo-secure-store",
    "expo-sqlite",
    ["react-native-android-widget", { widgets }],
  ],
  experiments: { typedRoutes: true, reactCompiler: true },
  extra: {
    distribution,
    releaseFeatures: { childMonitoring },
    apiBaseUrl,
    googleWebClientId: process.env.VELTARI_GOOGLE_WEB_CLIENT_ID,
    googleIosClientId: process.env.VELTARI_GOOGLE_IOS_CLIENT_ID,
    weatherUrl: process.env.VELTARI_WEATHER_URL,
    mapsUrl: process.env.VELTARI_MAPS_URL,
    mapLibraryUrl: process.env.VELTARI_MAP_LIBRARY_URL,
    mapTilesUrl: process.env.VELTARI_MAP_TILES_URL,
    geocoderUrl: process.env.VELTARI_GEOCODER_URL,
    quranUrl: process.env.VELTARI_QURAN_URL,
    quranAudioUrl: process.env.VELTARI_QURAN_AUDIO_URL,
    quranFontUrl: process.env.VELTARI_QURAN_FONT_URL,
    quranPageUrl: process.env.VELTARI_QURAN_PAGE_URL,
  },
};

/** Taking a photo, which only the "github" builds offer, needs the right to write files up to Android 9. */
const withPhotosOnOldPhones = (base: ExpoConfig) =>
  withAndroidManifest(base, (project) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const others = manifest["uses-permission"]?.filter(({ $ }) => $["android:name"] !== WRITE_FILES) ?? [];
    const limited = {
      "android:name": WRITE_FILES,
      "android:maxSdkVersion": "28",
      "tools:replace": "android:maxSdkVersion",
    };
    manifest["uses-permission"] = [...others, { $: limited }];
    return project;
  });

/** The names under which a channel finds its sound among the phone's resources, and their files. */
const CHANNEL_SOUNDS = {
  takbeer_1: "adhan_takbeer_1.mp3",
  takbeer_2: "adhan_takbeer_2.mp3",
  takbeer_3: "adhan_takbeer_3.mp3",
  water_stream: "water_stream.mp3",
  birds_chirp: "birds_chirp.mp3",
  wind_gentle: "wind_gentle.mp3",
  rain_soft: "rain_soft.mp3",
};

const withSounds = (base: ExpoConfig) =>
  withDangerousMod(base, [
    "android",
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const folder = path.join(platformProjectRoot, "app", "src", "main", "res", "raw");
      mkdirSync(folder, { recursive: true });
      for (const [name, file] of Object.entries(CHANNEL_SOUNDS)) {
        copyFileSync(path.join(projectRoot, "assets", "sounds", file), path.join(folder, `${name}.mp3`));
      }
      return project;
    },
  ]);

/**
 * Seeing which apps a child uses takes a right that the user grants in the phone's settings, and the apps' names. The
 * store takes such an app only when it says what it is for.
 */
const withUsageOfApps = (base: ExpoConfig) =>
  withAndroidManifest(base, (project) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    const right = { "android:name": "android.permission.PACKAGE_USAGE_STATS", "tools:ignore": "ProtectedPermissions" };
    manifest["uses-permission"] = [...(manifest["uses-permission"] ?? []), { $: right }];
    const launcher = {
      action: [{ $: { "android:name": "android.intent.action.MAIN" } }],
      category: [{ $: { "android:name": "android.intent.category.LAUNCHER" } }],
    };
    manifest.queries = [...(manifest.queries ?? []), { intent: [launcher] }];
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, "isMonitoringTool", "child_monitoring");
    return project;
  });

/** A release build speaks to a server without encryption, such as the development server, only if it says so. */
const withPlainHttp = (base: ExpoConfig) =>
  withAndroidManifest(base, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:usesCleartextTraffic"] = "true";
    return project;
  });

const sounding = withSounds(config);
const complete = childMonitoring ? withUsageOfApps(sounding) : sounding;
const released = distribution === "github" ? withPhotosOnOldPhones(complete) : complete;

export default apiBaseUrl?.startsWith("http:") ? withPlainHttp(released) : released;
