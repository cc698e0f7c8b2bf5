/*
 * Turns the outcome of a store restore into the type and the words of a toast. The product ids are
 * first sorted into membership tiers, credit packs and the rest, and a sentence is built from
 * those groups. Where the groups would say no more than a number, the text falls back to the count
 * of ids.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { listed } from '@/kernel/i18n/listed';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import type { ToastType } from '@/kernel/ui/toast/toast-queue';
import type { StoreRestoreReport } from './run-restore';

interface RestoredGroups {
  tiers: ('plus' | 'pro')[];
  packs: number;
  others: number;
}

/**
 * Typed as a full record, so a new kind of report won't compile until it has a toast type here.
 */
const TOAST_TYPES: Record<StoreRestoreReport['report'], ToastType> = {
  restored: 'success',
  'restored-elsewhere': 'warning',
  none: 'info',
  'needs-account': 'warning',
  failed: 'error',
};

export function restoreReportToastType({ report }: StoreRestoreReport): ToastType {
  return TOAST_TYPES[report];
}

export function restoreReportToast(
  { report, ids }: StoreRestoreReport,
  locale: LocaleCode,
): string {
  const { settings } = textsIn(locale);
  const { restore } = textsIn(locale, CHECKOUT_TEXTS).plans;
  const names = restoredNames(ids, locale);
  // Without a default case, the string return type makes the compiler point out a report kind that
  // has no text.
  switch (report) {
    case 'restored':
      return names ? restore.doneNamed(names) : restore.done(ids.length);
    case 'restored-elsewhere':
      return names ? restore.doneNamedNotYours(names) : restore.doneNotYours(ids.length);
    case 'needs-account':
      return settings.restoreNeedSignIn;
    case 'none':
      return settings.restoreEmpty;
    case 'failed':
      return settings.restoreFailed;
  }
}

/** "PRO membership and 2 credit packs"; null where counting says as much. */
export function restoredNames(ids: readonly string[], locale: LocaleCode): string | null {
  const { shell } = textsIn(locale);
  const { restore } = textsIn(locale, CHECKOUT_TEXTS).plans;
  const { tiers, packs, others } = sortRestored(ids);
  // Other purchases alone have no name to show: "vip.max.year" gives null, and the caller then
  // says "Restored 1 purchase".
  if (tiers.length === 0 && packs === 0) return null;
  const labels = { plus: shell.vipPlus, pro: shell.vipPro };
  const parts = tiers.map((tier) => restore.membership(labels[tier]));
  if (packs > 0) parts.push(restore.packs(packs));
  if (others > 0) parts.push(restore.others(others));
  // The last part is taken off to stand after the "and". With PLUS, one pack and one other, the
  // first two are listed and the other closes the sentence; a single part is returned as it is.
  const last = parts.pop() ?? '';
  return parts.length > 0 ? interpolate(restore.and, { first: listed(parts, locale), last }) : last;
}

export function sortRestored(ids: readonly string[]): RestoredGroups {
  const groups: RestoredGroups = { tiers: [], packs: 0, others: 0 };
  for (const id of ids) {
    // The tier must end at a dot or at the end of the id: "vip.pro.month" and "vip.pro" give
    // "pro", while "vip.proud" gives none and counts among the others.
    const tier = /^vip\.(plus|pro)(\.|$)/.exec(id)?.[1] as 'plus' | 'pro' | undefined;
    // Packs are counted one by one, but a tier is listed once, so a monthly and a yearly PRO make
    // one membership.
    if (id.startsWith('credits.')) groups.packs += 1;
    else if (!tier) groups.others += 1;
    else if (!groups.tiers.includes(tier)) groups.tiers.push(tier);
  }
  return groups;
}
