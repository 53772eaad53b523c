import { createLargeContent } from "@/lib/store/large-content";

/** The adhkar of every occasion. */
export const ADHKAR = createLargeContent(() => import("@/data/adhkar/library"));
