import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

/** What is handed over together with the text. */
interface VoiceCapture {
  /** The user wants the recording to go with it. */
  attachAudio: boolean;
  audioUri?: string;
  /** 0 when the text was not spoken. */
  durationSeconds: number;
}

/** What a screen wants of the voice sheet. */
export interface VoiceSheetOptions {
  /** Shown for editing in place of a new recording. */
  initialText?: string;
  placeholder?: string;
  /** The screen can use the recording as well as the text, so the user is asked whether to include it. */
  takesAudio?: boolean;
  /** Both get the trimmed text, which is never empty. */
  onApply?: (text: string, capture: VoiceCapture) => void;
  onSend?: (text: string, capture: VoiceCapture) => void;
}

interface VoiceState {
  isOpen: boolean;
  options: VoiceSheetOptions | null;
}

const CLOSED: VoiceState = { isOpen: false, options: null };

export const voiceSheet = createCell(CLOSED);
export const subscribeVoiceSheet = voiceSheet.subscribe;
export const getVoiceState = voiceSheet.get;

/**
 * When an account signs out, its words are removed, so that the next one can neither read nor send them. If only the
 * session has expired, the same person is still speaking.
 */
const follow = createOnce(() =>
  subscribeAccountChange((_session, before) => {
    if (before.kind !== 'guest' && !sessionEndingFromExpiry()) closeVoiceSheet();
  }),
);

export function openVoiceSheet(options: VoiceSheetOptions | null = null): void {
  follow();
  dismissKeyboard();
  voiceSheet.set({ isOpen: true, options });
}

export function closeVoiceSheet(): void {
  voiceSheet.reset();
}
