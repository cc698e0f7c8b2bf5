import { CREATOR_EARNINGS_TEXTS } from '@/kernel/i18n/english/creator-earnings';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { hapticSuccess } from '@/kernel/platform/haptics';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { tellUnbought } from '@/kernel/wallet/spend-words';
import { stillCurrentWorkspace, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { exchangeEarnings, tellExchanged } from './exchange-earnings';
import type { VipExchangeTier } from './exchange-tiers';

/** Exchanges and tells how it went, also when the sheet has been closed meanwhile. */
export async function handleExchangeVip(
  option: VipExchangeTier,
  onSuccess?: () => void,
): Promise<void> {
  const bucket = workspaceCacheBucket();
  const result = await exchangeEarnings(option);
  // Another account is signed in by now, and must not be told.
  if (!stillCurrentWorkspace(bucket)) return;
  const texts = textsNow(CREATOR_EARNINGS_TEXTS);
  if (!result.ok) return tellUnbought(result.failure, texts.exchangeFailed);
  const outcome = result.value;
  if (outcome.kind === 'short') {
    const figures = { current: outcome.available, needed: option.cost };
    showToast(interpolate(texts.insufficientToast, figures));
  }
  if (outcome.kind === 'lower') {
    const names = { held: outcome.held.toUpperCase(), name: option.name };
    showToast(interpolate(texts.stepDown, names));
  }
  if (outcome.kind === 'exchanged') {
    hapticSuccess();
    // After a lost answer it may be what was ordered before.
    tellExchanged(outcome.option);
    onSuccess?.();
  }
}
