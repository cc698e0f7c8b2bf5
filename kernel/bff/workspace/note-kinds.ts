/** What a note on Today is about; "ideas" takes whatever is none of the others. */
export const NOTE_KINDS = [
  'ideas',
  'tasks',
  'reads',
  'voice',
  'music',
  'video',
  'coding',
  'writing',
  'comic',
  'visual',
  'analysis',
] as const;

export type NoteKind = (typeof NOTE_KINDS)[number];
