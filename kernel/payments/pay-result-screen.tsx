import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';

export function PayResultScreen() {
  return <EmptyStackScreen title={useCopy().pay.resultScreenTitle} icon="coins" />;
}
