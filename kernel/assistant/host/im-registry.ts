import type { FeedbackReference } from '@/kernel/bff/feedback/feedback-rules';
import {
  type BridgeRequest,
  type FeedbackMessage,
  invokePluginViaRequest,
  type PluginInvocation,
  submitFeedbackViaRequest,
} from './host-requests';

interface HostSession {
  userId: string;
  token: string;
}

interface OpenOptions {
  /** Sends the text at once. */
  send?: boolean;
}

/** What an app that shows the assistant can do for it. */
interface ImHostBridges {
  request?: BridgeRequest;
  session?: HostSession;
  openApp?: (appId: string) => unknown;
  openAssistant: (text?: string, options?: OpenOptions) => void;
  isAssistantOpen?: () => boolean;
  /** Into the assistant that is open. */
  sendOpen?: (text: string) => void | Promise<void>;
  submitFeedback?: (category: string, message: string) => Promise<FeedbackReference | null>;
  openInbox?: () => void;
  /** The assistant, and whatever lies over the app's screens. */
  close?: () => void;
}

export interface ImHostConfig {
  hostAppId: string;
  locale: 'zh' | 'en';
  theme: string;
  /** Absent for a guest. */
  session?: HostSession;
  bridges: ImHostBridges;
}

/** The way to the assistant for whoever does not know where it lives. Nothing here fails. */
export interface ImHost {
  openAssistant(text?: string, options?: OpenOptions): void;
  send(text: string): Promise<void>;
  submitFeedback(input: FeedbackMessage): Promise<FeedbackReference | null>;
  openInbox(): void;
  close(): void;
  invokePlugin(pluginId: string): Promise<PluginInvocation>;
}

const configs = new Map<string, ImHostConfig>();
const hosts = new Map<string, ImHost>();
let current: ImHost | undefined;

/**
 * Registers an app that shows the assistant. If the same app is mounted again, its handle stays and uses the new
 * configuration.
 */
export function mount(config: ImHostConfig): ImHost {
  const hostAppId = config.hostAppId.trim();
  configs.set(hostAppId, { ...config, hostAppId });
  current = hosts.get(hostAppId) ?? createHost(hostAppId);
  hosts.set(hostAppId, current);
  return current;
}

/** Without an id the app that was mounted last. */
export function getHost(hostAppId = ''): ImHost | undefined {
  const id = hostAppId.trim();
  return id ? hosts.get(id) : current;
}

function createHost(hostAppId: string): ImHost {
  const bridges = () => configs.get(hostAppId)?.bridges;
  return {
    openAssistant: (text, options) => bridges()?.openAssistant(text, options),
    async send(text) {
      const said = text.trim();
      const { isAssistantOpen, sendOpen, openAssistant } = bridges() ?? {};
      if (said === '') return;
      if (sendOpen && isAssistantOpen?.()) await sendOpen(said);
      else openAssistant?.(said, { send: true });
    },
    async submitFeedback(input) {
      const { submitFeedback, request } = bridges() ?? {};
      if (submitFeedback) return submitFeedback(input.category, input.message);
      return request ? submitFeedbackViaRequest(request, input, hostAppId) : null;
    },
    openInbox: () => bridges()?.openInbox?.(),
    close: () => bridges()?.close?.(),
    async invokePlugin(pluginId) {
      const request = bridges()?.request;
      return request
        ? invokePluginViaRequest(request, pluginId, hostAppId)
        : { ok: false, status: 0 };
    },
  };
}
