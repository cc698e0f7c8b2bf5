import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { hostOf } from '@/kernel/env/url-host';
import { parseMobileEnvelope } from '@/kernel/net/envelope';
import {
  addressOf,
  fieldOf,
  idOf,
  listOf,
  recordOf,
  textOf,
  withoutNone,
} from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';
import { asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import { isRefusedRow, readHeat, readMeta } from './discover-fields';
import { mediaKindOf } from './media-kind';

/** A published piece as the list of a channel shows it. */
export interface DiscoverItem {
  id: string;
  title: string;
  detail?: string;
  /** Its labels, such as "Music". */
  meta?: string;
  /** How popular it is. */
  hot?: string;
  /** Its picture, or the very sound or film that it is: see `media-kind.ts`. */
  cover?: string;
  createdAt?: string;
  author?: string;
  kind?: string;
  appId?: string;
  /** The page of a micro-app. */
  cdnUrl?: string;
}

export const DISCOVER_ITEMS_MAX = 50;

/** Texts by which the platform says that it has no real content here. */
const PLACEHOLDER = /未接通|0 预览|unavailable/i;
const COVER_KEYS = [
  'media_url',
  'mediaUrl',
  'cover_url',
  'coverUrl',
  'thumbnail_url',
  'image_url',
  'icon_url',
  'iconUrl',
];
const APP_ID = /(?:app_|daraz_|job_)\w+/;
const { officialApps, officialFormats } = platformHosts;
const APP_HOSTS = [officialApps, officialFormats].flatMap((origin) => hostOf(origin) ?? []);

/** The rows of an answer; none for one that was refused. */
export function unwrapRows(body: unknown): readonly unknown[] {
  const payload = parseMobileEnvelope(body);
  if (Array.isArray(payload)) return payload;
  if (!isRecord(payload) || isRefusedRow(payload)) return [];
  return Array.isArray(payload.items) ? payload.items : [];
}

export function mapItems(rows: readonly unknown[]): DiscoverItem[] {
  return listOf(rows, [], mapItem, { max: DISCOVER_ITEMS_MAX, unique: 'id' }) ?? [];
}

export function mapItem(row: unknown): DiscoverItem | null {
  if (!isRecord(row) || isRefusedRow(row)) return null;
  const id = idOf(row, ['id', 'content_id']);
  const title = fieldOf(row, 'title', readText(256));
  if (!id || !title) return null;
  const open = recordOf(row, 'open');
  return withoutNone({
    id,
    title,
    detail: fieldOf(row, ['detail', 'description', 'summary'], readText(2000)),
    meta: readMeta(row, readText, 64),
    hot: readHeat(row, readText),
    cover: fieldOf(row, COVER_KEYS, readCover),
    createdAt: fieldOf(row, ['createdAt', 'created_at', 'published_at'], readText(64)),
    author: fieldOf(row, ['author', 'author_id', 'creator'], readText(64)),
    kind: fieldOf(row, 'kind', readText(32)),
    ...asHostedApp(row, {
      appId: idOf(open, ['app_id', 'appId']) ?? idOf(row, ['appId', 'app_id']),
      cdnUrl:
        addressOf(open, ['url', 'cdn_url', 'cdnUrl']) ?? addressOf(row, ['cdn_url', 'cdnUrl']),
    }),
  });
}

/** Reads a list that this device has stored, as carefully as one from the server. */
export function readStoredItems(stored: unknown): DiscoverItem[] {
  const rows = Array.isArray(stored) ? stored.filter(isRecord) : [];
  return mapItems(rows.map(({ cover, ...row }) => ({ ...row, cover_url: cover })));
}

interface AppPlace {
  appId: string | null;
  cdnUrl: string | null;
}

/** A row that leads to a micro-app's page counts as an app, whatever kind it says it is. */
function asHostedApp(row: JsonRecord, { appId, cdnUrl }: AppPlace): AppPlace & { kind?: 'app' } {
  const media = textOf(row, ['media_url', 'mediaUrl', 'url']);
  if (!isAppPage(cdnUrl) && !isAppPage(media)) return { appId, cdnUrl };
  const page = cdnUrl ?? safeUriOrNull(media);
  const named = APP_ID.exec(page ?? media ?? '')?.[0] ?? null;
  return { appId: appId ?? named, cdnUrl: page, kind: 'app' };
}

function isAppPage(address: string | null): boolean {
  // An app's icon is on the same host as its page, so images don't count.
  if (!address || mediaKindOf(address)) return false;
  const isHosted = APP_HOSTS.some((host) => address.includes(host));
  return isHosted || address.includes('/apps/') || /\.html(?:$|\?)/.test(address);
}

function readText(max: number) {
  return (value: unknown): string | null => {
    const text = asText(value, { max });
    return text === null || PLACEHOLDER.test(text) ? null : text;
  };
}

function readCover(value: unknown): string | null {
  const address = asText(value);
  return address && safeUriOrNull(normalizeCreationMediaUrl(address));
}
