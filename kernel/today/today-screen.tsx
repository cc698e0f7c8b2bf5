import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelTodayScreen() {
  return <EmptyScreen title={useCopy().shell.tabToday} icon="clock" />;
}
