import { DEMO_APP_ID, parsePublicAppId } from '@/kernel/env/app-id';
import { cutText } from '@/kernel/i18n/cut-text';
import { isDeniedCopy, scrubDeniedCopy } from '@/kernel/i18n/display-copy';
import { APP_LAUNCH_TEXTS } from '@/kernel/i18n/english/app-launch';
import { textsNow } from '@/kernel/i18n/texts';
import { textOf, withoutNone } from '@/kernel/net/fields';
import { safeUriOrNull } from '@/kernel/net/safe-uri';
import { isRecord } from '@/kernel/net/values';
import { track } from '@/kernel/telemetry/track';
import { createKeptRecord } from '@/kernel/workspace/kept-record';
import { getCatalogApp } from './catalog/catalog';

/** An app that was opened on this device. */
export interface RecentOpen {
  appId: string;
  title: string;
  /** ISO 8601. */
  openedAt: string;
  iconUrl?: string;
}

const MOST_OPENS = 12;
const LONGEST_TITLE = 40;
const LONGEST_ICON = 512;

/** The newest first. */
export const recentOpens = createKeptRecord<readonly RecentOpen[]>({
  prefix: 'orvanta.home.recents',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.map(restore).filter(isOpen) : null),
  merge: (account, guest) => {
    const opened = new Set(guest.map(({ appId }) => appId));
    return [...guest, ...account.filter(({ appId }) => !opened.has(appId))].slice(0, MOST_OPENS);
  },
});

export const loadRecentOpens = recentOpens.load;
/** For followers outside of views. @public */
export const subscribeRecentOpens = recentOpens.subscribe;

/**
 * "cleared" counts the apps that were deleted for good. "returning" counts those that the device could not delete: they
 * are hidden for now, and show again at the next start.
 */
export async function clearRecentOpens(): Promise<{ cleared: number; returning: number }> {
  const { landing, own } = await recentOpens.clearIn();
  return landing === 'kept'
    ? { cleared: own.length, returning: 0 }
    : { cleared: 0, returning: own.length };
}

/** Returns null when the id is not that of an app. Doesn't wait until the device has stored the entry. */
export async function recordRecentOpen(input: {
  appId: string;
  title?: string | null;
  iconUrl?: string | null;
}): Promise<RecentOpen | null> {
  const parsed = parsePublicAppId(input.appId.trim());
  if (!parsed.ok) return null;
  const { appId } = parsed;
  const openedAt = new Date().toISOString();
  const open: RecentOpen = withoutNone({
    appId,
    title: titleOf(input.title, appId),
    openedAt,
    iconUrl: safeUriOrNull(input.iconUrl, LONGEST_ICON),
  });
  track('app_open_intent_received', { appId });
  await recentOpens.change(
    (opens) => [open, ...opens.filter((other) => other.appId !== appId)].slice(0, MOST_OPENS),
    { tellUser: false },
  );
  const given = input.title?.trim();
  if (!given || given === appId || !open.iconUrl) void fillFromCatalog(appId);
  return open;
}

async function fillFromCatalog(appId: string): Promise<void> {
  if (appId === DEMO_APP_ID) return;
  const app = await getCatalogApp(appId);
  if (app?.appId !== appId) return;
  const told = withoutNone({
    title: titleOf(app.title, appId),
    iconUrl: safeUriOrNull(app.iconUrl, LONGEST_ICON),
  });
  await recentOpens.change(
    (opens) =>
      opens.some((open) => open.appId === appId)
        ? opens.map((open) => (open.appId === appId ? { ...open, ...told } : open))
        : null,
    { tellUser: false },
  );
}

/** For an app without a readable name, the title says what a tap does, such as "Open". */
function titleOf(title: string | null | undefined, appId: string): string {
  const clean = cutText(scrubDeniedCopy(title ?? ''), LONGEST_TITLE);
  if (clean && !isDeniedCopy(clean) && clean !== appId) return clean;
  const { tileRuntime, tileOpen } = textsNow(APP_LAUNCH_TEXTS);
  return appId === DEMO_APP_ID ? tileRuntime : tileOpen;
}

function restore(stored: unknown): RecentOpen | null {
  const parsed = parsePublicAppId(textOf(stored, 'appId'));
  const title = textOf(stored, 'title', { max: LONGEST_TITLE, cut: true });
  const openedAt = textOf(stored, 'openedAt');
  if (!parsed.ok || !title || isDeniedCopy(title) || !openedAt) return null;
  if (Number.isNaN(Date.parse(openedAt))) return null;
  const iconUrl = isRecord(stored) ? safeUriOrNull(stored.iconUrl, LONGEST_ICON) : null;
  return withoutNone({ appId: parsed.appId, title, openedAt, iconUrl });
}

function isOpen(open: RecentOpen | null): open is RecentOpen {
  return open !== null;
}
