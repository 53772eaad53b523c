// First, or fast refresh doesn't work.
import "@expo/metro-runtime";
import { registerRootComponent } from "expo";
import { PageRoot } from "@/components/shell/page-root";
import { getAllKeys } from "@/platform/store";

// The browser takes a while to open the store, and does so while the app starts.
getAllKeys().catch(() => {});

registerRootComponent(PageRoot);

// After a long touch a browser clicks on what has come under the finger meanwhile, such as the sheet that it opened.
const LONG_TOUCH_MS = 450;
let touch: { target: Node; since: number } | null = null;
addEventListener(
  "pointerdown",
  ({ target, timeStamp }) => {
    touch = { target: target as Node, since: timeStamp };
  },
  { capture: true },
);
addEventListener(
  "click",
  (event) => {
    if (!touch || event.timeStamp - touch.since < LONG_TOUCH_MS || event.detail === 0) return;
    if (!(event.target as Node).contains(touch.target)) event.stopPropagation();
  },
  { capture: true },
);
