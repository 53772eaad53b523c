import { Hint } from "@/components/ui/text";

/** How many rows a search lets through, at the end of the header; nothing until they are known. */
export const Count = ({ of }: { of?: readonly unknown[] }) =>
  of && <Hint style={{ paddingHorizontal: 12 }}>{String(of.length)}</Hint>;
