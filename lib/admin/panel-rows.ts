/*
 * Describes the menu of the admin console as plain data, without logic or state: each row ties a
 * route to an icon, a title and a line of explanation. Three rows lead to the same path,
 * `/admin/list`, and differ there only in the `type` of the query string, which tells families,
 * children and specialists apart. The routes of the content editor and the newsletter editor carry
 * no id. `useContentEditor` and `useNewsletterEditor` take a missing `id` for a new record, so
 * these rows start something new instead of opening what exists.
 */
import type { Href } from "expo-router";
import type { GlyphName } from "@/constants/glyphs";
import type { Texts } from "@/lib/i18n/tx";

/**
 * Both texts are required, so a row can't be added without its explanation. They stand in the
 * order Dutch, English, Arabic, and since all three are strings, two that are swapped would still
 * compile. `glyph` has to be a name that `GlyphName` knows, so a new icon must be added there
 * before a row can use it. A route with a parameter is written as one string, query included, as
 * in `/admin/list?type=children`. The list of rows is readonly, so code that wants another order
 * or a selection has to make a copy instead of sorting in place.
 */
type PanelRow = { route: Href; glyph: GlyphName; title: Texts; hint: Texts };

/** The sections of the console, in the order of its menu. */
export const PANEL_ROWS: readonly PanelRow[] = [
  {
    route: "/admin/users",
    glyph: "manage-accounts",
    title: ["Gebruikers & rechten", "Users & permissions", "المستخدمون والصلاحيات"],
    hint: [
      "Pedagogisch begeleider toevoegen, rechten wijzigen",
      "Add an educational specialist, change permissions",
      "إضافة مشرف تربوي، تغيير الصلاحيات",
    ],
  },
  {
    route: "/admin/list?type=families",
    glyph: "family-restroom",
    title: ["Gezinnen", "Families", "العائلات"],
    hint: ["Alle gezinnen en hun gegevens", "All families and their details", "عرض كل العائلات وتفاصيلها"],
  },
  {
    route: "/admin/list?type=children",
    glyph: "child-care",
    title: ["Kinderen", "Children", "الأطفال"],
    hint: ["Alle kinderen", "All children", "عرض كل الأطفال"],
  },
  {
    route: "/admin/list?type=specialists",
    glyph: "badge",
    title: ["Pedagogisch begeleiders", "Educational specialists", "المشرفون التربويّون"],
    hint: ["Alle pedagogisch begeleiders", "All educational specialists", "عرض المشرفين التربويّين"],
  },
  {
    route: "/admin/add-book",
    glyph: "menu-book",
    title: ["Boek toevoegen", "Add a book", "إضافة كتاب"],
    hint: [
      "Verschijnt in de bibliotheek en wordt door de AI gebruikt",
      "Appears in the library and is used by the AI",
      "يظهر في المكتبة ويستفيد منه الذكاء الاصطناعي",
    ],
  },
  {
    route: "/admin/content",
    glyph: "article",
    title: ["Inhoud beheren", "Manage content", "إدارة المحتوى"],
    hint: ["Artikelen, adviezen en begrippen", "Articles, advice and concepts", "المقالات والنصائح والمفاهيم"],
  },
  {
    route: "/admin/content-editor",
    glyph: "post-add",
    title: ["Inhoud direct toevoegen", "Add content directly", "إضافة محتوى مباشرةً"],
    hint: [
      "Direct formulier voor een artikel, hadith, dua of advies",
      "Direct form for an article, hadith, dua or advice",
      "نموذج مباشر لإضافة مقالة أو حديث أو دعاء أو نصيحة",
    ],
  },
  {
    route: "/admin/article-generator",
    glyph: "auto-awesome",
    title: ["Artikelen genereren met AI", "Generate articles with AI", "توليد المقالات بالذكاء الاصطناعي"],
    hint: [
      "Een nieuw artikel maken met AI op basis van bronmateriaal",
      "Create a new article with AI from source material",
      "إنشاء مقالة جديدة بمساعدة الذكاء الاصطناعي من محتوى مصدر",
    ],
  },
  {
    route: "/admin/broadcast",
    glyph: "campaign",
    title: ["Groepsbericht", "Broadcast", "رسالة جماعية"],
    hint: [
      "Melding aan alle gebruikers of een groep",
      "Notification to all users or a group",
      "إشعار لكل المستخدمين أو نوع منهم",
    ],
  },
  {
    route: "/admin/email",
    glyph: "mail",
    title: ["E-mail nieuwsbrief", "Email digest", "البريد"],
    hint: [
      "Wekelijkse artikelnieuwsbrief per e-mail",
      "Weekly article digest by email",
      "نشرة المقالات الأسبوعية عبر البريد الإلكتروني",
    ],
  },
  {
    route: "/admin/newsletter-editor",
    glyph: "auto-stories",
    title: ["Interactieve nieuwsbrief", "Interactive newsletter", "النشرة الإخبارية التفاعلية"],
    hint: [
      "Nieuwsbrieven met interactieve onderdelen zoals een peiling of quiz",
      "Newsletters with interactive elements such as a poll or quiz",
      "إنشاء نشرات بعناصر تفاعلية كاستطلاع أو اختبار",
    ],
  },
  {
    route: "/admin/feedback",
    glyph: "feedback",
    title: ["Berichten & suggesties", "Messages & suggestions", "الرسائل والاقتراحات"],
    hint: [
      "Contactberichten en suggesties uit de app en de website",
      "Contact messages and suggestions from the app and website",
      "رسائل التواصل والاقتراحات من التطبيق والموقع",
    ],
  },
  {
    route: "/admin/site-analytics",
    glyph: "insights",
    title: ["Websitebezoekers", "Site visitors", "زوّار الموقع"],
    hint: [
      "Aantal bezoekers, landen, steden, talen en meestgelezen artikelen",
      "Visitor count, countries, cities, languages and most-read articles",
      "عدد الزوّار، الدول والمدن واللغات، وأكثر المقالات قراءة",
    ],
  },
];
