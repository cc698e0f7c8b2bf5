/*
 * Spanish wording for the app creation form: its fields, the cost, the progress and result
 * messages, and a set of starter ideas. Each idea pairs a short name with a prompt that describes
 * a whole app. The keys follow the type of the English table, so only the values are translated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * The comma that opens hostingCostExtra lets it fill {extra} directly after {needed}. With current
 * 50, needed 120 and hosting 20, the toast reads "Tienes 50 créditos. Hacen falta 120, 20 de ellos
 * para el alojamiento." namePlaceholder and promptPlaceholder describe the same tea timer example,
 * so change them together.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Empieza con una idea',
  selectTemplate: 'Usar la idea «{name}»',
  nameLabel: 'Nombre',
  namePlaceholder: 'Temporizador de té',
  promptLabel: '¿Qué debe hacer?',
  promptPlaceholder: 'Un temporizador para cada tipo de té, con un gong al final',
  emptyPromptToast: 'Describe primero tu app',
  promptLoadedToast: 'Tu descripción está lista para enviar',
  customApp: 'Mi app',
  launchingToast: 'Abriendo {name}…',
  createAction: 'Crear app por {cost} créditos',
  studioAction: 'Abrir en «Crear»',
  previewAction: 'Vista previa',
  hostingCostExtra: ', {cost} de ellos para el alojamiento',
  insufficientCreditsToast: 'Tienes {current} créditos. Hacen falta {needed}{extra}.',
  creatingHint:
    'Tu app se está creando. Puede tardar un minuto. Puedes salir: se creará igualmente.',
  deploySuccessToast: 'Tu app está lista',
  deployFailedToast: 'No se pudo crear tu app. Se abre una vista previa en su lugar.',
  templates: {
    focusTimer: {
      name: 'Concentración',
      prompt:
        'Un temporizador de 25 minutos de trabajo concentrado y 5 de descanso, con un gong y la cuenta de las rondas de hoy.',
    },
    habits: {
      name: 'Hábitos',
      prompt:
        'Una lista de hábitos diarios para marcar, con la racha de cada uno y un calendario del mes.',
    },
    tripMoney: {
      name: 'Gastos de viaje',
      prompt:
        'Los amigos de un viaje anotan quién pagó qué. Al final se ve quién debe cuánto a quién.',
    },
    checklist: {
      name: 'Lista de tareas',
      prompt:
        'Una lista para cada mañana que empieza de cero cada día, con casillas grandes y una felicitación al terminar.',
    },
    familyTree: {
      name: 'Árbol genealógico',
      prompt:
        'Un árbol genealógico con nombres, cumpleaños y una breve historia de cada persona, y un buscador.',
    },
    gifts: {
      name: 'Ideas de regalo',
      prompt: 'Ideas de regalo para cada persona con precio y enlace, y lo que ya se le regaló.',
    },
  },
};
