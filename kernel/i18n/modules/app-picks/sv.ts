/*
 * Supplies the Swedish wording for app recommendations, from the short labels to the sentences
 * that justify a pick. The keys follow the English table that types the object; the values are
 * free to differ in word order.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Swedish uses the same mark ” on both sides of a quotation, so the opening one is not a typo.
 * With word set to karta, searchRecallReason reads: Du sökte efter ”karta”. {app} is left
 * unquoted.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Utvalt',
    searchMatch: 'Sökträff',
    frequentlyUsed: 'Ofta använd',
    myCreation: 'Min skapelse',
    defaultSubtitle: 'Utvald MikroApp',
  },
  featuredDefault: 'Utvald och redo att använda',
  hotFeatured: 'Också värd en titt',
  promptSummary: 'Utvalda efter det du bad om:',
  searchSummary: 'Utifrån det du sökt efter nyligen:',
  recentsSummary: 'Utifrån apparna du använder mest:',
  featuredSummary: 'Appar värda att prova, redo att öppna:',
  empty: 'Jag hittade ingen app för det. Berätta vad du vill göra så letar jag igen.',
  header: 'Appar för dig',
  basisLabel: 'Varför',
  featureLabel: 'Vad den gör',
  tagActive: 'öppen app',
  tagSearch: 'dina sökningar',
  tagRecents: 'senaste appar',
  instantTip: 'Tryck på ett kort för att öppna appen direkt.',
  intentReason: 'Passar ”{word}” i det du bad om',
  activeSynergyReason: 'Fungerar bra med {app}',
  activeDomainReason: 'Mer om ”{area}”, som appen du har öppen',
  searchRecallReason: 'Du sökte efter ”{word}”',
  domainHabitReason: 'Du använder ofta appar för ”{area}”',
  domainSceneReason: 'Passar dina andra appar för ”{area}”',
  activeSynergySummary: 'De här passar bra med {app}:',
};
