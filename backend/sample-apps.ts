import { firstMeant } from './request-words.ts';
import { BALCONY_GARDEN } from './sample-pages/balcony-garden.ts';
import { DAILY_CHECKLIST } from './sample-pages/daily-checklist.ts';
import { DEEP_WORK } from './sample-pages/deep-work.ts';
import { FAMILY_LINEAGE_BOOK } from './sample-pages/family-lineage-book.ts';
import { SPOKEN_ALERTS } from './sample-pages/spoken-alerts.ts';
import { TIP_SPLITTER } from './sample-pages/tip-splitter.ts';

/** Pages of hosted micro-apps that do what their names say, by the apps' ids. */
export const SAMPLE_APPS: ReadonlyMap<string, string> = new Map([
  ['app_0a1b2c3d4e', TIP_SPLITTER],
  ['app_5f6a7b8c9d', BALCONY_GARDEN],
  ['app_fb54da976a', FAMILY_LINEAGE_BOOK],
  ['app_9d317bcd28', SPOKEN_ALERTS],
  ['app_checklist', DAILY_CHECKLIST],
  ['app_056579262a', DEEP_WORK],
]);

/** The words of a wish that tell which sample is the nearest. */
const TOLD_BY = [
  [
    TIP_SPLITTER,
    /\b(?:tips?|bills?|split|calculat|cost|budget|expense|money)|小[费費]|[账帳賬]|[计計]算|[预預]算/i,
  ],
  [BALCONY_GARDEN, /\b(?:garden|plant|flower|herb|balcon)|植物|[浇澆]|花[园園]|[阳陽][台臺]/i],
  [FAMILY_LINEAGE_BOOK, /\b(?:famil|ancest|relative|genealog)|家[谱譜族]|[亲親]戚/i],
  [SPOKEN_ALERTS, /\b(?:remind|alert|alarm)|提醒|[闹鬧][钟鐘]/i],
  [DEEP_WORK, /\b(?:focus|timer|countdown|pomodoro|concentrat)|[专專]注|番茄|[计計][时時]/i],
] as const;

/** The page of an app that somebody has had built here. */
export function pageForWish(wish: string): string {
  return firstMeant(wish, TOLD_BY) ?? DAILY_CHECKLIST;
}
