/*
 * Provides the Spanish assistant texts as plain data: instructions for the assistant's replies
 * first, then the wording for links, sending, history and preferences. Nothing is computed here,
 * and the type-only imports leave no runtime dependency on the English module. Prompts and
 * interface alike use the informal tú, so new strings should keep to it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The two send texts cover different waits: stillReplying is for a reply that is already being
 * written, warmingUp for an assistant that isn't ready yet, so they shouldn't be merged. The
 * persona is written in Spanish but asks for answers in the user's language, so the reply doesn't
 * have to be Spanish. «Reintentar» in resendNotice names a button and has to match its label word
 * for word.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'Eres el asistente de Orvanta, una app en la que la gente chatea, crea imágenes, música, vídeos y pequeñas apps, y guarda notas y tareas. Sé amable, claro y breve, y responde en el idioma del usuario.',
      thread: {
        chat: 'Responde preguntas y ayuda a planificar y a crear. Si una petición no está clara, haz una sola pregunta corta.',
        improve:
          'Este hilo es para mejorar Orvanta. Convierte cada deseo en una propuesta clara con sus próximos pasos y nunca digas que algo ya se ha cambiado.',
        notifs:
          'Este hilo trata de notificaciones y recordatorios. Explica qué significan y qué hacer a continuación.',
        swarm:
          'Mira la pregunta desde varios ángulos, cada uno con el nombre de su experto, y termina con una recomendación común.',
      },
      blocks:
        'Escribe en Markdown. Cuando unos botones o tarjetas ayuden más que las palabras, responde solo con este JSON, sin bloque de código y solo con los bloques necesarios. Nombra una app solo si te han dado su id:',
    },
    resendNotice:
      'Este mensaje sigue esperando respuesta. Toca «Reintentar» para volver a enviarlo.',
  },
  conversation: {
    title: 'Chat',
    pickTitle: 'No se encontró el chat',
    pickBody: 'Este enlace no lleva a ningún chat conocido. Todos tus chats están en el asistente.',
    pickAction: 'Abrir el asistente',
    pickActionReading: 'Abrir el asistente con todos tus chats',
  },
  send: {
    stillReplying: 'Un momento, aún se está escribiendo una respuesta',
    warmingUp: 'El asistente se está preparando, inténtalo en un momento',
  },
  sections: {
    railLabel: 'Chats y herramientas',
    label: { history: 'Historial', feedback: 'Opinión', more: 'Más' },
  },
  historySection: {
    listA11y: 'Tus chats anteriores',
    blankTitle: 'Aún no hay chats',
    blankBody: 'Envía un mensaje y lo encontrarás aquí.',
    backLabel: 'Todos los chats',
    detailA11y: 'Este chat completo',
  },
  moreSection: {
    prefsTitle: 'Preferencias',
    fabLabel: 'Botón del asistente',
    fabHint: 'El asistente, a un toque en cada pantalla',
    hapticLabel: 'Vibración',
    hapticHint: 'Un toque suave al pulsar',
    aboutTitle: 'Acerca del asistente',
    aboutBody: [
      'El asistente puede equivocarse. Comprueba lo importante.',
      'Tus chats se guardan solo en tu cuenta.',
    ],
  },
};
