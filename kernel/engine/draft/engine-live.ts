import { shareBootstrap } from '@/kernel/bff/bootstrap';
import { fetchHomeFeed } from '@/kernel/explore/feed-rows';
import { rejectText } from '@/kernel/i18n/display-copy';
import { textOf } from '@/kernel/net/fields';

/** What the platform has to say in the engine's card. */
export interface EngineLive {
  prompts: string[];
  tip: string | null;
  /** What there is to find just now, as one line. */
  cats: string | null;
}

const PROMPT_KEYS = [
  'engine_prompt',
  'home_engine_prompt',
  'engine_prompt_1',
  'engine_prompt_2',
  'engine_prompt_3',
  'engine_prompt_4',
  'engine_prompt_5',
];
const MOST_PROMPTS = 8;
const MOST_CATS = 5;

/** Null when the platform has nothing to say. Never fails. */
export async function loadEngineLive(): Promise<EngineLive | null> {
  const [bootstrap, feed] = await Promise.all([shareBootstrap(), fetchHomeFeed('recommend')]);
  const params = bootstrap?.params ?? {};
  const prompts = displayable(PROMPT_KEYS.map((key) => params[key]));
  const tip = rejectText(textOf(params, ['engine_tip', 'home_engine_tip']));
  const labels = displayable(feed?.map(({ meta }) => meta) ?? []).slice(0, MOST_CATS);
  const cats =
    labels.length > 0
      ? labels.join(' · ')
      : rejectText(textOf(params, ['engine_cats', 'home_engine_cats']));
  return prompts.length > 0 || tip || cats ? { prompts, tip, cats } : null;
}

/** The platform's suggestions, then the app's own. */
export function overlayEnginePrompts(
  builtIn: readonly string[],
  live: readonly string[] = [],
): readonly string[] {
  return live.length > 0 ? displayable([...live, ...builtIn]).slice(0, MOST_PROMPTS) : builtIn;
}

function displayable(texts: readonly unknown[]): string[] {
  return [...new Set(texts.flatMap((text) => rejectText(text) ?? []))];
}
