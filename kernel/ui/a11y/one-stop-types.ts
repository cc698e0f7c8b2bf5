import type { ViewProps } from 'react-native';

/** Something else that can be done with a row than to open it. */
interface StopAction {
  name: string;
  label: string;
  run: () => void;
}

/** A row with buttons of its own is one stop for a screen reader: it opens by a double tap, and offers the rest as actions. */
export type OneStop = (
  label: string,
  onOpen: () => void,
  actions: readonly StopAction[],
) => ViewProps;
