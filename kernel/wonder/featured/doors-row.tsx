/*
 * Draws the doors as a sideways scrolling rail of pills inside a titled block. Each door brings
 * its own label, icon and press handler, so the row knows nothing of where a door leads. The
 * colours come from the skin, and each door's mark is chosen by its place in the row.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { space } from '@/kernel/ui/theme/tokens';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { wonderMark } from '@/kernel/wonder/sparks/look/skin';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { WonderBlock } from '@/kernel/wonder/sparks/wonder-block';
import type { WonderDoor } from './doors';

/**
 * The order of `doors` is the order on the screen, and it also decides the colours.
 */
interface WonderDoorsRowProps {
  doors: readonly WonderDoor[];
  title: string;
  subtitle: string;
}

/** Ways into other parts of the app. */
export function WonderDoorsRow({ doors, title, subtitle }: WonderDoorsRowProps) {
  const skin = useWonderSkin();
  return (
    <WonderBlock title={title} subtitle={subtitle} delay={60}>
      <AppHScroll
        compact
        gap={wonderRhythm.tight}
        style={styles.rail}
        contentContainerStyle={styles.row}
      >
        {doors.map(({ id, label, icon, onPress }, at) => {
          // The colour belongs to the position, not to the door: moving a door gives it another
          // mark. One mark serves three times, as a 16% fill, as a 32% border and, through
          // `tagInk`, as the icon's colour.
          const mark = wonderMark(skin, at);
          return (
            <Touchable
              key={id}
              label={label}
              onPress={onPress}
              style={[styles.door, { backgroundColor: skin.float, borderColor: skin.line }]}
              pressedStyle={CARD_PRESSED}
            >
              <View
                style={[
                  styles.mark,
                  { backgroundColor: colorAlpha(mark, 0.16), borderColor: colorAlpha(mark, 0.32) },
                ]}
              >
                <AppIcon name={icon} size={13} color={tagInk(mark, skin.isDark)} />
              </View>
              <AppText
                numberOfLines={1}
                selectable={false}
                style={[styles.label, { color: skin.text }]}
              >
                {label}
              </AppText>
            </Touchable>
          );
        })}
      </AppHScroll>
    </WonderBlock>
  );
}

/**
 * The rail's negative margin and the row's padding are both `space.lg` and cancel out: the first
 * door lines up with the content around it, yet doors can scroll out to the edge. This holds if
 * the parent insets its content by the same amount, so change them together. The mark's radius of
 * 13 is half its 26, which makes it a circle.
 */
const styles = StyleSheet.create({
  // From edge to edge of the screen.
  rail: { marginHorizontal: -space.lg },
  row: { paddingHorizontal: space.lg },
  door: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wonderRhythm.tight,
    paddingStart: 8,
    paddingEnd: 14,
    borderWidth: 1,
    borderRadius: wonderRadius.pill,
  },
  mark: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
  },
  label: { fontSize: wonderType.body, fontWeight: '700' },
});
