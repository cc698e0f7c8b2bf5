/*
 * Supplies the Spanish wording for adding features to an app's page and for the widgets that
 * result. Outcome messages are in ui, the names of the features in features, and the widget texts
 * in the groups after them. Group names do not always equal the feature keys: chart belongs with
 * charts, and quick with actions. The type comes from the English texts, so both objects are meant
 * to keep the same nesting.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EVOLUTION_TEXTS } from './en';

/**
 * holiday.askPrompt and ai.aiPromptTemplate are worded as the user speaking to the assistant,
 * unlike the labels around them, which speak to the user. {appName} and {features} are literal
 * markers for later replacement, so their spelling must survive translation. toastUpdated ends in
 * a colon and a space because a value follows it, as in 'Faltan: 12', whereas countdownLabel
 * 'Quedan' stands without either.
 */
export const evolution: TextsOf<typeof EVOLUTION_TEXTS> = {
  ui: {
    diffSummaryNotFound: 'No se encontró la página de la app, así que no se cambió nada.',
    diffSummaryNotKept:
      'No se pudo guardar la página nueva en este dispositivo, así que no se cambió nada.',
    customTitle: 'Tu petición',
    diffSummarySuccess: 'Añadido: {features}',
    copyFailed: 'No se pudo copiar',
  },
  features: {
    holiday: 'Cuenta atrás de festivos',
    chart: 'Gráfico de tendencia',
    export: 'Exportación y copia',
    style: 'Aspecto moderno',
    quick: 'Acciones rápidas',
    ai: 'Asistente de IA',
    validation: 'Protección contra dobles toques',
    custom: 'Tu petición',
  },
  holiday: {
    headerTitle: 'Cuenta atrás de festivos',
    aiBadge: 'Nuevo',
    calcBtn: 'Contar los días',
    countdownLabel: 'Quedan',
    copyPlanBtn: 'Copiar un plan',
    askAiBtn: 'Preguntar al asistente',
    defaultTip: 'Elige un festivo para ver cuánto falta.',
    tipNational: 'Son varios días libres: reserva tren y hotel pronto.',
    tipOther: 'Aún hay tiempo para planear algo bonito.',
    toastUpdated: 'Faltan: ',
    planText:
      'Plan para el festivo\n• Dos semanas antes: reservar billetes y alojamiento\n• El día antes: hacer la maleta y mirar el tiempo\n• Ese día: salir temprano',
    toastCopied: 'Plan copiado',
    askPrompt: 'Ayúdame a planear el próximo festivo: adónde ir, qué reservar y qué llevar.',
    national: 'Día Nacional de China',
    mid_autumn: 'Fiesta del Medio Otoño',
    new_year: 'Año Nuevo',
    spring: 'Año Nuevo chino',
  },
  charts: {
    days: 'Lun,Mar,Mié,Jue,Vie,Sáb,Dom',
    title: 'Tendencia semanal',
    badge: 'Ejemplo',
    subtitle: 'Respecto a la semana pasada',
    healthLabel: 'cifras de ejemplo',
  },
  export: {
    title: 'Exportación y copia',
    btnText: 'Copiar como CSV',
    toastText: 'Copiado. Pégalo en una hoja de cálculo.',
    emptyText: 'Todavía no hay nada que exportar',
  },
  style: {
    title: 'Aspecto moderno',
    subtitle: 'Tarjetas más suaves y botones más fluidos',
    badge: 'Activo',
  },
  actions: {
    title: 'Acciones rápidas',
    fillBtn: 'Poner un ejemplo',
    resetBtn: 'Vaciar los campos',
    fillToast: 'Ejemplo añadido',
    resetToast: 'Campos vaciados',
    samplePrefix: 'Ejemplo ',
  },
  ai: {
    title: 'Asistente de IA',
    badge: 'IA',
    desc: 'Pide consejos, ideas o una explicación.',
    btnText: 'Preguntar al asistente',
    aiPromptTemplate: 'Dame tres consejos para aprovechar mejor «{appName}».',
  },
  validation: { desc: 'Cada botón responde a un solo toque, así nada se envía dos veces.' },
};
