/*
 * Picks a piece of sample code for a requirement and returns it as text. `snippetFor` goes through
 * a table of words and calls the maker of the first entry that fits, with the texts of the locale;
 * if none fits, the sample is built from the requirement itself. Texts that go into a script pass
 * through `JSON.stringify`, so that quotes or line breaks in them can't end the string literal
 * early.
 */
import { cutText } from '@/kernel/i18n/cut-text';
import { holdsAny } from './route-prompt';
import { resolveShowcaseEvolutionTexts } from './texts/showcase-names';

/** Code that shows what a change could look like. It is only read, never run. */
interface RefineSnippet {
  code: string;
  /**
   * Set for CSS; without it the code is JavaScript.
   */
  isStyle?: true;
}

type Texts = ReturnType<typeof resolveShowcaseEvolutionTexts>;

/** The first whose words the requirement holds counts. */
const SNIPPETS: readonly [string[], (texts: Texts) => RefineSnippet][] = [
  [['假期', '国庆', '倒计时', 'holiday'], holidayCountdown],
  [['图表', '统计', '看板', 'chart', 'dashboard'], analyticsDashboard],
  [['导出', 'csv', '备份', 'export'], csvExport],
  [['质感', '美学', '现代', '风格', 'modern', 'style'], modernStyle],
];

export function snippetFor(requirement: string, locale: string): RefineSnippet {
  // The order of the table decides: a requirement with both "holiday" and "chart" gets the
  // countdown.
  const snippet = SNIPPETS.find(([words]) => holdsAny(requirement, words))?.[1];
  return snippet?.(resolveShowcaseEvolutionTexts(locale)) ?? runtimeUpdate(requirement);
}

/**
 * Months count from 0 in the sample, so its date is 1 October of the current year. At noon on 30
 * September half a day is left, which is rounded up to 1; later in the year the difference is
 * negative and 0 is shown.
 */
function holidayCountdown({ daysUnit }: Texts): RefineSnippet {
  const unit = JSON.stringify(` <span style="font-size:13px">${daysUnit}</span>`);
  return {
    code: `// ⚡ 假期与倒计时计算 (Holiday & Countdown)
(function () {
  const now = new Date();
  const holiday = new Date(now.getFullYear(), 9, 1);
  const days = Math.max(0, Math.ceil((holiday - now) / 86400000));
  const place = document.getElementById('countdownDaysText');
  if (place) place.innerHTML = days + ${unit};
  console.log('[VOKT Engine] Holiday countdown and planning module mounted');
})();`,
  };
}

function analyticsDashboard({ toastChart }: Texts): RefineSnippet {
  return {
    code: `// ⚡ 多维趋势与看板渲染 (Trends & Dashboard)
(function () {
  console.log('[VOKT Engine] Analytics dashboard mounted');
  if (window.vokt && window.vokt.toast) window.vokt.toast(${JSON.stringify(toastChart)});
})();`,
  };
}

function csvExport({ toastExport }: Texts): RefineSnippet {
  return {
    code: `// ⚡ 结构化数据导出 (Structured Data Export)
document.getElementById('quickExportCsvBtn')?.addEventListener('click', function () {
  window.vokt?.toast?.(${JSON.stringify(toastExport)});
});`,
  };
}

function modernStyle(): RefineSnippet {
  return {
    isStyle: true,
    code: `/* ⚡ 现代通透质感与顺滑微动效 (Modern Translucent Look & Micro-Motion) */
.card,
div[style*="border-radius"] {
  -webkit-backdrop-filter: blur(12px) !important;
  backdrop-filter: blur(12px) !important;
  transition: transform 0.2s cubic-bezier(0.2, 0, 0, 1) !important;
}`,
  };
}

function runtimeUpdate(requirement: string): RefineSnippet {
  // The log line takes up to 30 characters of the requirement and the synced state up to 20.
  // Cutting comes before quoting, since a cut afterwards could remove the closing quote.
  const [mounted, feature] = [30, 20].map((most) => JSON.stringify(cutText(requirement, most)));
  return {
    code: `// ⚡ 增量演化注入模块 (Incremental Refinement)
(function (vokt) {
  console.log('[VOKT Engine] Mounted feature:', ${mounted});
  if (vokt && vokt.syncState) vokt.syncState({ evolvedAt: Date.now(), feature: ${feature} });
})(window.vokt);`,
  };
}
