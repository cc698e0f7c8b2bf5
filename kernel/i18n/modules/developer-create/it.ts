/*
 * Italian wording for the app creation form: its fields, the cost, the progress and result
 * messages, and a set of starter ideas. Each idea pairs a short name with a prompt that describes
 * a whole app. The keys follow the type of the English table, so only the values are translated.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * Elisions such as "un’idea" use the curly apostrophe, which does not end the single-quoted
 * string; a straight one would need escaping. hostingCostExtra fills {extra} right after {needed}:
 * with current 50, needed 120 and hosting 20, the toast reads "Hai 50 crediti. Ne servono 120, di
 * cui 20 per l’hosting."
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'Parti da un’idea',
  selectTemplate: 'Usa l’idea “{name}”',
  nameLabel: 'Nome',
  namePlaceholder: 'Timer per il tè',
  promptLabel: 'Cosa deve fare?',
  promptPlaceholder: 'Un timer per ogni tipo di tè, con un gong alla fine',
  emptyPromptToast: 'Descrivi prima la tua app',
  promptLoadedToast: 'La tua descrizione è pronta da inviare',
  customApp: 'La mia app',
  launchingToast: 'Apertura di {name}…',
  createAction: 'Crea l’app per {cost} crediti',
  studioAction: 'Apri in “Crea”',
  previewAction: 'Anteprima',
  hostingCostExtra: ', di cui {cost} per l’hosting',
  insufficientCreditsToast: 'Hai {current} crediti. Ne servono {needed}{extra}.',
  creatingHint:
    'La tua app è in preparazione. Può volerci un minuto. Puoi uscire: verrà creata comunque.',
  deploySuccessToast: 'La tua app è pronta',
  deployFailedToast: 'Non è stato possibile creare la tua app. Si apre un’anteprima.',
  templates: {
    focusTimer: {
      name: 'Timer di lavoro',
      prompt:
        'Un timer per 25 minuti di lavoro concentrato e 5 di pausa, con un gong e il conto dei turni di oggi.',
    },
    habits: {
      name: 'Abitudini',
      prompt:
        'Un elenco di abitudini quotidiane da spuntare, con la serie di ognuna e un calendario del mese.',
    },
    tripMoney: {
      name: 'Spese di viaggio',
      prompt:
        'Gli amici in viaggio segnano chi ha pagato cosa. Alla fine si vede chi deve quanto a chi.',
    },
    checklist: {
      name: 'Lista di controllo',
      prompt:
        'Una lista per ogni mattina che ricomincia da capo ogni giorno, con caselle grandi e un applauso quando è tutto fatto.',
    },
    familyTree: {
      name: 'Albero genealogico',
      prompt:
        'Un albero genealogico con nomi, compleanni e una breve storia per ogni persona, e una ricerca.',
    },
    gifts: {
      name: 'Idee regalo',
      prompt: 'Idee regalo per ogni persona con prezzo e link, e cosa è già stato regalato.',
    },
  },
};
