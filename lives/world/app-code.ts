import { globSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build, transform } from 'esbuild';
import type { Fault } from './model.ts';

const ROOT = fileURLToPath(new URL('../..', import.meta.url));

/** By the module's name, its code. A module is made when something of it is first used, as on a phone. */
export type AppCode = Record<string, string>;

const SOURCES = [
  'kernel/**/*.{ts,tsx}',
  'testing/fake-router.ts',
  'lives/doors.ts',
  'lives/world/screens.tsx',
];
/** Tests, and all languages but English. */
const LEFT_OUT = /\.test\.|\.d\.ts$|i18n\/(languages|first-texts)\//;
/** All others are what `surroundings.ts` says. */
const PACKAGES = ['react', 'react/jsx-runtime', 'test-renderer'];

const SETTINGS = {
  format: 'cjs',
  target: 'es2022',
  jsx: 'automatic',
  supported: { 'dynamic-import': false },
  define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
  tsconfigRaw: '{}',
  logLevel: 'error',
} as const;

export async function readAppCode(): Promise<AppCode> {
  const entryPoints = globSync(SOURCES, { cwd: ROOT }).filter((file) => !LEFT_OUT.test(file));
  const place = { absWorkingDir: ROOT, outdir: '.', write: false } as const;
  const [app, packages] = await Promise.all([
    build({ ...SETTINGS, ...place, entryPoints, outbase: ROOT }),
    build({
      ...SETTINGS,
      ...place,
      bundle: true,
      stdin: {
        contents: PACKAGES.map((name) => `exports["${name}"] = require("${name}");`).join(''),
        resolveDir: ROOT,
      },
    }),
  ]);
  const modules = app.outputFiles.map(({ path, text }) => {
    const name = path.slice(ROOT.length).replace(/\.js$/, '');
    return [name, loadLate(name, text)];
  });
  return {
    ...Object.fromEntries(modules),
    packages: packages.outputFiles[0]?.text ?? '',
    ...Object.fromEntries(
      PACKAGES.map((name) => [name, `module.exports = require("packages")["${name}"];`]),
    ),
    // The app's own router, in memory.
    'expo-router': 'module.exports = require("testing/fake-router");',
  };
}

/** The module with the fault in it; null where the line isn't there any more. */
export async function plant([file, line, instead]: Fault): Promise<AppCode | null> {
  const source = readFileSync(join(ROOT, file), 'utf8');
  if (!source.includes(line)) return null;
  const loader = file.endsWith('x') ? 'tsx' : 'ts';
  const { code } = await transform(
    source.replace(line, () => instead),
    { ...SETTINGS, loader },
  );
  const name = file.replace(/\.tsx?$/, '');
  return { [name]: loadLate(name, code) };
}

/** Names modules from the project's root, and loads each where it is used and not where it is imported. */
function loadLate(module: string, code: string): string {
  const loads = new Map<string, string>();
  const named = code.replace(/\brequire\("(@\/|\.)([^"]*)"\)/g, (_, from: string, path: string) =>
    from === '@/' ? `require("${path}")` : `require("${join(dirname(module), from + path)}")`,
  );
  const late = named.replace(/^var (import_[\w$]+) = (.*);$/gm, (_, name, load) => {
    loads.set(name, `(${name} ??= ${load})`);
    return '';
  });
  if (loads.size === 0) return late;
  return `var ${[...loads.keys()]};${late.replace(/\bimport_[\w$]+/g, (name) => loads.get(name) ?? name)}`;
}
