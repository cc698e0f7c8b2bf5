import type { ViewProps } from 'react-native';
import type { OneStop } from './one-stop-types';

export const oneStop: OneStop = (label, onOpen, actions) => ({
  accessible: true,
  accessibilityRole: 'button',
  accessibilityLabel: label,
  accessibilityActions: [
    { name: 'activate' },
    ...actions.map((action) => ({ name: action.name, label: action.label })),
  ],
  onAccessibilityAction: ({ nativeEvent }) => {
    const action = actions.find(({ name }) => name === nativeEvent.actionName);
    if (action) action.run();
    else onOpen();
  },
});

/** For the view around all that the row shows: its buttons would be stops of their own. */
export const WITHIN_STOP: ViewProps = { importantForAccessibility: 'no-hide-descendants' };
