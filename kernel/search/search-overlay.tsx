import { useTexts } from '@/kernel/i18n/use-texts';
import { closeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppTopSheet } from '@/kernel/ui/sheets/app-sheet';

/** The search over every screen; there is nothing to search in yet. */
export function SearchOverlay({ visible }: { visible: boolean }) {
  const { search } = useTexts();
  return (
    <AppTopSheet visible={visible} tellsAtOnce title={search.title} onClose={closeOverlay}>
      <EmptyScreen icon="search" />
    </AppTopSheet>
  );
}
