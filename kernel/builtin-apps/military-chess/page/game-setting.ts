import type { EndReason } from './rules';

type TextName =
  | ('modeAi' | 'modePvp' | 'turnRedYou' | 'turnBlueAi' | 'turnRed' | 'turnBlue')
  | ('labelRed' | 'labelBlue' | 'redVictory' | 'blueVictory' | 'draw' | 'faceDown')
  | EndReason;

/** What the page hands to the game. */
export interface GameSetting {
  readonly texts: Readonly<Record<TextName, string>>;
  readonly pieces: readonly {
    readonly rank: number;
    readonly name: string;
    /** The name, cut where a line may end. */
    readonly parts: readonly string[];
    readonly rankLabel: string;
  }[];
}
