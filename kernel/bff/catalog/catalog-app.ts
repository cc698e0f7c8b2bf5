/*
 * Turns one raw catalog record into a `CatalogApp`. Without a valid id and a title there is no
 * app; other fields fall back to a default or are left out. Several fields are accepted in snake
 * case and in camel case, and the words meant for display go through `cleanWords`. The catalog
 * calls also use `readAppId` to check ids.
 */
import { parsePublicAppId } from '@/kernel/env/app-id';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { stripMicroappSuffix } from '@/kernel/i18n/microapp-words';
import {
  addressOf,
  fieldOf,
  numberOf,
  oneOf,
  recordOf,
  textOf,
  withoutNone,
} from '@/kernel/net/fields';
import { isRecord, type JsonRecord } from '@/kernel/net/values';

/** A micro-app as the catalog lists it. */
export interface CatalogApp {
  appId: string;
  title: string;
  subtitle: string;
  /**
   * Empty when the record has no usable address.
   */
  iconUrl: string;
  kindLabel: string;
  domainLabel: string;
  favorite: boolean;
  pinned: boolean;
  /**
   * Falls back to `unavailable` when the record names none of these three states.
   */
  availability: 'available' | 'unavailable' | 'update_required';
  /** The app's page. */
  cdnUrl?: string;
  updatedAt?: string;
  priceCredits?: number;
  priceUsd?: number;
  creatorUserId?: string;
}

export function readCatalogApp(record: unknown): CatalogApp | null {
  if (!isRecord(record)) return null;
  const appId = fieldOf(record, ['app_id', 'appId'], readAppId);
  const title = textOf(record, ['title', 'name']);
  if (!appId || !title) return null;
  return {
    appId,
    // If nothing is left after the cleaning, the title is used as it came.
    title: cleanWords(title) || title,
    subtitle: cleanWords(record.subtitle),
    iconUrl: addressOf(record, ['icon_url', 'iconUrl']) ?? '',
    kindLabel: labelOf(record, 'kind_label', 'kindLabel'),
    domainLabel: labelOf(record, 'domain_label', 'domainLabel'),
    favorite: record.is_favorite === true || record.favorite === true,
    pinned: record.is_pinned === true || record.pinned === true,
    availability:
      oneOf(record, 'availability', ['available', 'unavailable', 'update_required']) ??
      'unavailable',
    ...withoutNone({
      cdnUrl: pageOf(record),
      updatedAt: textOf(record, ['updated_at', 'updatedAt']),
      priceCredits: numberOf(record, ['price_credits', 'priceCredits']),
      priceUsd: numberOf(record, ['price_usd', 'priceUsd']),
      creatorUserId: textOf(record, ['creator_user_id', 'creatorUserId']),
    }),
  };
}

export function readAppId(value: unknown): string | null {
  const parsed = parsePublicAppId(typeof value === 'string' ? value.trim() : null);
  return parsed.ok ? parsed.appId : null;
}

/** Replaces the platform's own terms for a micro-app with "app". */
function cleanWords(text: unknown): string {
  // Record fields arrive here unchecked, so anything but text becomes ''. The last pattern takes a
  // plural along: "miniapps" turns into "App", not "Apps".
  if (typeof text !== 'string') return '';
  return stripMicroappSuffix(text)
    .replace(/微应用|微應用|小程序|小程式/g, '应用')
    .replace(/\b(?:microapp|mini-?app)s?\b/gi, 'App')
    .trim();
}

/**
 * Looks on the record itself first and then under its `extra`. When neither has a text,
 * `cleanWords` turns the null into ''.
 */
function labelOf(record: JsonRecord, ...keys: string[]): string {
  const isText = (value: unknown) => (typeof value === 'string' ? value : null);
  return cleanWords(
    fieldOf(record, keys, isText) ?? fieldOf(recordOf(record, 'extra'), keys, isText),
  );
}

function pageOf(record: JsonRecord): string | null {
  const page = textOf(record, ['cdn_url', 'cdnUrl', 'open_url', 'openUrl']);
  const { officialApps, officialFormats, legacyApps, cdn } = platformHosts;
  if (!page) return null;
  // The platform's own paths get their host here, as they would fail the test for a full address
  // at the end: `/apps/x` becomes `officialApps` followed by `/apps/x`.
  if (page.startsWith('/apps/')) return officialApps + page;
  if (page.startsWith('/official/')) return officialFormats + page;
  // Moves a page from the old host to the current one: the slice removes just the host and keeps
  // the path from `/apps/` on. It has to come before the general test, which would return the
  // address unmoved or drop it.
  if (page.startsWith(`${legacyApps}/apps/`)) return officialApps + page.slice(legacyApps.length);
  // An address on the run host shows any app, so it isn't this app's own page.
  const isRunPage = page.includes(`${cdn}/run`) || page.includes('/run?tenant=');
  return /^https?:\/\//.test(page) && !isRunPage ? page : null;
}
