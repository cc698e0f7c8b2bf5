import { StoreAction, type StoreActionVariant } from '@/kernel/payments/store-action';
import { requestCheckoutSignIn } from '@/kernel/surfaces/chrome/chrome-sheets';
import { useStoreRestore } from './use-store-restore';

interface CheckoutRestoreActionProps {
  variant?: StoreActionVariant;
  /** Opens the sign-in. */
  onNeedSignIn?: () => void;
  disabled?: boolean;
}

/** Brings back what was bought in the phone's store. Where there is no store, there is no such button. */
export function CheckoutRestoreAction({
  variant,
  onNeedSignIn = requestCheckoutSignIn,
  disabled = false,
}: CheckoutRestoreActionProps) {
  const { canRestore, restore, ...look } = useStoreRestore('checkout', { disabled, onNeedSignIn });
  if (!canRestore) return null;
  return <StoreAction variant={variant} {...look} onPress={restore} />;
}
