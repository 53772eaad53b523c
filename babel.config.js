module.exports = (api) => {
  const isTest = api.env("test");
  return {
    presets: [["babel-preset-expo", { jsxImportSource: "nativewind" }], "nativewind/babel"],
    // Node.js can't load modules on demand as the browser does.
    plugins: isTest ? ["@babel/plugin-transform-dynamic-import"] : [],
  };
};
