import {
  isRefinePhaseBusy,
  subscribeRefinePhase,
} from '@/kernel/assistant/prompts/refine/refine-phase';
import { useValue } from '@/kernel/signals/use-value';

const refinePhase = { get: isRefinePhaseBusy, subscribe: subscribeRefinePhase };

/** Whether a request is being reworded anywhere in the app. */
export function useRefinePhase(): boolean {
  return useValue(refinePhase);
}
