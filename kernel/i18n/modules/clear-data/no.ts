/*
 * Norwegian wording for deleting local data and resetting settings. The function entries build
 * text from counts or a list, while the other entries are constants. Their types follow the
 * English definition, which is imported as a type and leaves no trace at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'På denne enheten',
  cacheDesc: 'Nylig åpnede apper og verk du har skjult',
  recents: (count) => (count === 1 ? '1 nylig åpnet app' : `${count} nylig åpnede apper`),
  // «verk» is the same in singular and plural, so only the adjective marks the number: «1 skjult
  // verk» but «3 skjulte verk».
  hides: (count) => (count === 1 ? '1 skjult verk' : `${count} skjulte verk`),
  nothing: 'Ingenting å slette',
  working: 'Sletter…',
  cacheConfirm: 'Nylig åpnede apper glemmes, og skjulte verk vises i «Utforsk» igjen.',
  cleared: (list) => `Slettet: ${list}`,
  returning: (list) => `Tilbake ved neste start: ${list}`,
  terms: 'Slett nylige søk',
  termsDesc: 'Det du sist lette etter i listene dine',
  termsConfirm: 'Listene dine glemmer hva du lette etter. Historikken i «Søk» blir værende.',
  again: 'Slett igjen',
  traces: 'Slett likerklikk og lest-merker',
  tracesDesc: 'Likerklikk og profiler du følger i «Eventyr», og hvilke varsler du har lest',
  tracesConfirm:
    'Likerklikk og profiler du følger i «Eventyr», forsvinner, og varsler kan bli uleste igjen.',
  receipts: 'Slett ordrenumre og referanser',
  receiptsDesc: 'Det du oppgir ved spørsmål om et kjøp eller en tilbakemelding',
  receiptsConfirm: 'Du kan ikke lenger oppgi dem ved spørsmål om et kjøp eller en tilbakemelding.',
  resetScope: (count) => (count === 1 ? '1 endret innstilling' : `${count} endrede innstillinger`),
  resetNothing: 'Alt har standardverdi',
  resetWorking: 'Tilbakestiller…',
  resetConfirm: 'Kontoen din og det du har laget blir som det er.',
  resetList: (list) => `Tilbake til standard: ${list}`,
  // With (4, 2) the text gives 4 deleted and 2 returning. With (0, 2) the first figure is dropped
  // and the deletion is described as lasting only for now.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Slettede søk: ${cleared}. Tilbake ved neste start: ${returning}.`
      : `Slettet for nå. Søk som er tilbake ved neste start: ${returning}.`,
  // The left count is printed even when it is 0, so this message makes sense only while searches
  // remain. (0, 3) mentions just those 3.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Slettede søk: ${cleared}. Igjen: ${left}. Slett igjen.`
      : `Søk som er igjen: ${left}. Slett igjen.`,
};
