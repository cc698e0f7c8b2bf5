/*
 * Source texts for an assistant acting inside an app: the consent prompt, the live status and the
 * outcome.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Go by the text, not the key: `finalizing` reports a tap and `smoothFinish` a failure.
 */
export const GHOST_TASK_TEXTS = defineTexts('ghostTask', {
  confirmTitle: 'Allow this step?',
  confirmDesc: 'The assistant needs your OK to go on in this app.',
  deletesDesc: 'This deletes something in the app.',
  confirmBtn: 'Allow',
  cancelBtn: 'Don’t allow',
  autoRunning: 'Getting started…',
  inputting: 'Typing…',
  finalizing: 'Tapping…',
  sensing: 'Waiting for the app…',
  scrolling: 'Scrolling…',
  verifying: 'Checking…',
  processing: 'Working on it…',
  completed: 'Done',
  switchedManual: 'You’ve taken over',
  cancelled: 'Stopped',
  smoothFinish: 'Couldn’t finish',
  cannotStart: 'Couldn’t start',
});
