/*
 * Contains the Italian text for five creative example cards, each with a tag, title, short
 * description and scene prompt, following the English definition's type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * Elisions such as “un’alta” and “un po’” use the curly apostrophe, which is plain text inside
 * single quotes; a straight one would end the string and break the file. The colon in a prompt
 * splits the kind of picture from its content, as in “Una pagina di fumetto” followed by the two
 * friends.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Ritratto',
    title: 'Luce di finestra',
    desc: 'Un volto, una finestra, niente trucchi',
    prompt:
      'Un ritratto accanto a un’alta finestra: luce morbida da sinistra, sfondo scuro liscio, occhi calmi',
  },
  desk: {
    tag: 'Piccolo mondo',
    title: 'Una città sulla scrivania',
    desc: 'Case di carta e una lampada per sole',
    prompt:
      'Una minuscola città di carta su una scrivania di legno: la lampada è il sole e qualcuno torna a casa',
  },
  rain: {
    tag: 'Film',
    title: 'Pioggia, molto piano',
    desc: 'Un ombrello attraversa la strada',
    prompt:
      'Una breve ripresa al rallentatore: pioggia di notte, un ombrello giallo attraversa una strada vuota',
  },
  roof: {
    tag: 'Fumetto',
    title: 'Notte sul tetto',
    desc: 'Due amici e un telescopio',
    prompt:
      'Una pagina di fumetto: due amici sul tetto, di notte, trovano una stella nuova con un vecchio telescopio',
  },
  teapot: {
    tag: 'Natura morta',
    title: 'Una teiera da star',
    desc: 'Cose vecchie nella luce migliore',
    prompt:
      'Una vecchia teiera ammaccata, mostrata come un gioiello: fondo nero, un filo di luce, un po’ di vapore',
  },
};
