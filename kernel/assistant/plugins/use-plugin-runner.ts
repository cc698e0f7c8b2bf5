/*
 * Loads the plugin list for the tray and decides where a picked plugin leads. Music, visual and
 * video go to the creation run, the inbox opens its own screen, and the others send a prompt to
 * the assistant.
 */
import { useEffect, useState } from 'react';
import { getImHost } from '@/kernel/assistant/host/im-host';
import type { DockTrayState } from '@/kernel/assistant/kit/providers/slots';
import type { AssistantPlugin } from '@/kernel/bff/plugins/parse-plugins';
import { fetchAssistantPlugins, visiblePlugins } from '@/kernel/bff/plugins/plugin-catalog';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { branchOfPlugin, hasSectionOfItsOwn } from './known-plugins';
import { defaultPrompt, pluginTitle } from './plugin-title';
import { isTrayCreation, useCreationRun } from './use-creation-run';

/** The plugins to choose from, asked for each time the tray opens, and what a choice does. */
export function useAssistantPluginRunner(dock: DockTrayState) {
  const { draft, visible, onClose, onSend } = dock;
  const locale = useLocale();
  // start is kept back, because the tray is to begin a work through pick alone.
  const { start, ...run } = useCreationRun(dock);
  const { prompts } = useTexts(ASSISTANT_TEXTS).plugins;
  /** Null until the server has answered. */
  const [items, setItems] = useState<readonly AssistantPlugin[] | null>(null);
  // True after a failed fetch. Items of an earlier opening stay, since a failure does not
  // overwrite them.
  const [unread, setUnread] = useState(false);

  useEffect(() => {
    if (!visible) return;
    // An answer that comes after the tray was closed or opened anew belongs to an old request and
    // is ignored.
    let isCurrent = true;
    void fetchAssistantPlugins().then((catalog) => {
      if (!isCurrent) return;
      setUnread(catalog === null);
      if (catalog) setItems(visiblePlugins(catalog).filter(({ id }) => !hasSectionOfItsOwn(id)));
    });
    return () => {
      isCurrent = false;
    };
  }, [visible]);

  return {
    ...run,
    items,
    unread,
    pick(plugin: AssistantPlugin): void {
      const { id } = plugin;
      const host = getImHost();
      // The server only takes note of it.
      void host.invokePlugin(id);
      // A draft of nothing but blanks counts as empty and gives way to the plugin's default
      // prompt.
      const prompt = draft.trim() || defaultPrompt(id, prompts);
      const branch = branchOfPlugin(id);
      // The tray stays open here: start closes it itself once the outcome is known, and its stop
      // button is needed until then.
      if (isTrayCreation(branch)) {
        void start(branch, prompt, pluginTitle(plugin, locale));
        return;
      }
      onClose();
      if (id === 'system.inbox') {
        host.openInbox();
        return;
      }
      // With neither a draft nor a default prompt, the pick has done no more than note the plugin
      // and close the tray.
      if (prompt) onSend(prompt);
    },
  };
}
