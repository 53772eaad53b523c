import { type Ref, useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import { useOwnTaps } from "./own-taps";

export type PageHandle = { run: (script: string) => void };

export type EmbeddedPageProps = {
  /** A whole document with a `<head>`. What is in it from outside must be escaped. */
  html: string;
  /** What it is, for whoever hears a browser's frames. */
  title: string;
  /** Where the document says that it comes from, for services that want to know. A browser's frame can't tell. */
  origin?: string;
  /** What it calls itself to those services. */
  userAgent?: string;
  /** What shows before the document does. */
  background?: string;
  /** Texts that the document sends by `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  /** The document has loaded, also each time that it changed. */
  onReady?: () => void;
  ref?: Ref<PageHandle>;
};

/** A document of our own with scripts, inside a screen. It fills its place and never leads to another page. */
export function EmbeddedPage({ html, origin, userAgent, background, onMessage, onReady, ref }: EmbeddedPageProps) {
  const view = useRef<WebView>(null);
  // What a tap on the document opens takes no second one either.
  const noteTap = useOwnTaps(() => {});
  // `true`: the platform wants a value that it can pass on.
  useImperativeHandle(ref, () => ({ run: (script) => view.current?.injectJavaScript(`${script};true;`) }));

  return (
    <WebView
      ref={view}
      source={{ html, baseUrl: origin }}
      originWhitelist={[origin ?? "*"]}
      userAgent={userAgent}
      onShouldStartLoadWithRequest={({ url }) => /^(about|data):/.test(url)}
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadEnd={() => onReady?.()}
      onTouchEnd={noteTap}
      // The document knows its own letter sizes; the phone's would burst its lines.
      textZoom={100}
      scrollEnabled={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={{ flex: 1, backgroundColor: background ?? "transparent" }}
    />
  );
}
