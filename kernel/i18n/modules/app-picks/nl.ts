/*
 * Supplies the Dutch wording for app recommendations, from card labels to the sentence that
 * explains why an app was picked. Both imports are type-only, so this module loads no English text
 * at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Placeholder names stay untranslated, since the value is filled in by name. With word set to
 * muziek, intentReason reads: Past bij ‘muziek’ in je vraag. {area} gets the same quotes, while
 * {app} stands bare.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'Aanbevolen',
    searchMatch: 'Zoekovereenkomst',
    frequentlyUsed: 'Veelgebruikt',
    myCreation: 'Mijn creatie',
    defaultSubtitle: 'Aanbevolen MicroApp',
  },
  featuredDefault: 'Uitgelicht en meteen te gebruiken',
  hotFeatured: 'Ook het bekijken waard',
  promptSummary: 'Gekozen bij je vraag:',
  searchSummary: 'Op basis van je laatste zoekopdrachten:',
  recentsSummary: 'Op basis van de apps die je vaak gebruikt:',
  featuredSummary: 'Apps om te proberen, meteen te openen:',
  empty: 'Ik vond hier geen app voor. Vertel me wat je wilt doen, dan zoek ik opnieuw.',
  header: 'Apps voor jou',
  basisLabel: 'Waarom',
  featureLabel: 'Wat het doet',
  tagActive: 'open app',
  tagSearch: 'je zoekopdrachten',
  tagRecents: 'recente apps',
  instantTip: 'Tik op een kaart om de app meteen te openen.',
  intentReason: 'Past bij ‘{word}’ in je vraag',
  activeSynergyReason: 'Werkt goed samen met {app}',
  activeDomainReason: 'Meer over ‘{area}’, net als de open app',
  searchRecallReason: 'Je zocht op ‘{word}’',
  domainHabitReason: 'Je gebruikt vaak apps voor ‘{area}’',
  domainSceneReason: 'Past bij je andere apps voor ‘{area}’',
  activeSynergySummary: 'Deze passen goed bij {app}:',
};
