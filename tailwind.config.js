const tokens = ["primary", "background", "surface", "foreground", "muted", "border", "success", "warning", "error"];

/** @type {import('tailwindcss').Config} */
module.exports = {
  content: ["./screens/**/*.tsx", "./components/**/*.tsx"],
  presets: [require("nativewind/preset")],
  darkMode: "class",
  theme: {
    extend: {
      colors: Object.fromEntries(tokens.map((token) => [token, `var(--color-${token})`])),
    },
  },
};
