import "expo-router/entry";
import { planAhead } from "./lib/notifier/initialize";
import { registerWidgets } from "./widgets/register";

// Called as late as this, it costs the start of the app nothing.
registerWidgets(() => planAhead());
