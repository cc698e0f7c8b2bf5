/*
 * Portuguese texts for eight app ideas, each with a title, a teaser and a request to build the
 * app. The object is typed against the English texts, so a change of structure starts there and is
 * then carried over here by hand.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_GACHA_TEXTS } from './en';

/**
 * The wording is Brazilian, as samambaia for fern shows, so keep new text in that variety. Prompts
 * open with Crie and continue in the first person (anoto, escrevo), since they are the reader's
 * request; teasers address the reader with sua. The numbers inside the prompts, três dados and
 * cinco tipos de chá, match the other languages and no type guards them.
 */
export const wonderGacha: TextsOf<typeof WONDER_GACHA_TEXTS> = {
  garden: {
    title: 'Jardim de boas notícias',
    desc: 'Cada coisa boa vira uma flor',
    prompt:
      'Crie um pequeno app web: anoto uma coisa boa por dia e ela cresce como flor em um jardim.',
  },
  dinner: {
    title: 'Dados do jantar',
    desc: 'Nunca mais “O que vamos comer?”',
    prompt:
      'Crie um pequeno app web com três dados: prato, acompanhamento e tempero. Um toque decide o jantar.',
  },
  tea: {
    title: 'Um timer de chá educado',
    desc: 'Cantarola em vez de apitar',
    prompt: 'Crie um timer para cinco tipos de chá que termine com uma melodia suave.',
  },
  stars: {
    title: 'Suas constelações',
    desc: 'Ligue estrelas e dê nomes',
    prompt:
      'Crie um pequeno app web com um céu noturno: ligo estrelas, dou nome à figura e ela fica.',
  },
  plants: {
    title: 'Tradutor de plantas',
    desc: 'Sua samambaia tem algo a dizer',
    prompt:
      'Crie um pequeno app web para minhas plantas: cada uma me diz com suas palavras quando quer água.',
  },
  excuses: {
    title: 'Desculpas educadas',
    desc: 'Inofensivas, absurdas, gentis',
    prompt:
      'Crie um pequeno app web que invente a cada toque uma desculpa inofensiva, absurda e educada.',
  },
  piano: {
    title: 'Piano de chuva',
    desc: 'Cada gota é uma nota',
    prompt: 'Crie um pequeno app web em que gotas caem e cada uma que eu toco soa como uma nota.',
  },
  stones: {
    title: 'Pedras de bolso',
    desc: 'Organize as preocupações por peso',
    prompt:
      'Crie um pequeno app web: escrevo preocupações em pedras, organizo por peso e solto uma.',
  },
};
