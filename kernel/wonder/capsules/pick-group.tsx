/*
 * Lists options under a title, each a pressable row with a label, a hint and a chevron. A tap
 * passes the id of the row to onPick and nothing is remembered here, so no option is ever drawn as
 * chosen.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface PickGroupProps {
  title: string;
  /**
   * The id is both the React key and what onPick receives, so it must be unique within the list.
   */
  options: readonly { id: string; label: string; hint: string }[];
  /**
   * Colours nothing but the chevrons, after tagInk has fitted it to the light or dark theme.
   */
  tone: string;
  onPick: (id: string) => void;
}

/** A few options. A tap on one leads to the next step. */
export function PickGroup({ title, options, tone, onPick }: PickGroupProps) {
  const { float, line, text, muted, isDark } = useWonderSkin();
  return (
    <View style={styles.group}>
      <AppText style={[styles.title, { color: muted }]}>{title}</AppText>
      {options.map(({ id, label, hint }) => (
        <Touchable
          key={id}
          label={label}
          worded
          feedback="selection"
          onPress={() => onPick(id)}
          style={[styles.option, { backgroundColor: float, borderColor: line }]}
          pressedStyle={CARD_PRESSED}
        >
          <View style={styles.words}>
            <AppText selectable={false} style={[styles.label, { color: text }]}>
              {label}
            </AppText>
            <AppText selectable={false} style={[styles.hint, { color: muted }]}>
              {hint}
            </AppText>
          </View>
          <AppIcon name="chevronRight" weight="line" size={12} color={tagInk(tone, isDark)} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The words take the width left beside the chevron, and minWidth 0 lets a long hint wrap there
 * instead of pushing the chevron out. The option has a minimum height, not a fixed one, so it
 * grows with such a hint.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  title: { fontSize: 12, fontWeight: '700' },
  option: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  words: { flex: 1, minWidth: 0, gap: 1 },
  label: { fontSize: wonderType.cardTitle, fontWeight: '700' },
  hint: { fontSize: 12 },
});
