/*
 * Chooses the function that builds a micro-app's page from the app's id. The rows list ids by
 * generator; at load they are turned round into a map from id to generator. Both exports ask that
 * map through the same lookup, so they agree on which ids have a page of their own, and an id that
 * is not found goes to the generic generator. Cleaning the id serves the lookup only: the chosen
 * generator receives id, user and options as they came.
 */
import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { generateLuzhanqiSandboxHtml } from './military-chess/chess-page';
import type { PageGenerator } from './page-frame/page-types';
import { generateChecklistHtml } from './pages/checklist-page';
import { generateChemCalcHtml } from './pages/chemistry-page';
import { generateCurrencyConverterHtml } from './pages/currency-page';
import { generateExpenseSplitHtml } from './pages/expense-split-page';
import { generateFamilyTreeHtml } from './pages/family-tree-page';
import { generateFocusTimerHtml } from './pages/focus-timer-page';
import { generateGenericLumekitHtml } from './pages/generic-page';
import { generateBoardGameSandboxHtml } from './pages/gomoku-page';
import { generateHabitsHtml } from './pages/habits-page';
import { generateIdeaSortHtml } from './pages/idea-sort-page';
import { generateAppPosterStudioHtml } from './pages/poster-studio-page';
import { generateSensorMotionHtml } from './pages/sensor-motion-page';
import { generateSimpleTablesHtml } from './pages/simple-tables-page';
import { generateSmartMemoHtml } from './pages/smart-memo-page';
import { generateTasksBoardHtml } from './pages/tasks-board-page';
import { generateVoiceReminderHtml } from './pages/voice-reminder-page';
import { generateWaterTrackerHtml } from './pages/water-tracker-page';

const { DEEP_WORK_TIMER, KANBAN_BOARD, VIEWING_NOTES } = STARTER_APP_IDS;

// biome-ignore format: a line a page
const ROWS: readonly (readonly [generate: PageGenerator, appIds: readonly string[]])[] = [
  [generateFamilyTreeHtml, ['app_family_tree', 'app_genealogy']],
  [generateExpenseSplitHtml, ['app_split', 'expense_split', 'app_0f2aee5425']],
  [generateChecklistHtml, ['app_checklist', 'daily_checklist']],
  [generateTasksBoardHtml, [KANBAN_BOARD, 'app_84a0047388', 'app_tasks', 'app_26d21ec9d6']],
  [generateFocusTimerHtml, [DEEP_WORK_TIMER, 'app_99dcc87805', 'minimal_clock', 'minimal_timer']],
  [generateSmartMemoHtml, ['builtin-smart-memo', 'app_smart_memo', 'smart_memo', 'quick_notes']],
  [generateIdeaSortHtml, [VIEWING_NOTES, 'app_2b930c856e', 'app_drift']],
  [generateCurrencyConverterHtml, ['app_currency_converter', 'app_currency']],
  [generateWaterTrackerHtml, ['app_water_tracker', 'app_water']],
  [generateChemCalcHtml, ['app_chem_calc']],
  [generateBoardGameSandboxHtml, ['app_dw_u_3726b21dda', 'app_gomoku', 'gomoku', 'app_gobang']],
  [generateSimpleTablesHtml, ['app_simple_tables']],
  [generateHabitsHtml, ['app_habits', 'habit_tracker']],
  [generateVoiceReminderHtml, ['app_voice_reminder']],
  [generateSensorMotionHtml, ['app_sensor_motion', 'app_compass']],
  [generateAppPosterStudioHtml, ['app_poster_studio']],
  [generateLuzhanqiSandboxHtml, ['app_luzhanqi', 'luzhanqi', 'app_military_chess']],
];

/**
 * Keys must be lower case and without outer spaces, as the lookup cleans the id it asks for and
 * would miss others. An id listed in two rows would silently go to the later one, because a Map
 * keeps the last value for a key.
 */
const GENERATORS: ReadonlyMap<string, PageGenerator> = new Map(
  ROWS.flatMap(([generate, appIds]) => appIds.map((appId) => [appId, generate] as const)),
);

/** The page that Orvanta itself has for a micro-app. There is one for every id, if need be made from the app's name. */
export const getBuiltinLumekitHtml: PageGenerator = (appId, user, options) =>
  (ownGenerator(appId) ?? generateGenericLumekitHtml)(appId, user, options);

/** Whether that page is the micro-app itself, and not one made up from its name. */
export function hasOwnBuiltinPage(appId: string): boolean {
  // Stays false for an id that gets a special page only through the generic generator, such as one
  // chosen by its title.
  return ownGenerator(appId) !== undefined;
}

function ownGenerator(appId: string | null | undefined): PageGenerator | undefined {
  const id = (appId ?? '').toLowerCase().trim();
  // The id is cleaned before the alias step and the answer of that step once more after it; if
  // that leaves nothing, the cleaned id itself is looked up.
  return GENERATORS.get(normalizeRunnableAppId(id).toLowerCase().trim() || id);
}
