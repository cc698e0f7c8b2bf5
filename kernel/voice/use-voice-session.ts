import { useEffect } from 'react';
import { useValue } from '@/kernel/signals/use-value';
import { endRecording, openSession, type VoiceSession, voiceSession } from './voice-session';

/** Runs while the sheet is open. Another text to begin with begins it anew. */
export function useVoiceSession(visible: boolean, initialPrompt?: string): VoiceSession {
  useEffect(() => {
    if (!visible) return;
    openSession(initialPrompt);
    return endRecording;
  }, [visible, initialPrompt]);
  return useValue(voiceSession);
}
