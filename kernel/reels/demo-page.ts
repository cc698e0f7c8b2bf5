import { devicePageBase } from '@/kernel/apps/page/page-source';
import { getBuiltinLumekitHtml } from '@/kernel/builtin-apps/page-dispatcher';
import type { LocaleCode } from '@/kernel/i18n/locale';
import type { Reel } from './reel-rows';

/** Its title stands below it, there is nothing to close, and nothing of an earlier round is left. */
const DEMO_HEAD = `<style>.page-header, #close { display: none; }</style>
<script>try { localStorage.clear(); } catch {}</script>
</head>`;

/** An app's page as nobody's: what the pointer writes there must not turn up in the user's own app. */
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
