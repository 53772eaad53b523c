import type { QasmState } from "@/lib/qasm/rotation";

/** What each section of the rotation gets. */
export type RotationProps = {
  rotation: QasmState;
  nameOf: (wifeId: number) => string;
  /** Changes the latest rotation, once for quick taps on the same control. */
  act: (control: string, work: (state: QasmState) => QasmState) => void;
};
