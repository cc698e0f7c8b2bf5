import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import type { ToastType } from '@/kernel/ui/toast/toast-queue';

export type ClearTexts = TextsOf<typeof SETTINGS_TEXTS>['clearData'];

/** What there is to tell after a clearing. */
interface ClearReport {
  text: string;
  type: ToastType;
  /** Some of it is still there, and may go the next time. */
  again?: boolean;
}

/** Both in words, null for nothing: what is gone, and what the device brings back. */
export function clearReport(
  gone: string | null,
  returning: string | null,
  texts: ClearTexts,
): ClearReport {
  const cleared = gone && texts.cleared(gone);
  if (returning) {
    const parts = [cleared, texts.returning(returning)];
    return { text: parts.filter(Boolean).join(' · '), type: 'warning' };
  }
  return cleared ? { text: cleared, type: 'success' } : { text: texts.nothing, type: 'info' };
}

interface ClearedTerms {
  cleared: number;
  returning: number;
  /** What was not cleared, because its account has left meanwhile. */
  missed: number;
}

export function termsReport(
  { cleared, returning, missed }: ClearedTerms,
  phrase: (count: number) => string,
  texts: ClearTexts,
): ClearReport {
  if (missed > 0) {
    return { text: texts.termsNotAll(cleared, missed + returning), type: 'error', again: true };
  }
  if (returning > 0) return { text: texts.termsSomeReturn(cleared, returning), type: 'warning' };
  return clearReport(cleared > 0 ? phrase(cleared) : null, null, texts);
}
