/*
 * Draws the given views as cards and marks those that match the current path. The grid holds no
 * state and opens nothing itself: the path comes in from the parent, and a press hands the chosen
 * view back to it. The words come from the texts by the keys each view carries, while its icon and
 * colour are used as they are.
 */
import { StyleSheet, View } from 'react-native';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { viewActive, type WorkspaceView } from './workspace-views';

interface DropdownWorkspaceGridProps {
  views: readonly WorkspaceView[];
  /** Of the screen in front, as `readPath` gives it. */
  path: string;
  /**
   * Gets the whole view and not just its id, so the parent has the address at hand.
   */
  onSelect: (view: WorkspaceView) => void;
}

/** The main screens as cards; the one in front is marked. */
export function DropdownWorkspaceGrid({ views, path, onSelect }: DropdownWorkspaceGridProps) {
  const { dropdown } = useTexts(SETTINGS_TEXTS);
  const colors = useColors();
  const look = cardLook(colors, useIsDark());
  // Stands after the plain card look in the style list, where later entries win, so the accent
  // replaces the card's own background and border colour.
  const current = {
    backgroundColor: colorAlpha(colors.accent, 0.16),
    borderColor: colorAlpha(colors.accent, 0.45),
  };
  return (
    <View style={styles.grid}>
      {views.map((view) => {
        const { id, icon, color, titleKey, subKey } = view;
        // The test for the home view is exact, so the path must have lost its trailing slashes by
        // now.
        const isCurrent = viewActive(id, path);
        return (
          <Touchable
            key={id}
            label={dropdown[titleKey]}
            worded
            selected={isCurrent}
            hitSlop={0}
            onPress={() => onSelect(view)}
            style={[styles.card, look, isCurrent && current]}
            pressedStyle={styles.pressed}
          >
            <IconDisc square side={32} icon={icon} tint={color} />
            <View style={styles.words}>
              <AppText selectable={false} style={styles.title}>
                {dropdown[titleKey]}
              </AppText>
              <AppText size="caption" tone="muted" selectable={false} numberOfLines={1}>
                {dropdown[subKey]}
              </AppText>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * In a grid 400 wide, 46% would be 184, but the minimum raises a card to 240; two would need 480,
 * so each gets its own line and grows to fill it. At 600 wide a card starts from 276, and two need
 * 552 plus the gap.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  card: {
    flexGrow: 1,
    flexBasis: '46%',
    // Beside each other only where that cuts off no words.
    minWidth: 240,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    padding: space.md,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 13, fontWeight: '700' },
  pressed: { opacity: 0.8, transform: [{ scale: 0.98 }] },
});
