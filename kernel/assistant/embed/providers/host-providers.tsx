/*
 * Wraps its children in the providers for runtime, theme, texts, features and slots, so that a
 * host configures them all through one set of props. The runtime provider is outermost, and the
 * slots are nearest to the children.
 */
import type { ReactNode } from 'react';
import {
  type AssistantHostCopy,
  AssistantI18nProvider,
} from '@/kernel/assistant/kit/providers/copy';
import {
  type AssistantFeaturePatch,
  AssistantFeaturesProvider,
} from '@/kernel/assistant/kit/providers/features';
import {
  type AssistantRuntimeInputs,
  AssistantRuntimeProvider,
} from '@/kernel/assistant/kit/providers/runtime';
import {
  type AssistantSlots,
  AssistantSlotsProvider,
} from '@/kernel/assistant/kit/providers/slots';
import { AssistantThemeProvider } from '@/kernel/assistant/kit/providers/theme';
import type { AssistantHostTokens } from '@/kernel/assistant/kit/providers/theme-tokens';
import { enAssistantCopy } from '@/kernel/assistant/kit/texts/en';

/**
 * Whatever the component does not pick out by name is spread into the runtime provider. A field
 * added here must therefore be picked out there as well, or it ends up among the runtime's props.
 */
export interface AssistantHostInputs extends AssistantRuntimeInputs {
  copy?: AssistantHostCopy;
  tokens?: AssistantHostTokens;
  features?: AssistantFeaturePatch;
  preset?: string;
  slots?: AssistantSlots;
}

/** All that a host can shape, around whatever of the assistant it shows. */
export function AssistantHostProviders({
  copy,
  tokens,
  features,
  preset,
  slots,
  children,
  ...runtime
}: AssistantHostInputs & { children?: ReactNode }) {
  // The host's own copy sits inside the one chosen by locale, closer to the children. Only the
  // exact locale 'en' selects the English texts; 'en-US' passes undefined.
  return (
    <AssistantRuntimeProvider {...runtime}>
      <AssistantThemeProvider tokens={tokens}>
        <AssistantI18nProvider copy={runtime.locale === 'en' ? enAssistantCopy : undefined}>
          <AssistantI18nProvider copy={copy}>
            <AssistantFeaturesProvider features={features} preset={preset}>
              <AssistantSlotsProvider slots={slots}>{children}</AssistantSlotsProvider>
            </AssistantFeaturesProvider>
          </AssistantI18nProvider>
        </AssistantI18nProvider>
      </AssistantThemeProvider>
    </AssistantRuntimeProvider>
  );
}
