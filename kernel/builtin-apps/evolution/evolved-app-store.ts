import { resolveAppLaunchMeta } from '@/kernel/apps/launch-texts';
import {
  type AppBilingualMeta,
  resolveAppBilingualMeta,
} from '@/kernel/apps/titles/bilingual-meta';
import { listOf, textOf, withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { asNumber, isRecord } from '@/kernel/net/values';
import { createKeyLine } from '@/kernel/signals/key-line';
import { deleteKv, getKv, type KvRead, readKv, setKv } from '@/kernel/storage/kv-store';

/** One wish that was built into the app's page. */
interface EvolutionEntry {
  version: number;
  prompt: string;
  timestamp: number;
  summary: string;
}

/** An app whose page was improved on this device. Everybody who signs in here sees it. */
export interface EvolvedApp extends Partial<AppBilingualMeta> {
  appId: string;
  version: number;
  /** Empty when the page itself is gone. */
  html: string;
  updatedAt: number;
  /**
   * The improved page is based on a built-in one. A page based on a hosted one still counts as its author's, whatever
   * was added.
   */
  isBuiltIn: boolean;
  /** Oldest first. */
  history: EvolutionEntry[];
}

/**
 * Changes to one app's page take turns here, from reading to saving. Otherwise the later save would undo the earlier
 * one.
 */
export const onEvolutionLine = createKeyLine();

export async function getEvolvedAppHtml(appId: string): Promise<string | null> {
  return (await readEvolvedAppHtml(appId)).text;
}

/**
 * Like `getEvolvedAppHtml`, but tells a page that can't be read from one that doesn't exist. Needed before changing it.
 */
export async function readEvolvedAppHtml(appId: string): Promise<KvRead> {
  const id = appId.trim();
  const read = id ? await readKv(pageKey(id)) : null;
  return read?.failed || read?.text?.trim() ? read : { failed: false, text: null };
}

/** For lists that mark improved apps. @public */
export async function hasEvolvedApp(appId: string): Promise<boolean> {
  return (await getEvolvedAppHtml(appId)) !== null;
}

export async function getEvolvedAppRecord(appId: string): Promise<EvolvedApp | null> {
  const id = appId.trim();
  const meta = id ? parseJson(await getKv(metaKey(id))) : null;
  if (!isRecord(meta)) return null;
  return withoutNone({
    appId: id,
    version: asNumber(meta.version) || 1,
    html: (await getEvolvedAppHtml(id)) ?? '',
    updatedAt: asNumber(meta.updatedAt) || Date.now(),
    isBuiltIn: meta.isBuiltIn === true,
    history: listOf(meta, 'history', readEntry) ?? [],
    titleZh: textOf(meta, 'titleZh'),
    titleEn: textOf(meta, 'titleEn'),
    descZh: textOf(meta, 'descZh'),
    descEn: textOf(meta, 'descEn'),
    i18n: isRecord(meta.i18n) ? (meta.i18n as AppBilingualMeta['i18n']) : null,
  });
}

/**
 * Call this only within `onEvolutionLine`. Null if the device could not store the page: the app then keeps its old one.
 */
export async function saveEvolvedAppHtml(
  appId: string,
  html: string,
  prompt: string,
  summary = resolveAppLaunchMeta().defaultEvolveSummary,
  isBuiltIn = false,
): Promise<EvolvedApp | null> {
  const id = appId.trim();
  const previous = await getEvolvedAppRecord(id);
  const version = (previous?.version ?? 0) + 1;
  const updatedAt = Date.now();
  const names = resolveAppBilingualMeta({
    title: previous?.titleZh ?? previous?.titleEn,
    prompt,
    summary,
  });
  const entry = {
    version,
    prompt: prompt.trim(),
    timestamp: updatedAt,
    summary: names.descZh || summary,
  };
  const history = [...(previous?.history ?? []), entry];
  const meta = { version, updatedAt, isBuiltIn, history, ...names };
  const before = await getEvolvedAppHtml(id);
  if (!(await setKv(pageKey(id), html))) {
    await (before === null ? deleteKv(pageKey(id)) : setKv(pageKey(id), before));
    return null;
  }
  await setKv(metaKey(id), JSON.stringify(meta));
  return { appId: id, html, ...meta };
}

/** Removes the improved page, so that the app shows its original one again. */
export function clearEvolvedApp(appId: string): Promise<void> {
  const id = appId.trim();
  return onEvolutionLine(id, async () => {
    await deleteKv(pageKey(id));
    await deleteKv(metaKey(id));
  });
}

function readEntry(entry: unknown): EvolutionEntry | null {
  if (!isRecord(entry)) return null;
  const version = asNumber(entry.version);
  const timestamp = asNumber(entry.timestamp);
  if (version === null || timestamp === null) return null;
  const prompt = textOf(entry, 'prompt') ?? '';
  return { version, timestamp, prompt, summary: textOf(entry, 'summary') ?? '' };
}

function pageKey(appId: string): string {
  return `evolved_app_code:${appId}`;
}

function metaKey(appId: string): string {
  return `evolved_app_meta:${appId}`;
}
