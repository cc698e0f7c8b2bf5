import type { Role } from 'react-native';

/** What a control is and how it stands, in the phone's terms. */
export interface A11yProps {
  accessibilityRole?:
    | 'button'
    | 'link'
    | 'switch'
    | 'checkbox'
    | 'radio'
    | 'tab'
    | 'tablist'
    | 'menu'
    | 'menuitem'
    | 'progressbar';
  accessibilityLabel?: string;
  accessibilityState?: A11yState;
  accessibilityValue?: A11yValue;
}

export interface A11yState {
  disabled?: boolean;
  busy?: boolean;
  selected?: boolean;
  checked?: boolean;
  expanded?: boolean;
}

interface A11yValue {
  min: number;
  max: number;
  now: number;
  text?: string;
}

/** What only a web page reads. */
export interface AriaAttributes {
  id?: string;
  role?: Role;
  tabIndex?: 0;
  [aria: `aria-${string}`]: string | number | boolean | undefined;
}

/** The same in a web page's terms: react-native-web drops the records for state and value. */
export function ariaOf({
  accessibilityRole: role,
  accessibilityState: state = {},
  accessibilityValue: value,
}: A11yProps): AriaAttributes {
  const aria: AriaAttributes = {};
  if (state.disabled !== undefined) aria['aria-disabled'] = state.disabled;
  if (state.busy !== undefined) aria['aria-busy'] = state.busy;
  if (state.checked !== undefined) aria['aria-checked'] = state.checked;
  if (state.expanded !== undefined) aria['aria-expanded'] = state.expanded;
  // A page knows a selected tab, but of a button only that it is pressed.
  if (role === 'menuitem' && state.selected !== undefined) {
    // An entry that is one of many to choose from is a role of its own there.
    aria.role = 'menuitemradio' as Role;
    aria['aria-checked'] = state.selected;
  } else if (state.selected !== undefined) {
    aria[role === 'button' ? 'aria-pressed' : 'aria-selected'] = state.selected;
  }
  if (value) {
    aria['aria-valuemin'] = value.min;
    aria['aria-valuemax'] = value.max;
    aria['aria-valuenow'] = value.now;
    if (value.text !== undefined) aria['aria-valuetext'] = value.text;
  }
  return aria;
}
