import { OFFICIAL_CDN_URL_MAP } from '@/kernel/apps/page/official-pages';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';

type Text = string | null | undefined;

/** What is shown of an app before it opens, and the page to open. */
export interface MicroAppMeta {
  appId: string;
  title: string;
  subtitle: string;
  /** "" when no page is known. */
  cdnUrl: string;
  iconUrl?: string;
  domainLabel: string;
}

interface MetaFallback {
  title?: string;
  subtitle?: string;
  domain?: string;
}

const DEFAULT_PAGE = OFFICIAL_CDN_URL_MAP.get('app_unit_desk') ?? '';

export function resolveMicroAppMeta(
  appId?: Text,
  title?: Text,
  cdnUrl?: Text,
  fallback: MetaFallback = {},
): MicroAppMeta {
  const id = (appId ?? '')
    .replace(/^cnt_/, '')
    .replace(/^feed_/, '')
    .trim();
  const starter = findStarter(id, title);
  // A starter app that only has the same name lends its texts and its icon, but not its page.
  const starterPage = !id || starter?.appId === id ? starter?.cdnUrl : undefined;
  return {
    appId: id || starter?.appId || 'app_custom',
    title: title || starter?.title || fallback.title || 'All-Scenario App',
    subtitle:
      starter?.subtitle ||
      fallback.subtitle ||
      'Adaptive Native Architecture · Real-time Persistence & Cloud Sync',
    cdnUrl: cdnUrl || OFFICIAL_CDN_URL_MAP.get(id) || starterPage || (id ? '' : DEFAULT_PAGE),
    iconUrl: starter?.iconUrl,
    domainLabel: starter?.domainLabel || fallback.domain || 'Productivity',
  };
}

function findStarter(id: string, title: Text) {
  const apps = getStarterApps();
  return (
    apps.find((app) => app.appId === id) ?? apps.find((app) => title && app.title.includes(title))
  );
}
