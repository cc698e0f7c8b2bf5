/*
 * Defines the English texts for a label and four suggestions and is the source of the type that
 * the German table is checked against; unlike that table's type-only imports, defineTexts is a
 * real import because it is called while the module loads.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * Changing a key here changes the type behind TextsOf<typeof WONDER_PICKS_TEXTS>, so translations
 * have to be updated along with it, whereas rewording a value gives no such signal and
 * translations must be compared by hand. The first argument, 'wonderPicks', is a runtime string
 * spelled like the constant exported by the German module; renaming one does not rename the other.
 */
export const WONDER_PICKS_TEXTS = defineTexts('wonderPicks', {
  kicker: 'Picked',
  signature: {
    title: 'Design a signature sound',
    body: 'Two seconds that open every work you make',
    prompt:
      'Make me a two-second signature sound for my works: one motif, one breath, quiet and easy to recognize at the head of any of them.',
  },
  threeframe: {
    title: 'Draw your catchphrase in three panels',
    body: 'The line you always say is already a story',
    prompt:
      'Take a line I say all the time and draw it in three panels: before I say it, the moment it lands, and the silence after.',
  },
  dossier: {
    title: 'Open a dossier on a long question',
    body: 'Add a line whenever it surfaces — no rush to conclude',
    prompt:
      'Open a dossier on a question I keep returning to: state it, add three knowns and two doubts, and leave the conclusion empty.',
  },
  collision: {
    title: 'Orchestral Conducting × Distributed Consensus',
    body: 'Mapping Byzantine Fault Tolerance onto polyphonic orchestral movements',
    prompt: 'Write a cross-domain essay mapping orchestra conducting onto distributed networks',
  },
});
