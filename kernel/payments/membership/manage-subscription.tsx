import { STORE_LINE_TEXTS } from '@/kernel/i18n/modules/store-line/en';
import { SUBSCRIPTION_TEXTS } from '@/kernel/i18n/modules/subscription/en';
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
  const texts = useTexts(SUBSCRIPTION_TEXTS);
  const { holding } = useTexts(STORE_LINE_TEXTS);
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
