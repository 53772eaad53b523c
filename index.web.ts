// First, or fast refresh doesn't work.
import "@expo/metro-runtime";
import { registerRootComponent } from "expo";
import { PageRoot } from "@/components/shell/page-root";
import { getAllKeys } from "@/platform/store";

// The browser takes a while to open the store, and does so while the app starts.
getAllKeys().catch(() => {});

registerRootComponent(PageRoot);
