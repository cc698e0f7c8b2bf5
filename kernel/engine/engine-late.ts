import { askAboutPrompt, sendPrompt, sendToBranch } from './send/send-pipeline';
import { KernelHomeIntentSheet } from './sheets/intent-sheet';
import { OrchConfirmSheet } from './sheets/orch-confirm-sheet';

/** What the engine needs once something is sent, as one piece of code to fetch. */
export const ENGINE_LATE = {
  askAboutPrompt,
  sendPrompt,
  sendToBranch,
  KernelHomeIntentSheet,
  OrchConfirmSheet,
};
