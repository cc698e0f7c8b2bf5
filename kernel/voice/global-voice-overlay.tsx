import { useValue } from '@/kernel/signals/use-value';
import { AppVoiceSheet } from './voice-sheet';
import { closeVoiceSheet, voiceSheet } from './voice-state';

/** The one voice sheet of all screens. */
export function GlobalVoiceOverlay() {
  const { isOpen } = useValue(voiceSheet);
  return <AppVoiceSheet visible={isOpen} onClose={closeVoiceSheet} />;
}
