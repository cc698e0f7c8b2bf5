/*
 * Italian texts for eight app ideas, each with a title, a teaser and a request to build the app.
 * The object has no logic of its own; its keys follow the English texts through a type, and only
 * the values are Italian.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * Titles and teasers address the reader as tu (La tua felce), and prompts open with Crea and go on
 * in the first person (annoto, scrivo), as the reader's own request. The dinner teaser quotes with
 * curly marks, which leave the single-quoted string intact. Some teasers are freer than a literal
 * translation: stones speaks of pensieri, thoughts, in both teaser and prompt, so change the two
 * together.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Giardino di buone notizie',
    desc: 'Ogni cosa bella diventa un fiore',
    prompt:
      'Crea una piccola app web: annoto una cosa bella al giorno e cresce come fiore in un giardino.',
  },
  dinner: {
    title: 'Dadi della cena',
    desc: 'Mai più “Che si mangia?”',
    prompt:
      'Crea una piccola app web con tre dadi: piatto, contorno e spezia. Un tocco decide la cena.',
  },
  tea: {
    title: 'Un timer del tè educato',
    desc: 'Canticchia invece di suonare',
    prompt: 'Crea un timer per cinque tipi di tè che finisce con una dolce melodia.',
  },
  stars: {
    title: 'Le tue costellazioni',
    desc: 'Unisci le stelle e dai loro un nome',
    prompt:
      'Crea una piccola app web con un cielo notturno: unisco le stelle, do un nome alla figura e lei resta.',
  },
  plants: {
    title: 'Traduttore di piante',
    desc: 'La tua felce ha qualcosa da dire',
    prompt:
      'Crea una piccola app web per le mie piante: ognuna mi dice a parole sue quando vuole acqua.',
  },
  excuses: {
    title: 'Scuse cortesi',
    desc: 'Innocue, assurde, educate',
    prompt:
      'Crea una piccola app web che a ogni tocco inventa una scusa innocua, assurda e cortese.',
  },
  piano: {
    title: 'Piano di pioggia',
    desc: 'Ogni goccia è una nota',
    prompt: 'Crea una piccola app web in cui cadono gocce e ognuna che tocco suona una nota.',
  },
  stones: {
    title: 'Sassi in tasca',
    desc: 'Ordina i pensieri per peso',
    prompt:
      'Crea una piccola app web: scrivo i pensieri su sassi, li ordino per peso e ne lascio andare uno.',
  },
};
