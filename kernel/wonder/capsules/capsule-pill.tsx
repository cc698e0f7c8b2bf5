/*
 * Shows one capsule as a tile of fixed width, with its icon in an orb above its label and hint.
 * The tone colours the orb and the border, while the words take the skin's own colours. It holds
 * no state and passes a press on to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { SparkOrb } from '@/kernel/wonder/sparks/card/spark-orb';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { sparkToneColor } from '@/kernel/wonder/sparks/spark-tone';
import type { WonderCapsule } from './capsules';

interface CapsulePillProps {
  capsule: WonderCapsule;
  onPress: () => void;
}

export function CapsulePill({ capsule, onPress }: CapsulePillProps) {
  const { glass, text, muted, isDark } = useWonderSkin();
  const { label, hint, icon, tone } = capsule;
  // The tone's colour depends on the theme, and the border is a little stronger in the dark.
  const borderColor = colorAlpha(sparkToneColor(tone, isDark), isDark ? 0.26 : 0.2);
  return (
    <Touchable
      label={label}
      worded
      onPress={onPress}
      style={[styles.pill, { backgroundColor: glass, borderColor }]}
      pressedStyle={CARD_PRESSED}
    >
      <SparkOrb icon={icon} tone={tone} size={30} />
      <View style={styles.words}>
        <AppText numberOfLines={2} selectable={false} style={[styles.label, { color: text }]}>
          {label}
        </AppText>
        <AppText numberOfLines={3} selectable={false} style={[styles.hint, { color: muted }]}>
          {hint}
        </AppText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 136,
    minHeight: 136,
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: wonderRadius.tile,
  },
  words: { gap: 2 },
  label: { fontSize: wonderType.body, lineHeight: 17, fontWeight: '800' },
  hint: { fontSize: wonderType.caption, lineHeight: 15 },
});
