/*
 * Provides the Swedish wording for the activity panel as a single typed object, with no functions
 * and no state that changes here. The outer strings label the panel, and the nested entries carry
 * what one activity needs: a heading, a teasing line, a short action word, a longer written
 * request and three small title and text pairs. Nothing is computed or filled in, and the strings
 * contain no placeholders, so what is written here is the complete text. The type imports exist
 * for checking alone and leave no trace in the emitted JavaScript, which keeps this language
 * independent of the English module when it runs.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Within a slice, title and text form one thought, so move or replace them together: "Högen" makes
 * sense only with the question about which grain makes a heap. The order of slices can carry
 * meaning as well; the cyber_lots entry steps down from "Stor tur" through "Tur" to "Lite tur",
 * and inserting a new grade should respect that scale. Number words must agree inside an entry, as
 * with "fyra scener" in the body and seed of dream-director. Swedish uses the same closing mark on
 * both sides of a quotation, so ”Jag ljuger just nu.” is correct as written and should not be
 * changed to paired marks.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Leklabbet',
  sub: 'Småsaker att testa när du har en minut',
  hot: 'HETT',
  relax: 'LUGNT',
  items: {
    'cat-battle': {
      title: 'Kattkort',
      body: 'Mutera din tills den styr',
      cta: 'Spela',
      seed: 'Rita ett samlarkort med en katthjälte.',
      slices: [
        {
          title: 'Kapten Morrhår',
          text: 'Sover sig genom varje strid och vinner ändå',
        },
        {
          title: 'Lasertass',
          text: 'Jagar sin egen röda prick',
        },
        {
          title: 'Baron Ludd',
          text: 'Fäller päls på sina fiender',
        },
      ],
    },
    'wooden-fish': {
      title: 'Träfisk',
      body: 'Knacka, andas, släpp',
      cta: 'Knacka',
      seed: 'Komponera en lugn loop med en träfisk.',
      slices: [
        {
          title: 'Ett bekymmer mindre',
          text: 'Knacka för något som kan vänta',
        },
        {
          title: 'En stilla minut',
          text: 'Inget att göra, ingen att vara',
        },
        {
          title: 'Ett litet tack',
          text: 'Knacka för någon som var snäll idag',
        },
      ],
    },
    'dream-parser': {
      title: 'Drömtydare',
      body: 'Vad handlade drömmen om?',
      cta: 'Tyd',
      seed: 'Rita en kort serie om en dröm.',
      slices: [
        {
          title: 'Flyga',
          text: 'Något väger mindre än förut',
        },
        {
          title: 'En oändlig trappa',
          text: 'Du vill fram snabbare än det går',
        },
        {
          title: 'En borttappad nyckel',
          text: 'Du vet svaret men litar inte på det än',
        },
      ],
    },
    'meteor-shower': {
      title: 'Stjärnfall',
      body: 'Önska dig något',
      cta: 'Titta',
      seed: 'Gör en kort film om en natt med stjärnfall.',
      slices: [
        {
          title: 'Den första',
          text: 'Önska något du kan börja med imorgon',
        },
        {
          title: 'Två på en gång',
          text: 'En önskan till dig, en till någon annan',
        },
        {
          title: 'Den långsamma',
          text: 'Ta din tid. Den väntar.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Ett kort för idag',
      cta: 'Dra',
      seed: 'Skriv en kort tolkning av ett tarotkort.',
      slices: [
        {
          title: 'Lampan',
          text: 'Någon behöver det du redan vet',
        },
        {
          title: 'Bron',
          text: 'Säg det första ordet',
        },
        {
          title: 'Trädgården',
          text: 'Den växer när du slutar dra',
        },
      ],
    },
    'food-scan': {
      title: 'Matskanner',
      body: 'Smaka på en rätt med ögonen',
      cta: 'Smaka',
      seed: 'Skriv ett receptkort för en rätt.',
      slices: [
        {
          title: 'Tomatsoppa',
          text: 'Sol, rök, lite honung',
        },
        {
          title: 'Misoaubergine',
          text: 'Salt, kola, varm jord',
        },
        {
          title: 'Citronkaka',
          text: 'Frisk, mjuk, smörig',
        },
      ],
    },
    'price-agent': {
      title: 'Prisjägare',
      body: 'Lär dig se ett bra pris',
      cta: 'Hitta',
      seed: 'Hjälp mig hitta ett rimligt pris, steg för steg.',
      slices: [
        {
          title: 'Löparskor',
          text: 'Förra årets modell är ofta billigare',
        },
        {
          title: 'En begagnad cykel',
          text: 'Fråga vad som lagades sist',
        },
        {
          title: 'Hörlurar',
          text: 'Vänta tills nästa modell kommer',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Pixelgrotta',
      body: 'Ett kort äventyr',
      cta: 'Slå tärningen',
      seed: 'Rita ett grottrum i pixelstil.',
      slices: [
        {
          title: 'Mossporten',
          text: 'Ett troll vill höra en gåta',
        },
        {
          title: 'Den sjunkna salen',
          text: 'Något surrar under vattnet',
        },
        {
          title: 'Pappersdraken',
          text: 'Den är bara rädd för regn',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Paradoxknäckare',
      body: 'Tänk tills den spricker',
      cta: 'Knäck',
      seed: 'Skriv en kort essä som plockar isär en paradox.',
      slices: [
        {
          title: 'Skeppet',
          text: 'Varje planka är ny. Är det samma skepp?',
        },
        {
          title: 'Lögnaren',
          text: '”Jag ljuger just nu.” Är det sant?',
        },
        {
          title: 'Högen',
          text: 'Vilket korn gör en hög av sand?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Cyberdebattör',
      body: 'Tar alltid andra sidan',
      cta: 'Debattera',
      seed: 'Ta andra sidan och debattera med mig, en punkt i taget.',
      slices: [
        {
          title: 'Ananas på pizza',
          text: 'Sött hör ihop med salt',
        },
        {
          title: 'Tidiga morgnar',
          text: 'De bästa idéerna kommer efter midnatt',
        },
        {
          title: 'Böcker av papper',
          text: 'Ingen skärm luktar så gott',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Enfärgade ikoner',
      body: 'Säg mer med mindre',
      cta: 'Rita',
      seed: 'Rita en enkel ikon i en färg.',
      slices: [
        {
          title: 'En sovande räv',
          text: 'Tre kurvor räcker',
        },
        {
          title: 'En fyr',
          text: 'Lämna ljuset tomt',
        },
        {
          title: 'Ett pappersplan',
          text: 'Bara vecken',
        },
      ],
    },
    'time-machine': {
      title: 'Tidsmaskin',
      body: 'Prata med ett annat år',
      cta: 'Res',
      seed: 'Spela en vänlig guide från en annan tid och svara på mina frågor.',
      slices: [
        {
          title: 'Paris 1900',
          text: 'En bagare på utställningens första dag',
        },
        {
          title: 'År 2100',
          text: 'En trädgårdsmästare på stadens tak',
        },
        {
          title: 'Forntida Egypten',
          text: 'En skrivare med bläck på näsan',
        },
      ],
    },
    'dream-director': {
      title: 'Drömregissör',
      body: 'En dröm i fyra scener',
      cta: 'Filma',
      seed: 'Gör en kort film i fyra scener.',
      slices: [
        {
          title: 'Sista tåget',
          text: 'Tomma säten, en röd ballong',
        },
        {
          title: 'Snö i juni',
          text: 'Bara ett barn tittar upp',
        },
        {
          title: 'Huset upp och ner',
          text: 'Hon häller upp te i taket',
        },
      ],
    },
    'retro-rpg': {
      title: 'Retrohjälte',
      body: 'Vem skulle du vara?',
      cta: 'Välj',
      seed: 'Rita en hjälte till ett gammalt rollspel.',
      slices: [
        {
          title: 'Karttjuven',
          text: 'Hittar överallt utom hem',
        },
        {
          title: 'Soppmagikern',
          text: 'Läker med en slev',
        },
        {
          title: 'Den tysta riddaren',
          text: 'Vinner genom att lyssna',
        },
      ],
    },
    zen_breath: {
      title: 'Andrum',
      body: 'In, håll, ut',
      cta: 'Andas',
      seed: 'Skriv en lugn text att andas till.',
      slices: [
        {
          title: 'Hamnen',
          text: 'Stilla vatten, en båt',
        },
        {
          title: 'Skogen',
          text: 'Ljus mellan träden',
        },
        {
          title: 'Första snön',
          text: 'Varje ljud är mjukt',
        },
      ],
    },
    cyber_lots: {
      title: 'Lyckolotter',
      body: 'Skaka och se',
      cta: 'Skaka',
      seed: 'Skriv ett kort och vänligt horoskop.',
      slices: [
        {
          title: 'Stor tur',
          text: 'Säg ja till dagens första konstiga idé',
        },
        {
          title: 'Tur',
          text: 'Ring den du just tänkte på',
        },
        {
          title: 'Lite tur',
          text: 'Ta den längre vägen. Den är vackrare.',
        },
      ],
    },
  },
};
