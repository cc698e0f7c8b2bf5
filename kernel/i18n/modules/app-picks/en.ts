/*
 * Source wording for suggested apps, which the translations take their type from. Summaries
 * introduce a list by its basis, such as the request, recent searches or often-used apps, and
 * reasons explain a single entry.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * A key added or renamed here changes the type the translations are declared with, so they have to
 * follow. Placeholders differ by key: with budget for {word}, intentReason reads: Fits “budget” in
 * your request.
 */
export const APP_PICKS_TEXTS = defineTexts('appPicks', {
  /** Why an app stands in the list of the assistant’s screen. */
  labels: {
    featured: 'Featured',
    searchMatch: 'Search Match',
    frequentlyUsed: 'Frequently Used',
    myCreation: 'My Creation',
    defaultSubtitle: 'Featured App',
  },
  featuredDefault: 'Featured, and ready to use',
  hotFeatured: 'Also worth a look',
  promptSummary: 'Picked for your request:',
  searchSummary: 'Based on what you searched for lately:',
  recentsSummary: 'Based on the apps you use most:',
  featuredSummary: 'Apps worth trying, ready to open:',
  empty: 'I found no app for that. Tell me what you’d like to do, and I’ll look again.',
  header: 'Apps for you',
  basisLabel: 'Why',
  featureLabel: 'What it does',
  tagActive: 'open app',
  tagSearch: 'your searches',
  tagRecents: 'recent apps',
  instantTip: 'Tap a card to open the app right away.',
  intentReason: 'Fits “{word}” in your request',
  activeSynergyReason: 'Works well with {app}',
  activeDomainReason: 'More on “{area}”, like the app you have open',
  searchRecallReason: 'You searched for “{word}”',
  domainHabitReason: 'You often use apps for “{area}”',
  domainSceneReason: 'Goes with your other apps for “{area}”',
  activeSynergySummary: 'These go well with {app}:',
});
