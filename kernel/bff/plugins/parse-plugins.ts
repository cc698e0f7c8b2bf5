/*
 * Turns the backend's answer about assistant plugins into a checked catalog. The list is read row
 * by row: a row with a bad id, kind or flag is dropped, while bad titles, keys or surfaces are
 * only emptied or thinned out. The catalog as a whole fails only when there is no list of items.
 */
import { rejectText } from '@/kernel/i18n/display-copy';
import { fieldOf, listOf, textOf } from '@/kernel/net/fields';
import { asText, asWord, isRecord } from '@/kernel/net/values';

/** What the backend lets an app's assistant do besides talking. */
export interface AssistantPlugin {
  /** Such as "creation.music". */
  id: string;
  /**
   * Derived from PLUGIN_KINDS, so a kind added there is accepted by the reader and by the type at
   * once.
   */
  kind: (typeof PLUGIN_KINDS)[number];
  surfaces: readonly string[];
  /** It is offered. */
  display: boolean;
  /** It may be run. */
  invoke: boolean;
  /** The server's own; the app only carries them. */
  displayKey: string;
  invokeKey: string;
  /** Empty when the server has none. */
  titleZh: string;
  titleEn: string;
}

export interface AssistantPluginCatalog {
  /** The app that it is for. */
  host: string;
  items: readonly AssistantPlugin[];
}

const PLUGIN_KINDS = ['block', 'tool', 'miniapp', 'skill'] as const;

/**
 * At least two parts joined by dots, each starting with a small letter: "creation.music" fits,
 * "music" and "Creation.music" do not.
 */
const PLUGIN_ID = /^[a-z][a-z0-9]*(\.[a-z][a-z0-9]*)+$/;
const SURFACE = /^[a-z][a-z0-9-]{0,23}$/;
const MOST_PLUGINS = 48;
const LONGEST_TITLE = 32;

export function parsePlugins(payload: unknown, askedHost: string): AssistantPluginCatalog | null {
  if (!isRecord(payload) || !Array.isArray(payload.items)) return null;
  // The empty key list means that the rows are the given list itself. Unreadable rows do not count
  // towards the 48, and of two rows with one id the first stays.
  const items = listOf(payload.items, [], readPlugin, { max: MOST_PLUGINS, unique: 'id' }) ?? [];
  return { host: textOf(payload, ['host', 'host_app_id']) ?? askedHost, items };
}

function readPlugin(row: unknown): AssistantPlugin | null {
  if (!isRecord(row)) return null;
  const { kind, display, invoke } = row;
  const id = asText(row.id, { pattern: PLUGIN_ID });
  const known = PLUGIN_KINDS.find((name) => name === kind);
  // The flags must be real booleans. The text "true" drops the row, so that nothing is shown or
  // run on a guess.
  if (!id || !known || typeof display !== 'boolean' || typeof invoke !== 'boolean') return null;
  // The keys are tried in turn, and a rejected title lets the next one have its chance: a title_en
  // of 33 characters is over the limit, so titleEn is used.
  const title = (...keys: string[]) =>
    fieldOf(row, keys, (value) => rejectText(value, LONGEST_TITLE)) ?? '';
  return {
    id,
    kind: known,
    surfaces: readSurfaces(row.surfaces),
    display,
    invoke,
    displayKey: textOf(row, ['display_key', 'displayKey']) ?? '',
    invokeKey: textOf(row, ['invoke_key', 'invokeKey']) ?? '',
    titleZh: title('title_zh', 'titleZh'),
    titleEn: title('title_en', 'titleEn'),
  };
}

function readSurfaces(surfaces: unknown): string[] {
  if (!Array.isArray(surfaces)) return [];
  const names = surfaces.map(asWord).filter((name) => name !== null && SURFACE.test(name));
  // Repeats are removed after the names were normalised, so "Dock", "dock" and " tray " give
  // "dock" and "tray".
  return [...new Set(names)] as string[];
}
