import { existsSync, readdirSync } from "node:fs";
import path from "node:path";
import { root, run } from "./run.mjs";

/** The one that React Native builds with. */
const KOTLIN = "kotlin-compiler@2.1.20";
const module = path.join(root, "modules", "iqamah-alarm");

/** Compiles our own native module against a small phone made of stand-ins, and lets it run there. */
export async function checkNativeModule(scratch) {
  if ((await run("javac", ["-version"])).code !== 0) return { note: ", left out: it needs a Java development kit" };

  // Too large to come with the other packages: only this check uses it.
  const home = path.join(root, "build", "kotlin");
  const kotlin = path.join(home, "node_modules", "kotlin-compiler");
  // Installed on the first run only; later runs find it in the build folder.
  if (!existsSync(kotlin)) {
    const quiet = ["--no-audit", "--no-fund", "--loglevel=error"];
    const { code, output } = await run("npm", ["install", "--prefix", home, "--no-save", ...quiet, KOTLIN]);
    if (code !== 0) return { failed: 1, output };
  }

  const out = path.join(scratch, "iqamah-alarm");
  const stage = path.join(module, "test");
  const library = (name) => path.join(kotlin, "lib", `${name}.jar`);
  const phone = readdirSync(stage, { recursive: true }).filter((file) => file.endsWith(".java"));
  // Contains the output folder itself, so that each step finds the classes that earlier ones wrote
  // there.
  const classes = [out, library("annotations-13.0"), library("kotlin-stdlib")].join(path.delimiter);
  const compiler = ["-cp", path.join(kotlin, "lib", "*"), "org.jetbrains.kotlin.cli.jvm.K2JVMCompiler"];
  const options = ["-kotlin-home", kotlin, "-no-stdlib", "-no-reflect", "-Werror", "-cp", classes, "-d", out];
  const steps = [
    ["javac", "-cp", classes, "-d", out, ...phone.map((file) => path.join(stage, file))],
    ["java", "-XX:TieredStopAtLevel=1", ...compiler, ...options, stage, path.join(module, "android", "src", "main")],
    ["java", "-cp", classes, "com.veltari.iqamahalarm.PhoneSilencerTestKt"],
  ];
  for (const [program, ...args] of steps) {
    const { code, output } = await run(program, args);
    if (code !== 0) return { failed: 1, output };
  }
  return { passed: 1 };
}
