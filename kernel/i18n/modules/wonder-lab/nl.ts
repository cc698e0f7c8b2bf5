/*
 * Carries the Dutch version of the game lab's wording in one exported object, built once when the
 * module is first evaluated and then shared by its importers. Reading starts at the section
 * strings or at an id in `items`, and descends to an entry's own strings or its list of slices.
 * The strings are complete as they stand: there are no placeholders to fill and no plural forms to
 * choose, so no formatting step is needed before use. English takes part only as a type, which
 * keeps this table independent of the English module at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * The accent in 'Eén' is part of the meaning: it marks the numeral one, where 'een' can be read as
 * the article. Thus 'Eén kaart voor vandaag' stresses a single card, while 'Een droom in vier
 * shots' just means a dream; stripping accents would lose that. The liar's sentence in
 * 'paradox-crusher' is wrapped in ‘ and ’, which are different characters from the straight
 * delimiter and so do not end the literal. `cta` labels are infinitives such as 'Trekken', apart
 * from 'Gooi de dobbelsteen', which is also the longest, so it is the one to try when checking how
 * a label fits.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Speellab',
  sub: 'Kleine dingen voor als je even tijd hebt',
  hot: 'TOP',
  relax: 'RUST',
  items: {
    'cat-battle': {
      title: 'Kattenkaarten',
      body: 'Muteer de jouwe tot hij de baas is',
      cta: 'Spelen',
      seed: 'Teken een ruilkaart van een kattenheld.',
      slices: [
        {
          title: 'Kapitein Snorhaar',
          text: 'Slaapt door elk gevecht en wint toch',
        },
        {
          title: 'Laserpoot',
          text: 'Jaagt op zijn eigen rode stip',
        },
        {
          title: 'Baron Pluis',
          text: 'Verhaart op zijn vijanden',
        },
      ],
    },
    'wooden-fish': {
      title: 'Houten vis',
      body: 'Tik, adem, laat los',
      cta: 'Tikken',
      seed: 'Componeer een rustige loop met een houten vis.',
      slices: [
        {
          title: 'Eén zorg minder',
          text: 'Eén tik voor iets dat kan wachten',
        },
        {
          title: 'Een stille minuut',
          text: 'Niets te doen, niemand te zijn',
        },
        {
          title: 'Klein bedankje',
          text: 'Een tik voor wie vandaag aardig was',
        },
      ],
    },
    'dream-parser': {
      title: 'Droomlezer',
      body: 'Waar ging die droom over?',
      cta: 'Lezen',
      seed: 'Teken een korte strip over een droom.',
      slices: [
        {
          title: 'Vliegen',
          text: 'Iets weegt minder dan eerst',
        },
        {
          title: 'Een eindeloze trap',
          text: 'Je wilt er eerder zijn dan kan',
        },
        {
          title: 'Een verloren sleutel',
          text: 'Je weet het antwoord, je vertrouwt het nog niet',
        },
      ],
    },
    'meteor-shower': {
      title: 'Sterrenregen',
      body: 'Doe een wens',
      cta: 'Kijken',
      seed: 'Maak een korte film van een nacht met vallende sterren.',
      slices: [
        {
          title: 'De eerste',
          text: 'Wens iets waar je morgen aan kunt beginnen',
        },
        {
          title: 'Twee tegelijk',
          text: 'Een wens voor jou, een voor een ander',
        },
        {
          title: 'De trage',
          text: 'Neem de tijd. Hij wacht.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Eén kaart voor vandaag',
      cta: 'Trekken',
      seed: 'Schrijf een korte duiding van een tarotkaart.',
      slices: [
        {
          title: 'De Lamp',
          text: 'Iemand heeft nodig wat jij al weet',
        },
        {
          title: 'De Brug',
          text: 'Zeg het eerste woord',
        },
        {
          title: 'De Tuin',
          text: 'Hij groeit als je ophoudt met trekken',
        },
      ],
    },
    'food-scan': {
      title: 'Eetscan',
      body: 'Proef een gerecht met je ogen',
      cta: 'Proeven',
      seed: 'Schrijf een receptkaart voor één gerecht.',
      slices: [
        {
          title: 'Tomatensoep',
          text: 'Zon, rook, een beetje honing',
        },
        {
          title: 'Miso-aubergine',
          text: 'Zout, karamel, warme aarde',
        },
        {
          title: 'Citroencake',
          text: 'Fris, zacht, boterig',
        },
      ],
    },
    'price-agent': {
      title: 'Prijzenzoeker',
      body: 'Leer een goede deal herkennen',
      cta: 'Zoeken',
      seed: 'Help me stap voor stap een eerlijke prijs te vinden.',
      slices: [
        {
          title: 'Hardloopschoenen',
          text: 'Het model van vorig jaar is vaak goedkoper',
        },
        {
          title: 'Een tweedehands fiets',
          text: 'Vraag wat er het laatst gemaakt is',
        },
        {
          title: 'Koptelefoon',
          text: 'Wacht tot de volgende uitkomt',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Pixelkerker',
      body: 'Een kort avontuur',
      cta: 'Gooi de dobbelsteen',
      seed: 'Teken een kerkerkamer in pixelart.',
      slices: [
        {
          title: 'De Mospoort',
          text: 'Een trol wil een raadsel horen',
        },
        {
          title: 'De Verzonken Zaal',
          text: 'Er zoemt iets onder water',
        },
        {
          title: 'De Papieren Draak',
          text: 'Hij is alleen bang voor regen',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Paradoxkraker',
      body: 'Denk tot het barst',
      cta: 'Kraken',
      seed: 'Schrijf een kort essay dat een paradox uit elkaar haalt.',
      slices: [
        {
          title: 'Het schip',
          text: 'Elke plank is nieuw. Is het hetzelfde schip?',
        },
        {
          title: 'De leugenaar',
          text: '‘Ik lieg nu.’ Is dat waar?',
        },
        {
          title: 'De hoop',
          text: 'Welke korrel maakt een hoop zand?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Cyberdebater',
      body: 'Kiest altijd de andere kant',
      cta: 'Debatteren',
      seed: 'Kies de andere kant en debatteer met me, één punt tegelijk.',
      slices: [
        {
          title: 'Ananas op pizza',
          text: 'Zoet hoort naast zout',
        },
        {
          title: 'Vroeg opstaan',
          text: 'De beste ideeën komen na middernacht',
        },
        {
          title: 'Papieren boeken',
          text: 'Geen scherm ruikt zo lekker',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Eenkleurige iconen',
      body: 'Zeg meer met minder',
      cta: 'Tekenen',
      seed: 'Teken een eenvoudig icoon in één kleur.',
      slices: [
        {
          title: 'Een slapende vos',
          text: 'Drie bogen zijn genoeg',
        },
        {
          title: 'Een vuurtoren',
          text: 'Laat het licht leeg',
        },
        {
          title: 'Een papieren vliegtuig',
          text: 'Alleen de vouwen',
        },
      ],
    },
    'time-machine': {
      title: 'Tijdmachine',
      body: 'Praat met een ander jaar',
      cta: 'Reizen',
      seed: 'Speel een vriendelijke gids uit een andere tijd en beantwoord mijn vragen.',
      slices: [
        {
          title: 'Parijs, 1900',
          text: 'Een bakker op de eerste dag van de Expo',
        },
        {
          title: 'Het jaar 2100',
          text: 'Een tuinier op het dak van de stad',
        },
        {
          title: 'Het oude Egypte',
          text: 'Een schrijver met inkt op zijn neus',
        },
      ],
    },
    'dream-director': {
      title: 'Droomregisseur',
      body: 'Een droom in vier shots',
      cta: 'Filmen',
      seed: 'Maak een korte film in vier shots.',
      slices: [
        {
          title: 'De laatste trein',
          text: 'Lege stoelen, één rode ballon',
        },
        {
          title: 'Sneeuw in juni',
          text: 'Alleen een kind kijkt omhoog',
        },
        {
          title: 'Het huis op zijn kop',
          text: 'Ze schenkt thee op het plafond',
        },
      ],
    },
    'retro-rpg': {
      title: 'Retroheld',
      body: 'Wie zou jij zijn?',
      cta: 'Kiezen',
      seed: 'Teken een held voor een ouderwetse RPG.',
      slices: [
        {
          title: 'De Kaartendief',
          text: 'Kent elke weg behalve die naar huis',
        },
        {
          title: 'De Soepmagiër',
          text: 'Geneest met een pollepel',
        },
        {
          title: 'De Stille Ridder',
          text: 'Wint door te luisteren',
        },
      ],
    },
    zen_breath: {
      title: 'Ademruimte',
      body: 'In, vasthouden, uit',
      cta: 'Ademen',
      seed: 'Schrijf een rustige tekst om op te ademen.',
      slices: [
        {
          title: 'De haven',
          text: 'Stil water, één boot',
        },
        {
          title: 'Het bos',
          text: 'Licht tussen de bomen',
        },
        {
          title: 'De eerste sneeuw',
          text: 'Elk geluid is zacht',
        },
      ],
    },
    cyber_lots: {
      title: 'Gelukslootjes',
      body: 'Schud en kijk',
      cta: 'Schudden',
      seed: 'Schrijf een korte, lieve horoscoop.',
      slices: [
        {
          title: 'Groot geluk',
          text: 'Zeg ja tegen het eerste gekke idee van vandaag',
        },
        {
          title: 'Geluk',
          text: 'Bel degene aan wie je net dacht',
        },
        {
          title: 'Klein geluk',
          text: 'Neem de langere weg. Die is mooier.',
        },
      ],
    },
  },
};
