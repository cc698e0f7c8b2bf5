/*
 * Lays out the top row of the dome: a tinted kicker over the title, then one round button for the
 * mood and one for the satchel. The row holds no state: the number kept comes in from the parent,
 * and both presses go back out to it. The two buttons share one private component, and only the
 * satchel gives it a count, which turns into a badge.
 */
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { wonderRadius } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface DomeHeadProps {
  /** How much is kept. */
  kept: number;
  onMood: () => void;
  onSatchel: () => void;
}

export function DomeHead({ kept, onMood, onSatchel }: DomeHeadProps) {
  const { kicker, title, moodLabel } = useTexts(WONDER_TEXTS);
  // The satchel's name is also the start of its button label: with 3 kept the label is the name
  // followed by ", 3", with 0 the name alone. This matches the badge, which is left out at 0.
  const { open } = useTexts(WONDER_PLAY_TEXTS).satchel;
  const { accent, text, isDark } = useWonderSkin();
  // The kicker's words stand on a 14% tint of this same accent, so their colour goes through
  // `tagInk` with the dark flag instead of being the bare accent.
  const ink = tagInk(accent, isDark);
  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <View style={[styles.kicker, { backgroundColor: colorAlpha(accent, 0.14) }]}>
          <AppText style={[styles.kickerText, { color: ink }]}>{kicker}</AppText>
        </View>
        <Heading>
          <AppText maxFontSizeMultiplier={1.5} style={[styles.title, { color: text }]}>
            {title}
          </AppText>
        </Heading>
      </View>
      <RoundButton icon="palette" label={moodLabel} onPress={onMood} />
      <RoundButton
        icon="bookmark"
        label={kept > 0 ? `${open}, ${kept}` : open}
        count={kept}
        onPress={onSatchel}
      />
    </View>
  );
}

interface RoundButtonProps {
  icon: AppIconName;
  label: string;
  /**
   * Left out, it counts as 0 and no badge is drawn.
   */
  count?: number;
  onPress: () => void;
}

/**
 * The `count > 0` test yields a real boolean; a bare `count &&` would hand the number 0 to React
 * Native as a child outside a text element.
 */
function RoundButton({ icon, label, count = 0, onPress }: RoundButtonProps) {
  const { float, line, text, accent, onAccent } = useWonderSkin();
  return (
    <Touchable
      label={label}
      onPress={onPress}
      style={[styles.round, { backgroundColor: float, borderColor: line }]}
      pressedStyle={CARD_PRESSED}
    >
      <AppIcon name={icon} size={15} color={text} />
      {count > 0 && (
        <View style={[styles.badge, { backgroundColor: accent }]}>
          <AppText selectable={false} style={[styles.count, { color: onAccent }]}>
            {count}
          </AppText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * The badge is placed absolutely, 4 beyond the top and end corner, so it takes no room from the
 * centred icon; `end` follows the writing direction. One digit gives a circle of 18 with radius 9,
 * and longer numbers widen it through `minWidth` and the padding. The round button's radius is
 * half its 36, so change these together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  titles: { flex: 1, minWidth: 0, gap: 4 },
  title: { fontSize: 22, lineHeight: 28, fontWeight: '900' },
  kicker: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: wonderRadius.pill,
  },
  kickerText: { fontSize: 11, fontWeight: '800', letterSpacing: 1.2 },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
  },
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
  },
  count: { fontSize: 11, fontWeight: '800', fontVariant: ['tabular-nums'] },
});
