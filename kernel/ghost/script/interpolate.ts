/*
 * Puts results of earlier steps into a text: each placeholder becomes a key path, is looked up in
 * the context and is written as text, or as nothing where the path leads to no string, number or
 * boolean.
 */
import { isRecord } from '@/kernel/net/values';

const PLACEHOLDER = /\{\{\s*steps\.([A-Za-z0-9_-]+)\.([A-Za-z0-9_.-]+)\s*\}\}/g;
const MAX_LENGTH = 2048;

/** Fills "{{steps.ID.PATH}}" with what an earlier step left under that path. */
export function interpolate(text: string, ctx?: Readonly<Record<string, unknown>> | null): string {
  if (!ctx || !text.includes('{{')) return text;
  // One pass with a function as replacer, so "$&" or a placeholder inside an inserted value stays
  // as it is.
  return text
    .replace(PLACEHOLDER, (_, id: string, path: string) =>
      shown(valueAt(ctx, [id, ...path.split('.')])),
    )
    .slice(0, MAX_LENGTH);
}

function valueAt(root: unknown, path: readonly string[]): unknown {
  return path.reduce(
    (node, key) =>
      (isRecord(node) || Array.isArray(node)) && Object.hasOwn(node, key)
        ? (node as Record<string, unknown>)[key]
        : undefined,
    root,
  );
}

function shown(value: unknown): string {
  if (typeof value === 'string') return value;
  return typeof value === 'number' || typeof value === 'boolean' ? String(value) : '';
}
