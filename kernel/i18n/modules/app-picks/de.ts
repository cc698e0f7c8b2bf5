/*
 * German wording for suggested apps, from the heading over a list down to the reason for one
 * entry. The summaries speak of the list as a whole, the reasons of a single app, and the tags
 * name the source in a few words.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Quotation marks are the German pair „ “, low then high. The tags are fragments, so offene App
 * starts in lower case. The user is addressed as du, also in the empty reply, which asks for the
 * goal and offers another search.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Empfohlen',
    searchMatch: 'Suchtreffer',
    frequentlyUsed: 'Häufig genutzt',
    myCreation: 'Eigene Kreation',
    defaultSubtitle: 'Top MicroApp',
  },
  featuredDefault: 'Empfohlen und sofort startklar',
  hotFeatured: 'Auch einen Blick wert',
  promptSummary: 'Für deinen Wunsch ausgesucht:',
  searchSummary: 'Nach deinen letzten Suchen:',
  recentsSummary: 'Nach den Apps, die du oft nutzt:',
  featuredSummary: 'Apps, die sich lohnen, sofort startklar:',
  empty: 'Dafür habe ich keine App gefunden. Sag mir, was du vorhast, und ich suche noch einmal.',
  header: 'Apps für dich',
  basisLabel: 'Warum',
  featureLabel: 'Was sie kann',
  tagActive: 'offene App',
  tagSearch: 'deine Suchen',
  tagRecents: 'zuletzt genutzt',
  instantTip: 'Tippe auf eine Karte, um die App gleich zu öffnen.',
  intentReason: 'Passt zu „{word}“ in deinem Wunsch',
  activeSynergyReason: 'Passt gut zu {app}',
  activeDomainReason: 'Mehr zu „{area}“, wie die offene App',
  searchRecallReason: 'Du hast nach „{word}“ gesucht',
  domainHabitReason: 'Du nutzt oft Apps für „{area}“',
  domainSceneReason: 'Ergänzt deine Apps für „{area}“',
  activeSynergySummary: 'Das passt gut zu {app}:',
};
