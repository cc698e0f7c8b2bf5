/** How a message names the creation it tells of: "[job:abc123]" or "[job:abc123:video]". */
const JOB_TAG = /\[job:([a-zA-Z0-9._-]+)(?::[a-zA-Z0-9_]+)?\]/;
const EVERY_JOB_TAG = new RegExp(JOB_TAG, 'g');
const LONGEST_ID = 128;

/** The creation that the first tag names; what follows in further tags doesn't count. */
export function jobIdInText(text: string): string | null {
  const id = JOB_TAG.exec(text)?.[1] ?? '';
  return id !== '' && id.length <= LONGEST_ID ? id : null;
}

/** The text as people read it. */
export function withoutJobTags(text: string): string {
  return text
    .replace(EVERY_JOB_TAG, ' ')
    .replace(/[^\S\n]{2,}/g, ' ')
    .trim();
}
