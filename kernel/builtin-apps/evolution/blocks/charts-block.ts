import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { cardHead, evolutionTexts, type FeatureBlock, featureCard } from './feature-block';

const BLUE = '#3B82F6';
const SKY = '#38BDF8';
const VIOLET = '#8B5CF6';
const BARS = [
  [32, BLUE],
  [48, BLUE],
  [24, BLUE],
  [56, SKY],
  [42, BLUE],
  [64, VIOLET],
  [60, VIOLET],
] as const;

/** Shows what a week would look like. The figures are a sample, and the card says so. */
export function buildChartsFeatureModule(locale?: string | null): FeatureBlock {
  const { charts } = evolutionTexts(locale);
  // This text separates the days with a plain comma in every language, even in Arabic and Chinese.
  const days = charts.days.split(',');
  const bars = BARS.map(([height, color], place) => {
    const ink = color === VIOLET ? `;${inkOf(VIOLET)}` : '';
    return `<div style="text-align:center;font-size:12px${ink}"><div style="height:70px;display:flex;align-items:flex-end;justify-content:center"><div style="width:14px;height:${height}px;border-radius:5px;background:${color}"></div></div>${escapeXml(days[place] ?? '')}</div>`;
  });
  return {
    htmlSnippet: featureCard({
      id: 'analyticsEvolutionSection',
      name: 'Multi-dimensional Data Analytics & Trend Chart',
      hue: BLUE,
      body: `${cardHead(charts.title, charts.badge)}
<div style="display:flex;justify-content:space-between;gap:4px;margin-bottom:10px">${bars.join('')}</div>
<div>${escapeXml(charts.subtitle)} <strong style="${inkOf('#16A34A')}" dir="ltr">+18.4%</strong> · ${escapeXml(charts.healthLabel)}</div>`,
    }),
    scriptSnippet: 'console.log("[VOKT Engine] Analytics dashboard module mounted");',
  };
}

/** Words in a hue that can be read on the page's ground, whether that is dark or light. */
function inkOf(hue: string): string {
  return `font-weight:700;color:color-mix(in srgb, ${hue} 55%, currentColor)`;
}
