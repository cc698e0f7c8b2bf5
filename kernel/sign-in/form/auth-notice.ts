export interface AuthNotice {
  text: string;
  /** "error": something failed. "guide": what happened, or what to do next. */
  tone: 'error' | 'guide';
}

export function asError(text: string): AuthNotice {
  return { text, tone: 'error' };
}

export function asGuide(text: string): AuthNotice {
  return { text, tone: 'guide' };
}
