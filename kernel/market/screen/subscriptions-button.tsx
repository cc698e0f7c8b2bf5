/*
 * Draws a small button and, from the first tap on, the sheet that it opens. One state value
 * decides both whether the sheet is mounted and whether it is visible.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useTexts } from '@/kernel/i18n/use-texts';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The import is picked apart here because `lazyScreen` is given the component itself, not its
 * module.
 */
const Sheet = lazyScreen(
  async () =>
    (await import('@/kernel/market/subscriptions/subscriptions-sheet')).MySubscriptionsSheet,
  { hold: 'none' },
);

/** The way to what the user has bought. */
export function SubscriptionsButton({ onSelectApp }: { onSelectApp: (appId: string) => void }) {
  const { subscriptionsBtn } = useTexts(MARKET_TEXTS).subscriptions;
  const accent = accentInk(useColors(), useIsDark());
  // Null means not opened yet, so nothing of the sheet is rendered. After that it is true or
  // false, and a closed sheet stays mounted, so that its `onReturn` can still show it again. A
  // plain boolean could not tell "not yet" from "closed".
  const [open, setOpen] = useState<boolean | null>(null);
  return (
    <>
      <Touchable label={subscriptionsBtn} onPress={() => setOpen(true)} style={styles.button}>
        <AppIcon name="shield" size={14} color={accent} />
        <AppText
          size="caption"
          tone="accent"
          maxFontSizeMultiplier={1.2}
          selectable={false}
          style={styles.label}
        >
          {subscriptionsBtn}
        </AppText>
      </Touchable>
      {open !== null && (
        <Sheet
          visible={open}
          onClose={() => setOpen(false)}
          onReturn={() => setOpen(true)}
          onSelectApp={onSelectApp}
        />
      )}
    </>
  );
}

/**
 * `minHeight` and not `height`, so that the button can grow with its label, whose text may scale
 * up to 1.2 times.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 32 },
  label: { fontWeight: '600' },
});
