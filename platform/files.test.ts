/*
 * Runs the phone's removeSharedFiles on real files in a temporary folder, with expo-file-system
 * replaced by a few classes over Node's file functions. The replacement must be registered before
 * the module is required, which builds its list of folders while loading.
 */
import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, statSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import path from "node:path";

const phone = mkdtempSync(path.join(tmpdir(), "phone-"));
afterAll(() => rmSync(phone, { recursive: true }));

// Unlike jest.mock, doMock isn't moved to the top, so the factory can use the folder made above.
jest.doMock("expo-file-system", () => {
  class Entry {
    path: string;
    constructor(...parts: (string | Entry)[]) {
      this.path = path.join(...parts.map((part) => (typeof part === "string" ? part : part.path)));
    }
    get name() {
      return path.basename(this.path);
    }
    get exists() {
      return existsSync(this.path);
    }
  }
  class File extends Entry {
    get modificationTime() {
      return statSync(this.path).mtimeMs;
    }
    delete() {
      rmSync(this.path);
    }
  }
  class Directory extends Entry {
    list = () => readdirSync(this.path).map((name) => new File(this, name));
  }
  return { File, Directory, Paths: { document: new Directory(phone, "files"), cache: new Directory(phone, "cache") } };
});

// The phone's own module, not the browser's twin.
const { removeSharedFiles } = jest.requireActual<typeof import("./files")>("./files");

test("nobody finds what was shared, printed or given to the advisor, and the rest stays", async () => {
  // The .db file lies beside the .docx and is spared by its ending, the font by its folder.
  const kept = ["cache/quran-fonts/p1.woff2", "files/family.db"];
  const personal = ["files/Yusuf.docx", "cache/Print/1.pdf", "cache/ImagePicker/2.jpeg", "cache/DocumentPicker/3.txt"];
  for (const name of [...kept, ...personal]) {
    mkdirSync(path.join(phone, path.dirname(name)), { recursive: true });
    writeFileSync(path.join(phone, name), "");
  }
  // Just written, the files are newer than a limit one minute back. The second call sets the limit
  // a second ahead, later than all of them.
  await removeSharedFiles(Date.now() - 60_000);
  expect(personal.every((name) => existsSync(path.join(phone, name)))).toBe(true);
  await removeSharedFiles(Date.now() + 1000);
  expect([...kept, ...personal].filter((name) => existsSync(path.join(phone, name)))).toEqual(kept);
});
