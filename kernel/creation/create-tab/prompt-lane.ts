import type { CreateCategory } from '@/kernel/surfaces/links/create-category';

/** A text for the composer that the user has not written there. */
export interface PromptOffer {
  text: string;
  /** Told once the text is in. */
  note?: string;
  /** Chosen along with it. */
  category?: CreateCategory;
  /** Puts it in, where more belongs to it than the above. */
  put?: () => void;
}

export interface PromptLane {
  prompt: string;
  /** The last text that was put in for the user. As long as it is unchanged, another may replace it without asking. */
  planted: string;
  /** The idea whose text was put in. */
  sparkId: string | null;
  /** Would replace the user's own text, and waits for an answer. */
  incoming: PromptOffer | null;
  /** The number of the text in the composer. It changes when the field is emptied or gets a text from elsewhere. */
  writing: number;
  /** The highest number given so far, so that no number is used twice. */
  writings: number;
}

export const EMPTY_LANE: PromptLane = {
  prompt: '',
  planted: '',
  sparkId: null,
  incoming: null,
  writing: 0,
  writings: 0,
};

export function typed(lane: PromptLane, prompt: string): PromptLane {
  const isEmpty = prompt.trim() === '';
  const isSpark = !isEmpty && isSame(prompt, lane.planted);
  return { ...(isEmpty ? begun(lane) : lane), prompt, sparkId: isSpark ? lane.sparkId : null };
}

export function planted(lane: PromptLane, text: string, sparkId: string | null = null): PromptLane {
  return { ...begun(lane), prompt: text, planted: text, sparkId };
}

/** Gives the next text a number of its own. */
function begun(lane: PromptLane): PromptLane {
  const writings = lane.writings + 1;
  return { ...lane, writing: writings, writings };
}

export function isOwnText({ prompt, planted: last }: PromptLane, offered: string): boolean {
  return prompt.trim() !== '' && !isSame(prompt, last) && !isSame(prompt, offered);
}

/** A second tap takes the idea back, unless the user has made something of it. */
export function sparkTapped(lane: PromptLane, id: string, text: string): PromptLane {
  if (id !== lane.sparkId) return planted(lane, text, id);
  const isUntouched = isSame(lane.prompt, text) || isSame(lane.prompt, lane.planted);
  return isUntouched ? planted(lane, '') : { ...lane, sparkId: null };
}

function isSame(one: string, other: string): boolean {
  return one.trim() === other.trim();
}
