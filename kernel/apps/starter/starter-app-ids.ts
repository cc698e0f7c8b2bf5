import { SAMPLE_APP_DIGITS as digits } from '@/kernel/ui/visuals/sample-apps';

/** The starter apps that others point at, by what they are. Loads none of their texts. */
export const STARTER_APP_IDS = {
  DEEP_WORK_TIMER: `app_${digits.deepWork}`,
  CARD_TRIAGE: `app_${digits.cardTriage}`,
  ROUTINE_TRACKER: `app_${digits.routineTracker}`,
  KANBAN_BOARD: `app_${digits.cardTriage}`,
  TICK_LIST: 'app_checklist',
  /** Made by the platform's generator. Official, but in none of the starter lists. */
  FORGED_SAMPLE: 'daraz_tidemark',
  IDEA_MOSAIC: 'app_552baad2b1',
  PRESENT_LEDGER: `app_${digits.presentLedger}`,
  SPRINT_VOTE: `app_${digits.cardTriage}`,
  MARKET_STALL: 'app_f02c390cb5',
  EVENING_HANDOFF: `app_${digits.eveningHandoff}`,
  SALON_EVENTS: `app_${digits.salonBoard}`,
  VIEWING_NOTES: 'app_ced0bbac09',
  SPOKEN_ALERTS: 'app_9d317bcd28',
  TRIP_EXPENSES: `app_dw_u_${digits.tripExpenses}`,
  LINEAGE_BOOK: `app_${digits.lineageBook}`,
} as const;

export const DEFAULT_STARTER_APP_ID = STARTER_APP_IDS.DEEP_WORK_TIMER;
