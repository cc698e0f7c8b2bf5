import type { ProfileMe } from '@/kernel/bff/profile';
import {
  BIO_MAX,
  DISPLAY_NAME_MAX,
  editableDisplayName,
  keepBio,
  keepDisplayName,
} from '@/kernel/bff/profile-rules';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import type { Session } from '@/kernel/session/session-record';

type EditTexts = TextsOf<typeof PROFILE_EDIT_TEXTS>;

/** What the user has typed; null where they have not, and what the server holds shows. */
export interface TypedProfile {
  name: string | null;
  bio: string | null;
}

interface EditedField {
  text: string;
  /** As it would be saved; null for what can't be. */
  kept: string | null;
  /** It can be saved, and is not yet. */
  changed: boolean;
  /** What is wrong with it. */
  problem: string | null;
  /** What else there is to say. */
  hint: string;
}

/** From here on the field tells how much room is left. */
const NEARLY_FULL = 20;

export function nameField(
  typed: string | null,
  row: ProfileMe | null,
  session: Session,
  texts: EditTexts,
): EditedField {
  const { displayName, username } = session.kind === 'signed-in' ? session : {};
  const known = editableDisplayName(displayName, username);
  const saved = row ? editableDisplayName(row.displayName, row.username) : known;
  const text = typed ?? (saved || known);
  const kept = keepDisplayName(text);
  const { length } = text.trim();
  const left = DISPLAY_NAME_MAX - length;
  const changed = kept !== null && kept !== saved;

  function problem(): string | null {
    // Nobody has done anything wrong yet.
    if (length === 0) return typed === null ? null : texts.needName;
    if (left < 0) return texts.nameTooLong(-left);
    return kept === null ? texts.nameRefused : null;
  }

  function hint(): string {
    if (length === 0) return texts.needName;
    if (typed !== null && !changed && kept !== null) return texts.savedAlready;
    return left <= NEARLY_FULL ? texts.nameLeft(left) : texts.nameHint;
  }
  return { text, kept, changed, problem: problem(), hint: hint() };
}

export function bioField(
  typed: string | null,
  row: ProfileMe | null,
  texts: EditTexts,
): EditedField {
  const saved = row?.bio ?? '';
  const text = typed ?? saved;
  const kept = keepBio(text);
  const left = BIO_MAX - text.trim().length;

  function problem(): string | null {
    if (left < 0) return texts.bioTooLong(-left);
    return kept === null ? texts.bioRefused : null;
  }
  return {
    text,
    kept,
    changed: kept !== null && kept !== saved,
    problem: problem(),
    hint: left <= NEARLY_FULL ? texts.bioLeft(left) : texts.bioHint,
  };
}
