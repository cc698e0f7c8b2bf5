import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { textsNow } from '@/kernel/i18n/texts';
import type { PayChannel } from '@/kernel/payments/pay-run/pay-order';
import { askUser } from '@/kernel/ui/modals/ask-user';

/** In which money a channel charges, and who sees the card. */
export function showBillingNotes(channel: PayChannel): void {
  const texts = textsNow(CHECKOUT_TEXTS).channels;
  const notes = {
    store: texts.googlePlayCurrencyTip,
    stripe: texts.stripeCurrencyTip,
    antom: texts.antomSwitchSuggestion,
  };
  void askUser({
    title: texts.billingTitle,
    body: notes[channel],
    answers: [{ label: texts.billingClose, value: true }],
  });
}
