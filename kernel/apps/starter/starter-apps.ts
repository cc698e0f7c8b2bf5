import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { platformHosts } from '@/kernel/env/platform-hosts';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { createOnce } from '@/kernel/signals/single-flight';
import { STARTER_APP_IDS } from './starter-app-ids';
import { STARTER_AREAS, STARTER_ROWS, type StarterRow } from './starter-rows';

type Apps = readonly CatalogApp[];

/** Pages that are not at the usual address, which is that of an app's first version. */
const OTHER_PAGES: Readonly<Record<string, string>> = {
  [STARTER_APP_IDS.TICK_LIST]: '/official/tools/app_checklist/v2',
  app_measure: '/official/tools/app_units/v2',
  app_slow_mornings: '/official/lifestyle/app_mornings/v2',
  daraz_pet_pulse: '/apps/7d/daraz_pet_pulse/latest',
};

const english = createOnce(() => STARTER_ROWS.map((row) => toApp(row, 0)));
const chinese = createOnce(() => STARTER_ROWS.map((row) => toApp(row, 1)));
const traditional = createOnce(() => STARTER_ROWS.map((row) => toApp(row, 2)));

/** The apps that are there without a server. The list is shared by all who ask: only to be read. */
export function getStarterApps(locale?: string | null): Apps {
  const code = normalizeSupportedLocale(locale ?? activeLocale());
  if (code === 'zh-Hant') return traditional();
  return code === 'zh' ? chinese() : english();
}

/**
 * The starter apps in Orvanta's present language. A proxy, because the language may change after this module was
 * loaded.
 */
export const DEFAULT_STARTER_APPS: Apps = new Proxy<Apps>([], {
  get(_, name) {
    const apps = getStarterApps();
    const member: unknown = Reflect.get(apps, name);
    return typeof member === 'function' ? member.bind(apps) : member;
  },
});

function toApp([appId, shard, area, ...words]: StarterRow, language: 0 | 1 | 2): CatalogApp {
  const { officialApps, officialFormats, legacyApps } = platformHosts;
  const [title, subtitle] = words[language];
  const folder = OTHER_PAGES[appId] ?? `/apps/${shard}/${appId}/v1`;
  const host = folder.startsWith('/official/') ? officialFormats : officialApps;
  return {
    appId,
    title,
    subtitle,
    iconUrl: `${legacyApps}/apps/${shard}/${appId}/media/logo.svg`,
    kindLabel: ['App', '应用', '應用'][language] ?? '',
    domainLabel: STARTER_AREAS[area][language],
    favorite: false,
    pinned: false,
    availability: 'available',
    cdnUrl: `${host}${folder}/index.html`,
    updatedAt:
      appId === STARTER_APP_IDS.LINEAGE_BOOK ? '2026-09-27T10:30:15Z' : '2026-09-26T12:00:00Z',
  };
}
