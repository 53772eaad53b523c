module.exports = (api) => {
  const isTest = api.env("test");
  // The code counts on it to draw only what has changed, so what it would leave out doesn't build.
  const compiler = { panicThreshold: "all_errors" };
  return {
    presets: [["babel-preset-expo", { jsxImportSource: "nativewind", "react-compiler": compiler }], "nativewind/babel"],
    // Node.js can't load modules on demand as the browser does.
    plugins: isTest ? ["@babel/plugin-transform-dynamic-import"] : [],
  };
};
