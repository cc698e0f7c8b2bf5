import { askAsUser } from '@/kernel/net/ask';
import { isFailure } from '@/kernel/net/envelope';
import type { Result } from '@/kernel/net/result';

const DELETE_PATH = '/api/v1/auth/account/delete';

/** Deletes the signed-in account for good. Any answer that is not a refusal counts as success. */
export function askToDeleteAccount(): Promise<Result<true>> {
  return askAsUser({ path: DELETE_PATH, method: 'post' }, (body) =>
    isFailure(body) ? null : true,
  );
}
