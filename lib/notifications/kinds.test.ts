import { tapRoute } from "./kinds";

test.each([
  ["a message", { type: "coparent_message", senderId: 3 }, "/(tabs)/messages"],
  ["new content", { type: "new_content", contentId: "12/../x" }, "/content/detail/12%2F..%2Fx"],
  ["new content without its id", { type: "new_content" }, "/(tabs)"],
  ["a message to many", { type: "admin_broadcast", category: "incompleteChildren" }, "/(tabs)/family"],
  ["a message to many about something else", { type: "admin_broadcast", category: "toString" }, "/(tabs)"],
  ["a reminder with a route", { type: "qiyam_reminder", url: "/qiyam" }, "/qiyam"],
  ["one that names a place outside the app", { type: "daily", url: "https://example.com" }, "/(tabs)"],
  ["one that hides such a place", { type: "daily", url: "//example.com" }, "/(tabs)"],
  ["a prayer", { type: "prayer", prayer: "asr" }, "/(tabs)"],
])("a tap on %s leads on", (_what, data, route) => {
  expect(tapRoute(data)).toBe(route);
});
