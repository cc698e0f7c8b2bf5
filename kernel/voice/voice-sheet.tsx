import { useTexts } from '@/kernel/i18n/use-texts';
import { useStageGuest } from '@/kernel/stage/stage-guest';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';

interface AppVoiceSheetProps {
  visible: boolean;
  onClose: () => void;
}

/** Shows over the composer that asked for it. The app can't listen yet. */
export function AppVoiceSheet({ visible, onClose }: AppVoiceSheetProps) {
  const staged = useStageGuest(visible, onClose);
  return (
    <AppBottomSheet visible={staged} title={useTexts().voice.title} onClose={onClose}>
      <EmptyScreen icon="mic" />
    </AppBottomSheet>
  );
}
