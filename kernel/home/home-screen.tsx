import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelHomeScreen() {
  return <EmptyScreen title={useCopy().shell.tabHome} icon="home" />;
}
