export { ScreenStack as default } from "@/components/shell/screen-stack";
