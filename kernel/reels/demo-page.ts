import { devicePageBase } from '@/kernel/apps/page/page-source';
import { getBuiltinLumekitHtml } from '@/kernel/builtin-apps/page-dispatcher';
import type { LocaleCode } from '@/kernel/i18n/locale';
import type { Reel } from './reel-rows';

/** The title is shown below the page, and there is nothing to close. The stored data of an earlier round is removed. */
const DEMO_HEAD = `<style>.page-header, #close { display: none; }</style>
<script>try { localStorage.clear(); } catch {}</script>
</head>`;

/** The page of an app as a guest would see it: what the demonstration enters must not end up in the user's own data. */
export function demoPage({ appId, title }: Reel, locale: LocaleCode) {
  const name = `reel:${appId}`;
  const html = getBuiltinLumekitHtml(appId, null, { title, locale });
  const baseUrl = devicePageBase(name);
  return {
    storageName: name,
    source: { html: html.replace('</head>', DEMO_HEAD), baseUrl },
    mayOpen: (address: string) => address.split('#')[0] === baseUrl,
  };
}
