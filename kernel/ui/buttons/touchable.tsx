import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { type HapticKind, haptic } from '@/kernel/platform/haptics';
import {
  a11yButton,
  a11yGroup,
  a11yMenuItem,
  a11ySwitch,
  a11yTab,
} from '@/kernel/ui/a11y/a11y-props';
import { usePressGuard } from './press-guard';
import type { TouchSlop } from './touch-reach-types';
import { useTouchReach } from './use-touch-reach';

interface TouchableReading {
  /** What a screen reader says. */
  label: string;
  /** A group is pressed as a whole and has buttons of its own inside. */
  role?: 'button' | 'link' | 'tab' | 'switch' | 'checkbox' | 'radio' | 'menuitem' | 'group';
  /** Chosen, held down or on. */
  selected?: boolean;
  /** What it opens is open. */
  expanded?: boolean;
  /** At work: it takes no press until it is done. */
  busy?: boolean;
  disabled?: boolean;
  /** It shows more words than its label has: they are read in its place. */
  worded?: boolean;
}

export interface TouchableProps
  extends TouchableReading,
    Pick<PressableProps, 'children' | 'onLayout' | 'onPressIn' | 'onPressOut' | 'testID'> {
  onPress?: () => void;
  onLongPress?: () => void;
  /** What a long press does, for a screen reader. */
  hint?: string;
  /** For the second of two targets that do the same: a screen reader finds the other one. */
  muted?: boolean;
  feedback?: HapticKind | 'none';
  /** Every tap counts, also the second of a hasty double tap and one while it is busy. */
  repeats?: boolean;
  /** Only where neighbours stand close: by itself the target is 44 points wide and high. */
  hitSlop?: TouchSlop;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
}

/** What everything that can be pressed is made of. */
export function Touchable({
  label,
  role,
  selected,
  expanded,
  busy = false,
  disabled = false,
  worded,
  onPress,
  onLongPress,
  hint,
  muted = false,
  feedback = 'light',
  repeats = false,
  hitSlop,
  style,
  pressedStyle = DIMMED,
  onLayout,
  children,
  ...pressable
}: TouchableProps) {
  const accepts = usePressGuard(repeats);
  const reach = useTouchReach(hitSlop);
  const off = disabled || (busy && !repeats);

  function act(run?: () => void) {
    if (feedback !== 'none') haptic(feedback);
    run?.();
  }

  return (
    <Pressable
      {...pressable}
      {...reading({ label, role, selected, expanded, busy, disabled, worded })}
      {...(muted && HIDDEN)}
      {...reach.props}
      onLayout={both(onLayout, reach.props.onLayout)}
      accessibilityHint={hint}
      disabled={off}
      onPress={(event) => {
        if (accepts(event)) act(onPress);
      }}
      onLongPress={onLongPress && (() => act(onLongPress))}
      style={({ pressed }) => [onLongPress && UNMARKED, style, pressed && !off && pressedStyle]}
    >
      {(state) => (
        <>
          {reach.area}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

function both(
  first: PressableProps['onLayout'],
  second: PressableProps['onLayout'],
): PressableProps['onLayout'] {
  if (!first || !second) return first ?? second;
  return (event) => {
    first(event);
    second(event);
  };
}

function reading({ label, role, selected, disabled, worded, ...state }: TouchableReading) {
  if (role === 'tab') return a11yTab(label, selected === true, disabled || undefined);
  if (role === 'switch' || role === 'checkbox' || role === 'radio') {
    return a11ySwitch(selected === true, { label, role, disabled: disabled || undefined });
  }
  if (role === 'menuitem') return a11yMenuItem(label, selected === true);
  if (role === 'group') return a11yGroup(label, worded);
  const options = { ...state, selected, disabled, link: role === 'link' };
  return a11yButton(worded ? undefined : label, options);
}

const DIMMED = { opacity: 0.85 };

/** A browser would mark the words under a finger that stays. */
const UNMARKED = { userSelect: 'none' } as ViewStyle;

const HIDDEN = {
  'aria-hidden': true,
  tabIndex: -1,
  importantForAccessibility: 'no-hide-descendants',
} as const;
