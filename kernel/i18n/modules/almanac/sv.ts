/*
 * Supplies the Swedish wording for fourteen idea cards, each made of a short label, a headline, a
 * teaser line and a longer request. The first three are brief display copy, while the prompt is a
 * full instruction that makes sense without them. Everything here is constant data with no logic.
 * Both imports are type-only, so they vanish when compiled and loading this module does not load
 * the English texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * The annotation checks this literal against a type derived from the English texts, so keys stay
 * in English and only values are translated. Figures must agree within an entry: timer promises 25
 * minutes in the body and repeats 25 in the prompt, which alone adds the 5-minute break; fold has
 * ten seconds in the title, four seasons in the body and both in the prompt. Prompts are phrased
 * as commands, and parallel and stranger speak as "jag" and "mig", so they read as the user's own
 * words.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Fokus',
    title: 'En timer som andas',
    body: '25 minuters jobb, sedan ett djupt andetag',
    prompt:
      'Bygg en fokustimer: 25 minuters arbete, 5 minuters paus och en cirkel som växer och krymper som ett lugnt andetag.',
  },
  prototype: {
    kicker: 'Affisch',
    title: 'En stilla stad om natten',
    body: 'Ett upplyst fönster, mjukt blått, mycket himmel',
    prompt:
      'Rita en affisch av en stilla stad om natten: ett upplyst fönster, mjuka blå toner, mycket tom himmel och ingen text.',
  },
  split: {
    kicker: 'Vänner',
    title: 'Vem är skyldig vem?',
    body: 'Skriv in summorna så är det klart',
    prompt:
      'Bygg en liten app som delar notan mellan vänner: skriv in namn och belopp, så visar den vem som betalar vem med så få betalningar som möjligt.',
  },
  overture: {
    kicker: 'Morgon',
    title: 'Musik att vakna till',
    body: 'Börjar mjukt, slutar ljust',
    prompt:
      'Komponera ett stycke på en minut att vakna till: piano och mjuka stråkar, tyst i början och ljust i slutet.',
  },
  street: {
    kicker: 'Serie',
    title: 'Katten i kvartersbutiken',
    body: 'Fyra rutor och en överraskning',
    prompt:
      'Rita en serie i fyra rutor om en katt som driver en kvartersbutik. Sista rutan bjuder på en överraskning.',
  },
  frequency: {
    kicker: 'Löpning',
    title: 'Ett beat för sista kilometern',
    body: 'Snabbt, jämnt, utan sång',
    prompt:
      'Komponera ett beat att springa till: 160 slag i minuten, jämna trummor, varm bas och ingen sång.',
  },
  manual: {
    kicker: 'Guide',
    title: 'Guide till en regnig söndag',
    body: 'Sju steg till en bra dag hemma',
    prompt: 'Skriv en lekfull guide till en regnig söndag hemma, i sju korta steg.',
  },
  silent: {
    kicker: 'Kortfilm',
    title: 'En film utan ord',
    body: 'Två främlingar, ett paraply',
    prompt:
      'Gör en kort stumfilm: två främlingar delar ett paraply i regnet. Varmt ljus, långsam kamera.',
  },
  parallel: {
    kicker: 'Tänk om',
    title: 'Det andra tåget',
    body: 'Ett litet val, ett annat liv',
    prompt:
      'Skriv en kort berättelse om livet jag hade haft om jag tagit det andra tåget den dagen.',
  },
  echo: {
    kicker: 'Nyheter',
    title: 'Veckan på fem rader',
    body: 'Det nya, med enkla ord',
    prompt:
      'Sammanfatta veckans nyheter inom teknik i fem enkla meningar, med varför de är viktiga.',
  },
  stranger: {
    kicker: 'Ett brev',
    title: 'Brev till en främling',
    body: 'Vänliga ord till någon på bussen',
    prompt: 'Skriv ett kort, vänligt brev till främlingen som sitter mitt emot mig på bussen.',
  },
  fold: {
    kicker: 'Årstider',
    title: 'Ett år på tio sekunder',
    body: 'Ett träd, fyra årstider',
    prompt:
      'Gör en video på tio sekunder av ett träd genom alla fyra årstider, alltid sett från samma plats.',
  },
  roam: {
    kicker: 'Utomhus',
    title: 'En promenad med uppdrag',
    body: 'Tio små saker att leta efter',
    prompt:
      'Skriv en lista på tio små saker att leta efter på en promenad i vilken stad som helst.',
  },
  galaxy: {
    kicker: 'Natthimlen',
    title: 'Namn på nya stjärnor',
    body: 'Tolv namn, tolv historier',
    prompt:
      'Hitta på namn till tolv nya stjärnor och berätta på en rad hur var och en fick sitt namn.',
  },
};
