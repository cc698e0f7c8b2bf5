/*
 * Italian wording for clearing local data and resetting settings. Functions cover the entries that
 * need a count or a list, and constants cover the others. Both kinds are checked against the
 * English definition, whose import exists only for the type checker.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Su questo dispositivo',
  cacheDesc: 'App aperte di recente e creazioni che hai nascosto',
  // «app» is the same in singular and plural, but the participle is not: 1 gives «aperta», 0 and 3
  // give «aperte». That is why the branch is needed.
  recents: (count) => (count === 1 ? '1 app aperta di recente' : `${count} app aperte di recente`),
  hides: (count) => (count === 1 ? '1 creazione nascosta' : `${count} creazioni nascoste`),
  nothing: 'Niente da cancellare',
  working: 'Cancellazione…',
  cacheConfirm:
    'Le app aperte di recente vengono dimenticate e le creazioni nascoste tornano in “Scopri”.',
  cleared: (list) => `Cancellato: ${list}`,
  returning: (list) => `Torna al prossimo avvio: ${list}`,
  terms: 'Cancella ricerche recenti',
  termsDesc: 'Cosa hai cercato di recente nelle tue liste',
  termsConfirm:
    'Le tue liste dimenticano cosa hai cercato. La cronologia della ricerca generale resta.',
  again: 'Cancella di nuovo',
  traces: 'Cancella “Mi piace” e segni di lettura',
  tracesDesc: '“Mi piace” e profili seguiti in “Meraviglie”, e le notifiche già lette',
  tracesConfirm:
    'I tuoi “Mi piace” e i profili seguiti in “Meraviglie” spariscono, e alcune notifiche possono tornare non lette.',
  receipts: 'Cancella numeri d’ordine e riferimenti',
  receiptsDesc: 'Ciò che indichi per domande su un acquisto o un feedback',
  receiptsConfirm: 'Non potrai più indicarli per domande su un acquisto o un feedback.',
  // Noun and participle both change here, so the two texts are written out whole instead of gluing
  // endings onto a stem.
  resetScope: (count) =>
    count === 1 ? '1 impostazione modificata' : `${count} impostazioni modificate`,
  resetNothing: 'È tutto come all’inizio',
  resetWorking: 'Ripristino…',
  resetConfirm: 'Il tuo account e le tue creazioni restano come sono.',
  resetList: (list) => `Torna al valore iniziale: ${list}`,
  // A cleared count above 0 is reported next to the returning one. For (0, 2) it would only read
  // as a zero, so the text says the deletion holds for now and names the 2.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Ricerche cancellate: ${cleared}. Tornano al prossimo avvio: ${returning}.`
      : `Cancellate per ora. Ricerche che tornano al prossimo avvio: ${returning}.`,
  // (3, 1) gives 3 deleted and 1 left, while (0, 1) gives only the 1 left.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Ricerche cancellate: ${cleared}. Rimaste: ${left}. Cancella di nuovo.`
      : `Ricerche rimaste: ${left}. Cancella di nuovo.`,
};
