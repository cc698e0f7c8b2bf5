/*
 * Holds the Portuguese wording for choosing a moment, then a mood and a shape, and ending with a
 * plan to launch. Labels and hints are short display texts, whereas scene, brief, line and noun
 * are sentence pieces that the prompt template joins. Its structure follows the English texts
 * through the type annotation, so group and entry keys stay in English and only the values are
 * translated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Nouns bring their own article and start in lower case because they land in mid-sentence after
 * "Faça", so a label such as "Um protótipo" can differ from its noun "um protótipo de app". Scenes
 * also bring their article, which works because "para" does not contract with it. Deepdive, bright
 * and coding give "Faça um protótipo de app para uma pergunta que não me larga: luminoso e ágil,
 * um pouco de absurdo é bem-vindo. Começa simples e termina onde ninguém espera."
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Cápsulas para cada momento',
  sub: 'Escolha um momento: dois toques e há um plano',
  flowSub: 'Dois toques para o tom, e vamos',
  stepMood: 'Clima',
  stepShape: 'Forma',
  stepReady: 'Pronto',
  moodTitle: 'Qual clima?',
  shapeTitle: 'Qual forma?',
  readyTitle: 'Seu plano está pronto',
  launch: 'Vamos lá',
  back: 'Voltar',
  restart: 'Escolher de novo',
  prompt: 'Faça {noun} para {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Hora de estudo',
      hint: 'Foco que não enche',
      scene: 'uma hora de estudo',
      brief: 'Ajuda a continuar e nunca pede atenção.',
    },
    commute: {
      label: 'No caminho',
      hint: 'Dez paradas, uma ideia',
      scene: 'um trajeto até o trabalho',
      brief: 'Cabe em dez minutos e em uma mão.',
    },
    gift: {
      label: 'Um presentinho',
      hint: 'Para alguém de quem você gosta',
      scene: 'o aniversário de um amigo',
      brief: 'Diz uma coisa verdadeira sobre nós dois.',
    },
    kickoff: {
      label: 'Pontapé inicial',
      hint: 'Uma equipe dá a largada',
      scene: 'o primeiro dia de um projeto',
      brief: 'Depois todos sabem por que vale a pena.',
    },
    postcard: {
      label: 'Cartão-postal',
      hint: 'De onde você está',
      scene: 'uma amiga distante',
      brief: 'Traz um lugar, um cheiro e uma surpresa.',
    },
    deepdive: {
      label: 'A fundo',
      hint: 'Uma pergunta, até o fundo',
      scene: 'uma pergunta que não me larga',
      brief: 'Começa simples e termina onde ninguém espera.',
    },
  },
  moods: {
    tender: {
      label: 'Terno',
      hint: 'Detalhe antes do veredito',
      line: 'uma voz terna, detalhe antes do veredito, frases curtas permitidas',
    },
    cool: {
      label: 'Frio e claro',
      hint: 'Sem adjetivos',
      line: 'contido e estruturado, sem adjetivos sobrando',
    },
    bright: {
      label: 'Luminoso',
      hint: 'Um pouco de absurdo vale',
      line: 'luminoso e ágil, um pouco de absurdo é bem-vindo',
    },
  },
  shapes: {
    visual: {
      label: 'Uma arte',
      hint: 'O que se vê',
      noun: 'uma arte',
    },
    music: {
      label: 'Uma música',
      hint: 'A versão que se ouve',
      noun: 'uma música',
    },
    manga: {
      label: 'Um storyboard',
      hint: 'A versão que se olha',
      noun: 'um storyboard',
    },
    video: {
      label: 'Um curta',
      hint: 'A versão que se move',
      noun: 'um curta',
    },
    notes: {
      label: 'Um texto',
      hint: 'A versão que se termina',
      noun: 'um texto',
    },
    coding: {
      label: 'Um protótipo',
      hint: 'A versão que se abre',
      noun: 'um protótipo de app',
    },
    assistant: {
      label: 'Um briefing',
      hint: 'A versão que se reutiliza',
      noun: 'um briefing',
    },
  },
};
