/*
 * Draws one entry of the usage history: app and kind of charge, the credits taken, then the
 * prompt, the age with a note, and the expiry, as far as the entry has them. The wording of charge
 * and expiry lies in plain functions that take the texts as an argument, so they work without a
 * mounted component.
 */
import { StyleSheet, View } from 'react-native';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { mint } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { ComputeUsageRecord } from '@/kernel/wallet/usage-ledger';
import { usageAge } from './usage-age';

type HistoryTexts = typeof CREDITS_TEXTS.english;

/** A use, or credits that end some day. */
interface UsageItem extends ComputeUsageRecord {
  /** In seconds. */
  expiresAt?: number;
  isExpired?: boolean;
  /** How many days they are good for. */
  periodValue?: number;
}

interface UsageCardProps {
  item: UsageItem;
  /**
   * The clock reading that the age is counted from, in milliseconds like `timestamp`; the card
   * doesn't read the clock itself.
   */
  now: number;
}

/**
 * Named in the expiry text when the item doesn't bring a period of its own.
 */
const USUAL_PERIOD_DAYS = 180;

export function UsageCard({ item, now }: UsageCardProps) {
  const texts = useTexts(CREDITS_TEXTS);
  const isDark = useIsDark();
  const { appTitle, amount, prompt, timestamp, note, expiresAt, isExpired } = item;
  // Uses are recorded as negative amounts. The badge writes the minus itself, so that zero goes
  // without: -1 gives "-1 credit", 0 gives "0 credits".
  const credits = Math.abs(amount);
  return (
    <View style={[styles.card, cardLook(useColors(), isDark)]}>
      <View style={styles.line}>
        <View style={styles.name}>
          <AppText numberOfLines={1} style={styles.title}>
            {appTitle || texts.defaultApp}
          </AppText>
          <AppBadge tone="muted" label={usageMode(item, texts)} />
        </View>
        <AppBadge
          tone="rose"
          label={`${credits > 0 ? '-' : ''}${credits} ${credits === 1 ? texts.credit : texts.credits}`}
        />
      </View>
      {prompt ? (
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {`${texts.promptPrefix} ${prompt}`}
        </AppText>
      ) : null}
      <AppText size="caption" tone="muted">
        {[usageAge(timestamp, now, texts), note].filter(Boolean).join(' • ')}
      </AppText>
      {expiresAt ? (
        <AppText size="caption" tone="muted" style={!isExpired && { color: tagInk(mint, isDark) }}>
          {usageExpiry(item, texts)}
        </AppText>
      ) : null}
    </View>
  );
}

/**
 * The type is asked first, so an app edit is called that even if it has tokens. A count of 0 reads
 * as pay per use, just like a missing one.
 */
export function usageMode({ type, tokens }: ComputeUsageRecord, texts: HistoryTexts): string {
  if (type === 'app_refine') return texts.appRefine;
  return tokens ? `${tokens} Tokens` : texts.payPerUse;
}

/**
 * Goes by the flag alone and compares nothing with the clock. The card calls it only for an item
 * that has an `expiresAt`.
 */
export function usageExpiry(
  { expiresAt = 0, isExpired, periodValue }: UsageItem,
  { expired, validUntil }: HistoryTexts,
): string {
  if (isExpired) return expired;
  // From seconds to milliseconds, then the first ten characters of the ISO form: the day in UTC,
  // which may differ from the user's own.
  const date = new Date(expiresAt * 1000).toISOString().slice(0, 10);
  return interpolate(validUntil, { date, days: periodValue ?? USUAL_PERIOD_DAYS });
}

const styles = StyleSheet.create({
  card: { gap: space.xs, padding: space.md, borderRadius: radius.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1, fontWeight: '600' },
});
