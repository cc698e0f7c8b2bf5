/*
 * Supplies the Spanish wording for note search, list controls, AI labels, categories and length
 * errors, addressing the user informally ("tus notas", "Prueba").
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * The query stands inside «» with no inner spaces, so searching for pan gives "Buscar «pan» en
 * todas partes". The three tooLong messages share {most} but name different things, a note, a task
 * and a title, so each keeps its own sentence and article.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Buscar en tus notas',
    emptyTitle: 'Ninguna nota coincide',
    emptyBody: 'Nada coincide con «{q}». Prueba con otras palabras o borra la búsqueda.',
    emptyAction: 'Borrar búsqueda',
    emptySearchAll: 'Buscar «{q}» en todas partes',
    recentTitle: 'Búsquedas recientes',
    recentClear: 'Borrar',
  },
  listMore: 'Mostrar {count} más',
  listFold: 'Contraer',
  removeTag: 'Quitar etiqueta',
  highlights: '{name} · Lo esencial',
  keyNote: 'Nota clave de la IA',
  aiSuggestions: 'Sugerencias de la IA',
  noteChatAiTitle: 'Chat de la nota · Sugerencias de la IA',
  categories: {
    ideas: 'Idea',
    analysis: 'Análisis',
    coding: 'Código',
    writing: 'Escritura',
    tasks: 'Tarea',
    reads: 'Lectura',
  },
  chatHint: 'Pide ideas, un resumen o el siguiente paso.',
  tooLong: {
    note: 'No se pudo guardar: una nota admite hasta {most} caracteres',
    task: 'No se pudo guardar: una tarea admite hasta {most} caracteres',
    title: 'No se pudo guardar: un título admite hasta {most} caracteres',
  },
};
