import { escapeXml } from '@/kernel/builtin-apps/page-frame/escape-xml';
import { interpolate } from '@/kernel/i18n/translate';
import {
  cardButton,
  cardHead,
  evolutionTexts,
  type FeatureBlock,
  featureCard,
  featureScript,
} from './feature-block';

/** Brings the assistant, with a question about the app. */
export function buildAiAssistantModule(appTitle: string, locale?: string | null): FeatureBlock {
  const { ai } = evolutionTexts(locale);
  return {
    htmlSnippet: featureCard({
      id: 'aiAssistantSection',
      name: 'AI Companion Module',
      hue: '#6366F1',
      body: `${cardHead(ai.title, ai.badge)}
<p>${escapeXml(ai.desc)}</p>
<div class="evolved-row">${cardButton('askCompanionAiBtn', ai.btnText)}</div>`,
    }),
    scriptSnippet: featureScript(
      // A function, because `replace` would treat a "$&" in the title as a command.
      { prompt: interpolate(ai.aiPromptTemplate, { appName: appTitle }) },
      "\nonTap('askCompanionAiBtn', () => ask(BLOCK.prompt));",
    ),
  };
}
