// First, or fast refresh doesn't work.
import "@expo/metro-runtime";
import { registerRootComponent } from "expo";
import { PageRoot } from "@/components/shell/page-root";

registerRootComponent(PageRoot);
