/*
 * Finds out which native modules an Android build links, by asking Expo's autolinking program for
 * two lists of packages and searching their Kotlin and Java sources with patterns. Modules in
 * Expo's own module language are read in detail, with their functions, classes and views; for
 * other libraries only the names are gathered. Both results are joined in one LinkedCode.
 */
import { execFile } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

const root = path.resolve(__dirname, '../..');

/** What a module says of itself in its native source. */
export interface NativeModuleSource {
  functions: string[];
  asyncFunctions: string[];
  classes: string[];
  hasView: boolean;
}

/** The native code that is built into the app. */
export interface LinkedCode {
  /** Modules made with Expo's module language, by name. */
  expoModules: Map<string, NativeModuleSource>;
  /** Names of the other libraries' modules and views. */
  names: Set<string>;
}

interface ExpoPackages {
  modules: { projects: { sourceDir: string; modules: { classifier: string }[] }[] }[];
}

interface OtherPackages {
  dependencies: Record<string, { platforms: { android: { sourceDir: string } | null } }>;
}

/** Asks the program that the Android build itself asks. */
async function listPackages<Packages>(command: string): Promise<Packages> {
  const program = path.join(root, 'node_modules/expo-modules-autolinking/bin');
  // Node stops a child whose output exceeds maxBuffer, 1 MiB by default, and the lists can be
  // long. A failed run rejects, which makes findLinkedCode reject too.
  const { stdout } = await promisify(execFile)(
    process.execPath,
    [path.join(program, 'expo-modules-autolinking.js'), command, '--platform', 'android', '--json'],
    { cwd: root, maxBuffer: 1e8 },
  );
  return JSON.parse(stdout);
}

/**
 * The names lose folder and extension, so "main/java/a/LocationModule.kt" becomes
 * "LocationModule", the form in which findLinkedCode looks for a class.
 */
const readSources = (folder: string) =>
  readdirSync(path.join(folder, 'src'), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(kt|java)$/.test(file))
    .map((file) => ({
      name: path.parse(file).name,
      text: readFileSync(path.join(folder, 'src', file), 'utf8'),
    }));

const allMatches = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, name]) => name!);

/** Reads `Name("ExpoLocation")`, `AsyncFunction("getCurrentPositionAsync")` and the like. */
function readExpoModule(text: string): [string, NativeModuleSource] {
  const [, literal, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(text) ?? [];
  // The name may be given through a constant: for Name(NAME), the value comes from `val NAME =
  // "ExpoThing"` in the same text. If neither form matched, the search is for `val undefined`,
  // finds nothing, and the error below follows.
  const name = literal ?? new RegExp(`val ${constant} = "(\\w+)"`).exec(text)?.[1];
  if (!name) throw new Error(`No name found in this native module:\n${text.slice(0, 500)}`);
  // There is no word boundary inside "AsyncFunction", so the pattern for plain functions skips the
  // asynchronous ones and the two lists stay apart.
  return [
    name,
    {
      functions: allMatches(text, /\bFunction(?:<.*?>)?\("(\w+)"/g),
      asyncFunctions: allMatches(text, /\bAsyncFunction(?:<.*?>)?\("(\w+)"/g),
      classes: allMatches(text, /\bClass\("?(\w+)/g),
      hasView: /\bView\(/.test(text),
    },
  ];
}

export async function findLinkedCode(): Promise<LinkedCode> {
  const [expoPackages, otherPackages] = await Promise.all([
    listPackages<ExpoPackages>('resolve'),
    listPackages<OtherPackages>('react-native-config'),
  ]);
  const expoModules = expoPackages.modules
    .flatMap(({ projects }) => projects)
    .filter(({ modules }) => modules.length > 0)
    .flatMap(({ sourceDir, modules }) => {
      const sources = readSources(sourceDir);
      return modules.map(({ classifier }) => {
        // The last part of the classifier is the class name: "a.b.LocationModule" needs a file
        // LocationModule.kt or .java. A missing source throws, so that a module can't silently
        // drop out of the result.
        const source = sources.find(({ name }) => name === classifier.split('.').at(-1));
        if (!source) throw new Error(`${sourceDir} has no source of its module ${classifier}`);
        return readExpoModule(source.text);
      });
    });
  // Libraries without an Android part have null here and vanish in flatMap through the empty list.
  const names = Object.values(otherPackages.dependencies)
    .flatMap(({ platforms }) => platforms.android ?? [])
    .flatMap(({ sourceDir }) => readSources(sourceDir))
    .flatMap(({ text }) =>
      // `NAME = "RNCNetInfo"` or `getName() { return "OtpVerify" }`
      allMatches(
        text,
        /\b(?:\w*NAME|REACT_CLASS|getName\(\))\s*(?::\s*String)?\s*(?:=|\{\s*return)\s*"(\w+)"/g,
      ),
    );
  return { expoModules: new Map(expoModules), names: new Set(names) };
}
