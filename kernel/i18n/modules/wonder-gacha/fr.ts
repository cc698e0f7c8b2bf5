/*
 * French texts for eight app ideas, each with a title, a teaser and a request to build the app. It
 * is constant data typed against the English texts, and its strings carry French spacing as
 * escapes so that it stays visible in the source.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Le jardin des bonnes nouvelles',
    desc: 'Chaque bonne chose devient une fleur',
    prompt:
      'Crée une petite app web\u00a0: je note une bonne chose par jour, et elle pousse en fleur dans un jardin.',
  },
  dinner: {
    title: 'Les dés du dîner',
    desc: 'Plus jamais «\u00a0On mange quoi\u00a0?\u00a0»',
    prompt:
      'Crée une petite app web avec trois dés\u00a0: plat, accompagnement, épice. Un appui choisit le dîner.',
  },
  tea: {
    title: 'Un minuteur à thé poli',
    desc: 'Il fredonne au lieu de sonner',
    prompt: 'Crée un minuteur pour cinq sortes de thé qui finit par une douce mélodie.',
  },
  stars: {
    title: 'Vos constellations',
    desc: 'Reliez les étoiles, nommez-les',
    prompt:
      'Crée une petite app web avec un ciel de nuit\u00a0: je relie des étoiles, je nomme la figure, et elle reste.',
  },
  plants: {
    title: 'Traducteur de plantes',
    desc: 'Votre fougère a quelque chose à dire',
    prompt:
      'Crée une petite app web pour mes plantes\u00a0: chacune me dit avec ses mots quand elle veut de l’eau.',
  },
  excuses: {
    title: 'Excuses polies',
    desc: 'Inoffensives, absurdes, bien élevées',
    prompt:
      'Crée une petite app web qui invente à chaque appui une excuse inoffensive, absurde et polie.',
  },
  piano: {
    title: 'Piano de pluie',
    desc: 'Chaque goutte est une note',
    prompt:
      'Crée une petite app web où tombent des gouttes\u00a0: chacune que je touche joue une note.',
  },
  stones: {
    title: 'Cailloux de poche',
    desc: 'Triez vos soucis par poids',
    prompt:
      'Crée une petite app web\u00a0: j’écris mes soucis sur des cailloux, je les trie par poids et j’en laisse partir un.',
  },
};
