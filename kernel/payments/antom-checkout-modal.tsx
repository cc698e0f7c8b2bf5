import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';

export type CheckoutMode = 'membership' | 'power_credits';

interface AntomCheckoutModalProps {
  visible: boolean;
  initialMode: CheckoutMode;
  /** The plan or pack to select. */
  initialSelectedId?: string;
  forceAntom?: boolean;
  forceStripe?: boolean;
  initialAntomMethod?: string;
  onClose: () => void;
  onExited: () => void;
}

/** The checkout; it has nothing to sell yet. */
export function AntomCheckoutModal({
  visible,
  initialMode,
  onClose,
  onExited,
}: AntomCheckoutModalProps) {
  const { shell } = useTexts();
  return (
    <AppBottomSheet
      visible={visible}
      tellsAtOnce
      title={initialMode === 'membership' ? shell.vip : shell.compute}
      onClose={onClose}
      onExited={onExited}
    >
      <EmptyScreen icon={initialMode === 'membership' ? 'star' : 'coins'} />
    </AppBottomSheet>
  );
}
