/*
 * Shows a document in a sandboxed iframe and carries messages between it and the app. A script put
 * into the document's head posts its texts, pointer events, keys and taps to the parent page.
 * There one listener hands texts to onMessage and dispatches the rest on the iframe element as DOM
 * events, so that the app around it hears of them. Scripts passed to run go the other way and are
 * evaluated in the document.
 */
import { useEffect, useImperativeHandle, useRef } from "react";
import type { EmbeddedPageProps, PageHandle } from "./embedded-page";

export type { EmbeddedPageProps, PageHandle };

/**
 * Gives a document the phone's channel for messages, and runs what the app sends. A frame keeps touches and keys to
 * itself: the channel tells the app of them too. A mouse stands in for a finger.
 */
const CHANNEL = `<script>
(() => {
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };
  addEventListener("message", (event) => { if (event.source === parent) (0, eval)(event.data); });

  let start = null;
  let isTap = true;
  const followPointer = ({ type, target, isPrimary, pointerType, screenX, screenY, timeStamp }) => {
    if (type === "pointerdown") { start = { screenX, screenY, timeStamp }; isTap = true; }
    if (!start) return;
    const hasMoved = Math.hypot(screenX - start.screenX, screenY - start.screenY) > 8;
    if (hasMoved || timeStamp - start.timeStamp > 500) isTap = false;
    if (pointerType === "mouse" && (type !== "pointermove" || hasMoved)) {
      const touch = { pointerdown: "touchstart", pointermove: "touchmove" }[type] ?? "touchend";
      target.dispatchEvent(new Event(touch, { bubbles: true }));
    }
    parent.postMessage({ type, isPrimary, screenX, screenY }, "*");
    if (type === "pointerup" || type === "pointercancel") start = null;
  };
  for (const type of ["pointerdown", "pointermove", "pointerup", "pointercancel"]) addEventListener(type, followPointer);
  addEventListener("keydown", ({ type, key, altKey, ctrlKey, metaKey, shiftKey }) => {
    parent.postMessage({ type, key, altKey, ctrlKey, metaKey, shiftKey }, "*");
  });
  // After a long touch a browser may click on what has come in front of the page meanwhile.
  addEventListener("touchend", (event) => { if (!isTap && event.cancelable) event.preventDefault(); }, { passive: false });
  addEventListener("click", (event) => {
    // Keys press without a finger.
    if (event.detail === 0) isTap = true;
    if (!isTap) event.stopImmediatePropagation();
    if (!isTap || event.target.closest?.("a[href]")) event.preventDefault();
    const { clientX, clientY, detail } = event;
    if (isTap) parent.postMessage({ type: "click", clientX, clientY, detail }, "*");
  }, { capture: true });
})();
</script>`;

/** Whoever watches all taps learns of it, and nothing is clicked. */
function tellOfTap(frame: HTMLIFrameElement | null, { clientX, clientY, detail }: MouseEventInit) {
  // The document counts from the frame's own corner, so the frame's place is added: a tap at 10,
  // 20 in a frame at 100, 50 becomes a click at 110, 70.
  const { x = 0, y = 0 } = frame?.getBoundingClientRect() ?? {};
  // As it doesn't bubble, elements above the frame hear it only by listeners of the capture phase.
  frame?.dispatchEvent(new MouseEvent("click", { clientX: x + (clientX ?? 0), clientY: y + (clientY ?? 0), detail }));
}

export function EmbeddedPage({ html, title, background, onMessage, onReady, ref }: EmbeddedPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // The frame has no origin of its own to name.
  useImperativeHandle(ref, () => ({ run: (script) => frame.current?.contentWindow?.postMessage(script, "*") }));

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      // Other windows may post here too, and the sandbox gives the frame an opaque origin, so the
      // sender is known by its window.
      if (source !== frame.current?.contentWindow) return;
      // Texts come from the document, objects from the channel. A key press has a type as well, so
      // its key is looked for before the rest is taken for pointer events.
      if (typeof data === "string") onMessage?.(data);
      else if (data?.type === "click") tellOfTap(frame.current, data);
      else if (data?.key) frame.current?.dispatchEvent(new KeyboardEvent(data.type, { ...data, bubbles: true }));
      else if (data?.type) frame.current?.dispatchEvent(new PointerEvent(data.type, { ...data, bubbles: true }));
    };
    // Missing under Node.js, where tests call the handlers.
    globalThis.addEventListener?.("message", receive);
    return () => globalThis.removeEventListener?.("message", receive);
  }, [onMessage]);

  // The channel goes in right after the first bare head tag, ahead of the document's own head
  // scripts, which can then post at once. Without exactly that tag nothing is inserted, and run
  // has no effect.
  return (
    <iframe
      ref={frame}
      title={title}
      sandbox="allow-scripts"
      srcDoc={html.replace("<head>", () => `<head>${CHANNEL}`)}
      onLoad={() => onReady?.()}
      style={{ flex: 1, width: "100%", height: "100%", border: 0, backgroundColor: background }}
    />
  );
}
