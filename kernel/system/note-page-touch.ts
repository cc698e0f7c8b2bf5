import { noteRunTouch } from '@/kernel/apps/run-in-front';
import { interruptionLimit } from './capability-rate-limit';

/**
 * The user works the app's page: by a finger, by the assistant's pointer, or by choosing what it has offered. So it may
 * interrupt them anew, and lead on to another app.
 */
export function notePageTouch(appId = ''): void {
  noteRunTouch(appId);
  interruptionLimit.forget(appId);
}
