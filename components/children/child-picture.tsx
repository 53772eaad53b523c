/*
 * Picks the emoji for a child's gender and draws it in a tile, with a baby for a gender that has
 * no picture.
 */
import { IconTile } from "@/components/ui/list-row";
import type { Child } from "@/lib/app-state/types";

const PICTURES: Record<string, string> = { jongen: "👦", meisje: "👧" };

export const childEmoji = (gender: Child["gender"]) => PICTURES[gender] ?? "👶";

export const ChildPicture = ({ gender }: Pick<Child, "gender">) => <IconTile emoji={childEmoji(gender)} size={64} />;
