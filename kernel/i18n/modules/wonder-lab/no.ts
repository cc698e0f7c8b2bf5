/*
 * Supplies the Norwegian wording for a panel of sixteen small activities, as one constant object
 * with no logic of its own. Four short strings serve the panel as a whole, and the items map holds
 * one entry per activity, looked up by its id. The entries share one shape: a title, a body line,
 * a button-like cta, a seed sentence and three slices that pair a title with a text. Both imports
 * are type-only, so they vanish when compiled and loading this module does not pull in the English
 * texts at run time. The English constant serves purely as the pattern for the type annotation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * The annotation ties this object to the type derived from the English constant, so a change of
 * keys belongs in both places. Ids are identifiers, not wording, and stay untranslated; the
 * hyphenated ones need quotes, while zen_breath and cyber_lots use underscores and do not. Seeds
 * are full requests in the user's voice, as in "Hjelp meg", so keep that voice when rewording.
 * Some strings depend on each other: dream-director says "fire scener" in both body and seed, and
 * the meteor-shower slices use neuter forms such as "Det første" to agree with "stjerneskudd". The
 * accent in "én" marks the number one, not the article.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Lekelaben',
  sub: 'Småting å prøve når du har et minutt',
  hot: 'HETT',
  relax: 'RO',
  items: {
    'cat-battle': {
      title: 'Kattekort',
      body: 'Muter din til den bestemmer',
      cta: 'Spill',
      seed: 'Tegn et samlekort med en kattehelt.',
      slices: [
        {
          title: 'Kaptein Værhår',
          text: 'Sover gjennom hver kamp og vinner likevel',
        },
        {
          title: 'Laserpote',
          text: 'Jager sin egen røde prikk',
        },
        {
          title: 'Baron Lo',
          text: 'Røyter på fiendene sine',
        },
      ],
    },
    'wooden-fish': {
      title: 'Trefisk',
      body: 'Bank, pust, slipp',
      cta: 'Bank',
      seed: 'Komponer en rolig sløyfe med en trefisk.',
      slices: [
        {
          title: 'Én bekymring mindre',
          text: 'Bank for noe som kan vente',
        },
        {
          title: 'Et stille minutt',
          text: 'Ingenting å gjøre, ingen å være',
        },
        {
          title: 'En liten takk',
          text: 'Bank for noen som var snill i dag',
        },
      ],
    },
    'dream-parser': {
      title: 'Drømmetyder',
      body: 'Hva handlet drømmen om?',
      cta: 'Tyd',
      seed: 'Tegn en kort tegneserie om en drøm.',
      slices: [
        {
          title: 'Å fly',
          text: 'Noe veier mindre enn før',
        },
        {
          title: 'En endeløs trapp',
          text: 'Du vil frem fortere enn det går',
        },
        {
          title: 'En mistet nøkkel',
          text: 'Du vet svaret, men stoler ikke på det ennå',
        },
      ],
    },
    'meteor-shower': {
      title: 'Stjerneskudd',
      body: 'Ønsk deg noe',
      cta: 'Se',
      seed: 'Lag en kort film om en natt med stjerneskudd.',
      slices: [
        {
          title: 'Det første',
          text: 'Ønsk deg noe du kan begynne på i morgen',
        },
        {
          title: 'To på én gang',
          text: 'Ett ønske til deg, ett til en annen',
        },
        {
          title: 'Det langsomme',
          text: 'Ta deg tid. Det venter.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Ett kort for i dag',
      cta: 'Trekk',
      seed: 'Skriv en kort tolkning av et tarotkort.',
      slices: [
        {
          title: 'Lampen',
          text: 'Noen trenger det du allerede vet',
        },
        {
          title: 'Broen',
          text: 'Si det første ordet',
        },
        {
          title: 'Hagen',
          text: 'Den vokser når du slutter å dra',
        },
      ],
    },
    'food-scan': {
      title: 'Matskanner',
      body: 'Smak på en rett med øynene',
      cta: 'Smak',
      seed: 'Skriv et oppskriftskort for én rett.',
      slices: [
        {
          title: 'Tomatsuppe',
          text: 'Sol, røyk, litt honning',
        },
        {
          title: 'Misoaubergine',
          text: 'Salt, karamell, varm jord',
        },
        {
          title: 'Sitronkake',
          text: 'Frisk, myk, smørete',
        },
      ],
    },
    'price-agent': {
      title: 'Prisjeger',
      body: 'Lær å se en god pris',
      cta: 'Finn',
      seed: 'Hjelp meg å finne en rimelig pris, steg for steg.',
      slices: [
        {
          title: 'Løpesko',
          text: 'Fjorårets modell er ofte billigere',
        },
        {
          title: 'En brukt sykkel',
          text: 'Spør hva som ble reparert sist',
        },
        {
          title: 'Hodetelefoner',
          text: 'Vent til de neste kommer',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Pikselhule',
      body: 'Et kort eventyr',
      cta: 'Kast terningen',
      seed: 'Tegn et hulerom i pikselstil.',
      slices: [
        {
          title: 'Moseporten',
          text: 'Et troll vil høre en gåte',
        },
        {
          title: 'Den sunkne salen',
          text: 'Noe summer under vannet',
        },
        {
          title: 'Papirdragen',
          text: 'Den er bare redd for regn',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Paradoksknuser',
      body: 'Tenk til det sprekker',
      cta: 'Knekk det',
      seed: 'Skriv et kort essay som tar et paradoks fra hverandre.',
      slices: [
        {
          title: 'Skipet',
          text: 'Hver planke er ny. Er det samme skip?',
        },
        {
          title: 'Løgneren',
          text: '«Jeg lyver akkurat nå.» Er det sant?',
        },
        {
          title: 'Haugen',
          text: 'Hvilket korn gjør det til en haug?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Cyberdebattant',
      body: 'Tar alltid den andre siden',
      cta: 'Diskuter',
      seed: 'Ta den andre siden og diskuter med meg, ett poeng om gangen.',
      slices: [
        {
          title: 'Ananas på pizza',
          text: 'Søtt hører til salt',
        },
        {
          title: 'Tidlige morgener',
          text: 'De beste ideene kommer etter midnatt',
        },
        {
          title: 'Bøker av papir',
          text: 'Ingen skjerm lukter så godt',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Ensfargede ikoner',
      body: 'Si mer med mindre',
      cta: 'Tegn',
      seed: 'Tegn et enkelt ikon i én farge.',
      slices: [
        {
          title: 'En sovende rev',
          text: 'Tre buer er nok',
        },
        {
          title: 'Et fyrtårn',
          text: 'La lyset stå tomt',
        },
        {
          title: 'Et papirfly',
          text: 'Bare brettene',
        },
      ],
    },
    'time-machine': {
      title: 'Tidsmaskin',
      body: 'Snakk med et annet år',
      cta: 'Reis',
      seed: 'Spill en vennlig guide fra en annen tid og svar på spørsmålene mine.',
      slices: [
        {
          title: 'Paris 1900',
          text: 'En baker på utstillingens første dag',
        },
        {
          title: 'År 2100',
          text: 'En gartner på byens tak',
        },
        {
          title: 'Det gamle Egypt',
          text: 'En hoffskriver med blekk på nesen',
        },
      ],
    },
    'dream-director': {
      title: 'Drømmeregissør',
      body: 'En drøm i fire scener',
      cta: 'Film det',
      seed: 'Lag en kort film i fire scener.',
      slices: [
        {
          title: 'Siste tog',
          text: 'Tomme seter, én rød ballong',
        },
        {
          title: 'Snø i juni',
          text: 'Bare et barn ser opp',
        },
        {
          title: 'Huset på hodet',
          text: 'Hun heller te i taket',
        },
      ],
    },
    'retro-rpg': {
      title: 'Retrohelt',
      body: 'Hvem ville du vært?',
      cta: 'Velg',
      seed: 'Tegn en helt til et gammelt rollespill.',
      slices: [
        {
          title: 'Karttyven',
          text: 'Kan alle veier unntatt den hjem',
        },
        {
          title: 'Suppemagikeren',
          text: 'Leger med øse',
        },
        {
          title: 'Den stille ridderen',
          text: 'Vinner ved å lytte',
        },
      ],
    },
    zen_breath: {
      title: 'Pusterom',
      body: 'Inn, hold, ut',
      cta: 'Pust',
      seed: 'Skriv en rolig tekst å puste til.',
      slices: [
        {
          title: 'Havnen',
          text: 'Stille vann, én båt',
        },
        {
          title: 'Skogen',
          text: 'Lys mellom trærne',
        },
        {
          title: 'Første snø',
          text: 'Hver lyd er myk',
        },
      ],
    },
    cyber_lots: {
      title: 'Lykkelodd',
      body: 'Rist og se',
      cta: 'Rist',
      seed: 'Skriv et kort og vennlig horoskop.',
      slices: [
        {
          title: 'Stort hell',
          text: 'Si ja til dagens første rare idé',
        },
        {
          title: 'Hell',
          text: 'Ring den du nettopp tenkte på',
        },
        {
          title: 'Litt hell',
          text: 'Ta den lengre veien. Den er finere.',
        },
      ],
    },
  },
};
