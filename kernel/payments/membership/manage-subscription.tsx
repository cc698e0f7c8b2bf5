/*
 * Draws the button that opens the store's subscription page, and nothing at all where the phone's
 * store cannot have sold a subscription.
 */
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { MEMBERSHIP_TEXTS } from '@/kernel/i18n/english/membership';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useStoreErrand } from '@/kernel/payments/store/store-line';
import { StoreAction, type StoreActionVariant } from '@/kernel/payments/store-action';
import { canManageSubscription, openSubscriptionCenter } from './subscription-centre';

interface ManageSubscriptionActionProps {
  variant?: StoreActionVariant;
  disabled?: boolean;
}

/** Leads to where a subscription is changed or cancelled. */
export function ManageSubscriptionAction({ variant, disabled }: ManageSubscriptionActionProps) {
  const texts = useTexts(CHECKOUT_TEXTS).subscription;
  const { holding } = useTexts(MEMBERSHIP_TEXTS).storeLine;
  // An errand with the store that is still running disables the button, and the reading adds which
  // one it is. The hook has to stay above the early return, since React needs the same hooks on
  // every render.
  const errand = useStoreErrand();
  if (!canManageSubscription()) return null;

  return (
    <StoreAction
      leaves
      variant={variant}
      label={texts.manage}
      reading={errand ? `${texts.manage}, ${holding[errand]}` : texts.manage}
      disabled={disabled || errand !== null}
      onPress={() => void openSubscriptionCenter()}
    />
  );
}
