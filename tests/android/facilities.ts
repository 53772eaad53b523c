import { METRICS } from "./display";

export type Stores = { items: Record<string, string>; secrets: Record<string, string> };

export type Fetch = (address: string, options?: RequestInit) => Promise<Response>;

type Given = Stores & {
  /** app.config.ts as the build leaves it in the package. */
  config: object;
  fetch: Fetch;
  /** Whether the user looks at the app, or the phone has started it for a widget or a notification. */
  isOpen: boolean;
  onWidgetDrawn: (drawing: object) => void;
  onTaskDone: (id: number) => void;
  /** What the user lets the app do about notifications. */
  rights: { granted: boolean };
  planned: Map<string, PlannedNotification>;
};

export type PlannedNotification = { identifier: string; content: { dataString?: string }; trigger: unknown };

type Module = Record<string, unknown>;

const WINDOW = { width: 1080, height: 2400, scale: 2.625, fontScale: 1, densityDpi: 420 };

/**
 * The phone's facilities by the names that their packages ask for. Whatever isn't named here is there too, and does
 * nothing: name what the app needs an answer from.
 */
export function createFacilities(given: Given) {
  return { modules: reactNativeModules(given), expo: expoModules(given) };
}

function reactNativeModules({ isOpen, onWidgetDrawn, onTaskDone }: Given): Record<string, Module> {
  const constants = (values: object) => ({ getConstants: () => values });
  const state = isOpen ? "active" : "background";
  return {
    AppState: {
      ...constants({ initialAppState: state }),
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: state }),
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: (tell: (isOn: boolean) => void) => tell(false),
      isTouchExplorationEnabled: (tell: (isOn: boolean) => void) => tell(false),
      isAccessibilityServiceEnabled: (tell: (isOn: boolean) => void) => tell(false),
    },
    AndroidWidget: {
      getWidgetInfo: async (widgetName: string) => [{ widgetName, widgetId: 7, width: 320, height: 200 }],
      drawWidgetById: onWidgetDrawn,
    },
    Appearance: { getColorScheme: () => "light" },
    DeviceInfo: constants({
      isEdgeToEdge: true,
      Dimensions: { windowPhysicalPixels: WINDOW, screenPhysicalPixels: WINDOW },
    }),
    HeadlessJsTaskSupport: { notifyTaskFinished: onTaskDone },
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: "nl_NL" }),
    IntentAndroid: { getInitialURL: async () => null, openURL: async () => true, canOpenURL: async () => true },
    NativeMicrotasksCxx: { queueMicrotask },
    NotifeeApiModule: {
      ...constants({ ANDROID_API_LEVEL: 34 }),
      getNotificationSettings: async () => ({ authorizationStatus: 1, android: { alarm: 1 } }),
      getTriggerNotificationIds: async () => [],
      getInitialNotification: async () => null,
    },
    PlatformConstants: constants({
      Version: 34,
      Release: "14",
      uiMode: "normal",
      reactNativeVersion: { major: 0, minor: 0, patch: 0, prerelease: null },
    }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: METRICS }),
    SourceCode: constants({ scriptURL: "assets://index.android.bundle" }),
    StatusBarManager: constants({ HEIGHT: METRICS.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    VolumeManager: { checkDndAccess: async () => true, getRingerMode: async () => 2 },
  };
}

export class EventEmitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount() {
    return 0;
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}

