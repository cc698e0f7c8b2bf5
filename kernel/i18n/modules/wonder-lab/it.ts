/*
 * Holds the Italian texts of the game lab in a single nested literal that is complete as soon as
 * the module is evaluated. Section-level strings come first, then `items`, where an entry combines
 * a title, a one-line body, a button-like `cta`, a longer `seed` request and three title-and-text
 * slices. Control never passes through here: a consumer imports `wonderLab` and reads properties
 * from it. The link to English is made through `typeof` in a type position, which is why a
 * type-only import is enough and no English string is pulled in at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Apostrophes in the wording are the typographic ’ and not the straight quote, which would end
 * these single-quoted literals: 'Di’ la prima parola' parses as one string, whereas a straight
 * mark after 'Di' would close it early. An edit that brings in a straight apostrophe must escape
 * it or change the delimiters. `cta` and `seed` both use the informal imperative but differ in
 * role: for 'price-agent' the first is the single word 'Cerca', while the second is a full
 * sentence in the user's own voice, 'Aiutami a trovare un prezzo giusto, passo dopo passo.', and
 * has to make sense without the title beside it.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: 'Laboratorio giochi',
  sub: 'Piccole cose da provare quando hai un minuto',
  hot: 'TOP',
  relax: 'RELAX',
  items: {
    'cat-battle': {
      title: 'Carte dei gatti',
      body: 'Fai mutare il tuo finché comanda',
      cta: 'Gioca',
      seed: 'Disegna una carta da collezione di un gatto eroe.',
      slices: [
        {
          title: 'Capitan Baffo',
          text: 'Dorme in ogni battaglia e vince lo stesso',
        },
        {
          title: 'Zampa Laser',
          text: 'Insegue il suo puntino rosso',
        },
        {
          title: 'Barone Batuffolo',
          text: 'Riempie di peli i nemici',
        },
      ],
    },
    'wooden-fish': {
      title: 'Pesce di legno',
      body: 'Batti, respira, lascia andare',
      cta: 'Batti',
      seed: 'Componi un loop tranquillo con un pesce di legno.',
      slices: [
        {
          title: 'Un pensiero in meno',
          text: 'Un colpo per ciò che può aspettare',
        },
        {
          title: 'Un minuto di quiete',
          text: 'Niente da fare, nessuno da essere',
        },
        {
          title: 'Un piccolo grazie',
          text: 'Un colpo per chi oggi è stato gentile',
        },
      ],
    },
    'dream-parser': {
      title: 'Lettore di sogni',
      body: 'Che cosa diceva quel sogno?',
      cta: 'Leggi',
      seed: 'Disegna un breve fumetto su un sogno.',
      slices: [
        {
          title: 'Volare',
          text: 'Qualcosa pesa meno di prima',
        },
        {
          title: 'Una scala infinita',
          text: 'Vuoi arrivare prima del possibile',
        },
        {
          title: 'Una chiave persa',
          text: 'Sai la risposta, ma non ti fidi ancora',
        },
      ],
    },
    'meteor-shower': {
      title: 'Stelle cadenti',
      body: 'Esprimi un desiderio',
      cta: 'Guarda',
      seed: 'Crea un breve video di una notte di stelle cadenti.',
      slices: [
        {
          title: 'La prima',
          text: 'Desidera qualcosa che puoi iniziare domani',
        },
        {
          title: 'Due insieme',
          text: 'Un desiderio per te, uno per qualcun altro',
        },
        {
          title: 'Quella lenta',
          text: 'Prenditi tempo. Aspetta.',
        },
      ],
    },
    'cyber-tarot': {
      title: 'Tarocchi',
      body: 'Una carta per oggi',
      cta: 'Pesca',
      seed: 'Scrivi una breve lettura di una carta dei tarocchi.',
      slices: [
        {
          title: 'La Lampada',
          text: 'A qualcuno serve ciò che sai già',
        },
        {
          title: 'Il Ponte',
          text: 'Di’ la prima parola',
        },
        {
          title: 'Il Giardino',
          text: 'Cresce quando smetti di tirare',
        },
      ],
    },
    'food-scan': {
      title: 'Scanner del cibo',
      body: 'Assaggia un piatto con gli occhi',
      cta: 'Assaggia',
      seed: 'Scrivi la scheda di ricetta di un piatto.',
      slices: [
        {
          title: 'Zuppa di pomodoro',
          text: 'Sole, fumo, un po’ di miele',
        },
        {
          title: 'Melanzana al miso',
          text: 'Sale, caramello, terra calda',
        },
        {
          title: 'Torta al limone',
          text: 'Aspra, soffice, burrosa',
        },
      ],
    },
    'price-agent': {
      title: 'Trovaprezzi',
      body: 'Impara a riconoscere un buon affare',
      cta: 'Cerca',
      seed: 'Aiutami a trovare un prezzo giusto, passo dopo passo.',
      slices: [
        {
          title: 'Scarpe da corsa',
          text: 'Il modello dell’anno scorso spesso costa meno',
        },
        {
          title: 'Una bici usata',
          text: 'Chiedi l’ultima riparazione',
        },
        {
          title: 'Cuffie',
          text: 'Aspetta che escano le prossime',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'Dungeon in pixel',
      body: 'Una breve avventura',
      cta: 'Tira il dado',
      seed: 'Disegna una stanza di un dungeon in pixel art.',
      slices: [
        {
          title: 'La Porta di muschio',
          text: 'Un troll vuole sentire un indovinello',
        },
        {
          title: 'La Sala sommersa',
          text: 'Qualcosa ronza sott’acqua',
        },
        {
          title: 'Il Drago di carta',
          text: 'Teme solo la pioggia',
        },
      ],
    },
    'paradox-crusher': {
      title: 'Spezzaparadossi',
      body: 'Pensa finché si spezza',
      cta: 'Spezzalo',
      seed: 'Scrivi un breve saggio che smonta un paradosso.',
      slices: [
        {
          title: 'La nave',
          text: 'Ogni asse è nuova. È la stessa nave?',
        },
        {
          title: 'Il bugiardo',
          text: '“Adesso sto mentendo.” È vero?',
        },
        {
          title: 'Il mucchio',
          text: 'Quale granello fa un mucchio di sabbia?',
        },
      ],
    },
    'cyber-debater': {
      title: 'Cyber dibattito',
      body: 'Sta sempre dall’altra parte',
      cta: 'Discuti',
      seed: 'Mettiti dall’altra parte e discuti con me, un punto alla volta.',
      slices: [
        {
          title: 'Ananas sulla pizza',
          text: 'Il dolce sta bene col salato',
        },
        {
          title: 'Alzarsi presto',
          text: 'Le idee migliori vengono dopo mezzanotte',
        },
        {
          title: 'Libri di carta',
          text: 'Nessuno schermo profuma così',
        },
      ],
    },
    'monochrome-svg': {
      title: 'Icone a un colore',
      body: 'Di’ di più con meno',
      cta: 'Disegna',
      seed: 'Disegna un’icona semplice di un solo colore.',
      slices: [
        {
          title: 'Una volpe che dorme',
          text: 'Bastano tre curve',
        },
        {
          title: 'Un faro',
          text: 'Lascia vuota la luce',
        },
        {
          title: 'Un aereo di carta',
          text: 'Solo le pieghe',
        },
      ],
    },
    'time-machine': {
      title: 'Macchina del tempo',
      body: 'Parla con un altro anno',
      cta: 'Parti',
      seed: 'Fai la guida gentile di un’altra epoca e rispondi alle mie domande.',
      slices: [
        {
          title: 'Parigi, 1900',
          text: 'Un fornaio il primo giorno dell’Expo',
        },
        {
          title: 'L’anno 2100',
          text: 'Una giardiniera sul tetto della città',
        },
        {
          title: 'Antico Egitto',
          text: 'Uno scriba con l’inchiostro sul naso',
        },
      ],
    },
    'dream-director': {
      title: 'Regista di sogni',
      body: 'Un sogno in quattro inquadrature',
      cta: 'Gira',
      seed: 'Crea un breve video in quattro inquadrature.',
      slices: [
        {
          title: 'L’ultimo treno',
          text: 'Posti vuoti, un palloncino rosso',
        },
        {
          title: 'Neve a giugno',
          text: 'Solo un bambino guarda su',
        },
        {
          title: 'La casa sottosopra',
          text: 'Versa il tè sul soffitto',
        },
      ],
    },
    'retro-rpg': {
      title: 'Eroe retrò',
      body: 'Chi saresti?',
      cta: 'Scegli',
      seed: 'Disegna un eroe per un vecchio gioco di ruolo.',
      slices: [
        {
          title: 'Il Ladro di mappe',
          text: 'Sa ogni strada tranne quella di casa',
        },
        {
          title: 'La Maga della zuppa',
          text: 'Cura con il mestolo',
        },
        {
          title: 'Il Cavaliere silenzioso',
          text: 'Vince ascoltando',
        },
      ],
    },
    zen_breath: {
      title: 'Respiro',
      body: 'Inspira, trattieni, espira',
      cta: 'Respira',
      seed: 'Scrivi un testo calmo su cui respirare.',
      slices: [
        {
          title: 'Il porto',
          text: 'Acqua ferma, una barca',
        },
        {
          title: 'Il bosco',
          text: 'Luce tra gli alberi',
        },
        {
          title: 'La prima neve',
          text: 'Ogni suono è morbido',
        },
      ],
    },
    cyber_lots: {
      title: 'Bastoncini della fortuna',
      body: 'Scuoti e guarda',
      cta: 'Scuoti',
      seed: 'Scrivi un oroscopo breve e gentile.',
      slices: [
        {
          title: 'Grande fortuna',
          text: 'Di’ di sì alla prima idea strana di oggi',
        },
        {
          title: 'Fortuna',
          text: 'Chiama la persona a cui hai appena pensato',
        },
        {
          title: 'Piccola fortuna',
          text: 'Fai la strada lunga. È più bella.',
        },
      ],
    },
  },
};
