// Texts, not functions: the phone keeps no source of its functions.

/**
 * Makes the letters smaller until the widest line and all lines together fit the frame. A page's font draws codes, which
 * are wrong letters in any other: `plainTexts` stand in their place until it has arrived, and for good when it can't.
 */
export const FIT_SCRIPT = `
function showLetters(font) {
  const frame = document.querySelector(".frame");
  const lines = [...frame.children];
  const words = [...document.querySelectorAll("[data-vk]")];
  const codes = words.map((word) => word.textContent);

  function fit() {
    const { paddingLeft, paddingTop } = getComputedStyle(frame);
    const width = frame.clientWidth - 2 * parseFloat(paddingLeft);
    const height = frame.clientHeight - 2 * parseFloat(paddingTop);
    for (let size = 1, tries = 0; tries < 6; tries++) {
      frame.style.setProperty("--fit", size);
      const widest = Math.max(...lines.map((line) => line.offsetWidth));
      const together = lines.reduce((sum, line) => sum + line.offsetHeight, 0);
      const share = Math.min(width / widest, height / together);
      if (share >= 1) break;
      size *= share * 0.995;
    }
  }

  let isShown = false;
  function show(texts) {
    isShown = true;
    words.forEach((word, place) => { word.textContent = texts[place]; });
    fit();
    frame.style.visibility = "";
  }

  // A font that the phone has is there in a moment; only a slow one is waited for with plain letters.
  frame.style.visibility = "hidden";
  setTimeout(() => isShown || show(plainTexts), 100);
  document.fonts.load("16px " + font).then((faces) => faces.length > 0, () => false)
    .then((hasFont) => show(hasFont ? codes : plainTexts));
  addEventListener("resize", fit);
}`;

export const GESTURE_SCRIPT = `
(() => {
  const send = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));

  const verseOf = (part) => part.querySelector("[data-vk]").getAttribute("data-vk");

  /** A verse that is chosen without a finger gives its words one by one. */
  function openWords(verse) {
    document.querySelectorAll("[data-vk]").forEach((word, place) => {
      if (word.getAttribute("data-vk") !== verseOf(verse) || !word.matches(".word")) return;
      word.parentElement.removeAttribute("aria-hidden");
      word.setAttribute("role", "button");
      word.setAttribute("aria-label", plainTexts[place]);
      word.tabIndex = 0;
    });
    verse.querySelector(".said").remove();
    verse.removeAttribute("tabindex");
    verse.querySelector(".word").focus();
  }

  addEventListener("click", ({ target, detail }) => {
    const place = target.getAttribute?.("data-wi");
    // Keys and screen readers press without a place.
    if (detail === 0 && target.matches?.(".verse")) openWords(target);
    else if (detail === 0 && target.matches?.(".verse-number")) {
      send({ type: "longpress", verseKey: verseOf(target) });
    } else send(place == null ? { type: "tap" } : { type: "wordtap", wi: parseInt(place, 10) });
  });
  addEventListener("keydown", (event) => {
    if (event.repeat || (event.key !== "Enter" && event.key !== " ")) return;
    event.preventDefault();
    event.target.click();
  });

  let timer;
  const letGo = () => clearTimeout(timer);
  addEventListener("touchstart", ({ target }) => {
    letGo();
    const verseKey = target.closest?.(".word, .end-marker")?.getAttribute("data-vk");
    if (verseKey) timer = setTimeout(() => send({ type: "longpress", verseKey }), 600);
  }, { passive: true });
  for (const end of ["touchend", "touchmove", "touchcancel", "pointercancel"]) addEventListener(end, letGo, { passive: true });
})();`;

/** Marks the recited verse, which may be on another page, and takes back the mark of an earlier one. */
export const highlightScript = (verseKey: string | null) => `
for (const word of document.querySelectorAll("[data-vk]")) {
  word.classList.toggle("playing", word.getAttribute("data-vk") === ${JSON.stringify(verseKey)});
}`;
