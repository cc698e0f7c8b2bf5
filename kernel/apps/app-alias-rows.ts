/*
 * Lists which app each older or shorter name stands for, as rows of names and one app id. The ids
 * come from the starter apps, from constants here, or stand in the row itself. The table only
 * holds data; following a name to its app is left to whoever reads it.
 */
import { STARTER_APP_IDS } from './starter/starter-app-ids';

/**
 * The short names serve the rows below and do not always echo the key, so go by the key when
 * changing one.
 */
const { DEEP_WORK_TIMER: focus, KANBAN_BOARD: board, PRESENT_LEDGER: gifts } = STARTER_APP_IDS;
const { SPOKEN_ALERTS: spoken, LINEAGE_BOOK: lineage, TRIP_EXPENSES: trip } = STARTER_APP_IDS;
const { EVENING_HANDOFF: handoff, SALON_EVENTS: salon, MARKET_STALL: stall } = STARTER_APP_IDS;
/**
 * Here the two differ most: ideas is VIEWING_NOTES, and seats is IDEA_MOSAIC.
 */
const { VIEWING_NOTES: ideas, IDEA_MOSAIC: seats, TICK_LIST: checklist } = STARTER_APP_IDS;
const { ROUTINE_TRACKER: routine, FORGED_SAMPLE: tidemark } = STARTER_APP_IDS;

// Micro-apps whose pages are built into Orvanta.
const habits = 'app_habits';
const memo = 'app_smart_memo';
const tasks = 'app_tasks';
const voice = 'app_voice_reminder';
const family = 'app_family_tree';
const gomoku = 'app_dw_u_3726b21dda';

const chess = 'app_a64b00b9de';
/**
 * Stands on both sides of the table. The name "chess" leads to this id, and a later row leads this
 * id on to app_a64b00b9de, so reaching the present app from "chess" takes two steps.
 */
const retiredChess = 'app_dw_u_374127be41';

/** The app that each other name stands for. Names of several words are joined by "_". */
export const APP_ALIAS_ROWS: readonly (readonly [names: readonly string[], appId: string])[] = [
  [['clock', 'timer', 'focus', 'deepwork', 'deep_work', 'study_helper'], focus],
  [['minimal_clock', 'minimal-clock', 'minimal_timer', 'minimal-timer'], focus],
  [['voice', 'voice_reminder', 'voice-reminder', 'daraz_voice_reminder'], voice],
  [['family_tree', 'app_dw_u_995caf7295'], family],
  [['checklist', 'daily_checklist', 'daily-checklist'], checklist],
  [['habits', 'habit_tracker', 'habit-tracker', 'fitness', 'app_fitness'], habits],
  [['mind', 'app_mind', 'quick_notes', 'quick-notes'], memo],
  [['ppt', 'deck', 'app_deck', 'simple_tables', 'daraz_reference_tasks'], tasks],
  [['idea_drift'], ideas],
  [['gomoku'], gomoku],
  [['chess'], retiredChess],
  [['daraz_tide_clock'], tidemark],

  // Retired apps, and what took their place.
  [[retiredChess, 'app_ecfa26eb31'], chess],
  [['app_08c9206d3b', 'app_dw_u_b516c0659e'], focus],
  [['app_6c8222f452', 'app_dw_u_7d424f908b'], routine],
  [['app_566cccc3ac', 'app_dw_u_082c18bbc8'], board],
  [['app_62522246eb', 'app_dw_u_7f654847f0'], gifts],
  [['app_6fc6b71754', 'app_dw_u_3387e424a3'], spoken],
  [['app_0465b89d8a', 'app_dw_u_989d8632c8'], lineage],
  [['app_dw_u_159b558fee', 'app_dw_u_2d837a50eb'], trip],
  [['app_dw_u_2e64803150'], handoff],
  [['app_dw_u_2a92fc1571'], salon],
  [['app_dw_u_fcce74c608'], stall],
  [['app_dw_u_9e8e0d47ba'], seats],
  [['app_dw_u_5c33ee97d5'], 'app_piano'],
  [['app_dw_u_859a56f8e9'], 'app_sudoku'],
  [['app_dw_u_63ed9f4bb3'], 'app_sketch'],
];
