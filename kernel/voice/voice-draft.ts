import { subscribeAccountChange } from '@/kernel/session/session-store';
import { createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';

interface VoiceDraft {
  text: string;
  attachAudio: boolean;
  audioUri?: string;
  durationSeconds?: number;
}

/** What was said and neither used nor thrown away, for the next opening. */
const draft = createCell<VoiceDraft>({ text: '', attachAudio: true });

const follow = createOnce(() =>
  subscribeAccountChange((_session, before) => {
    // A guest who signs in keeps the draft. When an account signs out, its draft is deleted.
    if (before.kind !== 'guest') draft.reset();
  }),
);

export function saveVoiceDraft(
  text: string,
  attachAudio = true,
  audioUri?: string,
  durationSeconds?: number,
): void {
  follow();
  draft.set({ text: text.trim(), attachAudio, audioUri, durationSeconds });
}

export const loadVoiceDraft = draft.get;
export const clearVoiceDraft = draft.reset;
