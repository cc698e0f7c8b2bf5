/*
 * Delivers the Portuguese wording of six debates, each a question and two short opposing opinions,
 * with type imports that disappear on compilation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Position decides the meaning of a and b. In boss the question offers no pair of options, so a is
 * the yes side, listing what cats would do well, and b is the no side, with plans knocked off the
 * table.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: 'Janela ou corredor?',
    a: 'Voar sem olhar as nuvens não tem graça.',
    b: 'Liberdade é não pular por cima de ninguém.',
  },
  story: {
    question: 'O livro ou o filme?',
    a: 'Na minha cabeça, o elenco é sempre perfeito.',
    b: 'Duas horas, pipoca e todo mundo chorando junto.',
  },
  hours: {
    question: 'Acordar cedo ou virar a noite?',
    a: 'As melhores ideias vêm antes de todos acordarem.',
    b: 'O mundo só fica quieto depois da meia-noite.',
  },
  journey: {
    question: 'Visitar o passado ou o futuro?',
    a: 'Quero ouvir minha avó rir aos vinte anos.',
    b: 'Quero saber como tudo isso termina.',
  },
  boss: {
    question: 'Gatos seriam bons chefes?',
    a: 'Metas claras, pausas longas, zero conversa fiada.',
    b: 'Eles derrubariam cada plano da mesa.',
  },
  trip: {
    question: 'Planejar a viagem ou só ir?',
    a: 'Metade da alegria é esperar por ela.',
    b: 'Os melhores lugares nunca estão na lista.',
  },
};
