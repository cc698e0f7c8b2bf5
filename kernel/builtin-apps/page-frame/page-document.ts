import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import { DEFAULT_APP_FALLBACK } from '@/kernel/apps/titles/fallback-copy';
import { displayCopy } from '@/kernel/i18n/display-copy';
import { resolveIntlTag } from '@/kernel/i18n/intl-tag';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { escapeXml } from './escape-xml';
import { PAGE_KIT_SCRIPT } from './page-kit-script';
import { PAGE_STYLE } from './page-style';
import type { BuiltinPageOptions, BuiltinPageUser } from './page-types';
import { getSandboxI18n, type SandboxI18n } from './sandbox-i18n';
import { SECOND_TAP_SCRIPT } from './second-tap-script';

/** What a generator's three arguments come to. */
interface PageSetting {
  /** Exactly as it was handed in: it goes into messages and storage keys. */
  readonly appId: string;
  readonly i18n: SandboxI18n;
  readonly signedIn: boolean;
  readonly displayName: string;
  /** The app's title, where its caller knows one that may be shown. */
  readonly appTitle: string | null;
  readonly isDev: boolean;
}

interface PageContent {
  /** Plain text; the document escapes it. */
  readonly title: string;
  /** Markup. Each value in it has passed `escapeXml`. */
  readonly body: string;
  /**
   * A fixed text, which no value is pasted into: those it needs come in `data`, and stand in the script as `PAGE`. It
   * begins with the kit (`page-kit-script.ts`).
   */
  readonly script: string;
  readonly data?: object;
  readonly style?: string;
}

export function readPageSetting(
  appId?: string | null,
  user?: BuiltinPageUser | null,
  options?: BuiltinPageOptions | null,
): PageSetting {
  const i18n = getSandboxI18n(options?.locale);
  const signedIn = user?.signedIn === true;
  return {
    appId: appId ?? '',
    i18n,
    signedIn,
    // A guest's user name is "guest" in every language.
    displayName: signedIn ? user.username || i18n.userLabel : i18n.guestLabel,
    appTitle: displayCopy(options?.title, null),
    isDev: options?.isDev === true,
  };
}

export function buildPageDocument(setting: PageSetting, content: PageContent): string {
  const { appId, i18n, displayName, signedIn, appTitle } = setting;
  const constants = {
    APP_ID: appId,
    USER_NAME: displayName,
    SIGNED_IN: signedIn,
    LANGUAGE: resolveIntlTag(i18n.locale),
    KIT: i18n.texts.kit,
    PAGE: content.data ?? {},
  };
  return `<!DOCTYPE html>
<html lang="${i18n.langCode}" dir="${i18n.dir}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no, viewport-fit=cover">
<title>${escapeXml(content.title)}</title>
<style>${PAGE_STYLE}${content.style ?? ''}</style>
</head>
<body>
<main>
${content.body}
</main>
<script>
(() => {
${Object.entries(constants)
  .map(([name, value]) => `const ${name} = ${scriptLiteral(value)};`)
  .join('\n')}
${PAGE_KIT_SCRIPT}
${content.script}
${SECOND_TAP_SCRIPT}
${appTitle === null ? namingScript(i18n.locale) : ''}
})();
</script>
</body>
</html>`;
}

/**
 * A script that tells Orvanta the page's heading, as a name for an app that was opened without one. It waits until the
 * page is ready: before that, a new name would load the page again.
 */
function namingScript(locale: LocaleCode): string {
  return `window.addEventListener('load', () => {
  const { textContent: title } = find('h1') || {};
  if (!title || title === ${scriptLiteral(DEFAULT_APP_FALLBACK[locale].title)}) return;
  sendEvent('app.title', { title, i18n: { ${scriptLiteral(locale)}: { title } } });
});`;
}

interface PageHeader {
  readonly badge?: string;
  readonly title: string;
  readonly subtitle?: string;
  /** Shows whose page it is. */
  readonly account?: boolean;
}

/** Takes plain texts. */
export function pageHeader(
  setting: PageSetting,
  { badge, title, subtitle, account }: PageHeader,
): string {
  const lines = [
    badge && `<div class="badge">${escapeXml(badge)}</div>`,
    `<h1>${escapeXml(title)}</h1>`,
    subtitle && `<p>${escapeXml(subtitle)}</p>`,
    account && accountPill(setting),
  ];
  return `<header class="page-header">${lines.filter(Boolean).join('')}</header>`;
}

/** For pages with a development footer; nothing for everybody else. */
export function devFooter({ appId, isDev }: PageSetting): string {
  return isDev ? `<footer class="page-footer">AppID: ${escapeXml(appId)}</footer>` : '';
}

function accountPill({ signedIn, i18n, displayName }: PageSetting): string {
  const line = signedIn ? i18n.syncStatus(displayName) : i18n.guestHint;
  return `<div class="account${signedIn ? ' signed-in' : ''}"><span>${escapeXml(line)}</span></div>`;
}
