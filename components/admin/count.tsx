import { Text } from "@/components/ui/text";

/** How many rows a search lets through, at the end of the header; nothing until they are known. */
export const Count = ({ of }: { of?: readonly unknown[] }) =>
  of && (
    <Text size="small" tone="muted" style={{ paddingHorizontal: 12 }}>
      {String(of.length)}
    </Text>
  );
