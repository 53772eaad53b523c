import { RESPONSES } from "@/data/child-mode/advisor";
import { getResponse } from "./advisor";

test.each([
  ["en", "I made a mistake in my prayer", "emergency"],
  ["en", "PRAYER", "prayer"],
  ["en", "I am using my phone too much", "emergency"],
  ["nl", "Ik wil bidden", "prayer"],
  ["ar", "كيف أحافظ على صلاتي", "prayer"],
  ["en", "hello", "default"],
] as const)("%s: the first topic that is named answers «%s»", (language, message, topic) => {
  const place = { nl: 0, en: 1, ar: 2 }[language];
  expect(getResponse(message, language, 0.99)).toBe(RESPONSES[topic][2][place]);
});
