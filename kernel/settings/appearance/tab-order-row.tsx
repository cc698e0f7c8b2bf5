import { StyleSheet, View } from 'react-native';
import { SETTINGS_TEXTS } from '@/kernel/i18n/modules/settings/en';
import { TAB_ORDER_TEXTS } from '@/kernel/i18n/modules/tab-order/en';
import { useTexts } from '@/kernel/i18n/use-texts';
import { iconForTab, titleForTab } from '@/kernel/nav/tab-table';
import type { TabId } from '@/kernel/signals/pref-types';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { violet } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface TabOrderRowProps {
  id: TabId;
  /** From 1. */
  place: number;
  count: number;
  /** Null where the tab can't go. */
  onUp: (() => void) | null;
  onDown: (() => void) | null;
}

/** The others have the user's accent. */
const COLORS: Partial<Record<TabId, string>> = { today: '#818CF8', wonder: violet };

export function TabOrderRow({ id, place, count, onUp, onDown }: TabOrderRowProps) {
  const { moveUp, moveDown } = useTexts(SETTINGS_TEXTS);
  const { rowReading, stepReading } = useTexts(TAB_ORDER_TEXTS);
  const title = titleForTab(id, useTexts());
  const { accent } = useColors();
  const color = COLORS[id] ?? accent;
  return (
    <View style={styles.row}>
      <View accessible accessibilityLabel={rowReading(place, count, title)} style={styles.tab}>
        <AppText size="caption" tone="muted" style={styles.place}>
          {place}
        </AppText>
        <View style={[styles.icon, { backgroundColor: colorAlpha(color, 0.14) }]}>
          <AppIcon name={iconForTab(id)} size={14} color={tagInk(color, useIsDark())} />
        </View>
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
  icon: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
});
