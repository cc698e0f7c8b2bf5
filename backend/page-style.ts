/** What all pages of hosted micro-apps look like, in light and in dark: cards, buttons, and one large result. */
export const PAGE_STYLE = `
:root {
  color-scheme: dark; --ground: #0B0C10; --card: #14161C; --field: #1F232E; --line: rgb(255 255 255 / 0.09);
  --text: #F4F6FB; --muted: #9AA3B5; --accent: #9090FF; --tint: rgb(144 144 255 / 0.16); --done: #34D399;
}
@media (prefers-color-scheme: light) {
  :root {
    color-scheme: light; --ground: #F4F6FB; --card: #FFFFFF; --field: #EEF1F7; --line: rgb(15 18 28 / 0.09);
    --text: #12141A; --muted: #5C6578; --accent: #5148DA; --tint: rgb(81 72 218 / 0.1); --done: #047857;
  }
}
* { box-sizing: border-box; -webkit-tap-highlight-color: transparent; }
/* The app lays a button of its own over the lower corner. */
body {
  display: flex; flex-direction: column; gap: 12px; max-width: 520px; margin: 0 auto; padding: 16px 16px 88px;
  background: var(--ground); color: var(--text); font: 16px/1.4 system-ui, -apple-system, 'Segoe UI', Roboto, sans-serif;
}
h1, h2, p, ul { margin: 0; padding: 0; }
h1 { font-size: 20px; line-height: 1.3; }
h2 { font-size: 15px; }
ul { list-style: none; }
.muted { color: var(--muted); font-size: 14px; }
.grow { flex: 1; min-width: 0; overflow-wrap: anywhere; }

.card {
  display: flex; flex-direction: column; gap: 12px; padding: 16px; border: 1px solid var(--line); border-radius: 22px;
  background: var(--card);
}
.result { gap: 2px; align-items: center; padding-block: 18px; text-align: center; }
.result strong {
  max-width: 100%; font-size: 48px; line-height: 1.15; letter-spacing: -0.02em; font-variant-numeric: tabular-nums;
  overflow-wrap: anywhere;
}
.rows { gap: 0; padding-block: 4px; }
.rows li { display: flex; align-items: center; gap: 12px; min-height: 56px; padding-block: 6px; }
.rows li + li { border-top: 1px solid var(--line); }
.rows label { display: flex; flex: 1; align-items: center; gap: 12px; min-width: 0; min-height: 44px; }
.rows :checked + span { color: var(--muted); text-decoration: line-through; }
.line { display: flex; flex-direction: row; align-items: center; justify-content: space-between; gap: 12px; }
.choices { display: flex; flex-wrap: wrap; gap: 8px; }

button, input, select { font: inherit; color: inherit; }
button {
  min-height: 44px; padding: 0 16px; border: 0; border-radius: 14px; background: var(--tint); color: var(--accent);
  font-weight: 650; cursor: pointer;
}
button:active { opacity: 0.8; transform: scale(0.98); }
button.main, button[aria-pressed='true'] { background: #5148DA; color: #FFF; }
button.main { min-height: 52px; border-radius: 16px; }
input:not([type='checkbox']), select {
  width: 100%; min-width: 0; min-height: 48px; padding: 0 14px; border: 1px solid var(--line); border-radius: 14px;
  background: var(--field);
}
input::placeholder { color: var(--muted); opacity: 1; }
input[type='checkbox'] { flex: none; width: 22px; height: 22px; margin: 0; accent-color: #5148DA; }
:focus-visible { outline: 2px solid var(--accent); outline-offset: 2px; }
`;
