export type WonderPhase = 'dawn' | 'day' | 'dusk' | 'night';

export type ThreeColors = readonly [string, string, string];

/** By the hour at which they begin. */
const PHASES: readonly (readonly [hour: number, phase: WonderPhase])[] = [
  [5, 'dawn'],
  [10, 'day'],
  [17, 'dusk'],
  [22, 'night'],
];

const TINTS: Readonly<Record<WonderPhase, ThreeColors>> = {
  dawn: ['#8FA6FF', '#8B7CFF', '#38BDF8'],
  day: ['#38BDF8', '#7C8CFF', '#8B7CFF'],
  dusk: ['#8B7CFF', '#6D5BE3', '#7C8CFF'],
  night: ['#7C8CFF', '#5B6EE8', '#22D3EE'],
};

export function currentWonderPhase(now: Date = new Date()): WonderPhase {
  const hour = now.getHours();
  return PHASES.findLast(([begin]) => begin <= hour)?.[1] ?? 'night';
}

/** When the next one begins, in the time of the device: a second later, since a timer may fire a little early. */
export function nextPhaseAt(now: Date): number {
  const hour = now.getHours();
  const next = PHASES.find(([begin]) => begin > hour)?.[0] ?? 24 + 5;
  return new Date(now.getFullYear(), now.getMonth(), now.getDate(), next, 0, 1).getTime();
}

export function wonderPhaseTint(phase: WonderPhase): ThreeColors {
  return TINTS[phase];
}
