import { type A11yProps, type A11yState, type AriaAttributes, ariaOf } from './aria-of';
import { ariaWebOnly } from './aria-web-only';
import { ENTER_PRESSES, SPACE_PRESSES } from './key-presses';

/** For components that pass them on. @public */
export type { A11yProps } from './aria-of';

type Spread = A11yProps & AriaAttributes;

interface ButtonOptions {
  disabled?: boolean;
  busy?: boolean;
  link?: boolean;
  /** A button that stays down: a chip, a tool, a star. */
  selected?: boolean;
  expanded?: boolean;
}

export function a11yButton(label?: string, options: ButtonOptions = {}): Spread {
  const { disabled, busy, link, selected, expanded } = options;
  const props = forBoth({
    accessibilityRole: link === true ? 'link' : 'button',
    accessibilityLabel: label,
    accessibilityState: {
      disabled: disabled === true,
      busy: busy === true,
      ...(selected !== undefined && { selected }),
      ...(expanded !== undefined && { expanded }),
    },
  });
  return link === true ? { ...props, ...ENTER_PRESSES } : props;
}

interface InputOptions {
  label?: string;
  labelledBy?: string;
}

export function a11yInput({ label, labelledBy }: InputOptions): Spread {
  return { ...labelled(label), ...(labelledBy && ariaWebOnly({ 'aria-labelledby': labelledBy })) };
}

interface ProgressOptions {
  min?: number | null;
  max?: number | null;
  label?: string;
  valueText?: string;
}

export function a11yProgress(now: number, options: ProgressOptions = {}): Spread {
  const { min, max, label, valueText } = options;
  return forBoth({
    accessibilityRole: 'progressbar',
    ...labelled(label),
    accessibilityValue: {
      min: min ?? 0,
      max: max ?? 100,
      now,
      ...(valueText !== undefined && { text: valueText }),
    },
  });
}

interface SwitchOptions {
  disabled?: boolean;
  label?: string;
  /** A box is ticked where something is done or chosen, a switch turns something on, a radio is one of many. */
  role?: 'switch' | 'checkbox' | 'radio';
}

export function a11ySwitch(
  checked: boolean,
  { disabled, label, role = 'switch' }: SwitchOptions = {},
): Spread {
  const props = forBoth({
    accessibilityRole: role,
    ...labelled(label),
    accessibilityState: { checked, ...given(disabled) },
  });
  return { ...props, ...SPACE_PRESSES };
}

export function a11yTab(label: string, selected: boolean, disabled?: boolean): Spread {
  const props = forBoth({
    accessibilityRole: 'tab',
    accessibilityLabel: label,
    accessibilityState: { selected, ...given(disabled) },
  });
  return { ...props, ...SPACE_PRESSES };
}

export function a11yTabList(label?: string): Spread {
  return { accessibilityRole: 'tablist', ...labelled(label) };
}

export function a11yMenu(label: string): Spread {
  return { accessibilityRole: 'menu', accessibilityLabel: label };
}

/** One of the many that a menu lets choose from. */
export function a11yMenuItem(label: string, selected: boolean): Spread {
  const props = forBoth({
    accessibilityRole: 'menuitem',
    accessibilityLabel: label,
    accessibilityState: { selected },
  });
  return { ...props, ...SPACE_PRESSES };
}

/** What can be pressed but holds controls of its own, which a button would hide. */
export function a11yGroup(label: string, worded = false): Spread {
  return {
    ...labelled(worded ? undefined : label),
    // A page names no group by the words in it.
    ...ariaWebOnly({ role: 'group', 'aria-label': label }),
  };
}

function forBoth(props: A11yProps): Spread {
  return { ...props, ...ariaWebOnly(ariaOf(props)) };
}

function labelled(label: string | undefined): A11yProps {
  return label === undefined ? {} : { accessibilityLabel: label };
}

function given(disabled: boolean | undefined): A11yState {
  return disabled === undefined ? {} : { disabled };
}
