/*
 * Dutch wording for wiping local data and resetting settings, in the informal «je» form. Entries
 * that need a count or a list are functions, the rest are constants. Parameter types come from the
 * English definition, imported for type checking only.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'Op dit apparaat',
  cacheDesc: 'Recent geopende apps en werken die je hebt verborgen',
  recents: (count) => (count === 1 ? '1 recent geopende app' : `${count} recent geopende apps`),
  // The adjective «verborgen» stays the same and only the noun changes: 1 gives «werk», 0 and 2
  // give «werken».
  hides: (count) => (count === 1 ? '1 verborgen werk' : `${count} verborgen werken`),
  nothing: 'Niets te wissen',
  working: 'Wissen…',
  cacheConfirm: 'Recent geopende apps worden vergeten en verborgen werken staan weer in ‘Ontdek’.',
  cleared: (list) => `Gewist: ${list}`,
  // The list is placed after the colon as received, with no check for an empty one, which would
  // leave the label alone.
  returning: (list) => `Bij de volgende start terug: ${list}`,
  terms: 'Recente zoekopdrachten wissen',
  termsDesc: 'Wat je het laatst in je lijsten zocht',
  termsConfirm: 'Je lijsten vergeten wat je zocht. De geschiedenis in ‘Zoeken’ blijft.',
  again: 'Opnieuw wissen',
  traces: 'Likes en leesmarkeringen wissen',
  tracesDesc: 'Likes en gevolgde makers in ‘Wonder’, en welke meldingen je las',
  tracesConfirm:
    'Je likes en gevolgde makers in ‘Wonder’ verdwijnen en meldingen kunnen weer ongelezen lijken.',
  receipts: 'Bestelnummers en referenties wissen',
  receiptsDesc: 'Wat je opgeeft bij vragen over een aankoop of je feedback',
  receiptsConfirm: 'Je kunt ze dan niet meer opgeven bij vragen over een aankoop of je feedback.',
  resetScope: (count) =>
    count === 1 ? '1 gewijzigde instelling' : `${count} gewijzigde instellingen`,
  resetNothing: 'Alles staat op de standaardwaarde',
  resetWorking: 'Resetten…',
  resetConfirm: 'Je account en wat je hebt gemaakt blijven zoals ze zijn.',
  resetList: (list) => `Terug naar standaard: ${list}`,
  // The label-and-colon form keeps the sentence valid for 1 and for 9 without more branches. Only
  // a cleared count of 0 changes the wording, so (0, 2) doesn't report zero searches wiped.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Recente zoekopdrachten gewist: ${cleared}. Bij de volgende start terug: ${returning}.`
      : `Voor nu gewist. Zoekopdrachten die bij de volgende start terug zijn: ${returning}.`,
  // Both branches print what is left and ask for another wipe; (6, 1) also names the 6 already
  // gone.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Recente zoekopdrachten gewist: ${cleared}. Nog over: ${left}. Wis opnieuw.`
      : `Recente zoekopdrachten nog over: ${left}. Wis opnieuw.`,
};
