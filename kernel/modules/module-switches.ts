import { isRecord } from '@/kernel/net/values';
import { isModuleId, MODULE_PAGES } from './module-ids';
import type { ModuleRemote } from './module-rule';

type Entry = readonly [id: unknown, flag: unknown];

const MODULE_PREFIX = 'module.';
const FLAGS = new Map<unknown, boolean>([
  ...[true, 1, '1', 'true', 'on'].map((value) => [value, true] as const),
  ...[false, 0, '0', 'false', 'off'].map((value) => [value, false] as const),
]);

/** The one reading of a switch's value; undefined when it is neither on nor off. */
export function readFlag(value: unknown): boolean | undefined {
  return FLAGS.get(value);
}

/** The flag of an entry of a list: to name something without a flag is to switch it on. */
export function entryFlag(entry: Record<string, unknown>): unknown {
  return entry.on ?? entry.enabled ?? entry.visible ?? true;
}

/** The switches of the modules configuration, in any of the shapes in which the server sends them. */
export function parseModuleRemote(body: unknown): ModuleRemote | null {
  if (Array.isArray(body)) return toSwitches(body.map(listEntry));
  if (!isRecord(body)) return null;
  const root = configurationRoot(body);
  return toSwitches([
    ...recordEntries(root.modules),
    ...pageEntries(root),
    ...recordEntries(root).map(([key, flag]) => [withoutPrefix(key), flag] as const),
    ...pageEntries(body),
  ]);
}

export function parseBootstrapModuleParams(
  params: Record<string, unknown> | null,
): ModuleRemote | null {
  const named = recordEntries(params).filter(([key]) => key.startsWith(MODULE_PREFIX));
  return toSwitches(named.map(([key, flag]) => [withoutPrefix(key), flag]));
}

/** Later switches override earlier ones. */
export function mergeModuleRemote(...remotes: (ModuleRemote | null)[]): ModuleRemote | null {
  return toSwitches(remotes.flatMap(recordEntries));
}

export function toSwitches(entries: Entry[]): ModuleRemote | null {
  const switches: ModuleRemote = {};
  for (const [id, value] of entries) {
    const flag = readFlag(value);
    if (flag !== undefined && typeof id === 'string' && isModuleId(id)) switches[id] = flag;
  }
  return Object.keys(switches).length > 0 ? switches : null;
}

/** Where a body keeps its configuration: it may be wrapped once. */
export function configurationRoot(body: Record<string, unknown>): Record<string, unknown> {
  return [body.modules, body.data].find(isRecord) ?? body;
}

function listEntry(element: unknown): Entry {
  if (!isRecord(element)) return [element, true];
  return [typeof element.id === 'string' ? element.id : element.key, entryFlag(element)];
}

function pageEntries(groups: Record<string, unknown>): Entry[] {
  return MODULE_PAGES.flatMap((page) =>
    recordEntries(groups[page]).map(([part, flag]) => [`${page}.${part}`, flag] as const),
  );
}

function recordEntries(value: unknown): [string, unknown][] {
  return isRecord(value) ? Object.entries(value) : [];
}

function withoutPrefix(key: string): string {
  return key.startsWith(MODULE_PREFIX) ? key.slice(MODULE_PREFIX.length) : key;
}
