/**
 * Styles for a page of spoken reminders, kept as one string of CSS. State is shown by a class
 * added beside the base one: speaking turns the ring violet and sets it pulsing, done mutes and
 * strikes the text, alarming tints the whole row. The alarming rules stand after the done rules
 * with equal specificity, so a reminder with both classes shows bold text without the strike.
 * Variables such as --accent-ink and --surface-muted are used but not set here, so the page that
 * takes the string in has to define them.
 */
export const VOICE_REMINDER_CSS = `
.voice { display: flex; align-items: center; gap: 12px; padding: 10px 14px; }
.voice .ring { flex: none; width: 16px; height: 16px; border-radius: 50%; background: #3B82F6; box-shadow: 0 0 0 4px rgb(59 130 246 / 0.22); }
.voice.speaking .ring { background: #8B5CF6; box-shadow: 0 0 0 6px rgb(139 92 246 / 0.3); animation: pulse 0.7s ease-in-out infinite alternate; }
@keyframes pulse { to { box-shadow: 0 0 0 11px rgb(139 92 246 / 0.08); } }
.voice .chip { flex: none; }
.new { display: flex; flex-direction: column; gap: 12px; }
.new h2, .list h2 { font-size: 17px; line-height: 1.3; }
.new .chips { display: grid; grid-template-columns: 1fr 1fr; }
.new .chip { padding-inline: 10px; overflow-wrap: anywhere; }
.new .when { display: flex; align-items: center; gap: 12px; }
.new .when .label { flex: none; margin: 0 4px; font-size: 15px; }
.new .when .field { flex: 1; min-width: 0; }
.list header { display: flex; align-items: center; gap: 8px; min-height: 44px; }
.list header button { min-height: 44px; padding: 0 8px; border: 0; background: none; color: var(--accent-ink); font-size: 14px; font-weight: 650; cursor: pointer; }
.reminder .icon-button { margin-inline-start: -10px; }
.reminder .icon-button:last-child { margin-inline-end: -10px; }
.reminder .pill { display: table; margin-top: 4px; padding: 1px 10px; border-radius: 999px; background: var(--surface-muted); color: var(--text-muted); font-size: 13px; font-weight: 600; }
.reminder.done .text { color: var(--text-muted); text-decoration: line-through; }
.reminder.done .pill { color: var(--success); }
.reminder.alarming { margin-inline: -10px; padding-inline: 10px; border-radius: 16px; border-color: transparent; background: rgb(139 92 246 / 0.18); }
.reminder.alarming .text { color: var(--text); text-decoration: none; font-weight: 700; }
`;
