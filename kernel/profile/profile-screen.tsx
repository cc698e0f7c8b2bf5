import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/shell/boot/empty-screen';

export function KernelProfileScreen() {
  return <EmptyScreen title={useCopy().shell.tabMine} icon="person" />;
}
