/*
 * Enters the start of a job in the usage ledger: the job's kind gives a category, that gives the
 * task type, and the type decides both price and title.
 */
import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { taskTypeFromCategory } from '@/kernel/creation/task-type';
import { createCategoryFromCreationKind } from '@/kernel/creation/works/work-kinds';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { cutText } from '@/kernel/i18n/cut-text';
import { pricingStore } from '@/kernel/wallet/task-pricing-store';
import { recordComputeUsage } from '@/kernel/wallet/usage-ledger';

const LONGEST_PROMPT = 100;

/** Tells the user's own list of what was spent that a job was started. */
export async function noteJobPrice(kind: CreationKind, words: string): Promise<void> {
  const { getCostPerUse, getTaskDisplayName } = pricingStore.get();
  const type = taskTypeFromCategory(createCategoryFromCreationKind(kind));
  // The cost goes in negated, as spending: a price of 5 is recorded as -5.
  await recordComputeUsage({
    type,
    amount: -getCostPerUse(type),
    appTitle: getTaskDisplayName(type, activeLocale()),
    prompt: cutText(words, LONGEST_PROMPT),
  });
}
