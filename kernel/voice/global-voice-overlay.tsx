/*
 * Draws the sheet from the shared voiceSheet state, so whoever changes that state opens or closes
 * it here. While there are no options, the sheet gets no extra props.
 */
import { useValue } from '@/kernel/signals/use-value';
import { AppVoiceSheet } from './voice-sheet';
import { closeVoiceSheet, voiceSheet } from './voice-state';

/** The one voice sheet of all screens. */
export function GlobalVoiceOverlay() {
  const { isOpen, options } = useValue(voiceSheet);
  const { initialText, ...rest } = options ?? {};
  return (
    <AppVoiceSheet
      {...rest}
      visible={isOpen}
      initialPrompt={initialText}
      onClose={closeVoiceSheet}
    />
  );
}
