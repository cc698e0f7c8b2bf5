/*
 * Loads the leaderboard and the hot comments, and sends likes and follows. Loading passes the
 * answer through the reader of its page and turns a failure into null; sending goes through
 * `postFlag` and comes down to true or false, so callers do not learn the reason in either case.
 */
import { ask } from '@/kernel/net/ask';
import { valueOr } from '@/kernel/net/result';
import { readCommentsPage, type WonderCommentsPage } from './comments-page';
import { readBoardPage, type WonderBoardPage } from './leaders-page';

export const WONDER_BOARD_PATH = '/api/v1/mobile/wonderland/leaderboard';
export const WONDER_COMMENTS_PATH = '/api/v1/mobile/wonderland/comments/hot';
export const WONDER_COMMENT_LIKE_PATH = '/api/v1/wonder/comments';
export const WONDER_FOLLOW_PATH = '/api/v1/wonder/users';

/** Null for no page, whatever the reason. */
export async function fetchWonderBoard(): Promise<WonderBoardPage | null> {
  return valueOr(null)(await ask(WONDER_BOARD_PATH, readBoardPage));
}

export async function fetchWonderComments(): Promise<WonderCommentsPage | null> {
  return valueOr(null)(await ask(WONDER_COMMENTS_PATH, readCommentsPage));
}

/** Whether the server has taken it. */
export function postWonderCommentLike(commentId: string, like: boolean): Promise<boolean> {
  return postFlag(WONDER_COMMENT_LIKE_PATH, commentId, 'like', like);
}

export function postWonderFollow(userId: string, follow: boolean): Promise<boolean> {
  return postFlag(WONDER_FOLLOW_PATH, userId, 'follow', follow);
}

async function postFlag(
  path: string,
  id: string,
  flag: 'like' | 'follow',
  on: boolean,
): Promise<boolean> {
  const known = id.trim();
  if (!known) return false;
  // Encoding keeps a slash in the id from opening another part of the path: 'a/b c' becomes
  // 'a%2Fb%20c'. The flag names both the end of the path and the field of the body.
  const call = { path: `${path}/${encodeURIComponent(known)}/${flag}`, body: { [flag]: on } };
  // The reader accepts whatever the answer contains, so the outcome rests on `ask` alone.
  const { ok } = await ask(call, () => true);
  return ok;
}
