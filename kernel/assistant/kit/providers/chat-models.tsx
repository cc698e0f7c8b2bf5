/*
 * Gives the views below a provider one store of chat models: the host's own when a list was handed
 * in, else the app's shared one. The choice is made anew at each render, and the hook subscribes
 * to the chosen store, so readers need not know whose list they show.
 */
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  ambientChatModelStore,
  type ChatModel,
  type ChatModelStore,
  createChatModelStore,
} from '@/kernel/assistant/kit/data/chat-models';

const ModelsContext = createContext<ChatModelStore | null>(null);

interface ChatModelsProviderProps {
  /** The host's list; without one the app's own holds. */
  models?: unknown;
  children?: ReactNode;
}

export function ChatModelsProvider({ models, children }: ChatModelsProviderProps) {
  const [own] = useState(() => createChatModelStore(models));
  const isGiven = models != null;
  // A later list gets into the store only here, after the render; the first went in through the
  // useState initializer.
  useEffect(() => {
    if (isGiven) own.set(models);
  }, [own, isGiven, models]);
  const store = isGiven ? own : (ambientChatModelStore() ?? own);
  return <ModelsContext value={store}>{children}</ModelsContext>;
}

/** Drawn again with each new list. */
export function useChatModels(): readonly ChatModel[] {
  const store = use(ModelsContext) ?? ambientChatModelStore() ?? NO_STORE;
  return useSyncExternalStore(store.subscribe, store.snapshot);
}

const NO_STORE = createChatModelStore();
