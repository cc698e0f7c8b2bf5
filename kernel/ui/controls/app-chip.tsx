/*
 * Shows a pill that is either a choice to be pressed or a plain tag, depending on whether
 * `onPress` is given. Both forms share the same look and text, worked out first, and differ only
 * in what wraps them: Touchable for the choice, an accessible View for the tag. The chip keeps no
 * state, so its owner must pass a new `selected` after a press.
 */
import { StyleSheet, View } from 'react-native';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface AppChipProps {
  label: string;
  selected?: boolean;
  disabled?: boolean;
  /** Without it the chip is a plain tag. */
  onPress?: () => void;
}

export function AppChip({ label, selected, disabled, onPress }: AppChipProps) {
  const colors = useColors();
  // An undefined flag becomes a plain false here, so both forms below pass on a definite yes or
  // no.
  const on = selected === true;
  const off = disabled === true;
  // A chip that is both selected and disabled is not faded: it keeps its full colour, so the
  // choice made stays easy to see.
  const look = [
    styles.chip,
    on
      ? { backgroundColor: colors.accentSoft, borderColor: colors.accentSoft }
      : { backgroundColor: colorAlpha(colors.surfaceMuted, 0.8), borderColor: colors.border },
    off && !on && styles.off,
  ];
  const text = (
    <AppText
      size="caption"
      selectable={false}
      style={[styles.label, { color: on ? '#fff' : colors.textMuted }]}
    >
      {label}
    </AppText>
  );

  // The tag gets no label of its own, as its words are inside it. TAG_IN_A_PAGE must be spread
  // after `tag`: the later props win, and in the other order the button's role and states would
  // come back.
  if (!onPress) {
    const tag = a11yButton(undefined, { disabled: off, selected: on });
    return (
      <View accessible {...tag} {...TAG_IN_A_PAGE} style={look}>
        {text}
      </View>
    );
  }
  // `repeats` lets two quick taps give two calls of `onPress`, so a chip that switches on and off
  // follows both.
  return (
    <Touchable
      label={label}
      selected={on}
      disabled={off}
      feedback="selection"
      onPress={onPress}
      repeats
      style={look}
    >
      {text}
    </Touchable>
  );
}

/** A page would make a tag a real button, one that does nothing and may not stand inside another. */
const TAG_IN_A_PAGE = ariaWebOnly({
  role: 'none',
  'aria-pressed': undefined,
  'aria-disabled': undefined,
  'aria-busy': undefined,
});

/**
 * `maxWidth` on both the pill and its label holds a long word inside the parent.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  label: {
    maxWidth: '100%',
    fontWeight: '600',
    textAlign: 'center',
    pointerEvents: 'none',
    userSelect: 'none',
  },
  off: { opacity: 0.45 },
});
