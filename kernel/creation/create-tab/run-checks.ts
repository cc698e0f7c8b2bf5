import { checkPromptModeration } from '@/kernel/assistant/prompts/moderation/prompt-moderation';
import { taskTypeFromCategory } from '@/kernel/creation/task-type';
import { isDevChannel } from '@/kernel/env/app-channel';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { textsNow } from '@/kernel/i18n/texts';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { pricingStore } from '@/kernel/wallet/task-pricing-store';
import { tellShortage } from '@/kernel/wallet/tell-shortage';
import { walletStore } from '@/kernel/wallet/wallet-store';

/** Whether so many works may be asked for. If not, the user has been told why. */
export function mayRun(text: string, category: CreateCategory, works: number): boolean {
  const verdict = checkPromptModeration(text);
  if (!verdict.ok) {
    const { blockedWithWord } = textsNow(MODERATION_TEXTS);
    showToast(blockedWithWord(verdict.blockedWord), { type: 'error' });
    return false;
  }
  if (canPay(category, works)) return true;
  tellShortage(textsNow(CREATION_TEXTS).create.toastNoCredits);
  return false;
}

/** An unknown or empty balance doesn't stop a run: the server decides, and some runs are free. */
function canPay(category: CreateCategory, works: number): boolean {
  const { computeBalance } = walletStore.getState();
  if (isDevChannel() || !computeBalance) return true;
  const price = pricingStore.getEnforcedCostPerUse(taskTypeFromCategory(category));
  return computeBalance >= works * price;
}
