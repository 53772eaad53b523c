type KeyPress = Pick<KeyboardEvent, "key" | "repeat" | "preventDefault"> & {
  target: HTMLElement;
  currentTarget: HTMLElement;
};

/** Buttons know their keys. Links would do nothing on Enter, and whatever is switched or chosen nothing on the space bar. */
function pressByKey(event: KeyPress) {
  const { key, repeat, target, currentTarget } = event;
  const role = currentTarget.getAttribute("role");
  if (target !== currentTarget || role === "button" || key !== (role === "link" ? "Enter" : " ")) return;
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

function chooseByArrow(event: KeyPress) {
  const choices = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=radio]")];
  const [first, second] = choices.map((choice) => choice.getBoundingClientRect().left);
  const runsLeft = second < first;
  const next = ["ArrowDown", runsLeft ? "ArrowLeft" : "ArrowRight"].includes(event.key);
  if (!next && !/^Arrow/.test(event.key)) return;
  event.preventDefault();
  const choice = choices[choices.indexOf(event.target) + (next ? 1 : -1)];
  choice?.focus();
  choice?.click();
}

export const pressKeys: object = { onKeyDown: pressByKey };
export const arrowKeys: object = { onKeyDown: chooseByArrow };
export const passedByTab: object = { tabIndex: -1 };
/** With any index, a dialog would begin with it. Its taps are told by the mark instead. */
export const passedByKeys: object = { tabIndex: null, dataSet: { control: true } };
