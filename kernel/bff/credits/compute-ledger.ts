/*
 * Fetches the movements of the account's credits and turns each row into an entry ready to be
 * shown. The texts are picked once per call from the locale and handed down to `readEntry`. There
 * a text from the server wins, and what is missing is worked out from other fields.
 * `fetchComputeLedger` makes the same call but flattens a failure to an empty list.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { textsIn } from '@/kernel/i18n/texts';
import { askAsUser } from '@/kernel/net/ask';
import { unwrapBody } from '@/kernel/net/envelope';
import { isoTimeOf, listOf, numberOf, textOf } from '@/kernel/net/fields';
import { type Result, valueOr } from '@/kernel/net/result';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { CREDITS_PATH } from './credits-path';

/** One movement of the account's credits, as the server keeps it. */
export interface ComputeLedgerEntry {
  id: string;
  title: string;
  /** With its sign and unit, ready to be shown. */
  amount: string;
  /** "debit", "credit" … */
  type: string;
  /**
   * Not bound to be a full ISO time, since a text from the server is kept as it came.
   */
  created_at: string;
}

type LedgerTexts = typeof CREDITS_TEXTS.english.ledger;

/**
 * Null is allowed as a key so that the result of `textOf` can be looked up directly; it has no
 * entry and leads on to the next fallback.
 */
const SCENE_TEXTS = new Map<string | null, keyof LedgerTexts>([
  ['image_generation', 'sceneImage'],
  ['music_composition', 'sceneMusic'],
  ['comic_creation', 'sceneComic'],
  ['chat', 'sceneChat'],
  ['assistant', 'sceneChat'],
  ['recharge', 'sceneRecharge'],
  ['vip_bonus', 'sceneVipBonus'],
]);

const KIND_TEXTS = new Map<string | null, keyof LedgerTexts>([
  ['debit', 'kindDebit'],
  ['credit', 'kindCredit'],
]);

export function askComputeLedger(
  limit = 20,
  locale: string = activeLocale(),
): Promise<Result<ComputeLedgerEntry[]>> {
  const texts = textsIn(locale, CREDITS_TEXTS).ledger;
  return askAsUser({ path: `${CREDITS_PATH}/ledger`, query: { limit } }, (body) =>
    listOf(unwrapBody(body), 'items', (row, index) =>
      isRecord(row) ? readEntry(row, index, texts) : null,
    ),
  );
}

/** For callers to whom a failure is an empty list. @public */
export function fetchComputeLedger(limit?: number, locale?: string): Promise<ComputeLedgerEntry[]> {
  return askComputeLedger(limit, locale).then(valueOr<ComputeLedgerEntry[]>([]));
}

function readEntry(row: JsonRecord, index: number, texts: LedgerTexts): ComputeLedgerEntry {
  const kind = textOf(row, 'kind');
  // The scene is more telling than the kind and goes first: an unknown scene `new` with the kind
  // `credit` ends at `kindCredit`.
  const title =
    SCENE_TEXTS.get(textOf(row, 'scene')) ?? KIND_TEXTS.get(kind) ?? ('defaultTitle' as const);
  // A made-up id holds for one answer only. The position keeps rows with the same time apart, but
  // it changes when newer rows push this one down, and without `created_at` the current time goes
  // in.
  return {
    id: textOf(row, 'id') ?? `ledger_${row.created_at ?? Date.now()}_${index}`,
    title: textOf(row, 'title') ?? texts[title],
    amount: textOf(row, 'amount') ?? `${signedAmount(row, kind)} ${texts.pointsUnit}`,
    type: kind ?? textOf(row, 'type') ?? 'recharge',
    created_at:
      textOf(row, 'created_at') ?? isoTimeOf(row, 'created_at') ?? new Date().toISOString(),
  };
}

/** Some rows say "debit", others have a negative amount, and some both. */
function signedAmount(row: JsonRecord, kind: string | null): string {
  const amount = numberOf(row, 'amount') ?? 0;
  // The sign is chosen apart from the size, so a debit of -3 reads `-3` and not `--3`. A missing
  // amount reads `+0`, or `-0` for a debit.
  return `${kind === 'debit' || amount < 0 ? '-' : '+'}${Math.abs(amount)}`;
}
