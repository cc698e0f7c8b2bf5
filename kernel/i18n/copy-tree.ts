import type { CopyTree } from './copy-types';
import { en } from './english/shared';
import { readLanguage } from './language-files';
import { type LocaleCode, normalizeSupportedLocale } from './locale';

type TextRecord = Readonly<Record<string, unknown>>;

const trees = new Map<LocaleCode, CopyTree>();

/** The texts of a language, with English where it has none. Shared by all readers: never write into it. */
export function getCopy(locale?: string | null): CopyTree {
  const code = normalizeSupportedLocale(locale);
  if (code === 'en') return en;
  const known = trees.get(code);
  if (known) return known;
  const tables = readLanguage(code);
  // A browser may still be fetching the language. English stands in for it, but must not be kept as its texts.
  if (!tables) return en;
  const tree = mergeWithFallback(tables.main);
  trees.set(code, tree);
  return tree;
}

export function mergeWithFallback(overlay?: TextRecord | null): CopyTree {
  return overlay ? (merge(en, overlay) as CopyTree) : en;
}

/** Texts, functions and lists are replaced whole; only records are merged. */
function merge(base: unknown, overlay: unknown): unknown {
  if (!isTextRecord(base) || !isTextRecord(overlay)) return overlay;
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(overlay)) {
    if (value != null) merged[key] = merge(merged[key], value);
  }
  return merged;
}

function isTextRecord(value: unknown): value is TextRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
