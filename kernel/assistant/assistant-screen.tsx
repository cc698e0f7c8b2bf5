import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelAssistantScreen() {
  return <EmptyScreen title={useTexts().shell.tabAssistant} icon="spark" />;
}
