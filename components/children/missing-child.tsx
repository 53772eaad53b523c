import { EmptyNotice } from "@/components/ui/notices";
import { useTexts } from "@/lib/i18n/use-texts";

/** Stands in place of a child that isn't there, as after an old link. */
export function MissingChild() {
  const { tx } = useTexts();
  return (
    <EmptyNotice glyph="child-care" title={tx("Kind niet gevonden", "Child not found", "لم يتم العثور على الطفل")} />
  );
}
