/*
 * Provides the Swedish wording for the capsule picker, from the choice of scene through mood and
 * shape to the finished plan. A seed supplies the situation and a closing sentence, a mood
 * supplies the tone, and a shape supplies the thing to be made; the prompt template puts these
 * together. Because the annotation is derived from the English texts, keys are shared between
 * languages and must not be translated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Gift, cool and music fill the template as "Gör ett musikstycke för en väns födelsedag:
 * återhållet och strukturerat, utan onödiga adjektiv. Det säger något sant om oss två." The noun
 * needs the right article, "en" or "ett", since the template has none, and may be fuller than the
 * label: "Musik" is shown, "ett musikstycke" is inserted. A mood line has no closing full stop
 * because one follows its placeholder, while brief is a whole sentence with its own.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Scenkapslar',
  sub: 'Välj en scen, två tryck till en plan',
  flowSub: 'Två tryck för tonen, sedan kör vi',
  stepMood: 'Stämning',
  stepShape: 'Form',
  stepReady: 'Start',
  moodTitle: 'Vilken stämning?',
  shapeTitle: 'Vilken form?',
  readyTitle: 'Din plan är klar',
  launch: 'Kör',
  back: 'Tillbaka',
  restart: 'Välj om',
  prompt: 'Gör {noun} för {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Pluggtimme',
      hint: 'Fokus som inte tjatar',
      scene: 'en timmes plugg',
      brief: 'Det hjälper mig att fortsätta och kräver aldrig uppmärksamhet.',
    },
    commute: {
      label: 'På väg',
      hint: 'Tio hållplatser, en idé',
      scene: 'resan till jobbet',
      brief: 'Det ryms på tio minuter och i en hand.',
    },
    gift: {
      label: 'En liten gåva',
      hint: 'Till någon du gillar',
      scene: 'en väns födelsedag',
      brief: 'Det säger något sant om oss två.',
    },
    kickoff: {
      label: 'Uppstart',
      hint: 'Ett lag ger sig av',
      scene: 'första dagen i ett nytt projekt',
      brief: 'Efteråt vet alla varför det är värt det.',
    },
    postcard: {
      label: 'Vykort',
      hint: 'Från där du är',
      scene: 'en vän långt borta',
      brief: 'Det rymmer en plats, en doft och en överraskning.',
    },
    deepdive: {
      label: 'Djupdykning',
      hint: 'En fråga, hela vägen ner',
      scene: 'en fråga som inte släpper mig',
      brief: 'Det börjar enkelt och slutar där ingen väntar sig.',
    },
  },
  moods: {
    tender: {
      label: 'Ömt',
      hint: 'Detaljer före omdömen',
      line: 'en öm röst, detaljer före omdömen, korta meningar går bra',
    },
    cool: {
      label: 'Svalt och klart',
      hint: 'Bort med adjektiven',
      line: 'återhållet och strukturerat, utan onödiga adjektiv',
    },
    bright: {
      label: 'Ljust',
      hint: 'Lite absurt går bra',
      line: 'ljust och snabbt, lite absurditet är välkommen',
    },
  },
  shapes: {
    visual: {
      label: 'Ett konstverk',
      hint: 'Det man ser',
      noun: 'ett konstverk',
    },
    music: {
      label: 'Musik',
      hint: 'Versionen man hör',
      noun: 'ett musikstycke',
    },
    manga: {
      label: 'En storyboard',
      hint: 'Versionen man tittar på',
      noun: 'en storyboard',
    },
    video: {
      label: 'En kortfilm',
      hint: 'Versionen som rör sig',
      noun: 'en kortfilm',
    },
    notes: {
      label: 'En text',
      hint: 'Versionen man skriver klart',
      noun: 'en text',
    },
    coding: {
      label: 'En prototyp',
      hint: 'Versionen man kan öppna',
      noun: 'en app-prototyp',
    },
    assistant: {
      label: 'En brief',
      hint: 'Versionen man återanvänder',
      noun: 'en brief',
    },
  },
};
