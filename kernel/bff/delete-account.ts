import { askAsUser } from '@/kernel/net/ask';
import { isFailure } from '@/kernel/net/envelope';
import type { Result } from '@/kernel/net/result';
import { isRecord } from '@/kernel/net/values';

const DELETE_PATH = '/api/v1/auth/account/delete';

/**
 * Deletes the signed-in account for good. Any answer that is not a refusal counts as success, an empty one too, but not
 * a text: it comes from somebody on the way, as the sign-in page of a hotel does.
 */
export function askToDeleteAccount(): Promise<Result<true>> {
  return askAsUser({ path: DELETE_PATH, method: 'post' }, (body) => {
    const isAnswer = body == null || body === '' || isRecord(body);
    return isAnswer && !isFailure(body) ? true : null;
  });
}
