/*
 * Shows the recent search terms as chips, with a button at the end of the rail that clears them. A
 * picked term goes straight to the owner; a clearing waits for the owner's outcome and then tells
 * it in a toast. That toast can carry an undo, which hands the cleared terms back through
 * `onRestore` and offers itself again if it misses. The component keeps no state of its own: what
 * is shown follows `terms`.
 */
import { StyleSheet, View } from 'react-native';
import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { CHIP_LINE, ChipRail } from './chip-rail';

/** What became of the terms; without any the account has changed meanwhile, and nothing was done. */
interface RestoreOutcome {
  /**
   * An empty list still counts as done, since `[]` is truthy; only null or a missing list means
   * that nothing happened.
   */
  terms?: readonly string[] | null;
}

interface ClearOutcome extends RestoreOutcome {
  /** "kept" when the device remembers the clearing after a restart. */
  landing: string;
}

interface RecentSearchChipsProps {
  title: string;
  terms: readonly string[];
  clearLabel: string;
  onPick: (term: string) => void;
  onClear: () => Promise<ClearOutcome>;
  /** Brings an undo to the toast that tells of the clearing. */
  onRestore?: (terms: string[]) => Promise<RestoreOutcome>;
}

export function RecentSearchChips({
  title,
  terms,
  clearLabel,
  onPick,
  onClear,
  onRestore,
}: RecentSearchChipsProps) {
  const { text, surfaceMuted, textMuted } = useColors();
  const copy = useTexts(UI_TEXTS).recentSearch;
  // With nothing to show, the title and the clear button go too. An undo already in a toast still
  // works, as it holds its own terms.
  if (terms.length === 0) return null;

  function pick(term: string) {
    dismissKeyboard();
    onPick(term);
  }

  async function clear() {
    dismissKeyboard();
    // Copied before the wait, because `terms` may be empty by the time the undo is pressed.
    const cleared = [...terms];
    const outcome = await onClear();
    if (!outcome.terms) {
      showToast(copy.clearMissed, { type: 'error' });
      return;
    }
    // Any landing other than "kept" gets the warning, so that nobody counts on the terms staying
    // gone after a restart.
    const kept = outcome.landing === 'kept';
    showToast(kept ? copy.cleared : copy.clearedThisRun, {
      type: kept ? 'success' : 'warning',
      action: onRestore && { label: copy.undo, onPress: () => restore(cleared) },
    });
  }

  async function restore(cleared: string[]) {
    const outcome = await onRestore?.(cleared);
    // A success needs no toast, as the chips that come back tell it. A miss offers the same undo
    // with the same list, so it can be tried again and again.
    if (outcome?.terms) return;
    showToast(copy.undoMissed, {
      type: 'error',
      action: { label: copy.undo, onPress: () => restore(cleared) },
    });
  }

  return (
    <View style={styles.column}>
      <AppText size="caption" tone="muted" style={styles.title}>
        {title}
      </AppText>
      <ChipRail>
        {terms.map((term) => (
          <Touchable
            key={term}
            label={term}
            onPress={() => pick(term)}
            style={[
              styles.chip,
              {
                backgroundColor: colorAlpha(surfaceMuted, 0.9),
                borderColor: colorAlpha(text, 0.12),
              },
            ]}
            pressedStyle={styles.pressed}
          >
            <AppText size="caption" numberOfLines={1} selectable={false} style={styles.term}>
              {term}
            </AppText>
          </Touchable>
        ))}
        <Touchable
          label={clearLabel}
          onPress={clear}
          style={styles.clear}
          pressedStyle={styles.pressed}
        >
          <AppIcon name="close" weight="line" size={10} color={textMuted} />
          <AppText size="caption" tone="muted" selectable={false} style={styles.clearLabel}>
            {clearLabel}
          </AppText>
        </Touchable>
      </ChipRail>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  title: { fontWeight: '600' },
  term: { lineHeight: CHIP_LINE, fontWeight: '600' },
  chip: {
    maxWidth: 180,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  clear: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: space.xs,
    paddingVertical: 6,
  },
  clearLabel: { lineHeight: CHIP_LINE },
  pressed: { opacity: 0.75 },
});
