import { rejectText } from '@/kernel/i18n/display-copy';
import type { Failure } from './result';

const LONGEST = 256;
/** A single word is a code for programs, and "http" stands for a refusal without any. */
const CODE = /^[\w.:-]+$/;

/** The sentence with which a server explains its no, fit to be shown; null where a text of the app has to do. */
export function serverWords({ reason, status, error }: Failure): string | null {
  // What a server says of its own failure is meant for its makers.
  if (reason !== 'refused' || status >= 500 || CODE.test(error)) return null;
  return rejectText(error, LONGEST);
}
