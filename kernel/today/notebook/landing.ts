import { isSignedIn } from '@/kernel/session/session-settle';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';

/** Where a note or to-do is stored. The form of its id tells. */
export type NoteLanding = 'workspace' | 'device' | 'missed';

/** "kept": where it belongs; "device": on this device alone, for now; "missed": nowhere. */
export type WriteLanding = 'kept' | 'device' | 'missed';

export function landingOfNoteId(id: string | null | undefined): NoteLanding {
  if (!id?.trim()) return 'missed';
  return isLocalWorkspaceDraftId(id) ? 'device' : 'workspace';
}

/** A guest's notes and to-dos belong on the device. */
export function todayWriteLanding(id: string | null | undefined): WriteLanding {
  const landing = landingOfNoteId(id);
  if (landing === 'missed') return landing;
  return landing === 'device' && isSignedIn() ? 'device' : 'kept';
}
