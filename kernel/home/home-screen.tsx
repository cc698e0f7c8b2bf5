import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelHomeScreen() {
  return <EmptyScreen title={useTexts().shell.tabHome} icon="home" />;
}
