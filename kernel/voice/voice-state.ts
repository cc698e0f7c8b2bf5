import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { createBroadcast } from '@/kernel/signals/broadcast';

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

const changes = createBroadcast<VoiceState>();
let state = CLOSED;

export const subscribeVoiceSheet = changes.subscribe;

export function getVoiceState(): VoiceState {
  return state;
}

export function openVoiceSheet(options: VoiceSheetOptions | null = null): void {
  dismissKeyboard();
  change({ isOpen: true, options });
}

export function closeVoiceSheet(): void {
  change(CLOSED);
}

function change(next: VoiceState): void {
  state = next;
  changes.emit(state);
}
