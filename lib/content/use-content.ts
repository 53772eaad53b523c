import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { appSectionOf, type ContentType } from "./kinds";

/** What the service publishes for a section of the app; of every type, unless one is told. */
export function useCmsContent(section: string, contentType?: ContentType, limit = 50) {
  const { language } = useTexts();
  const query = trpc.content.getBySection.useQuery({ appSection: appSectionOf(section), language, contentType, limit });
  return { ...query, items: query.data };
}

export function useCmsItem(id: number) {
  const query = trpc.content.getCmsItem.useQuery({ id }, { enabled: id > 0 });
  return { ...query, item: query.data ?? undefined };
}
