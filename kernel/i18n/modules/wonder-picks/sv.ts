/*
 * Keeps the Swedish wording of the wonder picks as constant data, with no logic beyond the
 * compile-time check of its shape against the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Each length is stated twice and must stay equal: "Två sekunder" in the signature body against
 * "två sekunder" in its prompt, "tre rutor" in the threeframe title against "tre rutor" in its
 * prompt.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Utvalt',
  signature: {
    title: 'Ett eget ljudmärke',
    body: 'Två sekunder som öppnar allt du gör',
    prompt:
      'Gör ett ljudmärke på två sekunder för mina verk: ett motiv, ett andetag, stillsamt och lätt att känna igen.',
  },
  threeframe: {
    title: 'Din favoritfras i tre rutor',
    body: 'Det du alltid säger är redan en berättelse',
    prompt:
      'Ta en fras jag alltid säger och rita den i tre rutor: innan, själva ögonblicket och tystnaden efteråt.',
  },
  dossier: {
    title: 'En akt för en stor fråga',
    body: 'En rad när den dyker upp, ingen brådska',
    prompt:
      'Öppna en akt om en fråga jag ständigt återkommer till: frågan, tre vissheter, två tvivel och en tom slutsats.',
  },
  collision: {
    title: 'Orkesterdirigering × distribuerad konsensus',
    body: 'Bysantinsk feltolerans som flerstämmiga satser',
    prompt: 'Skriv en essä som för över orkesterdirigering på distribuerade nätverk.',
  },
};
