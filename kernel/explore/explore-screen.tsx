import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelExploreScreen() {
  return <EmptyScreen title={useTexts().shell.tabDiscover} icon="explore" />;
}
