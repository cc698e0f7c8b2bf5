/*
 * Ties names of broken rules to a fault that should bring each out: a module's path, a passage of
 * its source, and the text to stand there instead. `lists.ts` hands its table to the model as
 * `rules`, and the worker lays faulty modules over the others before it runs a life.
 */
import type { Fault } from '../world/model.ts';

const JOIN_READ = 'kernel/today/notebook/sync/join-read.ts';
/**
 * Two rules alter the same test here: 'doubled' makes it false, while 'older words have won' keeps
 * it and turns its result from `ours` to `theirs`.
 */
const JOIN_ROW = 'kernel/today/notebook/sync/join-row.ts';

/**
 * Keys must be spelt as `lists.ts` passes them to `complain`; `satisfies` checks the entries and
 * still leaves the keys literal for `keyof typeof`.
 */
export const LIST_RULES = {
  lost: [
    JOIN_READ,
    'if (!was || isDraft(row) || waysToSend(row).length > 0 || waysToSend(was).length > 0)',
    'if (!was)',
  ],
  doubled: [JOIN_ROW, 'past.some((one) => isSame(one, theirs))', 'false'],
  'older words have won': [
    JOIN_ROW,
    'past.some((one) => isSame(one, theirs)) ? ours',
    'past.some((one) => isSame(one, theirs)) ? theirs',
  ],
  'ticked wrongly': ['kernel/bff/workspace/tasks-api.ts', "(id, 'done'", "(id, 'reopen'"],
  'back after its deletion': [
    'kernel/today/notebook/sync/send-row.ts',
    'outcomeOf(await list.remove(id))',
    "'taken' as Outcome",
  ],
  'a change is undone on the screen': [
    JOIN_READ,
    'if (!isQuiet(row, was.get(row.id))) return row;',
    'if (isDraft(row)) return row;',
  ],
  'screen and account differ': [
    'kernel/today/notebook/sync/synced-list.ts',
    'if (awayMs >= REREAD_AFTER_MS) void refresh();',
    '',
  ],
  'reached another account': [
    'kernel/workspace/bucket.ts',
    'const id = userId?.trim();',
    "const id = userId && 'somebody';",
  ],
} satisfies Record<string, Fault>;

export const DRAFT_RULES = {
  lost: ['kernel/workspace/draft-rule.ts', 'return waiting.slice(0, MOST);', 'return [];'],
  'shown to another': [
    'kernel/session/draft-cell.ts',
    'interrupted?.userId === userIdOf(session)',
    'true',
  ],
  'back after it was sent or cleared': [
    'kernel/settings/feedback/feedback-draft.ts',
    'draft.message !== message.slice(0, FEEDBACK_MESSAGE_MAX)',
    'true',
  ],
} satisfies Record<string, Fault>;

/**
 * With 1 for the whole conditional, an `account` of 0 gives 1 too, where it gave 0.
 */
export const CHOICE_RULES = {
  'a switch has moved': [
    'kernel/creation/publish/publish-intents.ts',
    '(account === 1 ? guest : 0)',
    '1',
  ],
  'not marked as it was left': [
    'kernel/explore/kept/hidden-items.ts',
    'guest.reduce(withHide, account)',
    'account',
  ],
} satisfies Record<string, Fault>;
