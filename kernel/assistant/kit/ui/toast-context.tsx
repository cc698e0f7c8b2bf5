import { createContext, type ReactNode, use, useState } from 'react';
import { type AssistantToastBus, createToastBus, showKitToast } from './toast-bus';

const ToastContext = createContext<AssistantToastBus | null>(null);

/** Gives the views below it a bus of their own. */
export function AssistantToastProvider({ children }: { children?: ReactNode }) {
  const [bus] = useState(createToastBus);
  return <ToastContext value={bus}>{children}</ToastContext>;
}

/** The nearest bus; null where only the shared one is heard. */
export function useToastBus(): AssistantToastBus | null {
  return use(ToastContext);
}

export function useAssistantToast(): { showToast: AssistantToastBus['push'] } {
  return { showToast: useToastBus()?.push ?? showKitToast };
}
