import type { HomeTexts } from '@/kernel/i18n/english/home';

/** What the chips below the engine suggest while the feed has nothing better. */
export function homeSuggest(home: HomeTexts): string[] {
  return [home.suggestMusic, home.suggestPpt, home.suggestBrief];
}

/** For fields that offer filters. @public */
export function homeFilters(home: HomeTexts): string[] {
  return [home.channelCreate, home.filterMusic, home.channelAgents, home.filterInsights];
}

/** For fields that offer a search. @public */
export function homeSearchGuess(home: HomeTexts): string[] {
  return [home.workNocturne, home.workComic, home.spaceHub];
}

/** Examples for the engine's field. Flows are still being tried out, so the public app does not suggest one. */
export function homeEnginePrompts(home: HomeTexts, isProd: boolean): string[] {
  return [
    home.enginePromptTravel,
    ...(isProd ? [] : [home.enginePromptFlow]),
    home.enginePromptMusic,
    home.enginePromptGame,
    home.enginePromptCode,
  ];
}
