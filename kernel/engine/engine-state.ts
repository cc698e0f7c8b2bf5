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

/** What a send may change on the screen that it came from. */
export interface EngineDesk {
  /** The user wants a note of what is sent. */
  noteOn: boolean;
  /** What the lab has left for this send. */
  plan: OrchPending | null;
  dropPlan: () => void;
  /** Names this very request. Its orders carry it, so that what is there isn't made again when the rest is sent anew. */
  request: string;
  /** What else of it has begun: questions and notes. It is added to. */
  begun: Set<string>;
  /** All that is missing are answers: the text leaves by itself once its works are there. */
  awaitAnswers: () => void;
  /** True while the question of an earlier send is still open. */
  isAsking: boolean;
  askIntent: (question: IntentSheetState) => void;
  askConfirm: (confirm: OrchConfirmState) => void;
  /** The request is on its way: the composer is free for the next one. */
  clear: () => void;
  /** Continues the send after the user had to sign in. */
  resume: (work: (signal: AbortSignal) => Promise<void>) => void;
}
