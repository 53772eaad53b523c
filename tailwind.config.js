const tokens = ["primary", "background", "surface", "foreground", "muted", "border", "success", "warning", "error"];

/** "bg-primary" is the token itself; "bg-primary/20" needs its red, green and blue apart to add an opacity. */
const themed = (token) => {
  const color = ({ opacityValue }) =>
    Number(opacityValue) < 1 ? `rgb(var(--channels-${token}) / ${opacityValue})` : `var(--color-${token})`;
  return [token, color];
};

/** @type {import('tailwindcss').Config} */
module.exports = {
  content: ["./screens/**/*.tsx", "./components/**/*.tsx"],
  presets: [require("nativewind/preset")],
  darkMode: "class",
  theme: { extend: { colors: Object.fromEntries(tokens.map(themed)) } },
};
