import "expo-router/entry";
import { planAhead } from "./lib/notifier/initialize";
import { registerWidgets } from "./widgets/register";

registerWidgets(planAhead);
