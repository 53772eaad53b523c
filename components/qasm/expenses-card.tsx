/*
 * Lets the user note an expense for one wife and lists the total for each. The unfinished entry
 * lives in local state, while noted expenses belong to the rotation and are changed through act.
 * The totals are worked out anew on each render, so they follow the rotation by themselves.
 */
import { useState } from "react";
import { View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Chip } from "@/components/ui/chip";
import { InputBox } from "@/components/ui/input-box";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatAmount, readAmount } from "@/lib/qasm/amounts";
import { addExpense, expenseTotalsByWife } from "@/lib/qasm/rotation";
import { showAlert } from "@/platform/alert";
import type { RotationProps } from "./rotation-props";

/** What he spends on each of them. */
export function ExpensesCard({ rotation, nameOf, act }: RotationProps) {
  const { tx } = useTexts();
  // Stays set after an expense is added, so that several can be noted for the same wife in a row.
  const [wifeId, setWifeId] = useState<number | null>(null);
  const [amount, setAmount] = useState("");
  const [note, setNote] = useState("");
  const wives = rotation.wives.filter(({ active }) => active);
  // Undefined before a choice, and also when the chosen wife is no longer active; the button is
  // then disabled and add stops at once.
  const chosen = wives.find(({ id }) => id === wifeId);
  // Sorted by wife id, so that rows don't change places when amounts do.
  const totals = [...expenseTotalsByWife(rotation)].sort(([one], [other]) => one - other);

  function add() {
    if (!chosen) return;
    const given = readAmount(amount);
    // The fields keep their text here, so a typing mistake can be corrected. "much" ends up here,
    // while "8,75" is read as an amount.
    if (given === null) return showAlert(tx("Ongeldig bedrag", "Invalid amount", "مبلغ غير صالح"));
    const expense = { wifeId: chosen.id, amount: given, note: note.trim() };
    // The fields are emptied inside the work, so a quick second tap that act passes over doesn't
    // touch them. The expense was built before that and keeps its values.
    act("expense", (state) => {
      setAmount("");
      setNote("");
      return addExpense(state, expense);
    });
  }

  const [amountLabel, noteLabel] = [
    tx("Bedrag", "Amount", "المبلغ"),
    tx("Notitie (optioneel)", "Note (optional)", "ملاحظة (اختياري)"),
  ];
  return (
    <Card>
      <Text size="heading">
        {tx("Nafaqa-overzicht (optioneel)", leftToRight("نفقة log (optional)"), "سجلّ النفقة (اختياري)")}
      </Text>
      <Row wrap gap={8} style={{ rowGap: 0 }}>
        {wives.map(({ id, name }) => (
          <Chip key={id} role="radio" title={name} selected={id === wifeId} onPress={() => setWifeId(id)} />
        ))}
      </Row>
      <Row gap={8} align="stretch">
        <View style={{ flex: 1 }}>
          <InputBox placeholder={amountLabel} keyboardType="decimal-pad" value={amount} onChangeText={setAmount} />
        </View>
        <View style={{ flex: 2 }}>
          <InputBox placeholder={noteLabel} value={note} onChangeText={setNote} />
        </View>
      </Row>
      <Button kind="secondary" title={tx("Toevoegen", "Add", "إضافة")} disabled={!chosen} onPress={add} />
      {totals.map(([id, total]) => (
        <Row key={id}>
          <Text style={{ flex: 1 }}>{nameOf(id)}</Text>
          <Text strong>{formatAmount(total)}</Text>
        </Row>
      ))}
    </Card>
  );
}
