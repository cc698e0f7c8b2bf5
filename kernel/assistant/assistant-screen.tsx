import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelAssistantScreen() {
  return <EmptyScreen title={useCopy().shell.tabAssistant} icon="spark" />;
}
