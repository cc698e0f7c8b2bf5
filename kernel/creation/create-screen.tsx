import { useTexts } from '@/kernel/i18n/use-texts';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

export function KernelCreateScreen() {
  return <EmptyScreen title={useTexts().create.tab} icon="wand" />;
}
