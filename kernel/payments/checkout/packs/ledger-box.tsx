import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ComputeLedgerEntry } from '@/kernel/bff/credits/compute-ledger';
import { useSession } from '@/kernel/hooks';
import { CREDITS_TEXTS } from '@/kernel/i18n/english/credits';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { cyan } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { useRecentLedger } from './use-recent-ledger';

/** Where the credits came from and went, for an account. Read when it is first unfolded. */
export function CheckoutComputeLedger() {
  return useSession().kind === 'signed-in' ? <LedgerBox /> : null;
}

function LedgerBox() {
  const { common, shell } = useTexts();
  const texts = useTexts(CREDITS_TEXTS).ledger;
  const { textMuted } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const { rows, reading, hasFailed, read } = useRecentLedger();
  const stampOf = useDayStamps(useLocale());

  function flip() {
    setIsOpen(!isOpen);
    if (!isOpen && !rows?.length) void read();
  }

  return (
    <AppCard style={styles.box}>
      <View style={styles.head}>
        <Touchable
          label={texts.headerTitle}
          expanded={isOpen}
          onPress={flip}
          repeats
          style={styles.title}
        >
          <AppIcon name="clock" size={14} color={textMuted} />
          <AppText size="caption" selectable={false} style={styles.name}>
            {texts.headerTitle}
          </AppText>
          <View style={styles.chevron}>
            <AppIcon name={isOpen ? 'chevronUp' : 'chevronDown'} size={12} color={textMuted} />
          </View>
        </Touchable>
        {isOpen && (
          <AppIconButton
            name="refresh"
            accessibilityLabel={shell.computeRetry}
            busy={reading}
            onPress={() => void read()}
          />
        )}
      </View>
      {isOpen && !rows?.length && (
        <AppText size="caption" tone="muted" style={styles.note}>
          {reading ? texts.loading : hasFailed ? common.unreachedBody : texts.empty}
        </AppText>
      )}
      {isOpen &&
        rows?.map((row) => <LedgerRow key={row.id} row={row} when={stampOf(row.created_at, '')} />)}
    </AppCard>
  );
}

function LedgerRow({ row, when }: { row: ComputeLedgerEntry; when: string }) {
  const isDark = useIsDark();
  const isSpent = row.amount.startsWith('-') || row.type === 'debit';
  return (
    <View style={styles.row}>
      <View style={styles.what}>
        <AppText size="caption" numberOfLines={1}>
          {row.title}
        </AppText>
        {when !== '' && (
          <AppText tone="muted" style={styles.when}>
            {when}
          </AppText>
        )}
      </View>
      <AppText
        size="caption"
        tone={isSpent ? 'muted' : 'primary'}
        style={[styles.amount, !isSpent && { color: tagInk(cyan, isDark) }]}
      >
        {row.amount}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 0, paddingHorizontal: space.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { flexShrink: 1, fontWeight: '700' },
  chevron: { marginStart: 'auto' },
  note: { paddingBottom: space.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md, paddingBottom: space.md },
  what: { flex: 1, minWidth: 0 },
  when: { fontSize: 11 },
  amount: { fontWeight: '700' },
});
