import { askAsUser, type Call, type Reader } from '@/kernel/net/ask';
import { isFailure } from '@/kernel/net/envelope';
import type { Result } from '@/kernel/net/result';
import { asId } from '@/kernel/net/values';
import { isLocalWorkspaceDraftId } from '@/kernel/workspace/bucket';

interface RowCall extends Omit<Call, 'path'> {
  /** The path of the list. */
  of: string;
  id: string;
  /** What is to become of the row, at the end of its path. */
  action?: string;
}

/** Asks about one row of a workspace list. An id that only the device knows is never sent. */
export async function askRow(
  { of, id, action, ...call }: RowCall,
  read: Reader<true> = (answer) => (isFailure(answer) ? null : true),
): Promise<Result<true>> {
  const known = isLocalWorkspaceDraftId(id.trim()) ? null : asId(id);
  if (!known) return { ok: false, failure: { reason: 'refused', status: 404, error: 'http' } };
  const path = [of, encodeURIComponent(known), action].filter(Boolean).join('/');
  const result = await askAsUser<true | 'page'>({ ...call, path }, (answer, whole) =>
    typeof answer === 'string' && answer.trim() !== '' ? 'page' : read(answer, whole),
  );
  if (!result.ok) return result;
  if (result.value === true) return { ok: true, value: true };
  // The answer is a web page, such as the sign-in page of a hotel's network. The request has not reached the workspace.
  return { ok: false, failure: { reason: 'offline', status: 0, error: 'network' } };
}
