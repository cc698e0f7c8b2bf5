/*
 * Draws one tag as a pill with up to two touch areas in a common frame. Pressing the words reports
 * a press and holding them asks for removal; the cross, there only while the tag is selected, asks
 * for the same. The pill changes nothing itself and asks for no confirmation, so the owner's
 * onRemove is the last step before the tag goes.
 */
import { StyleSheet, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface TagPillProps {
  tag: string;
  selected: boolean;
  /**
   * Comes from a selected pill too, so the owner has to tell choosing from giving up; the tag lane
   * answers the second press with an empty tag.
   */
  onPress: () => void;
  onRemove: () => void;
}

/** A tag of the user's own. The selected one has a button that deletes it; a long press does so with any. */
export function TagPill({ tag, selected, onPress, onRemove }: TagPillProps) {
  const { removeTag } = useTexts(TODAY_TEXTS).notes;
  const { accent, accentSoft, surfaceMuted, textMuted } = useColors();
  // The selected pill keeps its border in the colour of the fill; dropping it would make the pill
  // smaller on selection.
  const look = selected
    ? { backgroundColor: accentSoft, borderColor: accentSoft }
    : { backgroundColor: colorAlpha(surfaceMuted, 0.8), borderColor: colorAlpha(accent, 0.3) };

  return (
    <View style={[styles.pill, look]}>
      <Touchable
        label={tag}
        hint={removeTag}
        selected={selected}
        repeats
        onPress={onPress}
        onLongPress={onRemove}
        style={styles.tag}
      >
        <AppText
          size="caption"
          selectable={false}
          style={[styles.words, { color: selected ? '#fff' : textMuted }]}
        >
          {tag}
        </AppText>
      </Touchable>
      {selected && (
        <Touchable label={removeTag} onPress={onRemove} hitSlop={6} style={styles.remove}>
          <AppIcon name="close" size={12} color="#fff" />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The negative start margin of `remove` draws the cross back over the end padding of `tag`, so
 * that it stands close to the words.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: radius.pill },
  tag: { paddingHorizontal: space.md, paddingVertical: space.sm },
  words: { fontWeight: '600', userSelect: 'none' },
  remove: { padding: space.xs, marginStart: -space.sm, marginEnd: space.xs },
});
