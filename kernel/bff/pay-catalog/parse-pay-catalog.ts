/*
 * Turns a service's answer into packs, plans and channels in one shape. The same rows are offered
 * to `readPack` and `readPlan`, and each refuses what belongs to the other, so one mixed list can
 * fill both. Both start from `readProduct`, look for a match in the built-in tables, and let
 * `readPrice` merge the two. A row that lacks something essential gives null and is left out,
 * without spoiling the rest.
 */
import { isSettled, readAmount } from '@/kernel/bff/payment-words';
import { isFailure, unwrapEnvelope } from '@/kernel/net/envelope';
import { firstOf, listOf, textOf } from '@/kernel/net/fields';
import { asOneOf, asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import {
  MEMBERSHIP_PLANS,
  type MembershipPlan,
  POWER_CREDIT_PACKS,
  type PowerCreditPack,
} from './packs-and-plans';

export interface PayCatalog {
  packs: readonly PowerCreditPack[];
  plans: readonly MembershipPlan[];
  /** As the server names them: "google_play", "stripe" … */
  channels: readonly string[];
}

/** Of points and coins, which are no credits. */
const OTHER_UNIT = /积分|point|maspir|btc|eth|usdt|token|coin|gas|crypto|staked/i;
const TIERS = ['ultra', 'max', 'pro', 'plus'] as const;
const PERIODS = ['monthly', 'yearly'] as const;
const LISTS = ['packs', 'items', 'products'];
const LONGEST_TEXT = 80;

/**
 * The services write what is on sale in several ways, some as one list of everything. Products of ours take from the
 * built-in tables what the server does not say. Null when nothing can be bought.
 */
export function parsePayCatalog(body: unknown): PayCatalog | null {
  const catalog = unwrapEnvelope(body);
  // A failure or a single payment may carry an id and amounts too, and must not pass for something
  // on sale.
  if (isRecord(catalog) && (isFailure(catalog) || isPayment(catalog))) return null;
  const packs = listOf(catalog, LISTS, readPack, { unique: 'id' }) ?? [];
  const plans = listOf(catalog, ['plans', ...LISTS], readPlan, { unique: 'id' }) ?? [];
  const offered = firstOf(catalog, ['availableChannels', 'available_channels', 'channels']);
  const channels = Array.isArray(offered) ? offered.map(readChannel) : [];
  const named = [...new Set(channels.filter((channel) => channel !== null))];
  // Channels alone are enough for an answer, which lets a caller join them with the lists of
  // another service.
  if (packs.length + plans.length + named.length === 0) return null;
  return { packs, plans, channels: named };
}

function readPack(row: unknown): PowerCreditPack | null {
  const product = readProduct(row);
  if (!product || /sub|vip|membership/.test(product.kind)) return null;
  const { record, id } = product;
  const unit = text(record, 'currency') ?? text(record, 'unit');
  // A row that names no unit passes.
  if (unit && OTHER_UNIT.test(unit)) return null;
  // Without an amount the id may tell it: "credits_5000" gives 5000, which then finds the built-in
  // pack of that size. An id without such a number gives 0, and the row is dropped.
  const credits =
    readAmount(record, ['credits', 'power_credits']) ??
    Number(/credits?[._-]?(\d+)/i.exec(id)?.[1] ?? 0);
  if (credits === 0) return null;
  const known = POWER_CREDIT_PACKS.find((pack) => pack.id === id || pack.credits === credits);
  const price = readPrice(record, known);
  if (!price) return null;
  return {
    ...price,
    id,
    credits,
    tagKey: known?.tagKey ?? text(record, ['tag_key', 'tagKey', 'title_en', 'title']) ?? id,
  };
}

function readPlan(row: unknown): MembershipPlan | null {
  const product = readProduct(row);
  if (!product || /consumable|credit/.test(product.kind)) return null;
  const { record, id } = product;
  const tier = readTier(record, id);
  const period = readPeriod(record, id);
  if (!tier || !period) return null;
  // A foreign id finds its plan by tier and period: "vip_pro_yearly" is read as pro and yearly,
  // and so takes what it lacks from `pro_year`. It still keeps its own id.
  const known = MEMBERSHIP_PLANS.find(
    (plan) => plan.id === id || (plan.tier === tier && plan.period === period),
  );
  const price = readPrice(record, known);
  if (!price) return null;
  return {
    ...price,
    id,
    tier,
    period,
    titleKey: known?.titleKey ?? text(record, ['title_key', 'titleKey', 'title_en', 'title']) ?? id,
    featureKeys:
      known?.featureKeys ??
      listOf(record, ['features', 'feature_keys'], (key) => asText(key)) ??
      [],
  };
}

function readProduct(row: unknown): { record: JsonRecord; id: string; kind: string } | null {
  if (!isRecord(row) || isPayment(row)) return null;
  const id = text(row, ['id', 'sku', 'product_id']);
  // Rows without a kind are judged by their id, in lower case because the patterns of both readers
  // are.
  return id === null ? null : { record: row, id, kind: (text(row, 'kind') ?? id).toLowerCase() };
}

/** The bonus of a product of ours is ours to say. */
function readPrice(record: JsonRecord, known: PowerCreditPack | MembershipPlan | undefined) {
  const priceCny = readAmount(record, ['price_cny', 'priceCny']) ?? known?.priceCny;
  const priceUsd = readAmount(record, ['price_usd', 'priceUsd']) ?? known?.priceUsd;
  // Both prices are needed. A product that is not in the tables must bring them itself, or it is
  // left out.
  if (priceCny === undefined || priceUsd === undefined) return null;
  // Used just for products that the tables don't know: a pack of 5000 credits keeps its bonus of
  // 1000 whatever the row says. The popular mark differs, as either side can set it and a `false`
  // from the server doesn't remove it.
  const bonus = readAmount(record, ['bonus_credits', 'bonusCredits']) ?? 0;
  const storeBonus = readAmount(record, ['store_bonus_credits', 'storeBonusCredits']) ?? 0;
  return {
    priceCny,
    priceUsd,
    bonusCredits: known?.bonusCredits ?? bonus,
    storeBonusCredits: known?.storeBonusCredits ?? storeBonus,
    popular: record.popular === true || known?.popular,
  };
}

function readTier(record: JsonRecord, id: string): MembershipPlan['tier'] | null {
  const named = text(record, 'tier')?.toLowerCase() ?? '';
  const words = `${id.toLowerCase()} ${named}`;
  // An exact tier comes first, then the first of `TIERS` found in the id or the name. The order
  // decides when several fit: "pro_plus" is pro.
  return asOneOf(named, TIERS) ?? TIERS.find((tier) => words.includes(tier)) ?? null;
}

function readPeriod(record: JsonRecord, id: string): MembershipPlan['period'] | null {
  const named = text(record, 'period')?.toLowerCase() ?? '';
  const words = `${id.toLowerCase()} ${named}`;
  const word = ['year', 'month'].find((part) => words.includes(part));
  // "year" becomes "yearly". When neither word is found this makes "undefinedly", which is no
  // period and so gives null.
  return asOneOf(named, PERIODS) ?? asOneOf(`${word}ly`, PERIODS);
}

function readChannel(row: unknown): string | null {
  // A channel may be a plain text or a record with an id.
  return asText(row) ?? text(row, 'id');
}

function isPayment(record: JsonRecord): boolean {
  const receipt = text(record, ['iap_receipt_id', 'receipt', 'purchase_token']);
  return receipt !== null || isSettled(record);
}

/**
 * A text over the limit counts as missing and is not cut, so the next fallback applies.
 */
function text(record: unknown, keys: string | readonly string[]): string | null {
  return textOf(record, keys, { max: LONGEST_TEXT });
}
