/*
 * Supplies the Portuguese wonder picks, typed from the English texts so that the same key reaches
 * the same idea in either language.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Both voices use the "você" forms: the body says "você sempre diz", and the prompt commands with
 * "Faça", "Pegue", "Abra". Only the owner changes, from "sua" and "Seu" for the reader to "minhas"
 * and "eu" inside the prompts.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: 'Seleção',
  signature: {
    title: 'Uma assinatura sonora',
    body: 'Dois segundos que abrem cada criação sua',
    prompt:
      'Faça uma assinatura sonora de dois segundos para minhas criações: um motivo, um respiro, discreta e fácil de reconhecer.',
  },
  threeframe: {
    title: 'Seu bordão em três quadros',
    body: 'O que você sempre diz já é uma história',
    prompt:
      'Pegue uma frase que eu sempre digo e desenhe em três quadros: antes de dizer, o momento exato e o silêncio depois.',
  },
  dossier: {
    title: 'Um dossiê para uma grande pergunta',
    body: 'Uma linha quando ela voltar, sem pressa de concluir',
    prompt:
      'Abra um dossiê sobre uma pergunta que sempre volta: a pergunta, três certezas, duas dúvidas e a conclusão em branco.',
  },
  collision: {
    title: 'Regência de orquestra × consenso distribuído',
    body: 'Tolerância a falhas bizantinas em movimentos polifônicos',
    prompt: 'Escreva um ensaio que aplique a regência de orquestra às redes distribuídas.',
  },
};
