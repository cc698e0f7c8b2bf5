import type { OneStop } from './one-stop-types';

const NOTHING = {};

/** A page has no such actions: there each button is a stop of its own. */
export const oneStop: OneStop = () => NOTHING;
