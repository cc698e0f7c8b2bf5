/*
 * Spanish wording for short plans, one group per type of work with its steps in order. Creative
 * groups end by taking the plan back to the chat, while research ends by checking that the results
 * suffice.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps are infinitives such as Anotar and Crear, so a new one should match that form. There is no
 * s3 under analysis, writing or coding; a reader of this table has to handle both two and three
 * steps.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Anotar el estilo y la estructura',
    s2: 'Crear la música',
    s3: 'Llevar el plan de vuelta al chat',
  },
  visual: {
    s1: 'Anotar el tema, el estilo y el encuadre',
    s2: 'Crear la imagen',
    s3: 'Llevar el plan de vuelta al chat',
  },
  video: {
    s1: 'Anotar la duración, los planos y la narración',
    s2: 'Crear el vídeo',
    s3: 'Llevar el plan de vuelta al chat',
  },
  app: {
    s1: 'Anotar el objetivo de la app y tres funciones',
    s2: 'Abrir una app del Centro de apps',
    s3: 'Decidir si seguir creando esta app',
  },
  research: {
    s1: 'Anotar las preguntas y lo que hay que comprobar',
    s2: 'Investigar en el chat',
    s3: 'Comprobar que los resultados bastan',
  },
  analysis: {
    s1: 'Anotar el enfoque del análisis',
    s2: 'Hacer el análisis en el chat',
  },
  writing: {
    s1: 'Anotar el formato y el público',
    s2: 'Redactar el borrador en el chat',
  },
  coding: {
    s1: 'Anotar los requisitos técnicos',
    s2: 'Escribir el plan o el código en el chat',
  },
  general: {
    s1: 'Anotar el objetivo y sus límites',
    s2: 'Buscar el camino en el chat',
    s3: 'Confirmar antes de pagar o actuar en otra app',
  },
};
