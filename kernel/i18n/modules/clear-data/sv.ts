/*
 * Swedish wording for clearing local data and resetting settings, in the informal «du» form.
 * Function entries produce text from counts or a list, and the others are constants. The English
 * definition is used purely as a type, to shape this object and its parameters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'På den här enheten',
  cacheDesc: 'Senast öppnade appar och verk som du har dolt',
  recents: (count) => (count === 1 ? '1 nyligen öppnad app' : `${count} nyligen öppnade appar`),
  // The noun «verk» doesn't change in the plural, but the adjective does: «1 dolt verk», «2 dolda
  // verk».
  hides: (count) => (count === 1 ? '1 dolt verk' : `${count} dolda verk`),
  nothing: 'Inget att rensa',
  working: 'Rensar…',
  cacheConfirm: 'Senast öppnade appar glöms, och dolda verk syns i ”Upptäck” igen.',
  cleared: (list) => `Rensat: ${list}`,
  returning: (list) => `Tillbaka vid nästa start: ${list}`,
  terms: 'Rensa senaste sökningar',
  termsDesc: 'Det du senast letade efter i dina listor',
  termsConfirm: 'Dina listor glömmer vad du letade efter. Historiken i ”Sök” finns kvar.',
  again: 'Rensa igen',
  traces: 'Rensa gillningar och läsmarkeringar',
  tracesDesc: 'Det du gillar och vilka du följer i ”Underland”, och vilka notiser du har läst',
  tracesConfirm:
    'Det du gillar och vilka du följer i ”Underland” försvinner, och notiser kan bli olästa igen.',
  receipts: 'Rensa ordernummer och referenser',
  receiptsDesc: 'Det du uppger vid frågor om ett köp eller din feedback',
  receiptsConfirm: 'Du kan inte längre uppge dem vid frågor om ett köp eller din feedback.',
  // Both words change here, so 1 gives «ändrad inställning» and 0 or 7 give «ändrade
  // inställningar».
  resetScope: (count) => (count === 1 ? '1 ändrad inställning' : `${count} ändrade inställningar`),
  resetNothing: 'Allt har sitt standardvärde',
  resetWorking: 'Återställer…',
  resetConfirm: 'Ditt konto och det du har skapat ändras inte.',
  resetList: (list) => `Får sitt standardvärde: ${list}`,
  // The cleared count appears only above 0. For (0, 2) the message says the clearing holds for now
  // and gives the 2 that come back at next start.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Rensade sökningar: ${cleared}. Tillbaka vid nästa start: ${returning}.`
      : `Rensat för nu. Sökningar som är tillbaka vid nästa start: ${returning}.`,
  // (4, 2) names both figures and (0, 2) only the remaining one.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Rensade sökningar: ${cleared}. Kvar: ${left}. Rensa igen.`
      : `Sökningar kvar: ${left}. Rensa igen.`,
};
