/*
 * Builds the countdown card and the script that fills it. The holiday dates and texts travel
 * inside the script as `BLOCK`, so the days are counted in the page by the device's own date.
 * `count` reads the picker, asks `daysUntil` and writes the result into the card; it runs on the
 * button, on a change of the picker, and once 100 ms after the script starts. The script finds its
 * elements by id, so the ids in the markup and in `SCRIPT` have to agree.
 */
import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import {
  cardButton,
  cardHead,
  evolutionTexts,
  type FeatureBlock,
  featureCard,
  featureScript,
} from './feature-block';
import { FIXED_HOLIDAYS, MOON_HOLIDAYS } from './holiday-dates';

/**
 * Each name needs a label in the holiday texts and dates in `FIXED_HOLIDAYS` or `MOON_HOLIDAYS`.
 * The first is what the picker shows at the start.
 */
const OPTIONS = ['national', 'mid_autumn', 'new_year', 'spring'] as const;

/** Counts the days to a holiday. The app's title makes no difference to it. */
export function buildHolidayFeatureModule(
  _appTitle?: string,
  locale?: string | null,
): FeatureBlock {
  const { holiday, ui } = evolutionTexts(locale);
  const options = OPTIONS.map(
    (name) => `<option value="${name}">${escapeXml(holiday[name])}</option>`,
  );
  // Both ends of the count are midnights in UTC, so their difference divides evenly by 86,400,000
  // ms. On 30 September 2026 'national' gives 2026-10-01, 1 day away; on 1 October that date is no
  // longer later than today, so 2027-10-01 is taken, 365 days away. `find` stops at the first
  // later date, so the moon lists have to stay in ascending order. When none is left the card
  // shows "--" and no toast appears.
  return {
    htmlSnippet: featureCard({
      id: 'holidayEvolutionSection',
      name: 'Holiday Countdown Simulator',
      hue: '#EF4444',
      body: `${cardHead(holiday.headerTitle, holiday.aiBadge, 'holidayBadge')}
<div class="evolved-row">
<select id="holidayPicker" aria-label="${escapeXml(holiday.headerTitle)}">${options.join('')}</select>
${cardButton('calcHolidayBtn', holiday.calcBtn)}
</div>
<div id="holidayCountdownCard" style="padding:14px 0 4px;text-align:center">
<div>${escapeXml(holiday.countdownLabel)}</div>
<div id="countdownDaysText" role="status" style="font-size:32px;line-height:1.3;font-weight:800">--</div>
<p id="holidaySchemeTip">${escapeXml(holiday.defaultTip)}</p>
</div>
<div class="evolved-row">
${cardButton('copyHolidayPlanBtn', holiday.copyPlanBtn)}
${cardButton('askAiHolidayBtn', holiday.askAiBtn)}
</div>`,
    }),
    scriptSnippet: featureScript(
      {
        locale: normalizeSupportedLocale(locale ?? activeLocale()),
        fixed: FIXED_HOLIDAYS,
        moon: MOON_HOLIDAYS,
        texts: holiday,
        copyFailed: ui.copyFailed,
      },
      DAYS_UNTIL_SCRIPT + SCRIPT,
    ),
  };
}

/** Whole days of the calendar: where clocks are changed, a day may have 23 or 25 hours. Null after the last known year. */
export const DAYS_UNTIL_SCRIPT = `
function daysUntil(name, now) {
  const year = now.getFullYear();
  const today = Date.UTC(year, now.getMonth(), now.getDate());
  const dates = BLOCK.moon[name] || [year, year + 1].map((each) => each + BLOCK.fixed[name]);
  const next = dates.map((date) => Date.parse(date)).find((date) => date > today);
  return next ? (next - today) / 86400000 : null;
}
`;

/** The device knows how each language counts days. */
const SCRIPT = `
const picker = byId('holidayPicker');
function count() {
  const name = picker ? picker.value : 'national';
  const days = daysUntil(name, new Date());
  const words = days === null ? '--' : new Intl.NumberFormat(BLOCK.locale, { style: 'unit', unit: 'day', unitDisplay: 'long' }).format(days);
  if (byId('countdownDaysText')) byId('countdownDaysText').textContent = words;
  if (byId('holidaySchemeTip')) {
    byId('holidaySchemeTip').textContent = name === 'national' ? BLOCK.texts.tipNational : BLOCK.texts.tipOther;
  }
  if (days !== null) toast(BLOCK.texts.toastUpdated + words);
}
onTap('calcHolidayBtn', count);
if (picker) picker.addEventListener('change', count);
setTimeout(count, 100);
onTap('copyHolidayPlanBtn', async () => {
  toast((await copyText(BLOCK.texts.planText)) ? BLOCK.texts.toastCopied : BLOCK.copyFailed);
});
onTap('askAiHolidayBtn', () => ask(BLOCK.texts.askPrompt));
`;
