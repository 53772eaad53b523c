/*
 * Shows one published item with its text, a button for its media and its files.
 * ContentDetailScreen reads the id from the route and asks for the item; as long as there is none,
 * NoAnswer takes the place of the page. ItemPage then picks the best translation and shows only
 * the parts the item has. Media and files are both opened through the same small helper, which
 * swallows a failed attempt.
 */
import { useLocalSearchParams } from "expo-router";
import { BackLine } from "@/components/ui/back-line";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { IconTile, ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Text } from "@/components/ui/text";
import { NoAnswer } from "@/components/ui/with-answer";
import { categoryName, typeIcon } from "@/lib/content/kinds";
import { useCmsItem } from "@/lib/content/use-content";
import { stripHtml } from "@/lib/i18n/plain-text";
import { useTexts } from "@/lib/i18n/use-texts";
import { openLink } from "@/platform/links";

/**
 * Both types are derived from the hook's answer, with the absent cases removed, so a change in
 * that answer shows up here at compile time.
 */
type Item = NonNullable<ReturnType<typeof useCmsItem>["item"]>;
type File = NonNullable<Item["files"]>[number];

/**
 * Looked up by fileType. A type without an entry gets the folder icon in FileRow.
 */
const FILE_ICONS: Record<string, string> = { pdf: "📄", word: "📝", excel: "📊" };
/**
 * Arabic has no entry: ItemPage uses its name for each code not found here. A further language
 * therefore has to be added to this table, or it is listed as Arabic.
 */
const LANGUAGE_NAMES: Record<string, string> = { nl: "Nederlands", en: "English" };

/** An address that the phone can't open changes nothing. */
const open = (address: string) => openLink(address).catch(() => {});

/** An article, video or other item that the service publishes. */
export default function ContentDetailScreen() {
  const { id = "0" } = useLocalSearchParams<{ id: string }>();
  const { tx } = useTexts();
  // Route parameters are strings and the query takes a number, so "12" becomes 12. A missing id
  // becomes 0 through the default above.
  const content = useCmsItem(Number.parseInt(id, 10));
  // Tested before anything else, so an item that is present is shown whatever else the query
  // reports.
  if (content.item) return <ItemPage item={content.item} />;
  return (
    <ScreenContainer>
      <ScreenScroll centered>
        <NoAnswer
          of={content}
          empty={<Text align="center">{tx("Content niet gevonden", "Content not found", "المحتوى غير موجود")}</Text>}
        />
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * The defaults apply when translations or files are undefined, so the code below can search, map
 * and count without further tests.
 */
function ItemPage({ item: { contentType, category, translations = [], mediaUrl, files = [] } }: { item: Item }) {
  const { tx, language } = useTexts();
  const inLanguage = (wanted: string) => translations.find((translation) => translation.language === wanted);
  // Tries the app's language, then Dutch, then whatever comes first. With translations in nl and
  // ar and the app in English, the Dutch one is shown. Without any translation text is undefined,
  // hence the text?. below: the title is then empty, and summary and body are left out.
  const text = inLanguage(language) ?? inLanguage("nl") ?? translations[0];
  // Only the label depends on the type; the button itself appears for any item with a mediaUrl and
  // opens that address.
  const openTitle =
    contentType === "video"
      ? tx("Video bekijken", "Watch Video", "شاهد الفيديو")
      : contentType === "audio"
        ? tx("Luisteren", "Listen", "استمع")
        : tx("Link openen", "Open Link", "فتح الرابط");
  // Shown only when there is more than one translation, since a single one offers no choice to
  // mention.
  const languages = translations.map((translation) => LANGUAGE_NAMES[translation.language] ?? "العربية").join(", ");

  return (
    <ScreenContainer>
      <ScreenScroll>
        <BackLine />
        <Row>
          <IconTile emoji={typeIcon(contentType)} size={48} />
          {category && <StatusBadge title={categoryName(category, language)} tone="primary" />}
        </Row>
        <Text size="title">{text?.title ?? ""}</Text>
        {text?.summary && <Text tone="muted">{text.summary}</Text>}
        {mediaUrl && <Button title={openTitle} onPress={() => open(mediaUrl)} />}
        {text?.body && (
          <Card>
            <Text style={{ lineHeight: 28 }}>{stripHtml(text.body)}</Text>
          </Card>
        )}
        {files.length > 0 && <SectionTitle title={tx("Bestanden", "Files", "الملفات")} />}
        {files.map((file) => (
          <FileRow key={file.id} file={file} />
        ))}
        {translations.length > 1 && (
          <Card>
            <Text size="small">{`${tx("Beschikbaar in:", "Available in:", "متاح باللغات:")} ${languages}`}</Text>
          </Card>
        )}
      </ScreenScroll>
    </ScreenContainer>
  );
}

/**
 * An arrow function in a const, unlike the components above, and still usable in ItemPage because
 * that runs only after the module has loaded. The hint is upper-cased as a whole: language "nl"
 * and type "pdf" give "NL - PDF". Without a fileUrl the row gets no onPress.
 */
const FileRow = ({ file: { fileType, fileUrl, fileName, language } }: { file: File }) => (
  <ListRow
    emoji={FILE_ICONS[fileType] ?? "📁"}
    title={fileName}
    hint={`${language} - ${fileType}`.toUpperCase()}
    onPress={fileUrl ? () => open(fileUrl) : undefined}
  />
);
