import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyStackScreen } from '@/kernel/surfaces/screens/empty-stack-screen';

export function KernelRunScreen() {
  return <EmptyStackScreen title={useCopy().apps.runTitle} icon="rocket" />;
}
