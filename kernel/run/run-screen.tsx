import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyStackScreen } from '@/kernel/shell/links/empty-stack-screen';

export function KernelRunScreen() {
  return <EmptyStackScreen title={useCopy().apps.runTitle} icon="rocket" />;
}
