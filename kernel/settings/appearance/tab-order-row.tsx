/*
 * Draws one tab of the order list: its place, icon and title, followed by a button for each
 * direction. The row decides nothing about the order. The parent passes a handler for each
 * possible step and null for an impossible one, and the row turns null into a disabled button.
 */
import { StyleSheet, View } from 'react-native';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { iconForTab, titleForTab } from '@/kernel/nav/tab-table';
import type { TabId } from '@/kernel/signals/pref-types';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppText } from '@/kernel/ui/text/app-text';
import { violet } from '@/kernel/ui/theme/palette';
import { space } from '@/kernel/ui/theme/tokens';

interface TabOrderRowProps {
  id: TabId;
  /** From 1. */
  place: number;
  /**
   * How many tabs there are, for the reading "place of count".
   */
  count: number;
  /** Null where the tab can't go. */
  onUp: (() => void) | null;
  onDown: (() => void) | null;
}

/** The others have the user's accent. */
const COLORS: Partial<Record<TabId, string>> = { today: '#818CF8', wonder: violet };

export function TabOrderRow({ id, place, count, onUp, onDown }: TabOrderRowProps) {
  // The step readings name the place the tab would move to: at place 3 the button up gets 2 and
  // the button down gets 4. At either end that number lies outside the list, but there the parent
  // gives null and the button is disabled.
  const { moveUp, moveDown } = useTexts(SETTINGS_TEXTS);
  const { rowReading, stepReading } = useTexts(SETTINGS_TEXTS).reorder;
  const title = titleForTab(id, useTexts());
  // Place, icon and title form one accessible element, so a screen reader says them as a single
  // phrase. The buttons stay outside it, because controls inside an accessible view can't be
  // reached one by one.
  return (
    <View style={styles.row}>
      <View accessible accessibilityLabel={rowReading(place, count, title)} style={styles.tab}>
        <AppText size="caption" tone="muted" style={styles.place}>
          {place}
        </AppText>
        <IconDisc square side={32} icon={iconForTab(id)} tint={COLORS[id]} />
        <AppText style={styles.title}>{title}</AppText>
      </View>
      <StepButton icon="chevronUp" label={stepReading(moveUp, title, place - 1)} onPress={onUp} />
      <StepButton
        icon="chevronDown"
        label={stepReading(moveDown, title, place + 1)}
        onPress={onDown}
      />
    </View>
  );
}

interface StepButtonProps {
  icon: 'chevronUp' | 'chevronDown';
  label: string;
  /**
   * Null disables the button.
   */
  onPress: (() => void) | null;
}

function StepButton({ icon, label, onPress }: StepButtonProps) {
  return (
    <AppIconButton
      name={icon}
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={() => onPress?.()}
    />
  );
}

/**
 * The place has a minimum width and centred digits, so the icons of all rows line up below each
 * other.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingVertical: space.sm,
  },
  tab: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: space.md },
  place: { minWidth: 10, fontWeight: '700', textAlign: 'center' },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
});
