import type { CopyTree } from '@/kernel/i18n/copy-types';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { publishCopy } from '@/kernel/i18n/modules/creation/publish-copy';
import { benefitsCopy } from '@/kernel/i18n/modules/payments/benefits-copy';
import { orderReceiptCopy } from '@/kernel/i18n/modules/payments/order-receipt-copy';
import { profileEditCopy } from '@/kernel/i18n/modules/profile/profile-edit-copy';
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
      return publishCopy(locale).centerTitle;
    case 'profile-edit':
      return profileEditCopy(locale).identityTitle;
    case 'benefits':
      return benefitsCopy(locale).title;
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
      return orderReceiptCopy(locale).history;
    default:
      return copy.shell.tabMine;
  }
}
