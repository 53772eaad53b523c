import { Text } from "@/components/ui/text";

/** How many rows a search lets through, at the end of the header. */
export const Count = ({ value }: { value: number }) => (
  <Text size="small" tone="muted" style={{ paddingHorizontal: 12 }}>
    {String(value)}
  </Text>
);
