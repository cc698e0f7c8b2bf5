import type { IntentRoute } from '@/kernel/bff/intent/route-intent';
import type { OrchPending } from './lab/lab-kinds';

/** What the user is asked when it isn't clear what a request wants. */
export interface IntentSheetState {
  prompt: string;
  /** Null when the platform couldn't tell. */
  route: IntentRoute | null;
}

/** Steps of a run that wait for the user. */
export interface OrchConfirmState {
  titles: string[];
  goal: string;
}

/** What lies over the composer: one of them at a time. */
export interface EngineSheet {
  intent?: IntentSheetState;
  confirm?: OrchConfirmState;
}

/** What a send may change on the screen that it came from. */
export interface EngineDesk {
  /** What stood in the composer. */
  text: string;
  /** The user wants a note of what is sent. */
  noteOn: boolean;
  /** What the lab has left for this send. */
  plan: OrchPending | null;
  dropPlan: () => void;
  /** Names this very request, so that what has begun of it doesn't begin again when the rest is sent anew. */
  request: string;
  /** Aborted once the user has stopped it, or somebody else is there. */
  signal: AbortSignal;
  /** All that is missing are answers: the text leaves by itself once its works are there. */
  isAwaited?: boolean;
  /** True while the question of an earlier send is still open. */
  isAsking: boolean;
  show: (sheet: EngineSheet) => void;
  /** The request is on its way: the composer is free for the next one. */
  clear: () => void;
  /** Sends it once more, after the user had to sign in. */
  resume: () => void;
}
