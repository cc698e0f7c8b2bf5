import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { sessionEndingFromExpiry } from '@/kernel/session/session-renewal';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

/** What comes with the text. */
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
  /** The screen can use the recording too: the user is asked whether it may. */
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

/** The next account must not read what was said, nor send it. Whose session has run out is still speaking. */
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
