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
  name: TypedText | null;
  bio: TypedText | null;
}

export interface TypedText {
  text: string;
  /** When the form was opened in which they typed it. */
  opened: number;
  /** What the server held when they began. */
  over: string;
  /** What they had typed before that, and have not chosen yet. */
  earlier: string | null;
}

export interface EditedField {
  text: string;
  /** What the server holds. */
  saved: string;
  /** As it would be saved; null for what can't be. */
  kept: string | null;
  /** It can be saved, and is not yet. */
  changed: boolean;
  /** It was typed before a sign-in came between. */
  isResumed: boolean;
  /** So was this, but the server holds something newer by now: the user chooses. */
  earlier: string | null;
  /** What is wrong with it. */
  problem: string | null;
  /** What else there is to say. */
  hint: string;
}

interface FieldInput {
  typed: TypedText | null;
  opened: number;
  row: ProfileMe | null;
}

/** From here on the field tells how much room is left. */
const NEARLY_FULL = 20;

export function nameField(input: FieldInput, session: Session, texts: EditTexts): EditedField {
  const { typed, opened, row } = input;
  const isTyping = typed?.opened === opened;
  const { displayName, username } = session.kind === 'signed-in' ? session : {};
  const known = editableDisplayName(displayName, username);
  const saved = row ? editableDisplayName(row.displayName, row.username) : known;
  const field = heldField(input, { saved, shown: saved || known, keep: keepDisplayName });
  const { kept } = field;
  const { length } = field.text.trim();
  const left = DISPLAY_NAME_MAX - length;

  function problem(): string | null {
    // Nobody has done anything wrong yet.
    if (length === 0) return isTyping ? texts.needName : null;
    if (left < 0) return texts.nameTooLong(-left);
    return kept === null ? texts.nameRefused : null;
  }

  function hint(): string {
    if (length === 0) return texts.needName;
    if (field.isResumed) return texts.resumedHint;
    if (isTyping && kept === saved) return texts.savedAlready;
    return left <= NEARLY_FULL ? texts.nameLeft(left) : texts.nameHint;
  }
  return { ...field, problem: problem(), hint: hint() };
}

export function bioField(input: FieldInput, texts: EditTexts): EditedField {
  const saved = input.row?.bio ?? '';
  const field = heldField(input, { saved, shown: saved, keep: keepBio });
  const left = BIO_MAX - field.text.trim().length;

  function problem(): string | null {
    if (left < 0) return texts.bioTooLong(-left);
    return field.kept === null ? texts.bioRefused : null;
  }

  function hint(): string {
    if (field.isResumed) return texts.bioResumedHint;
    return left <= NEARLY_FULL ? texts.bioLeft(left) : texts.bioHint;
  }
  return { ...field, problem: problem(), hint: hint() };
}

interface FieldRule {
  saved: string;
  /** What stands there by itself. */
  shown: string;
  keep: (text: string) => string | null;
}

/**
 * What the field holds. A text that has waited for a sign-in stands in it if the server still holds what it was typed
 * over. Otherwise another device has changed that, and it is only offered.
 */
function heldField(
  { typed, opened, row }: FieldInput,
  { saved, shown, keep }: FieldRule,
): Omit<EditedField, 'problem' | 'hint'> {
  const isResumed = typed !== null && typed.opened !== opened && keep(typed.text) !== saved;
  const isOvertaken = isResumed && row !== null && typed.over !== saved;
  const text = typed && !isOvertaken ? typed.text : shown;
  const kept = keep(text);
  return {
    text,
    saved,
    kept,
    // Until the profile is read nobody knows whether it is overtaken.
    changed: kept !== null && kept !== saved && (!isResumed || row !== null),
    isResumed: isResumed && !isOvertaken,
    earlier: isOvertaken ? typed.text : (typed?.earlier ?? null),
  };
}
