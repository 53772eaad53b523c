/*
 * Sorts titles into the widget's contexts and stores the adhkar last read as one record; a failed
 * write is dropped, so the caller never sees it.
 */
import { writeRecord } from "@/lib/store/records";

export type WidgetDhikr = { text: string; source?: string; reward?: string; context?: string };

/** The occasions between which the dhikr widget tells. */
export type DhikrContext = "أذكار_الصباح" | "أذكار_المساء" | "أذكار_النوم" | "أذكار_بعد_الصلاة" | "أذكار_عامة";

const contextOfTitle: Record<string, DhikrContext> = {
  "أذكار الصباح": "أذكار_الصباح",
  "أذكار الاستيقاظ": "أذكار_الصباح",
  "أذكار المساء": "أذكار_المساء",
  "أذكار النوم": "أذكار_النوم",
  "أذكار بعد الصلاة": "أذكار_بعد_الصلاة",
  "دعاء دخول المسجد": "أذكار_بعد_الصلاة",
  "دعاء الخروج من المسجد": "أذكار_بعد_الصلاة",
};

/**
 * Titles must match exactly; others become general. Only own keys count, or "constructor" would
 * yield a function that every object inherits.
 */
export const mapDbContextToWidgetContext = (title: string): DhikrContext =>
  Object.hasOwn(contextOfTitle, title) ? contextOfTitle[title] : "أذكار_عامة";

/** The adhkar that were read last. */
export const cacheDhikrForWidget = (items: WidgetDhikr[], context: DhikrContext): Promise<void> =>
  writeRecord("@widget_dhikr_cache", { items, context, cachedAt: Date.now() }).catch(() => {});
