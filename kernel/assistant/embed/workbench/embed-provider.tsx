/*
 * Holds the embed's open state and supplies the providers below it with an identity and with chat
 * ports. The ports are built here from the host's address, locale and model, and they fetch the
 * token through a shared cell, so that a port made earlier still uses the newest getToken.
 */
import { type ReactNode, useLayoutEffect, useState } from 'react';
import {
  type AssistantChatPortOptions,
  createAssistantChatPort,
} from '@/kernel/assistant/embed/core/assistant-chat-port';
import {
  AssistantEmbedContext,
  type AssistantEmbedOptions,
  useAssistantEmbedState,
} from '@/kernel/assistant/embed/providers/embed-state';
import {
  type AssistantHostInputs,
  AssistantHostProviders,
} from '@/kernel/assistant/embed/providers/host-providers';
import { createCell } from '@/kernel/signals/cell';
import { assistantSessionKey } from './host-app-id';

export interface AssistantProviderProps
  extends AssistantEmbedOptions,
    Omit<AssistantHostInputs, 'identityKey' | 'port'>,
    Pick<AssistantChatPortOptions, 'baseUrl' | 'getToken' | 'model'> {
  hostAppId: string;
  userId?: string | null;
  children?: ReactNode;
}

/** Carries the assistant through a host's tree, and asks the platform for its answers. */
export function AssistantProvider({
  hostAppId,
  userId,
  baseUrl,
  getToken,
  model,
  open,
  defaultOpen,
  onOpenChange,
  children,
  ...host
}: AssistantProviderProps) {
  // With open given, the host decides; defaultOpen is for a host that leaves the state to the
  // embed.
  const embed = useAssistantEmbedState({ open, defaultOpen, onOpenChange });
  const [token] = useState(() => createCell(getToken));
  // The cell is written after the commit and not while rendering, so a render that React throws
  // away can't leave its getToken behind. It starts out with the first getToken and is therefore
  // filled before this runs.
  useLayoutEffect(() => token.set(getToken), [token, getToken]);
  const { locale, models, resolvePort } = host;
  const portFor = (asked?: string) =>
    createAssistantChatPort({ baseUrl, getToken: () => token.get()(), locale, model: asked });
  // The session key is worked out during render, so an invalid hostAppId throws here. Host shop
  // with user ana gives shop:ana; a missing or blank user gives shop:guest.
  return (
    <AssistantEmbedContext value={embed}>
      <AssistantHostProviders
        {...host}
        identityKey={assistantSessionKey(hostAppId, userId)}
        port={portFor(model)}
        // The user chooses among the host's models, and it is the chosen one that answers.
        resolvePort={resolvePort ?? (models && (({ id }) => portFor(id)))}
      >
        {children}
      </AssistantHostProviders>
    </AssistantEmbedContext>
  );
}
