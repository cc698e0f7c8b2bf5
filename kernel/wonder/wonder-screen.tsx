import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelWonderScreen() {
  return <EmptyScreen title={useTexts().shell.tabWonder} icon="spark" darkSurface />;
}
