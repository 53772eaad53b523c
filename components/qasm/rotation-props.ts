import type { QasmState } from "@/lib/qasm/rotation";

/** What each section of the rotation gets. */
export type RotationProps = {
  rotation: QasmState;
  nameOf: (wifeId: number) => string;
  /** Changes the rotation as it stands by then. */
  act: (work: (state: QasmState) => QasmState) => void;
};
