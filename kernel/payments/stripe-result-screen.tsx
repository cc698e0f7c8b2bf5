import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';

export function StripeResultScreen() {
  return <EmptyStackScreen title={useTexts().pay.resultScreenTitle} icon="coins" />;
}
