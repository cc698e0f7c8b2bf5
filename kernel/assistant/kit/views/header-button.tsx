/*
 * Draws a pill with an icon and, if given, further content after it. The owner holds the open
 * state; isOpen changes nothing but the colours here.
 */
import type { ReactNode } from 'react';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { Touchable, type TouchableProps } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

/**
 * These three end up in `reading` and go to Touchable unchanged. They are independent of isOpen,
 * so an owner that wants the open state read out must pass expanded or selected too.
 */
interface HeaderButtonProps extends Pick<TouchableProps, 'label' | 'selected' | 'expanded'> {
  icon: string;
  iconSize: number;
  /** What it opens is open. */
  isOpen: boolean;
  onPress: () => void;
  /**
   * Only undefined counts as no content when `worded` is set; a null child still makes it true.
   */
  children?: ReactNode;
}

/** A pill at the end of the header. */
export function HeaderButton({
  icon,
  iconSize,
  isOpen,
  onPress,
  children,
  ...reading
}: HeaderButtonProps) {
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const { accent, text } = theme.colors;
  return (
    <Touchable
      {...reading}
      worded={children !== undefined}
      feedback="none"
      onPress={onPress}
      repeats
      style={[styles.button, isOpen && styles.open]}
    >
      <KitIcon name={icon} size={iconSize} color={isOpen ? accent : text} />
      {children}
    </Touchable>
  );
}

/**
 * `open` replaces just the border colour and the fill, so the pill keeps its size when it opens
 * and its neighbours don't shift.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 30,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  open: {
    borderColor: colorAlpha(colors.accent, 0.35),
    backgroundColor: colorAlpha(colors.accent, 0.18),
  },
}));
