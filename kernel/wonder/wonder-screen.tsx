import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/shell/boot/empty-screen';

export function KernelWonderScreen() {
  return <EmptyScreen title={useCopy().shell.tabWonder} icon="spark" darkSurface />;
}
