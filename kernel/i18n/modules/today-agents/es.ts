/*
 * Spanish texts for progress counts, helper names and roles, a request about one task, and
 * suggested steps by kind of task. They are typed from the English texts through a type-only
 * import. The steps address the reader informally, as in "Reúne" and "Elige".
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * With `done` 2 and `all` 5, the progress text reads "2 de 5 terminadas"; the feminine plural
 * agrees with "tareas". `stepTovraneActive` sets the number after the label, so a count of 3 gives
 * "Planificadas: 3". `footer` and `pendingTag` both use "pendiente", which lets the request point
 * at steps by their tag.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{done} de {all} terminadas',
    tasksMeta: '{done} de {all} terminadas',
    stepTasks: 'Tareas',
    stepTovraneActive: 'Planificadas: {count}',
    stepAgentAnalysis: 'Planifica una tarea',
    stepSecondBrain: 'Escribe un informe',
  },
  team: {
    visual: {
      name: 'Ilustrador',
      role: 'Convierte ideas en imágenes',
    },
    aesthetic: {
      name: 'Asesor de diseño',
      role: 'Cuida la forma y el estilo',
    },
    dev: {
      name: 'Creador de apps',
      role: 'Convierte planes en apps',
    },
    writer: {
      name: 'Redactor',
      role: 'Encuentra las palabras justas',
    },
    analyst: {
      name: 'Investigador',
      role: 'Compara, comprueba y resume',
    },
    general: {
      name: 'Organizador',
      role: 'Hace que todo avance',
    },
  },
  seed: {
    header: 'Ayúdame a terminar esta tarea.',
    taskName: 'Tarea: {title}',
    taskDetail: 'Detalles: {body}',
    assignedAgent: 'Agente: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'Empieza por el primer paso pendiente y pregúntame lo que necesites.',
    doneTag: 'hecho',
    pendingTag: 'pendiente',
    noSteps: 'Aún no hay plan. Propón primero algunos pasos.',
  },
  steps: {
    visual: [
      'Reúne tres imágenes que te gusten',
      'Elige colores y formato',
      'Haz un borrador en «Crear»',
    ],
    aesthetic: ['Mira dos buenos ejemplos', 'Anota por qué funcionan', 'Pruébalo en tu diseño'],
    collaboration: [
      'Anota quién participa',
      'Acuerda las fechas',
      'Envía a todos un breve resumen',
    ],
    reads: ['Elige el capítulo', 'Lee sin el teléfono', 'Anota tres ideas'],
    coding: [
      'Escribe qué debe hacer',
      'Haz la versión más pequeña',
      'Pruébala y corrige los fallos',
    ],
    general: [
      'Escribe qué necesita «{title}»',
      'Empieza por lo más pequeño',
      'Revisa lo que falta',
    ],
  },
};
