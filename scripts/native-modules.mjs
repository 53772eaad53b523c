import { existsSync, readdirSync } from "node:fs";
import path from "node:path";
import { root, run } from "./run.mjs";

/** The one that React Native builds with. */
const KOTLIN = "kotlin-compiler@2.1.20";
const modules = path.join(root, "modules");
/** A small phone made of stand-ins, on which all modules run. */
const phone = path.join(modules, "test-phone");

/** Files of the package that draws the widgets, as installed and patched: the tests run them, too. */
const widgets = [
  "RNWidget",
  "RNWidgetImageProvider",
  "builder/ClickableView",
  "builder/CollectionViewItem",
  "builder/WidgetWithViews",
].map((name) =>
  path.join(
    root,
    "node_modules/react-native-android-widget/android/src/main/java/com/reactnativeandroidwidget",
    `${name}.java`,
  ),
);

const filesIn = (folder, ending) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith(ending))
    .map((file) => path.join(folder, file));

/** Compiles our own native modules against that phone, and runs the tests of each there. */
export async function checkNativeModules(scratch) {
  if ((await run("javac", ["-version"])).code !== 0) return { note: ", left out: it needs a Java development kit" };

  // Too large to come with the other packages: only this check uses it.
  const home = path.join(root, "build", "kotlin");
  const kotlin = path.join(home, "node_modules", "kotlin-compiler");
  if (!existsSync(kotlin)) {
    const quiet = ["--no-audit", "--no-fund", "--loglevel=error"];
    const { code, output } = await run("npm", ["install", "--prefix", home, "--no-save", ...quiet, KOTLIN]);
    if (code !== 0) return { failed: 1, output };
  }

  const out = path.join(scratch, "modules");
  const library = (name) => path.join(kotlin, "lib", `${name}.jar`);
  const classes = [out, library("annotations-13.0"), library("kotlin-stdlib")].join(path.delimiter);
  const compiler = ["-cp", path.join(kotlin, "lib", "*"), "org.jetbrains.kotlin.cli.jvm.K2JVMCompiler"];
  const options = ["-kotlin-home", kotlin, "-no-stdlib", "-no-reflect", "-Werror", "-cp", classes, "-d", out];
  for (const [program, ...args] of [
    ["javac", "-cp", classes, "-d", out, ...filesIn(phone, ".java")],
    ["java", "-XX:TieredStopAtLevel=1", ...compiler, ...options, ...filesIn(modules, ".kt"), ...widgets],
    ["javac", "-cp", classes, "-d", out, ...widgets],
  ]) {
    const { code, output } = await run(program, args);
    if (code !== 0) return { failed: 1, output };
  }

  const runs = await Promise.all(
    filesIn(out, "TestKt.class").map((file) => {
      const name = path
        .relative(out, file)
        .replace(/\.class$/, "")
        .replaceAll(path.sep, ".");
      return run("java", ["-XX:TieredStopAtLevel=1", `-Djava.io.tmpdir=${scratch}`, "-cp", classes, name]);
    }),
  );
  const failures = runs.filter(({ code }) => code !== 0);
  return {
    passed: runs.length - failures.length,
    failed: failures.length,
    output: failures.map(({ output }) => output).join("\n"),
  };
}
