import type { JobMedia, JobWordings } from '@/kernel/bff/creation/creation-job';
import type { NoteKind } from '@/kernel/bff/workspace/note-kinds';
import type { ConversationRef } from '@/kernel/today/notebook/notes/conversation-ref';

export type WorkMediaKind = 'audio' | 'video' | 'text' | 'image';

/** Something that the user has made, or is having made, as the lists of works show it. */
export interface CreationWork extends JobMedia {
  /** Of the job, or of the note where no server knows the job any more. */
  id: string;
  title: string;
  /** What it is and how far, in a line. */
  body: string;
  kind: NoteKind;
  mediaKind: WorkMediaKind;
  /** Empty when it has no picture. */
  thumbUrl: string;
  /** Whole percent. */
  progress: number;
  status: string;
  statusLabel: string;
  source: 'job' | 'note';
  /** In ISO 8601: when it last changed. */
  createdAt: string;
  prompt?: string;
  assetId?: string;
  appId?: string;
  openUrl?: string;
  i18n?: JobWordings;
  /** The note that tells of it. */
  noteId?: string;
  conversation?: ConversationRef;
}
