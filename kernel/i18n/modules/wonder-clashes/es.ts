/*
 * Carries the Spanish wording of six debates, each a question followed by one argument per side.
 * The type imports are erased, so the compiled module is just the object.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_CLASHES_TEXTS } from './en';

/**
 * Answers follow the order of the question: in hours, a is the voice of getting up early and b
 * that of staying up late. Questions need both the opening and the closing mark.
 */
export const wonderClashes: TextsOf<typeof WONDER_CLASHES_TEXTS> = {
  seat: {
    question: '¿Ventanilla o pasillo?',
    a: 'Volar sin mirar las nubes no tiene gracia.',
    b: 'Libertad es no saltar por encima de nadie.',
  },
  story: {
    question: '¿El libro o la película?',
    a: 'En mi cabeza el reparto siempre es perfecto.',
    b: 'Dos horas, palomitas y todos llorando juntos.',
  },
  hours: {
    question: '¿Madrugar o trasnochar?',
    a: 'Las mejores ideas llegan antes de que despierten.',
    b: 'El mundo solo se calla después de medianoche.',
  },
  journey: {
    question: '¿Visitar el pasado o el futuro?',
    a: 'Quiero oír reír a mi abuela con veinte años.',
    b: 'Quiero saber cómo acaba todo esto.',
  },
  boss: {
    question: '¿Serían los gatos buenos jefes?',
    a: 'Metas claras, pausas largas, nada de charla.',
    b: 'Tirarían cada plan de la mesa.',
  },
  trip: {
    question: '¿Planear el viaje o irse sin más?',
    a: 'La mitad de la alegría es la espera.',
    b: 'Los mejores sitios nunca están en la lista.',
  },
};
