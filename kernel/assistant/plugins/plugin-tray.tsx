/*
 * Shows the plugins in a bottom sheet and, once a creation was accepted, the sheet that follows
 * its job. The runner hook holds the state and the actions; this component gives them their places
 * and picks each plugin's title by the locale. While a work is being started, a row with a stop
 * button stands above the list.
 */
import type { DockTrayState } from '@/kernel/assistant/kit/providers/slots';
import { CreateJobSheet } from '@/kernel/creation/job-sheet/job-sheet';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';
import { ListState } from '@/kernel/ui/lists/list-state';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AssistantPluginRow } from './plugin-row';
import { pluginTitle } from './plugin-title';
import { TrayWork } from './tray-work';
import { useAssistantPluginRunner } from './use-plugin-runner';

/** What the assistant can do besides talking. */
export function AssistantPluginTray(dock: DockTrayState) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const locale = useLocale();
  // pending does two things here: it brings up the stop row and makes the plugin rows busy, so no
  // second choice can be made meanwhile.
  const { items, unread, pick, pending, stop, job, closeJob } = useAssistantPluginRunner(dock);
  // The job sheet stands beside the tray, not inside it: an accepted work closes the tray first
  // and sets the job after that.
  return (
    <>
      <AppBottomSheet
        visible={dock.visible}
        title={assistant.pluginTrayTitle}
        subtitle={assistant.pluginTraySubtitle}
        onClose={dock.onClose}
      >
        {pending && <TrayWork onStop={stop} />}
        <ListState
          rows={items}
          failure={unread}
          skeleton={<AppSpinner />}
          empty={<AppEmpty body={assistant.pluginTrayEmpty} />}
        >
          {(plugins) =>
            plugins.map((plugin) => (
              <AssistantPluginRow
                key={plugin.id}
                plugin={plugin}
                label={pluginTitle(plugin, locale)}
                busy={pending}
                onPick={pick}
              />
            ))
          }
        </ListState>
      </AppBottomSheet>
      <CreateJobSheet job={job} onClose={closeJob} />
    </>
  );
}
