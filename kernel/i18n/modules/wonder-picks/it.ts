/*
 * Gives the wonder picks in Italian, checked at compile time against the type of the English
 * texts, so wording can change freely here but keys can't.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * The threeframe prompt lists exactly as many moments as the title promises panels: before, the
 * exact moment, the silence after. Change both together. The curly apostrophe in "d’orchestra"
 * doesn't close the single-quoted string; a straight one would need escaping.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Selezione',
  signature: {
    title: 'Una firma sonora',
    body: 'Due secondi che aprono ogni tua creazione',
    prompt:
      'Creami una firma sonora di due secondi per le mie creazioni: un motivo, un respiro, discreta e facile da riconoscere.',
  },
  threeframe: {
    title: 'Il tuo tormentone in tre vignette',
    body: 'Quello che dici sempre è già una storia',
    prompt:
      'Prendi una frase che dico sempre e disegnala in tre vignette: prima di dirla, il momento esatto e il silenzio dopo.',
  },
  dossier: {
    title: 'Un dossier per una grande domanda',
    body: 'Una riga quando torna, senza fretta di concludere',
    prompt:
      'Apri un dossier su una domanda a cui torno sempre: la domanda, tre certezze, due dubbi e la conclusione vuota.',
  },
  collision: {
    title: 'Direzione d’orchestra × consenso distribuito',
    body: 'La tolleranza ai guasti bizantini in movimenti polifonici',
    prompt: 'Scrivi un saggio che applichi la direzione d’orchestra alle reti distribuite.',
  },
};
