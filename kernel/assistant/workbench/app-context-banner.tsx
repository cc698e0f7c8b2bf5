import { useActiveRunApp } from '@/kernel/apps/active-run-context';
import { useAppRefineOpen } from '@/kernel/apps/app-refine';
import { useAppOwnership } from '@/kernel/apps/use-app-ownership';
import { AssistantContextBanner } from '@/kernel/assistant/kit/views/context-banner';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { useValue } from '@/kernel/signals/use-value';
import {
  currentAssistantContext,
  subscribeAssistantContext,
} from '@/kernel/surfaces/overlay/assistant-context';

interface AppContextBannerProps {
  /** False when the text was not taken. */
  onSend: (text: string) => boolean;
  onOpenComputeHistory: (appId: string, title: string) => void;
}

const pageContext = { get: currentAssistantContext, subscribe: subscribeAssistantContext };

/** What lies behind the assistant, a page or a running app, and what there is to ask about it. */
export function AppContextBanner({ onSend, onOpenComputeHistory }: AppContextBannerProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const page = useValue(pageContext);
  const app = useActiveRunApp();
  const { isOwner } = useAppOwnership(app?.appId);
  const [isRefining, setRefining] = useAppRefineOpen();
  if (!app) return <AssistantContextBanner context={page} onSend={onSend} />;
  // While the owner improves the app, a card above the assistant already shows its name.
  if (isOwner && isRefining) return null;

  const { appId, title } = app;
  const refine = {
    label: assistant.appContextRefineBtn,
    onPress() {
      hapticLight();
      setRefining(true);
    },
  };
  const usage = {
    label: assistant.appContextUsageBtn,
    onPress() {
      hapticLight();
      onOpenComputeHistory(appId, title);
    },
  };
  const questions = [
    assistant.contextPromptUse(title),
    assistant.contextPromptTips,
    assistant.contextPromptScene,
  ];
  return (
    <AssistantContextBanner
      context={{ title, prompts: page?.prompts ?? questions }}
      actions={isOwner ? [refine, usage] : [usage]}
      onSend={onSend}
    />
  );
}
