import { useEffect, useImperativeHandle, useRef } from "react";
import type { EmbeddedPageProps, PageHandle } from "./embedded-page";

export type { EmbeddedPageProps, PageHandle };

/** Gives a document the phone's channel for messages, and runs what the app sends. */
const CHANNEL = `<script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };
addEventListener("message", (event) => { if (event.source === parent) (0, eval)(event.data); });
addEventListener("click", (event) => { if (event.target.closest?.("a[href]")) event.preventDefault(); });
</script>`;

export function EmbeddedPage({ html, background, onMessage, onReady, ref }: EmbeddedPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // The frame has no origin of its own to name.
  useImperativeHandle(ref, () => ({ run: (script) => frame.current?.contentWindow?.postMessage(script, "*") }));

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === "string") onMessage?.(data);
    };
    // Missing under Node.js, where tests call the handlers.
    globalThis.addEventListener?.("message", receive);
    return () => globalThis.removeEventListener?.("message", receive);
  }, [onMessage]);

  return (
    <iframe
      ref={frame}
      title="page"
      sandbox="allow-scripts"
      srcDoc={html.replace("<head>", () => `<head>${CHANNEL}`)}
      onLoad={() => onReady?.()}
      style={{ flex: 1, width: "100%", height: "100%", border: 0, backgroundColor: background }}
    />
  );
}
