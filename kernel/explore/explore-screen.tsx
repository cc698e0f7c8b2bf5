import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelExploreScreen() {
  return <EmptyScreen title={useCopy().shell.tabDiscover} icon="explore" />;
}
