/*
 * Shows ScreenList in each state that a request can leave it in. The chips in its header choose
 * the state, and from that the items and the flags are made, without any request.
 */
import { useState } from "react";
import { View } from "react-native";
import { Card } from "@/components/ui/card";
import { ChipStrip } from "@/components/ui/chip-strip";
import { EmptyNotice } from "@/components/ui/notices";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * Kept constant so that State is the union of these four names and a new state is added in one
 * place.
 */
const states = ["filled", "empty", "loading", "failed"] as const;
type State = (typeof states)[number];

export function ScreenListSample() {
  const { tx, dig } = useTexts();
  const [state, setState] = useState<State>("filled");
  // Filled gives the numbers 1 to 100. Loading and failed have no entry, so items is undefined
  // then, as before a first answer; the cast hides that from the type.
  const items = { filled: Array.from({ length: 100 }, (_, index) => index + 1), empty: [] }[state as "filled"];
  // Refreshing and trying again both lead back to the filled list. It is async because a refetch
  // gives a promise.
  const refresh = async () => setState("filled");
  return (
    <View style={{ height: 420, marginHorizontal: -20 }}>
      <ScreenList
        items={items}
        of={{ data: items, isLoading: state === "loading", isError: state === "failed", refetch: refresh }}
        onRefresh={refresh}
        header={<ChipStrip label="State" options={states} value={state} onChange={setState} title={(name) => name} />}
        empty={<EmptyNotice title={tx("Nog geen berichten", "No messages yet", "لا توجد رسائل بعد")} />}
        renderItem={(number) => (
          <Card>
            <Text>{`${tx("Bericht", "Message", "رسالة")} ${dig(number)}`}</Text>
          </Card>
        )}
      />
    </View>
  );
}
