import { createContext, type ReactNode, use } from 'react';
import type { ChatSession } from '@/kernel/assistant/kit/core/chat-session';
import type { ChatModel } from '@/kernel/assistant/kit/data/chat-models';
import type { ChatPort, ChatResult } from '@/kernel/bff/chat/chat-result';
import type { AssistantExtras, AssistantThreadId } from '@/kernel/bff/threads/assistant-line';
import { ChatModelsProvider } from './chat-models';
import { kitSystemPrompt } from './default-system-prompt';

export interface AssistantPersistence {
  load(): Promise<AssistantExtras | null | undefined>;
  save(extras: AssistantExtras): void | Promise<void>;
}

export interface AssistantTurn {
  thread: AssistantThreadId;
  /** Goes on from the thread as it is after the turn. */
  session: ChatSession;
  result: ChatResult;
}

/** What a host hands the assistant: whom it asks, whose threads it shows, and what it may do. */
export interface AssistantRuntime {
  port?: ChatPort;
  locale: string;
  /** Whose threads these are. */
  identityKey: string;
  /** Null for all of them. */
  visibleThreads: readonly AssistantThreadId[] | null;
  systemPrompt: (locale: string, thread: AssistantThreadId) => string;
  haptic: () => void;
  persist: AssistantPersistence;
  /** Hears of each turn that was answered. */
  onTurnDone: (turn: AssistantTurn) => void;
  /** A text that names this app opens it. */
  knownAppId: string | null;
  launchApp: (appId: string) => void;
  /** Lets the host send texts as if the user had typed them. */
  subscribeSend?: (listener: (text: string) => void) => () => void;
  onModelChange?: (index: number, model: ChatModel) => void;
  /** Who answers for a model; `port` where it gives nobody. */
  resolvePort?: (model: ChatModel) => ChatPort | null | undefined;
}

export interface AssistantRuntimeInputs
  extends Partial<Omit<AssistantRuntime, 'haptic' | 'launchApp'>> {
  onHaptic?: AssistantRuntime['haptic'];
  onLaunchApp?: AssistantRuntime['launchApp'];
  /** The models to choose from; without them the app's own list. */
  models?: readonly ChatModel[];
}

const RuntimeContext = createContext<AssistantRuntime | null>(null);

export function AssistantRuntimeProvider({
  port,
  locale = 'zh',
  identityKey = 'default',
  visibleThreads = null,
  systemPrompt = kitSystemPrompt,
  onHaptic = doNothing,
  persist = KEEPS_NOTHING,
  onTurnDone = doNothing,
  knownAppId = null,
  onLaunchApp = doNothing,
  subscribeSend,
  onModelChange,
  resolvePort,
  models,
  children,
}: AssistantRuntimeInputs & { children?: ReactNode }) {
  const runtime: AssistantRuntime = {
    port,
    locale,
    identityKey,
    visibleThreads,
    systemPrompt,
    haptic: onHaptic,
    persist,
    onTurnDone,
    knownAppId,
    launchApp: onLaunchApp,
    subscribeSend,
    onModelChange,
    resolvePort,
  };
  return (
    <RuntimeContext value={runtime}>
      <ChatModelsProvider models={models}>{children}</ChatModelsProvider>
    </RuntimeContext>
  );
}

export function useAssistantRuntime(): AssistantRuntime {
  const runtime = use(RuntimeContext);
  if (runtime) return runtime;
  throw new Error(
    '[assistant-ui] Missing AssistantRuntimeProvider — wrap the workbench or pass `port` to AssistantOverlay / AssistantSurface.',
  );
}

/** For views that can do without. @public */
export function useHasAssistantRuntime(): boolean {
  return use(RuntimeContext) !== null;
}

const KEEPS_NOTHING: AssistantPersistence = { load: async () => null, save: doNothing };

function doNothing(): void {}
