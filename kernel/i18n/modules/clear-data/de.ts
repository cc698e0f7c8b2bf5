/*
 * Supplies the German wording for clearing device data and resetting settings: what is affected,
 * what confirmation entails and how it turned out. Counts and lists arrive as arguments, typed
 * through the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Auf diesem Gerät',
  cacheDesc: 'Zuletzt geöffnete Apps und ausgeblendete Werke',
  // Only exactly 1 takes the singular; 0 falls to the plural, giving "0 zuletzt geöffnete Apps".
  recents: (count) => (count === 1 ? '1 zuletzt geöffnete App' : `${count} zuletzt geöffnete Apps`),
  // The adjective ending changes along with the noun, so the singular is a whole phrase of its
  // own: "1 ausgeblendetes Werk" but "2 ausgeblendete Werke".
  hides: (count) => (count === 1 ? '1 ausgeblendetes Werk' : `${count} ausgeblendete Werke`),
  nothing: 'Nichts zu löschen',
  working: 'Wird gelöscht…',
  cacheConfirm:
    'Zuletzt geöffnete Apps werden vergessen, und ausgeblendete Werke stehen wieder in „Entdecken“.',
  cleared: (list) => `Gelöscht: ${list}`,
  returning: (list) => `Beim nächsten Start wieder da: ${list}`,
  terms: 'Letzte Suchen löschen',
  termsDesc: 'Wonach du zuletzt in deinen Listen gesucht hast',
  termsConfirm: 'Deine Listen vergessen, wonach du gesucht hast. Der Verlauf unter „Suche“ bleibt.',
  again: 'Noch einmal löschen',
  traces: 'Likes und Gelesen-Markierungen löschen',
  tracesDesc: 'Likes in „Staunen“, wem du dort folgst und welche Mitteilungen du gelesen hast',
  tracesConfirm:
    'Deine Likes in „Staunen“ verschwinden, du folgst dort niemandem mehr, und Mitteilungen können wieder als ungelesen gelten.',
  receipts: 'Bestellnummern und Referenzen löschen',
  receiptsDesc: 'Was du bei Fragen zu einem Kauf oder Feedback angibst',
  receiptsConfirm: 'Bei Fragen zu einem Kauf oder Feedback kannst du sie dann nicht mehr angeben.',
  resetScope: (count) =>
    count === 1 ? '1 geänderte Einstellung' : `${count} geänderte Einstellungen`,
  resetNothing: 'Alles steht auf Standard',
  resetWorking: 'Wird zurückgesetzt…',
  resetConfirm: 'Dein Konto und deine Werke bleiben, wie sie sind.',
  resetList: (list) => `Wieder auf Standard: ${list}`,
  // Putting the numbers after a colon avoids singular and plural forms: (3, 1) gives "Letzte
  // Suchen gelöscht: 3. Beim nächsten Start wieder da: 1." With 0 cleared, the message says the
  // removal is only for now.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Letzte Suchen gelöscht: ${cleared}. Beim nächsten Start wieder da: ${returning}.`
      : `Vorerst gelöscht. Letzte Suchen, die beim nächsten Start wieder da sind: ${returning}.`,
  // For (0, 4) the cleared part is dropped, leaving "Letzte Suchen noch da: 4. Lösch noch einmal."
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Letzte Suchen gelöscht: ${cleared}. Noch da: ${left}. Lösch noch einmal.`
      : `Letzte Suchen noch da: ${left}. Lösch noch einmal.`,
};
