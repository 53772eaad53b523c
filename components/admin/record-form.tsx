import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { FailedNotice } from "@/components/ui/notices";
import type { FieldName } from "@/lib/admin/field-labels";
import type { useRecordForm } from "@/lib/admin/use-record-form";
import { ClashDialog } from "./clash-dialog";

type Props<Form extends object> = PropsWithChildren<{
  record: Pick<
    ReturnType<typeof useRecordForm<unknown, Form>>,
    "form" | "canSave" | "hasFailed" | "readAgain" | "clash" | "choose" | "dismissClash"
  >;
  /** What stands there when the record couldn't be read. */
  failed?: string;
}>;

/** A form that takes nothing before its record is there, and asks when a colleague has changed the same. */
export function RecordForm<Form extends Partial<Record<FieldName, unknown>>>({
  record,
  failed,
  children,
}: Props<Form>) {
  const { form, canSave, hasFailed, readAgain, clash, choose, dismissClash } = record;
  if (hasFailed) return <FailedNotice title={failed} onRetry={readAgain} />;
  return (
    <View pointerEvents={canSave ? "auto" : "none"} style={{ gap: 24, opacity: canSave ? 1 : 0.5 }}>
      {children}
      {clash && <ClashDialog form={form} clash={clash} onChoose={choose} onClose={dismissClash} />}
    </View>
  );
}
