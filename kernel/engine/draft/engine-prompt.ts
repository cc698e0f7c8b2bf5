export interface EngineAttachment {
  id: string;
  kind: 'attach' | 'gallery' | 'camera';
  mime: string;
  name: string;
  uri: string;
  /** The line that names the attachment in the request. */
  note: string;
}

/** The request with a line for each attachment that it doesn't name yet. */
export function mergeEnginePrompt(text: string, attachments: readonly EngineAttachment[]): string {
  const prompt = text.trim();
  const notes = attachments.map(({ note }) => note.trim());
  const missing = notes.filter((note) => note && !prompt.includes(note));
  return [...(prompt ? [prompt] : []), ...missing].join('\n');
}

export function withNote(draft: string, note: string): string {
  const text = draft.trimEnd();
  return text ? `${text}\n${note}` : note;
}

export function withoutNote(draft: string, note: string): string {
  const lines = draft.split('\n');
  return lines.filter((line) => line.trim() !== note.trim()).join('\n');
}

/** A suggestion without the words that introduce it. */
export function cleanEnginePrompt(text: string): string {
  return text
    .replace(/^例如[：:]\s*/, '')
    .replace(/^AI\s*(?:用法参考|使用参考|Reference)[：:]\s*/i, '')
    .trim();
}
