/** Whether the screen would turn with a phone; tests read it. A browser's window always has the form that it has. */
export const turning = { isAllowed: false };

export function allowTurning(): () => void {
  turning.isAllowed = true;
  return () => {
    turning.isAllowed = false;
  };
}
