import { activeLocale } from './active-locale';
import { getCopy } from './copy-tree';
import { type LocaleCode, normalizeSupportedLocale } from './locale';

/** One text in every language it has; English is the last resort. */
export type LocaleText = Readonly<Partial<Record<LocaleCode, string>>>;

export type TextParams = Readonly<Record<string, string | number>>;

/**
 * A copy key ("common.retry") or a `LocaleText` as a finished text. The second place holds the locale or the
 * parameters. Without a locale it reads the active one, which a compiled component would cache and keep after the
 * language changed: there, take `useTexts`.
 */
export function translate(
  source: string | LocaleText | null | undefined,
  localeOrParams?: string | TextParams | null,
  locale?: string | null,
  fallback?: string | null,
): string {
  const hasLocale = typeof localeOrParams === 'string';
  const params = hasLocale ? null : localeOrParams;
  const requested = (hasLocale ? localeOrParams : locale) ?? activeLocale();
  return interpolate(resolve(source, requested, fallback ?? null), params);
}

export const t = translate;

/** Fills every "{name}" that the parameters name and leaves the others as they stand. */
export function interpolate(text: string, params?: TextParams | null): string {
  if (!params || Object.keys(params).length === 0) return text;
  return text.replace(/\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(params, name) ? String(params[name]) : placeholder,
  );
}

function resolve(source: unknown, requested: string, fallback: string | null): string {
  const working = normalizeSupportedLocale(requested);
  if (typeof source === 'string') {
    return walk(getCopy(working), source) ?? walk(getCopy('en'), source) ?? fallback ?? source;
  }
  return (
    ownText(source, requested) ??
    ownText(source, working) ??
    ownText(source, 'en') ??
    fallback ??
    ''
  );
}

function walk(tree: unknown, key: string): string | null {
  const node = key.split('.').reduce(ownEntry, tree);
  return typeof node === 'string' ? node : null;
}

function ownText(source: unknown, key: string): string | null {
  const entry = ownEntry(source, key);
  return typeof entry === 'string' ? entry : null;
}

/** Own entries of records only, so that "constructor.name" stays a plain text. */
function ownEntry(node: unknown, key: string): unknown {
  if (typeof node !== 'object' || node === null || Array.isArray(node)) return undefined;
  return Object.hasOwn(node, key) ? (node as Record<string, unknown>)[key] : undefined;
}
