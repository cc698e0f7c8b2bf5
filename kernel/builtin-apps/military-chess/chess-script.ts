import { scriptLiteral } from '@/kernel/apps/page/script-literal';
import type { SandboxI18n } from '@/kernel/builtin-apps/page-frame/sandbox-i18n';
import { MILITARY_CHESS_SOURCE } from './military-chess-source';
import type { GameSetting } from './page/game-setting';
import { getLuzhanqiPieceDefs } from './piece-defs';

/** The game, which begins as soon as it runs on the page of `chess-page.ts`. */
export function generateLuzhanqiScript({ locale, texts }: SandboxI18n): string {
  const game: GameSetting = { texts: texts.militaryChess, pieces: getLuzhanqiPieceDefs(locale) };
  return `const GAME = ${scriptLiteral(game)};\n${MILITARY_CHESS_SOURCE}`;
}
