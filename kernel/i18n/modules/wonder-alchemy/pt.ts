/*
 * Holds the Portuguese text for five creative example cards, each joining short labels to a
 * complete scene prompt, typed from the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_ALCHEMY_TEXTS } from './en';

/**
 * The desk card calls its lamp “lâmpada” in desc and “luminária” in prompt, yet both describe the
 * same object standing in for the sun. An edit to that idea has to touch both strings, as they are
 * independent literals and neither is built from the other.
 */
export const wonderAlchemy: TextsOf<typeof WONDER_ALCHEMY_TEXTS> = {
  window: {
    tag: 'Retrato',
    title: 'Luz de janela',
    desc: 'Um rosto, uma janela, sem truques',
    prompt:
      'Um retrato ao lado de uma janela alta: luz suave da esquerda, fundo escuro liso, olhar calmo',
  },
  desk: {
    tag: 'Mundinho',
    title: 'Uma cidade na mesa',
    desc: 'Casas de papel e uma lâmpada de sol',
    prompt:
      'Uma cidade minúscula de papel numa mesa de madeira: a luminária é o sol, e alguém volta para casa',
  },
  rain: {
    tag: 'Filme',
    title: 'Chuva, bem devagar',
    desc: 'Um guarda-chuva atravessa a rua',
    prompt:
      'Um plano curto em câmera lenta: chuva à noite, um guarda-chuva amarelo atravessa uma rua vazia',
  },
  roof: {
    tag: 'HQ',
    title: 'Noite no telhado',
    desc: 'Dois amigos e um telescópio',
    prompt:
      'Uma página de quadrinhos: dois amigos no telhado, à noite, acham uma estrela nova com um telescópio velho',
  },
  teapot: {
    tag: 'Natureza-morta',
    title: 'Um bule estrela',
    desc: 'Coisas velhas na melhor luz',
    prompt:
      'Um bule velho e amassado, mostrado como uma joia: fundo preto, um fio de luz, um pouco de vapor',
  },
};
