/*
 * Italian wording for suggested apps: a heading per basis, a reason per entry, short source tags
 * and a reply for when nothing suits the request.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Adjectives such as pronta and Adatta are feminine to agree with app. Bare prepositions stand
 * before the placeholders, as in a {app} and di “{area}”, since a contracted article would depend
 * on the inserted word's gender and first letter.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'In evidenza',
    searchMatch: 'Cercato di recente',
    frequentlyUsed: 'Usato di frequente',
    myCreation: 'Mia creazione',
    defaultSubtitle: 'MicroApp in evidenza',
  },
  featuredDefault: 'In evidenza e pronta all’uso',
  hotFeatured: 'Da provare anche questa',
  promptSummary: 'Scelte in base alla tua richiesta:',
  searchSummary: 'In base alle tue ultime ricerche:',
  recentsSummary: 'In base alle app che usi di più:',
  featuredSummary: 'App da provare, pronte da aprire:',
  empty: 'Non ho trovato un’app adatta. Dimmi cosa vuoi fare e cerco ancora.',
  header: 'App per te',
  basisLabel: 'Perché',
  featureLabel: 'Cosa fa',
  tagActive: 'app aperta',
  tagSearch: 'le tue ricerche',
  tagRecents: 'app recenti',
  instantTip: 'Tocca una scheda per aprire subito l’app.',
  intentReason: 'Adatta a “{word}” nella tua richiesta',
  activeSynergyReason: 'Si abbina bene a {app}',
  activeDomainReason: 'Altro su “{area}”, come l’app aperta',
  searchRecallReason: 'Hai cercato “{word}”',
  domainHabitReason: 'Usi spesso app di “{area}”',
  domainSceneReason: 'Completa le tue app di “{area}”',
  activeSynergySummary: 'Si abbinano bene a {app}:',
};
