/** Tiles keep their colours in light and dark, as pieces of a real game would. */
const TILES: readonly (readonly [value: number, fill: string, ink: string])[] = [
  [2, '#E8ECF8', '#28304A'],
  [4, '#CDD7F6', '#28304A'],
  [8, '#A5B4FC', '#1E1B4B'],
  [16, '#818CF8', '#14113D'],
  [32, '#5B50E8', '#FFFFFF'],
  [64, '#7C3AED', '#FFFFFF'],
  [128, '#A21CAF', '#FFFFFF'],
  [256, '#BE185D', '#FFFFFF'],
  [512, '#C2410C', '#FFFFFF'],
  [1024, '#FBBF24', '#3B2600'],
  [2048, '#FDE047', '#3B2600'],
];

/**
 * The plain .tile[data-value] rule must stay before the generated ones: both are equally specific,
 * so the later rule wins. A tile of 4 thus gets its own colours, while 4096, which has no entry in
 * TILES, keeps the plain rule's, the same as 2048. A tile without data-value shows the surface
 * colour. "touch-action: none" stops the browser from scrolling or zooming when a finger moves
 * over the grid. The grid has four columns and the oven three. In the oven, the classes "ready"
 * and "burnt" recolour a slot's state text and heat bar; "ready" also colours its border.
 */
export const GAME_SANDBOX_CSS = `
.pills { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; }
.pill { display: flex; align-items: baseline; justify-content: space-between; gap: 8px; padding: 12px 16px; border-radius: 18px; background: var(--surface); border: 1px solid var(--border); }
.pill strong { font-size: 24px; line-height: 1.2; }
.game { display: flex; flex-direction: column; gap: 12px; padding: 12px; }
.game .button { padding-inline: 10px; }
#log { min-height: 60px; }
#log .row { min-height: 44px; }

.grid { display: grid; grid-template-columns: repeat(4, 1fr); gap: 8px; padding: 8px; border-radius: 18px; background: var(--surface-muted); touch-action: none; }
.tile { display: flex; align-items: center; justify-content: center; aspect-ratio: 1; border-radius: 12px; background: var(--surface); font-size: 30px; font-weight: 800; letter-spacing: -0.03em; }
.tile.long { font-size: 23px; }
.tile.new { animation: pop 0.18s ease-out; }
.tile.merged { animation: swell 0.18s ease-out; }
@keyframes pop { from { transform: scale(0.4); opacity: 0; } }
@keyframes swell { 50% { transform: scale(1.12); } }
.tile[data-value] { background: #FDE047; color: #3B2600; }
${TILES.map(([value, fill, ink]) => `.tile[data-value='${value}'] { background: ${fill}; color: ${ink}; }`).join('\n')}

.oven { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; }
.slot { display: flex; flex-direction: column; align-items: center; gap: 8px; min-width: 0; padding: 12px 8px; border: 1px solid transparent; border-radius: 16px; background: var(--surface-muted); color: var(--text); cursor: pointer; }
.slot .picture { font-size: 32px; line-height: 1.3; white-space: nowrap; }
.slot .state { max-width: 100%; font-size: 13px; font-weight: 650; color: var(--text-muted); overflow-wrap: anywhere; }
.slot .heat { width: 100%; height: 6px; border-radius: 3px; background: var(--surface); overflow: hidden; }
.slot .heat i { display: block; height: 100%; border-radius: 3px; background: #F59E0B; }
.slot.ready { border-color: var(--success); }
.slot.ready .state { color: var(--success); }
.slot.ready .heat i { background: var(--success); }
.slot.burnt .state { color: var(--danger); }
.slot.burnt .heat i { background: var(--danger); }
`;
