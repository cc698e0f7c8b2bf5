/*
 * Fetches the plugin catalog of a host app and answers questions about it. The last result is kept
 * in one module-wide slot for twenty seconds, a failure included, so screens that ask often do not
 * repeat the request. The helper functions take the catalog as an argument, null included, and do
 * not fetch anything themselves.
 */
import { HOST_APP_ID } from '@/kernel/env/app-id';
import { ask } from '@/kernel/net/ask';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import { valueOr } from '@/kernel/net/result';
import { msSince } from '@/kernel/signals/elapsed';
import { type AssistantPlugin, type AssistantPluginCatalog, parsePlugins } from './parse-plugins';

export const ASSISTANT_PLUGINS_PATH = '/v1/assistant/plugins';

interface CachedCatalog {
  host: string;
  readAt: number;
  catalog: AssistantPluginCatalog | null;
}

const FRESH_MS = 20_000;

/**
 * One slot for all hosts: asking for another host replaces what was remembered for the first.
 */
let cached: CachedCatalog | null = null;

/** Null when it could not be read, which is remembered for a while too. */
export async function fetchAssistantPlugins(
  asked: string = HOST_APP_ID,
): Promise<AssistantPluginCatalog | null> {
  const host = asked.trim() || HOST_APP_ID;
  // Compares the host and the age but not the catalog, so a remembered null is returned as well
  // and a failing server is left alone for a while.
  if (cached?.host === host && msSince(cached.readAt) < FRESH_MS) return cached.catalog;
  const catalog = await ask({ path: ASSISTANT_PLUGINS_PATH, query: { host } }, (body) =>
    parsePlugins(parseMobileEnvelope(body), host),
  ).then(valueOr(null));
  cached = { host, readAt: Date.now(), catalog };
  return catalog;
}

export function visiblePlugins(catalog: AssistantPluginCatalog | null): AssistantPlugin[] {
  return catalog?.items.filter(({ display }) => display) ?? [];
}

export function findPlugin(
  catalog: AssistantPluginCatalog | null,
  id: string,
): AssistantPlugin | null {
  return catalog?.items.find((plugin) => plugin.id === id) ?? null;
}

/** Without a catalog nothing is known to be forbidden. @public */
export function isInvokeBlocked(catalog: AssistantPluginCatalog | null, id: string): boolean {
  // Blocks only when a catalog is there and the plugin is missing from it or has invoke off.
  return catalog !== null && findPlugin(catalog, id)?.invoke !== true;
}