function expoModules({ items, secrets, config, fetch, rights, planned }: Given): Record<string, Module> {
  // A phone that has asked nobody yet says no, too.
  const answer = () => ({ status: rights.granted ? "granted" : "denied", canAskAgain: true, ...rights });
  return {
    UsageStats: { isPermissionGranted: () => true, getDailyUsage: async () => [] },
    ExpoApplication: {
      applicationId: "com.veltari.app",
      nativeApplicationVersion: "1.0.0",
      nativeBuildVersion: "1000000",
    },
    ExpoDevice: { isDevice: true },
    ExpoFetchModule: { NativeResponse, NativeRequest: requestsBy(fetch) },
    ExpoFontLoader: { getLoadedFonts: () => ["material"], isLoaded: () => true },
    ExpoLocalization: {
      getLocales: () => [{ languageCode: "nl", languageTag: "nl-NL" }],
      getCalendars: () => [{}],
    },
    ExpoNotificationChannelManager: {
      setNotificationChannelAsync: async (id: string) => ({ id }),
      getNotificationChannelAsync: async () => ({ importance: 5 }),
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => answer(),
      async requestPermissionsAsync() {
        rights.granted = true;
        return answer();
      },
    },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: async () => [] },
    ExpoNotificationScheduler: {
      async scheduleNotificationAsync(identifier: string, content: { data?: unknown }, trigger: unknown) {
        const { data, ...shown } = content;
        planned.set(identifier, {
          identifier,
          trigger,
          content: { ...shown, dataString: JSON.stringify(data ?? null) },
        });
        return identifier;
      },
      cancelScheduledNotificationAsync: async (identifier: string) => void planned.delete(identifier),
      getAllScheduledNotificationsAsync: async () => [...planned.values()],
    },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets[key] ?? null,
      async setValueWithKeyAsync(value: string, key: string) {
        secrets[key] = value;
      },
      async deleteValueWithKeyAsync(key: string) {
        delete secrets[key];
      },
    },
    ExpoSQLite: { defaultDatabaseDirectory: "/data", ...databaseOf(items) },
    ExpoTaskManager: { EVENT_NAME: "TaskManager.executeTask", getRegisteredTasksAsync: async () => [] },
    ExponentConstants: { manifest: JSON.stringify(config), executionEnvironment: "bare", statusBarHeight: 40 },
    FileSystem: {
      documentDirectory: "file:///data/files/",
      cacheDirectory: "file:///data/cache/",
      FileSystemFile: class extends PhoneFile {
        text = async () => "";
      },
      FileSystemDirectory: class extends PhoneFile {
        listAsRecords = () => [];
      },
    },
  };
}

/** No file lasts on this phone. */
class PhoneFile extends SharedObject {
  exists = false;
  constructor(readonly uri: string) {
    super();
  }
  validatePath() {}
  create() {}
  delete() {}
  write() {}
}

/** The key-value store's own statements, on a plain object. */
function databaseOf(items: Record<string, string>) {
  function run(sql: string, [key, value]: string[]): { columns: string[]; rows: unknown[][] } {
    if (sql.startsWith("SELECT value")) return { columns: ["value"], rows: key in items ? [[items[key]]] : [] };
    if (sql.startsWith("SELECT key")) return { columns: ["key"], rows: Object.keys(items).map((each) => [each]) };
    if (sql.startsWith("INSERT INTO storage")) items[key] = value;
    else if (sql.startsWith("DELETE FROM storage WHERE")) delete items[key];
    else if (sql.includes("user_version")) return { columns: ["user_version"], rows: [[1]] };
    else throw new Error(`The phone's store doesn't know "${sql}".`);
    return { columns: [], rows: [] };
  }

  class NativeStatement extends SharedObject {
    sql = "";
    answer: ReturnType<typeof run> = { columns: [], rows: [] };
    async runAsync(_database: unknown, parameters: Record<string, string> = {}) {
      this.answer = run(this.sql, Object.values(parameters));
      return { lastInsertRowId: 0, changes: 1, firstRowValues: this.answer.rows[0] ?? [] };
    }
    getColumnNamesAsync = async () => this.answer.columns;
    getAllAsync = async () => this.answer.rows.slice(1);
    stepAsync = async () => null;
    async resetAsync() {}
    async finalizeAsync() {}
  }

  class NativeDatabase extends SharedObject {
    async initAsync() {}
    async prepareAsync(statement: NativeStatement, sql: string) {
      statement.sql = sql;
    }
    async execAsync() {}
    async closeAsync() {}
  }

  return { NativeStatement, NativeDatabase };
}

class NativeResponse extends SharedObject {
  answer?: Response;
  body = new ArrayBuffer(0);
  bodyUsed = false;
  redirected = false;
  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])];
  }
  get status() {
    return this.answer?.status ?? -1;
  }
  get statusText() {
    return this.answer?.statusText ?? "";
  }
  get url() {
    return this.answer?.url ?? "";
  }
  text = async () => new TextDecoder().decode(this.body);
  arrayBuffer = async () => this.body;
}

function requestsBy(fetch: Fetch) {
  return class NativeRequest extends SharedObject {
    constructor(readonly response: NativeResponse) {
      super();
    }
    cancel() {}
    async start(
      address: string,
      { method, headers }: { method: string; headers: [string, string][] },
      body?: Uint8Array,
    ) {
      const answer = await fetch(address, { method, headers, body: body && Buffer.from(body) });
      this.response.body = await answer.arrayBuffer();
      this.response.answer = answer;
    }
  };
}
