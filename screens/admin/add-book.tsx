/*
 * Takes the title, category and text of a book and sends them to the server to be added to the
 * library. The screen holds the three fields and trims them when the button is pressed; add, from
 * useBookAddition, then checks them, fills in a missing category and sends them off. Success
 * brings an alert whose OK button leaves the screen. A failure is reported without leaving, so
 * what was pasted stays in its fields.
 */
import { useState } from "react";
import { Button } from "@/components/ui/button";
import { LabelledInput } from "@/components/ui/labelled-field";
import { ScrollScreen } from "@/components/ui/scroll-screen";
import { Hint } from "@/components/ui/text";
import { useFailureAlert, useNotice } from "@/lib/admin/use-failure-alert";
import { useLeave } from "@/lib/admin/use-leave";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { useSingleCall } from "@/lib/server/use-single-call";
import { showAlert } from "@/platform/alert";

/** The first of the library's own categories. */
const USUAL_CATEGORY = "الهدايات";

export default function AddBookScreen() {
  const { tx } = useTexts();
  const [title, setTitle] = useState("");
  // Starts as a real value and not just as the placeholder, so the category can be left as it is.
  // The placeholder shows the same word once the field is cleared, which is also what add then
  // sends.
  const [category, setCategory] = useState(USUAL_CATEGORY);
  const [text, setText] = useState("");
  const { add, isAdding } = useBookAddition();

  return (
    <ScrollScreen title={tx("Boek toevoegen", "Add book", "إضافة كتاب")}>
      <Hint>
        {tx(
          "Het boek verschijnt direct in de bibliotheek (zonder app-update) en de AI-adviseur maakt er gebruik van. Scheid hoofdstukken met twee lege regels en alinea's met één lege regel.",
          "The book appears in the library immediately (no app update needed) and the AI advisor draws on it. Separate chapters with two blank lines and paragraphs with one.",
          "يظهر الكتاب في المكتبة فورًا (دون تحديث التطبيق) ويستفيد منه المستشار الذكي. افصل الفصول بسطرين فارغين، والفقرات بسطر فارغ.",
        )}
      </Hint>
      <LabelledInput
        label={tx("Boektitel", "Book title", "عنوان الكتاب")}
        placeholder={tx("Bijv.: Het kind en het gebed", "e.g. The child and the prayer", "مثال: الطفل والصلاة")}
        value={title}
        onChangeText={setTitle}
      />
      <LabelledInput
        label={tx("Categorie", "Category", "التصنيف")}
        placeholder={USUAL_CATEGORY}
        value={category}
        onChangeText={setCategory}
      />
      <LabelledInput
        label={tx("Boektekst", "Book text", "نص الكتاب")}
        placeholder={tx("Plak hier de tekst van het boek…", "Paste the book text here…", "الصق نص الكتاب هنا…")}
        value={text}
        onChangeText={setText}
        lines={9}
      />
      <Button
        title={tx("Aan bibliotheek toevoegen", "Add to library", "إضافة إلى المكتبة")}
        busy={isAdding}
        onPress={() => add({ title: title.trim(), category: category.trim(), text: text.trim() })}
      />
    </ScrollScreen>
  );
}

/**
 * Keeps the call and its outcomes apart from the fields: it knows the form through the arguments
 * of add alone, and gives back a busy flag for the button.
 */
function useBookAddition() {
  const { tx } = useTexts();
  const leave = useLeave();
  const notice = useNotice();
  const tellFailure = useFailureAlert();
  const addition = trpc.admin.addBook.useMutation({
    // If the answer leaves the number out, the message says 0 and not "undefined".
    onSuccess: ({ chunksAdded = 0 }) =>
      showAlert(
        tx("Toegevoegd", "Added", "تمت الإضافة"),
        tx(
          `Het boek is aan de bibliotheek toegevoegd; ${chunksAdded} fragmenten zijn opgenomen in de kennis van de AI-adviseur.`,
          `The book was added to the library; ${chunksAdded} passages were added to the AI advisor's knowledge.`,
          `أُضيف الكتاب إلى المكتبة، وأُدرِج ${chunksAdded} مقطعًا في معرفة المستشار الذكي.`,
        ),
        [{ text: tx("OK", "OK", "حسنًا"), onPress: leave }],
      ),
    // The error goes along with the text in three languages, and leave isn't called here.
    onError: (error) => tellFailure(error, NOT_ADDED),
  });
  // Calls go out through send and not through the mutation itself, so that busy belongs to the
  // calls made here.
  const { busy, send } = useSingleCall(addition);

  function add({ title, category, text }: { title: string; category: string; text: string }) {
    // Counts on the caller having trimmed: a title of three spaces arrives empty and stops here,
    // before a call is made. The category isn't checked, as it has a fallback.
    if (!title || !text) return notice(INPUT_MISSING);
    // A cleared field is an empty string and not undefined, hence || where ?? would let it
    // through. A category that was typed in goes out as it is.
    return send({ title_ar: title, category: category || USUAL_CATEGORY, text });
  }
  return { add, isAdding: busy };
}

/**
 * In the order Dutch, English, Arabic, the same as the arguments of tx. With "as const" it is a
 * tuple of exactly three, where a plain array could have any length.
 */
const INPUT_MISSING = [
  "Vul de titel en de tekst van het boek in.",
  "Enter the book's title and text.",
  "أدخل عنوان الكتاب ونصّه.",
] as const;

/**
 * Handed to tellFailure together with the error, in the same order of languages as above.
 */
const NOT_ADDED = [
  "Toevoegen mislukt. Controleer of u bent ingelogd met het eigenaarsaccount.",
  "Could not add. Make sure you're signed in with the owner account.",
  "تعذّرت الإضافة. تأكد أنك مسجّل الدخول بحساب المالك.",
] as const;
