/*
 * Draws a menu of the chat models, with a backdrop behind it that closes it on a tap. The models
 * come from useChatModels, and the choice is made by position. The menu keeps no state and doesn't
 * call onClose after a choice, so an owner that wants it to close then does so in onSelect.
 */
import { View } from 'react-native';
import { assistantModelLabel } from '@/kernel/assistant/kit/data/model-labels';
import { useChatModels } from '@/kernel/assistant/kit/providers/chat-models';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { a11yMenu } from '@/kernel/ui/a11y/a11y-props';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface ModelMenuProps {
  /**
   * A position in the list from useChatModels, not an id, so the owner must count in that same
   * list and order. An index out of range marks no entry.
   */
  modelIndex: number;
  onSelect: (index: number) => void;
  onClose: () => void;
}

/** Hangs from the header, over whatever stands below it. */
export function ModelMenu({ modelIndex, onSelect, onClose }: ModelMenuProps) {
  const copy = useAssistantCopy();
  const models = useChatModels();
  const styles = stylesOf(useAssistantTheme());
  return (
    <>
      <Touchable
        label={copy.common.cancel}
        feedback="none"
        hitSlop={0}
        onPress={onClose}
        style={styles.backdrop}
      />
      <View {...a11yMenu(copy.assistant.modelMenu)} style={styles.menu}>
        {models.map(({ id, kind }, index) => {
          // The name depends on the kind alone, so two models of one kind read the same; the key
          // is therefore the id.
          const name = assistantModelLabel(copy, kind);
          const selected = index === modelIndex;
          return (
            <Touchable
              key={id}
              role="menuitem"
              label={name}
              selected={selected}
              feedback="none"
              onPress={() => onSelect(index)}
              style={[styles.entry, selected && styles.selected]}
            >
              <KitText size="caption" tone={selected ? 'accent' : 'primary'} style={styles.name}>
                {name}
              </KitText>
            </Touchable>
          );
        })}
      </View>
    </>
  );
}

/**
 * Both layers are absolute. The backdrop is rendered first, so the menu lies above it and gets its
 * own taps. It begins 8 above the parent, reaches 24 past both sides and is 360 high, which is the
 * area where a tap closes the menu. The menu hangs from the parent's lower edge, and `end` follows
 * the writing direction.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  backdrop: { position: 'absolute', top: -8, start: -24, end: -24, height: 360 },
  menu: {
    position: 'absolute',
    top: '100%',
    marginTop: space.xs,
    end: 0,
    minWidth: 188,
    padding: space.xs,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.md,
    backgroundColor: colors.surfaceMuted,
  },
  entry: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderRadius: radius.sm,
  },
  selected: { backgroundColor: colorAlpha(colors.accent, 0.16) },
  name: { fontWeight: '600' },
}));
