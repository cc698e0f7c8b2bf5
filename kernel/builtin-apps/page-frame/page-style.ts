import { PAGE_COLORS_STYLE } from './page-look';

/** What all pages look like. A page adds only what is its own. */
export const PAGE_STYLE = `${PAGE_COLORS_STYLE}
* { box-sizing: border-box; -webkit-tap-highlight-color: transparent; }
html { -webkit-text-size-adjust: 100%; }
body {
  margin: 0; background: var(--bg); color: var(--text);
  font: 400 16px/1.45 system-ui, -apple-system, 'Segoe UI', Roboto, 'Noto Sans', sans-serif;
  -webkit-user-select: none; user-select: none; overscroll-behavior-y: none;
}
[hidden] { display: none !important; }
h1, h2, h3, p { margin: 0; overflow-wrap: anywhere; }
button, input, select, textarea { font: inherit; color: inherit; }
input, textarea { -webkit-user-select: text; user-select: text; }
:focus { outline: none; }
:focus-visible { outline: 2px solid var(--accent); outline-offset: 2px; }
svg { flex: none; display: block; }

main {
  display: flex; flex-direction: column; gap: 12px; max-width: 560px; margin: 0 auto;
  padding: 12px 16px calc(88px + env(safe-area-inset-bottom));
}
main > * { min-width: 0; }

.page-header { padding: 4px 4px 8px; }
.page-header h1 { font-size: 28px; line-height: 1.2; font-weight: 800; letter-spacing: -0.02em; }
.page-header p { color: var(--text-muted); margin-top: 4px; }
.badge { color: var(--accent-ink); font-size: 13px; font-weight: 700; margin-bottom: 4px; }
.account {
  display: inline-flex; align-items: center; gap: 8px; max-width: 100%; margin-top: 10px; padding: 5px 12px;
  border-radius: 999px; background: var(--surface); border: 1px solid var(--border);
  color: var(--text-muted); font-size: 13px;
}
.account span { overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
.account::before { content: ''; flex: none; width: 8px; height: 8px; border-radius: 50%; background: var(--warning); }
.account.signed-in::before { background: var(--success); }
.page-footer { color: var(--text-muted); font-size: 12px; text-align: center; overflow-wrap: anywhere; }

.card { background: var(--surface); border: 1px solid var(--border); border-radius: 22px; padding: 16px; }
.section-title { font-size: 15px; line-height: 1.3; font-weight: 700; margin: 8px 4px 0; }
.rows { padding-block: 4px; }
.row { display: flex; align-items: center; gap: 12px; min-height: 52px; padding-block: 8px; }
.row + .row { border-top: 1px solid var(--border); }
.grow { flex: 1; min-width: 0; overflow-wrap: anywhere; }
.muted { color: var(--text-muted); }
.small { font-size: 13px; }
.number { font-variant-numeric: tabular-nums; }
.row > .number { white-space: nowrap; }
.empty { color: var(--text-muted); text-align: center; padding: 28px 16px; }

.button {
  display: inline-flex; align-items: center; justify-content: center; gap: 8px; min-height: 48px; padding: 10px 18px;
  border: 0; border-radius: 16px; background: var(--surface-muted); color: var(--text); font-weight: 650; cursor: pointer;
  transition: transform 0.12s, opacity 0.12s;
}
.button.primary { background: var(--accent-soft); color: #fff; }
.button.danger { background: var(--danger-fill); color: #fff; }
.button.wide { width: 100%; }
.icon-button {
  display: inline-flex; align-items: center; justify-content: center; flex: none; width: 44px; height: 44px; padding: 0;
  border: 0; border-radius: 14px; background: transparent; color: var(--text-muted); cursor: pointer;
}
button:active { transform: scale(0.97); opacity: 0.85; }
button:disabled { opacity: 0.4; transform: none; cursor: default; }

.field {
  width: 100%; min-height: 48px; padding: 10px 14px; border: 1px solid var(--border); border-radius: 16px;
  background: var(--surface-muted); color: var(--text); -webkit-appearance: none; appearance: none;
}
textarea.field { display: block; resize: none; }
.field:placeholder-shown { text-overflow: ellipsis; }
.field::placeholder { color: var(--text-muted); opacity: 1; }
.field:focus { outline: none; border-color: var(--accent); }
select.field {
  padding-inline-end: 34px; background-repeat: no-repeat; background-position: right 12px center;
  background-image: url("data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='16' height='16' fill='none' stroke='%238a93a5' stroke-width='2' stroke-linecap='round' stroke-linejoin='round'%3E%3Cpath d='m4 6 4 4 4-4'/%3E%3C/svg%3E");
}
[dir='rtl'] select.field { background-position: left 12px center; }
select.field option { background: var(--surface); color: var(--text); }
.label { display: block; color: var(--text-muted); font-size: 13px; margin: 0 4px 6px; }

.segments { display: flex; gap: 4px; padding: 4px; border-radius: 16px; background: var(--surface-muted); }
.segments button {
  flex: 1; min-width: 0; min-height: 44px; padding: 6px 8px; border: 0; border-radius: 12px; background: transparent;
  color: var(--text-muted); font-size: 14px; font-weight: 650; cursor: pointer; overflow-wrap: anywhere;
}
.segments [aria-pressed='true'], .segments [aria-selected='true'] { background: var(--raised); color: var(--text); box-shadow: 0 1px 4px rgb(0 0 0 / 0.14); }
.chips { display: flex; flex-wrap: wrap; gap: 8px; }
.chip {
  min-height: 44px; padding: 8px 16px; border: 1px solid var(--border); border-radius: 999px; background: var(--surface);
  color: var(--text); font-size: 14px; font-weight: 600; cursor: pointer;
}
.chip[aria-pressed='true'] { border-color: var(--accent-soft); background: var(--accent-soft); color: #fff; }

.sheet {
  width: 100%; max-width: 560px; max-height: 88%; margin: auto auto 0; border: 0; border-radius: 24px 24px 0 0;
  padding: 20px 16px calc(20px + env(safe-area-inset-bottom)); background: var(--surface); color: var(--text);
}
.sheet[open] { display: flex; flex-direction: column; gap: 14px; animation: rise 0.22s ease-out; }
.sheet::backdrop { background: rgb(0 0 0 / 0.5); }
.sheet h2 { font-size: 18px; line-height: 1.3; }
.actions { display: flex; flex-wrap: wrap; gap: 10px; }
.actions > * { flex: 1; max-width: 100%; padding-inline: 10px; overflow-wrap: break-word; }
@keyframes rise { from { transform: translateY(40px); opacity: 0; } }

/* Above the assistant's button, which the app lays over the page's corner. */
.undo-bar {
  position: fixed; z-index: 9; inset-inline: 16px; bottom: calc(84px + env(safe-area-inset-bottom)); max-width: 528px;
  margin: 0 auto; display: flex; align-items: center; gap: 12px; min-height: 52px; padding: 4px 6px; padding-inline-start: 18px;
  border-radius: 18px; background: var(--text); color: var(--bg); box-shadow: 0 8px 28px rgb(0 0 0 / 0.3); animation: rise 0.2s ease-out;
}
.undo-bar button { min-height: 44px; padding: 0 14px; border: 0; background: transparent; color: inherit; font-weight: 750; text-decoration: underline; text-underline-offset: 3px; }
@media (prefers-reduced-motion: reduce) { *, ::backdrop { animation: none !important; transition: none !important; } }
`;
