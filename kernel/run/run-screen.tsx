import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';

export function KernelRunScreen() {
  return <EmptyStackScreen title={useTexts().apps.runTitle} icon="rocket" />;
}
