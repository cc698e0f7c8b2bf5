/*
 * Exports the Portuguese wording for fourteen suggestions as one object literal. Three brief
 * fields present an idea, and the prompt field restates it with the details a generator needs, so
 * the two parts are read separately but must tell the same story. The English ALMANAC_TEXTS
 * determines the structure through TextsOf, and this table contributes the translated values.
 * Because the imports are limited to types, the compiled module consists of this data alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * The vocabulary is Brazilian (ônibus, trem, pôster), and prompts use the você imperative (Crie,
 * Desenhe, Faça), so new strings should match both. Some requirements exist only in a prompt and
 * are lost if it is trimmed to the length of its body: the fixed viewpoint in fold, the 160 beats
 * per minute in frequency and the absence of text in prototype. The stranger prompt speaks in the
 * first person (à minha frente), meaning the person making the request. Counts such as dez
 * coisinhas in roam occur in both body and prompt.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Foco',
    title: 'Um timer que respira',
    body: '25 minutos de trabalho e uma pausa para respirar',
    prompt:
      'Crie um timer de foco: 25 minutos de trabalho, 5 de pausa e um círculo que cresce e diminui como uma respiração lenta.',
  },
  prototype: {
    kicker: 'Pôster',
    title: 'Uma cidade calma à noite',
    body: 'Uma janela acesa, azul suave, muito céu',
    prompt:
      'Desenhe um pôster de uma cidade calma à noite: uma janela acesa, tons suaves de azul, muito céu vazio e nenhum texto.',
  },
  split: {
    kicker: 'Amigos',
    title: 'Quem deve quanto a quem?',
    body: 'Anote os gastos e pronto',
    prompt:
      'Crie um pequeno app para dividir gastos entre amigos: você digita nomes e valores, e ele mostra quem paga quem com o mínimo de pagamentos.',
  },
  overture: {
    kicker: 'Manhã',
    title: 'Música para acordar',
    body: 'Começa suave, termina luminosa',
    prompt:
      'Componha uma peça de um minuto para acordar: piano e cordas suaves, calma no começo e luminosa no fim.',
  },
  street: {
    kicker: 'Quadrinhos',
    title: 'O gato da mercearia',
    body: 'Quatro quadros e uma surpresa',
    prompt:
      'Desenhe uma tirinha de quatro quadros sobre um gato que cuida da mercearia da esquina. O último traz uma surpresa.',
  },
  frequency: {
    kicker: 'Corrida',
    title: 'Uma batida para o último km',
    body: 'Rápida, constante, sem voz',
    prompt:
      'Componha uma batida para correr: 160 batidas por minuto, bateria constante, baixo quente e sem voz.',
  },
  manual: {
    kicker: 'Manual',
    title: 'Manual do domingo de chuva',
    body: 'Sete passos para um bom dia em casa',
    prompt: 'Escreva um manual divertido para um domingo de chuva em casa, em sete passos curtos.',
  },
  silent: {
    kicker: 'Curta',
    title: 'Um filme sem palavras',
    body: 'Dois estranhos, um guarda-chuva',
    prompt:
      'Faça um curta mudo: dois estranhos dividem um guarda-chuva na chuva. Luz quente, câmera lenta.',
  },
  parallel: {
    kicker: 'E se…',
    title: 'O outro trem',
    body: 'Uma pequena escolha, outra vida',
    prompt:
      'Escreva um conto curto sobre a vida que eu teria se tivesse pegado o outro trem naquele dia.',
  },
  echo: {
    kicker: 'Notícias',
    title: 'A semana em cinco linhas',
    body: 'As novidades, em palavras simples',
    prompt:
      'Resuma em cinco frases simples as novidades de tecnologia desta semana e por que elas importam.',
  },
  stranger: {
    kicker: 'Uma carta',
    title: 'Carta para alguém desconhecido',
    body: 'Palavras gentis para alguém no ônibus',
    prompt:
      'Escreva uma carta curta e gentil para a pessoa desconhecida sentada à minha frente no ônibus.',
  },
  fold: {
    kicker: 'Estações',
    title: 'Um ano em dez segundos',
    body: 'Uma árvore, quatro estações',
    prompt:
      'Faça um vídeo de dez segundos de uma árvore nas quatro estações, sempre vista do mesmo lugar.',
  },
  roam: {
    kicker: 'Ao ar livre',
    title: 'Um passeio com missão',
    body: 'Dez coisinhas para procurar',
    prompt: 'Escreva uma lista de dez coisinhas para procurar em um passeio por qualquer cidade.',
  },
  galaxy: {
    kicker: 'Céu noturno',
    title: 'Nomes para novas estrelas',
    body: 'Doze nomes, doze histórias',
    prompt: 'Invente nomes para doze novas estrelas e conte em uma linha de onde veio cada um.',
  },
};
