/*
 * Draws a button that hands returnOrigin to backScreen. The label follows the same path: '/market'
 * alone gets the shelf text, and any other origin gets the common word for back.
 */
import { useTexts } from '@/kernel/i18n/use-texts';
import { backScreen } from '@/kernel/nav/go-screen';
import { AppButton, type ButtonVariant } from '@/kernel/ui/buttons/app-button';

interface WayBackButtonProps {
  /** The path that the run screen was opened from. */
  returnOrigin: string;
  variant?: ButtonVariant;
}

export function WayBackButton({ returnOrigin, variant }: WayBackButtonProps) {
  const { apps, common } = useTexts();
  return (
    <AppButton
      variant={variant}
      feedback="light"
      label={returnOrigin === '/market' ? apps.shelfAction : common.back}
      onPress={() => backScreen(returnOrigin)}
    />
  );
}
