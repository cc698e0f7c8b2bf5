import type { ViewProps } from 'react-native';
import type { OneStop } from './one-stop-types';

const NOTHING = {};

/** A page has no such actions: there each button is a stop of its own. */
export const oneStop: OneStop = () => NOTHING;

export const WITHIN_STOP: ViewProps = NOTHING;
