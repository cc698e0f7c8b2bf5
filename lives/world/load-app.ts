/*
 * Compiles each module's text once into a function, then calls it anew for each run with that
 * run's globals, following `require` from 'lives/doors' on.
 */
import type { App } from './app.ts';
import type { AppCode } from './app-code.ts';
import { anything, globalsFor, packagesFor } from './surroundings.ts';

type Make = (...words: unknown[]) => void;

/** By its text, so that a module is read once for all lives. */
const made = new Map<string, Make>();

/** Gives a run of the app modules of its own. */
export function loadApp(code: AppCode, app: App): unknown {
  const globals = globalsFor(app);
  const packages = packagesFor(app);
  const modules = new Map<string, { exports: unknown }>();

  function load(name: string): unknown {
    const known = modules.get(name);
    if (known) return known.exports;
    // In a browser 'a.web' wins over 'a'; 'a/index' comes last.
    const text =
      (app.device.isBrowser && code[`${name}.web`]) || code[name] || code[`${name}/index`];
    if (!text) return packages[name] ?? anything;
    const module = { exports: {} };
    // Kept before its code runs, so that modules in a circle get the exports filled so far instead
    // of loading forever.
    modules.set(name, module);
    const make = made.get(text) ?? read(name, text, globals);
    made.set(text, make);
    // Matched by position with the names in `read`; a made function outlives its run, so
    // `globalsFor` must keep its keys and their order.
    make(...Object.values(globals), module, module.exports, load);
    return module.exports;
  }
  return load('lives/doors');
}

function read(name: string, text: string, globals: object): Make {
  const names = [...Object.keys(globals), 'module', 'exports', 'require'];
  return new Function(...names, `${text}\n//# sourceURL=${name}`) as Make;
}
