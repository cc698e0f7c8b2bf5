import { useSyncExternalStore } from 'react';
import { AppVoiceSheet } from './voice-sheet';
import { closeVoiceSheet, getVoiceState, subscribeVoiceSheet } from './voice-state';

/** The one voice sheet of all screens. */
export function GlobalVoiceOverlay() {
  const { isOpen } = useSyncExternalStore(subscribeVoiceSheet, getVoiceState);
  return <AppVoiceSheet visible={isOpen} onClose={closeVoiceSheet} />;
}
