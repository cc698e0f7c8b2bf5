/*
 * Nests the providers from which the kit's views take features, theme, texts, icons, runtime and
 * slots. The values come from hooks that run in this one component, so a change in what they read
 * draws it again and passes the new values down. Runtime and slots are asked for without options,
 * so no model is named here and messages have nothing that can be picked.
 */
import type { ReactNode } from 'react';
import { AssistantI18nProvider } from '@/kernel/assistant/kit/providers/copy';
import { AssistantFeaturesProvider } from '@/kernel/assistant/kit/providers/features';
import { AssistantIconProvider } from '@/kernel/assistant/kit/providers/icon-renderer';
import { AssistantRuntimeProvider } from '@/kernel/assistant/kit/providers/runtime';
import { AssistantSlotsProvider } from '@/kernel/assistant/kit/providers/slots';
import { AssistantThemeProvider } from '@/kernel/assistant/kit/providers/theme';
import { useAssistantCopyTree } from '@/kernel/assistant/texts/copy-tree';
import { renderAssistantIcon } from './kit-icon';
import { useAssistantThemeTokens } from './kit-theme';
import { useAssistantRuntimeConfig } from './runtime-config';
import { useAssistantSlots } from './use-assistant-slots';

/** The app chooses the model by its own. */
const FEATURES = { models: false };

/** Below it the kit's views speak with the app's texts, look, icons and connection. */
export function AssistantHostProvider({ children }: { children?: ReactNode }) {
  // The hooks are called inside the markup, yet they must run on each render, so none may be moved
  // behind a condition. They run above these providers and can't read the values that are provided
  // here.
  return (
    <AssistantFeaturesProvider preset="full" features={FEATURES}>
      <AssistantThemeProvider tokens={useAssistantThemeTokens()}>
        <AssistantI18nProvider copy={useAssistantCopyTree()}>
          <AssistantIconProvider render={renderAssistantIcon}>
            <AssistantRuntimeProvider {...useAssistantRuntimeConfig()}>
              <AssistantSlotsProvider slots={useAssistantSlots()}>
                {children}
              </AssistantSlotsProvider>
            </AssistantRuntimeProvider>
          </AssistantIconProvider>
        </AssistantI18nProvider>
      </AssistantThemeProvider>
    </AssistantFeaturesProvider>
  );
}
