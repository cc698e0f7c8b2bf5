import { shortenText } from '@/kernel/i18n/cut-text';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { interpolate } from '@/kernel/i18n/translate';

type PlayTexts = TextsOf<typeof WONDER_PLAY_TEXTS>;

// Quoted texts are shortened, so that the result still fits: an idea's title and prompt into the satchel, and a prompt
// for the studio into the composer.
const QUOTED_NAME = 28;
const QUOTED_IN_SPARK = 180;
const QUOTED_IN_STUDIO = 1700;

export function formatQuestPrompt({ quest }: PlayTexts, title: string, description: string) {
  return interpolate(quest.prompt, { title: bare(title), description: bare(description) });
}

/** Opens the talk with the assistant. */
export function formatQuestAskText({ quest }: PlayTexts, title: string, body: string) {
  return interpolate(quest.askText, { title: bare(title), body: bare(body) });
}

export function formatTrendingTopicPrompt({ radar }: PlayTexts, topic: string) {
  return interpolate(radar.prompt, { topic: topic.replace(/^#\s*/, '') });
}

export function formatClashStoryPrompt({ clash }: PlayTexts, question: string, text: string) {
  return interpolate(clash.prompt, { question, text: shortenText(text, QUOTED_IN_SPARK / 2) });
}

export function formatCommentInsightTitle({ voices }: PlayTexts, author: string) {
  return interpolate(voices.insightTitle, { name: shortenText(author, QUOTED_NAME) });
}

export function formatCommentInsightPrompt({ voices }: PlayTexts, body: string) {
  return interpolate(voices.insightPrompt, { text: shortenText(body, QUOTED_IN_SPARK) });
}

export function formatCommentStudioPrompt({ voices }: PlayTexts, author: string, body: string) {
  return interpolate(voices.studioPrompt, {
    name: shortenText(author, QUOTED_NAME),
    text: shortenText(body, QUOTED_IN_STUDIO),
  });
}

/** The hint that is shown beside that prompt. */
export function formatCommentStudioTopic({ voices }: PlayTexts, author: string) {
  return interpolate(voices.studioTopic, { name: shortenText(author, QUOTED_NAME) });
}

export function formatSatchelKeepToast({ satchel }: PlayTexts, title: string) {
  return interpolate(satchel.keptToast, { title });
}

export function formatSatchelReleaseToast({ satchel }: PlayTexts, title: string) {
  return interpolate(satchel.releasedToast, { title });
}

export function formatSatchelReleaseAllToast({ satchel }: PlayTexts, count: number) {
  return interpolate(satchel.releasedAllToast, { count });
}

/** The wish of a lab game, about what it shows. */
export function formatLabPrompt({ sandbox }: PlayTexts, seed: string, title: string) {
  return interpolate(sandbox.prompt, { seed, title });
}

/** Removes the full stop, since the templates add one. */
function bare(text: string): string {
  return text.trim().replace(/[.。।]+$/u, '');
}
