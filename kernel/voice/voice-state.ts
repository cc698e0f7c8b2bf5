import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { createCell } from '@/kernel/signals/cell';

/** What a screen wants of the voice sheet. */
export interface VoiceSheetOptions {
  /** Shown for editing in place of a new recording. */
  initialText?: string;
  placeholder?: string;
  onApply?: (text: string) => void;
  onSend?: (text: string) => void;
}

export interface VoiceState {
  isOpen: boolean;
  options: VoiceSheetOptions | null;
}

const CLOSED: VoiceState = { isOpen: false, options: null };

export const voiceSheet = createCell(CLOSED);
export const subscribeVoiceSheet = voiceSheet.subscribe;
export const getVoiceState = voiceSheet.get;

export function openVoiceSheet(options: VoiceSheetOptions | null = null): void {
  dismissKeyboard();
  voiceSheet.set({ isOpen: true, options });
}

export function closeVoiceSheet(): void {
  voiceSheet.reset();
}
