import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelWonderScreen() {
  return <EmptyScreen title={useCopy().shell.tabWonder} icon="spark" darkSurface />;
}
