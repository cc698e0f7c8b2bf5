import { useCopy } from '@/kernel/i18n/locale-hooks';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelCreateScreen() {
  return <EmptyScreen title={useCopy().create.tab} icon="wand" />;
}
