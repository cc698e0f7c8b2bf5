/*
 * Supplies the Norwegian wording for app recommendations: labels, lead-in lines, tags and reasons
 * for a pick. The object is constant data whose shape is typed from the English table, so keys are
 * added there first.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Guillemets mark {word} and {area} as quoted values, but {app} is written without them. With word
 * set to kart, searchRecallReason reads: Du søkte etter «kart». The summaries end in a colon
 * because they introduce the picks.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Utvalgt',
    searchMatch: 'Søketreff',
    frequentlyUsed: 'Ofte brukt',
    myCreation: 'Min kreasjon',
    defaultSubtitle: 'Utvalgt MikroApp',
  },
  featuredDefault: 'Utvalgt og klar til bruk',
  hotFeatured: 'Også verdt en titt',
  promptSummary: 'Valgt ut fra det du ba om:',
  searchSummary: 'Ut fra det du har søkt etter i det siste:',
  recentsSummary: 'Ut fra appene du bruker mest:',
  featuredSummary: 'Apper verdt å prøve, klare til å åpnes:',
  empty: 'Jeg fant ingen app for det. Fortell hva du vil gjøre, så leter jeg igjen.',
  header: 'Apper for deg',
  basisLabel: 'Hvorfor',
  featureLabel: 'Hva den gjør',
  tagActive: 'åpen app',
  tagSearch: 'søkene dine',
  tagRecents: 'nylige apper',
  instantTip: 'Trykk på et kort for å åpne appen med en gang.',
  intentReason: 'Passer til «{word}» i det du ba om',
  activeSynergyReason: 'Fungerer godt med {app}',
  activeDomainReason: 'Mer om «{area}», som appen du har åpen',
  searchRecallReason: 'Du søkte etter «{word}»',
  domainHabitReason: 'Du bruker ofte apper for «{area}»',
  domainSceneReason: 'Passer til de andre appene dine for «{area}»',
  activeSynergySummary: 'Disse passer godt med {app}:',
};
