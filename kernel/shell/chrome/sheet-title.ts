/*
 * Picks the heading for a chrome sheet. Some headings come from the copy tree that the caller
 * passes in, others from a module's own texts, looked up by `locale` through `textsIn`. The caller
 * must therefore hand over a tree and a locale that belong together, or the headings would mix
 * languages.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { BENEFITS_TEXTS } from '@/kernel/i18n/modules/benefits/en';
import { ORDER_RECEIPT_TEXTS } from '@/kernel/i18n/modules/order-receipt/en';
import { PROFILE_TEXTS } from '@/kernel/i18n/modules/profile/en';
import { PUBLISH_TEXTS } from '@/kernel/i18n/modules/publish/en';
import { textsIn } from '@/kernel/i18n/texts';
import type { ChromeSheetKind } from '@/kernel/surfaces/chrome/chrome-kinds';

export function sheetTitle(
  kind: ChromeSheetKind | null,
  copy: CopyTree,
  locale: LocaleCode,
): string {
  switch (kind) {
    case 'favorites':
      return copy.search.favorites;
    case 'inbox':
      return copy.home.notif;
    case 'publish':
      return textsIn(locale, PUBLISH_TEXTS).centerTitle;
    case 'profile-edit':
      return textsIn(locale, PROFILE_TEXTS).identityTitle;
    case 'benefits':
      return textsIn(locale, BENEFITS_TEXTS).title;
    case 'settings':
      return copy.settings.title;
    case 'appearance':
      return copy.settings.appearance;
    case 'auth':
      return copy.auth.title;
    case 'checkin':
      return copy.checkin.title;
    case 'vip':
      return copy.shell.vip;
    case 'compute':
      return copy.shell.compute;
    case 'orders':
      return textsIn(locale, ORDER_RECEIPT_TEXTS).history;
    // Null ends here, and so does a kind without a case of its own, so there is a text for every
    // input.
    default:
      return copy.shell.tabMine;
  }
}
