/*
 * Stores the Norwegian text for fourteen suggestions as constant data. Every entry has the same
 * four fields, of which kicker, title and body are short and prompt is a complete instruction in
 * sentence form. The shape is set by the English ALMANAC_TEXTS, whose type passes through TextsOf
 * to annotate the object, so the two tables are meant to change in step. Neither import survives
 * compilation, so this module can be loaded without the English strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * The text is written in Bokmål, and the number one is marked as such: én with an accent (én
 * paraply, én linje) and ett for neuter nouns (ett tre, ett opplyst vindu). Replacing these with
 * the articles en or et would weaken the count. Repeated numbers belong together, as with sju steg
 * in the body and prompt of manual, or ti sekunder in the title and prompt of fold. Keys are not a
 * guide to content: frequency is a running beat and roam is a list for a walk.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Fokus',
    title: 'En timer som puster',
    body: '25 minutter jobb, så et dypt pust',
    prompt:
      'Lag en fokustimer: 25 minutter arbeid, 5 minutter pause og en sirkel som vokser og krymper som rolig pust.',
  },
  prototype: {
    kicker: 'Plakat',
    title: 'En stille by om natten',
    body: 'Ett opplyst vindu, dus blått, mye himmel',
    prompt:
      'Tegn en plakat av en stille by om natten: ett opplyst vindu, duse blåtoner, mye tom himmel og ingen tekst.',
  },
  split: {
    kicker: 'Venner',
    title: 'Hvem skylder hvem?',
    body: 'Skriv inn beløpene, så er det gjort',
    prompt:
      'Lag en liten app som deler regningen mellom venner: skriv inn navn og beløp, så viser den hvem som betaler hvem med færrest mulig betalinger.',
  },
  overture: {
    kicker: 'Morgen',
    title: 'Musikk å våkne til',
    body: 'Starter mykt, slutter lyst',
    prompt:
      'Komponer et stykke på ett minutt å våkne til: piano og myke strykere, stille først og lyst til slutt.',
  },
  street: {
    kicker: 'Tegneserie',
    title: 'Katten i nærbutikken',
    body: 'Fire ruter og en overraskelse',
    prompt:
      'Tegn en tegneserie på fire ruter om en katt som driver en nærbutikk. Siste rute byr på en overraskelse.',
  },
  frequency: {
    kicker: 'Løping',
    title: 'En beat for siste kilometer',
    body: 'Rask, jevn, uten sang',
    prompt:
      'Komponer en beat å løpe til: 160 slag i minuttet, jevne trommer, varm bass og ingen sang.',
  },
  manual: {
    kicker: 'Oppskrift',
    title: 'Oppskrift på en regnfull søndag',
    body: 'Sju steg til en god dag inne',
    prompt: 'Skriv en leken oppskrift på en regnfull søndag hjemme, i sju korte steg.',
  },
  silent: {
    kicker: 'Kortfilm',
    title: 'En film uten ord',
    body: 'To fremmede, én paraply',
    prompt: 'Lag en kort stumfilm: to fremmede deler en paraply i regnet. Varmt lys, rolig kamera.',
  },
  parallel: {
    kicker: 'Tenk om',
    title: 'Det andre toget',
    body: 'Ett lite valg, et annet liv',
    prompt:
      'Skriv en kort fortelling om livet jeg ville hatt om jeg hadde tatt det andre toget den dagen.',
  },
  echo: {
    kicker: 'Nyheter',
    title: 'Uken på fem linjer',
    body: 'Det nye, med enkle ord',
    prompt:
      'Oppsummer ukens nyheter innen teknologi i fem enkle setninger, med hvorfor de betyr noe.',
  },
  stranger: {
    kicker: 'Et brev',
    title: 'Brev til en fremmed',
    body: 'Vennlige ord til noen på bussen',
    prompt: 'Skriv et kort, vennlig brev til den fremmede som sitter overfor meg på bussen.',
  },
  fold: {
    kicker: 'Årstider',
    title: 'Et år på ti sekunder',
    body: 'Ett tre, fire årstider',
    prompt:
      'Lag en video på ti sekunder av ett tre gjennom alle fire årstider, alltid sett fra samme sted.',
  },
  roam: {
    kicker: 'Ute',
    title: 'En tur med oppdrag',
    body: 'Ti små ting å se etter',
    prompt: 'Skriv en liste med ti små ting å se etter på en tur i hvilken som helst by.',
  },
  galaxy: {
    kicker: 'Nattehimmel',
    title: 'Navn på nye stjerner',
    body: 'Tolv navn, tolv historier',
    prompt:
      'Finn på navn til tolv nye stjerner, og fortell på én linje hvordan hver av dem fikk navnet sitt.',
  },
};
