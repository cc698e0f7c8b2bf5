import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyStackScreen } from '@/kernel/shell/links/empty-stack-screen';

export function PayResultScreen() {
  return <EmptyStackScreen title={useCopy().pay.resultScreenTitle} icon="coins" />;
}
