/*
 * Contains the Norwegian wonder picks, where every idea has a short title and body to show and a
 * longer prompt that spells the task out.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * The dossier prompt fixes its parts: the question, three things known, two in doubt and an empty
 * conclusion. That blank ending matches the unhurried body ("ingen hast"), so a reworded prompt
 * shouldn't ask for an answer.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Utvalgt',
  signature: {
    title: 'Et eget lydmerke',
    body: 'To sekunder som åpner alt du lager',
    prompt:
      'Lag et lydmerke på to sekunder til verkene mine: ett motiv, ett pust, stille og lett å kjenne igjen.',
  },
  threeframe: {
    title: 'Favorittfrasen din i tre ruter',
    body: 'Det du alltid sier, er allerede en historie',
    prompt:
      'Ta en frase jeg alltid sier, og tegn den i tre ruter: før, selve øyeblikket og stillheten etterpå.',
  },
  dossier: {
    title: 'En mappe for et stort spørsmål',
    body: 'En linje når det dukker opp, ingen hast',
    prompt:
      'Åpne en mappe om et spørsmål jeg stadig vender tilbake til: spørsmålet, tre ting jeg vet, to ting jeg er i tvil om og en tom konklusjon.',
  },
  collision: {
    title: 'Orkesterdireksjon × distribuert konsensus',
    body: 'Bysantinsk feiltoleranse som flerstemte satser',
    prompt: 'Skriv et essay som overfører orkesterdireksjon til distribuerte nettverk.',
  },
};
