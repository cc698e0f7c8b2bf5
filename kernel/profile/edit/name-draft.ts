import type { WorkspaceBucket } from '@/kernel/workspace/bucket';

/** A name that was typed and not saved, while the user signs in again. It is never stored. */
let draft: { owner: WorkspaceBucket; name: string } | null = null;

export function keepProfileDraft(owner: WorkspaceBucket, name: string): void {
  draft = owner && name.trim() ? { owner, name } : null;
}

export function heldProfileDraft(owner: WorkspaceBucket): string | null {
  return draft?.owner === owner ? draft.name : null;
}

/** Drops the draft of one workspace, or without an owner whatever draft there is. */
export function dropProfileDraft(owner?: WorkspaceBucket): void {
  if (owner === undefined || draft?.owner === owner) draft = null;
}
