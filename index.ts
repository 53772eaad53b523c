import "expo-router/entry";
import { registerWidgets } from "./widgets/register";

registerWidgets();
