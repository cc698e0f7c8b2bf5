import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelTodayScreen() {
  return <EmptyScreen title={useTexts().shell.tabToday} icon="clock" />;
}
