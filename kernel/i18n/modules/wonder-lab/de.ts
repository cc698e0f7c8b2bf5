/*
 * German texts for a page of sixteen playful activities, with a heading, a subtitle and two
 * badge-like labels above them. Each activity is found by its key and holds a title, a teaser, a
 * button-length verb, a longer request and three short title-and-text pairs. The object is pure
 * data: its type comes from the English texts, and nothing here picks an activity or one of its
 * pairs. The request does not name any of the three pairs, so either can be reworded without the
 * other.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Item keys are identifiers, not text, and must keep their exact spelling. Fourteen contain
 * hyphens, so they need quotes here and bracket access such as items['cat-battle']; zen_breath and
 * cyber_lots use underscores and also work with a dot. Each cta is an infinitive (Spielen,
 * Ziehen), while each seed is a du-form command in the reader's voice, as in Hilf mir. Keep three
 * slices per item, as all sixteen have. The labels hot and relax are typed in capitals, so the
 * casing is part of the text. Curly marks, as in Käpt’n, need no escaping.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Spiellabor',
  sub: 'Kleinigkeiten für zwischendurch',
  hot: 'BELIEBT',
  relax: 'ENTSPANNT',
  items: {
    'cat-battle': {
      title: 'Katzenkarten',
      body: 'Verwandle deine, bis sie alle schlägt',
      cta: 'Spielen',
      seed: 'Zeichne eine Sammelkarte mit einem Katzenhelden.',
      slices: [
        {
          title: 'Käpt’n Schnurrbart',
          text: 'Verschläft jeden Kampf und gewinnt trotzdem',
        },
        {
          title: 'Laserpfote',
          text: 'Jagt ihren eigenen roten Punkt',
        },
        {
          title: 'Baron Flausch',
          text: 'Haart seine Feinde voll',
        },
      ],
    },
    'wooden-fish': {
      title: 'Holzfisch',
      body: 'Klopfen, atmen, loslassen',
      cta: 'Klopfen',
      seed: 'Komponiere eine ruhige Schleife mit einem Holzfisch.',
      slices: [
        {
          title: 'Eine Sorge weniger',
          text: 'Einmal klopfen für etwas, das warten kann',
        },
        {
          title: 'Eine stille Minute',
          text: 'Nichts zu tun, niemand zu sein',
        },
        {
          title: 'Kleiner Dank',
          text: 'Klopf für jemanden, der heute nett war',
        },
      ],
    },
    'dream-parser': {
      title: 'Traumdeuter',
      body: 'Was war das für ein Traum?',
      cta: 'Deuten',
      seed: 'Zeichne einen kurzen Comic über einen Traum.',
      slices: [
        {
          title: 'Fliegen',
          text: 'Etwas wiegt weniger als vorher',
        },
        {
          title: 'Endlose Treppe',
          text: 'Du willst schneller ankommen, als es geht',
        },
        {
          title: 'Verlorener Schlüssel',
          text: 'Du kennst die Antwort, traust ihr aber noch nicht',
        },
      ],
    },
    'meteor-shower': {
      title: 'Sternschnuppen',
      body: 'Wünsch dir was',
      cta: 'Ansehen',
      seed: 'Mach einen kurzen Film von einer Nacht mit Sternschnuppen.',
      slices: [
        {
          title: 'Die erste',
          text: 'Wünsch dir etwas, das du morgen anfangen kannst',
        },
        {
          title: 'Zwei auf einmal',
          text: 'Ein Wunsch für dich, einer für jemand anderen',
        },
        {
          title: 'Die langsame',
          text: 'Lass dir Zeit. Sie wartet.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarot',
      body: 'Eine Karte für heute',
      cta: 'Ziehen',
      seed: 'Schreib eine kurze Deutung zu einer Tarotkarte.',
      slices: [
        {
          title: 'Die Lampe',
          text: 'Jemand braucht, was du längst weißt',
        },
        {
          title: 'Die Brücke',
          text: 'Sag das erste Wort',
        },
        {
          title: 'Der Garten',
          text: 'Er wächst, wenn du nicht mehr ziehst',
        },
      ],
    },
    'food-scan': {
      title: 'Essensscan',
      body: 'Koste ein Gericht mit den Augen',
      cta: 'Kosten',
      seed: 'Schreib eine Rezeptkarte für ein Gericht.',
      slices: [
        {
          title: 'Tomatensuppe',
          text: 'Sonne, Rauch, etwas Honig',
        },
        {
          title: 'Miso-Aubergine',
          text: 'Salz, Karamell, warme Erde',
        },
        {
          title: 'Zitronenkuchen',
          text: 'Spritzig, weich, buttrig',
        },
      ],
    },
    'price-agent': {
      title: 'Preisfinder',
      body: 'Lerne, gute Preise zu erkennen',
      cta: 'Finden',
      seed: 'Hilf mir Schritt für Schritt, einen fairen Preis zu finden.',
      slices: [
        {
          title: 'Laufschuhe',
          text: 'Das Vorjahresmodell ist oft günstiger',
        },
        {
          title: 'Gebrauchtes Rad',
          text: 'Frag, was zuletzt repariert wurde',
        },
        {
          title: 'Kopfhörer',
          text: 'Warte, bis die nächsten herauskommen',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Pixel-Verlies',
      body: 'Ein kurzes Abenteuer',
      cta: 'Würfeln',
      seed: 'Zeichne einen Verliesraum als Pixelgrafik.',
      slices: [
        {
          title: 'Das Moostor',
          text: 'Ein Troll will ein Rätsel hören',
        },
        {
          title: 'Die versunkene Halle',
          text: 'Unter dem Wasser summt etwas',
        },
        {
          title: 'Der Papierdrache',
          text: 'Er fürchtet nichts außer Regen',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Paradox-Knacker',
      body: 'Denk, bis es bricht',
      cta: 'Knacken',
      seed: 'Schreib einen kurzen Essay, der ein Paradox auseinandernimmt.',
      slices: [
        {
          title: 'Das Schiff',
          text: 'Jede Planke ist neu. Ist es dasselbe Schiff?',
        },
        {
          title: 'Der Lügner',
          text: '„Ich lüge gerade.“ Stimmt das?',
        },
        {
          title: 'Der Haufen',
          text: 'Welches Korn macht den Sandhaufen?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Cyber-Gegner',
      body: 'Hält immer dagegen',
      cta: 'Streiten',
      seed: 'Nimm die Gegenseite ein und debattiere mit mir, ein Punkt nach dem anderen.',
      slices: [
        {
          title: 'Ananas auf Pizza',
          text: 'Süß gehört zu salzig',
        },
        {
          title: 'Früh aufstehen',
          text: 'Die besten Ideen kommen nach Mitternacht',
        },
        {
          title: 'Bücher aus Papier',
          text: 'Kein Bildschirm riecht so gut',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Einfarbige Icons',
      body: 'Mit weniger mehr sagen',
      cta: 'Zeichnen',
      seed: 'Zeichne ein schlichtes Icon in einer Farbe.',
      slices: [
        {
          title: 'Schlafender Fuchs',
          text: 'Drei Bögen genügen',
        },
        {
          title: 'Leuchtturm',
          text: 'Lass das Licht leer',
        },
        {
          title: 'Papierflieger',
          text: 'Nur die Falten',
        },
      ],
    },
    'time-machine': {
      title: 'Zeitmaschine',
      body: 'Sprich mit einem anderen Jahr',
      cta: 'Reisen',
      seed: 'Spiel einen freundlichen Begleiter aus einer anderen Zeit und beantworte meine Fragen.',
      slices: [
        {
          title: 'Paris, 1900',
          text: 'Ein Bäcker am ersten Tag der Weltausstellung',
        },
        {
          title: 'Das Jahr 2100',
          text: 'Eine Gärtnerin auf dem Dach der Stadt',
        },
        {
          title: 'Altes Ägypten',
          text: 'Ein Schreiber mit Tinte an der Nase',
        },
      ],
    },
    'dream-director': {
      title: 'Traumregie',
      body: 'Ein Traum in vier Einstellungen',
      cta: 'Drehen',
      seed: 'Mach einen kurzen Film in vier Einstellungen.',
      slices: [
        {
          title: 'Der letzte Zug',
          text: 'Leere Sitze, ein roter Ballon',
        },
        {
          title: 'Schnee im Juni',
          text: 'Nur ein Kind schaut hoch',
        },
        {
          title: 'Das Haus steht kopf',
          text: 'Sie gießt Tee an die Decke',
        },
      ],
    },
    'retro-rpg': {
      title: 'Retro-Held',
      body: 'Wer wärst du?',
      cta: 'Wählen',
      seed: 'Zeichne eine Heldenfigur für ein altes Rollenspiel.',
      slices: [
        {
          title: 'Der Kartendieb',
          text: 'Kennt jeden Weg, nur nicht den nach Hause',
        },
        {
          title: 'Die Suppenmagierin',
          text: 'Heilt mit der Kelle',
        },
        {
          title: 'Der stille Ritter',
          text: 'Gewinnt durch Zuhören',
        },
      ],
    },
    zen_breath: {
      title: 'Atempause',
      body: 'Ein, halten, aus',
      cta: 'Atmen',
      seed: 'Schreib einen ruhigen Text zum Mitatmen.',
      slices: [
        {
          title: 'Der Hafen',
          text: 'Stilles Wasser, ein Boot',
        },
        {
          title: 'Der Wald',
          text: 'Licht zwischen den Bäumen',
        },
        {
          title: 'Der erste Schnee',
          text: 'Jedes Geräusch ist weich',
        },
      ],
    },
    cyber_lots: {
      title: 'Glückslose',
      body: 'Schütteln und sehen',
      cta: 'Schütteln',
      seed: 'Schreib ein kurzes, freundliches Horoskop.',
      slices: [
        {
          title: 'Großes Glück',
          text: 'Sag heute Ja zur ersten verrückten Idee',
        },
        {
          title: 'Glück',
          text: 'Ruf die Person an, an die du gerade denkst',
        },
        {
          title: 'Kleines Glück',
          text: 'Nimm den Umweg. Er ist schöner.',
        },
      ],
    },
  },
};
