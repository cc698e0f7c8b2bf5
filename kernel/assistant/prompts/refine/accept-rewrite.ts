import { cutText } from '@/kernel/i18n/cut-text';
import { rejectText } from '@/kernel/i18n/display-copy';
import type { RefineContext } from './refine-context';

const REFINE_TEXT_MAX = 32_000;
/** A creation takes no longer prompt. */
const REFINE_CREATE_MAX = 8000;

/** What the model made of the request, or null when the user's own words are the better ones. */
export function acceptRewrite(
  reply: string,
  asked: string,
  { scene }: RefineContext,
): string | null {
  const rewrite = rejectText(reply, REFINE_TEXT_MAX);
  if (rewrite === null || scene !== 'create' || rewrite.length <= REFINE_CREATE_MAX) return rewrite;
  // The rewritten request is too long. If the user's own text is too long as well, the rewritten one is cut. Otherwise
  // the user's text is used.
  return asked.length > REFINE_CREATE_MAX ? cutText(rewrite, REFINE_CREATE_MAX) : null;
}
