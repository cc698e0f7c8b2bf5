/*
 * Shows a modal with a segmented control and, below it, the one pane that belongs to the chosen
 * tab. The window holds no state of its own: even the tab is a field of the draft, so the window
 * opens where its user left off. Values go down from the draft into the panes, and their callbacks
 * come back as patches that name only the fields that changed. Because the draft lives outside the
 * panes, a pane can unmount on a change of tab without losing what was typed.
 */
import { StyleSheet, View } from 'react-native';
import { useAppChannel, useSessionIdentityKey } from '@/kernel/hooks';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { useTexts } from '@/kernel/i18n/use-texts';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { space } from '@/kernel/ui/theme/tokens';
import { DevCreatePane } from './create/create-pane';
import { DevEvolvePane } from './evolve-pane';
import { DevTestPane } from './test-pane';
import { useDevLabDraft } from './use-lab-draft';

interface DevLabWindowProps {
  visible: boolean;
  /**
   * Both the modal and the close button in the header call it.
   */
  onClose: () => void;
  /** Back from a sign-in that it asked for. */
  onReturn: () => void;
  /**
   * Reached only by the button that the dev channel shows.
   */
  onOpenConsole: () => void;
}

/** Where an app is made, improved and tried. */
export function DevLabWindow({ visible, onClose, onReturn, onOpenConsole }: DevLabWindowProps) {
  const texts = useTexts(DEVELOPER_TEXTS).lab;
  const { common } = useTexts();
  // On other channels the button for the console isn't rendered at all.
  const isDev = useAppChannel() === 'dev';
  // Serves as the key of the create pane: when the identity changes, the pane mounts anew and
  // drops whatever local state it held for the one before.
  const account = useSessionIdentityKey();
  // A patch also marks the draft as modified unless it says otherwise, and a mere change of tab
  // does so too. When the record is read back, that mark survives only beside a template, a name
  // or a prompt.
  const { draft, setPatch } = useDevLabDraft();
  const { activeTab } = draft;
  // Choosing a template sets id, name and prompt in one patch, so no render shows the name of one
  // template with the prompt of another. It replaces a name and prompt typed before.
  return (
    <AppCenterModal scrollsItself visible={visible} onClose={onClose} title={texts.bannerTitle}>
      <View style={styles.head}>
        <AppPanelHeader
          title={texts.bannerTitle}
          subtitle={activeTab === 'create' ? texts.windowLead : null}
          closeLabel={common.close}
          onClose={onClose}
        />
        <AppSegmented
          options={[
            { id: 'create', label: texts.tabCreate },
            { id: 'evolve', label: texts.tabEvolve },
            { id: 'test', label: texts.tabTest },
          ]}
          value={activeTab}
          onChange={(tab) => setPatch({ activeTab: tab })}
        />
      </View>
      {activeTab === 'create' && (
        <DevCreatePane
          key={account}
          appName={draft.appName}
          prompt={draft.prompt}
          selectedTemplateId={draft.selectedTemplateId}
          hostingPlan={draft.hostingPlan}
          annualPrice={draft.annualPrice}
          onSignedIn={onReturn}
          onChangeAppName={(appName) => setPatch({ appName })}
          onChangePrompt={(prompt) => setPatch({ prompt })}
          onSelectTemplate={({ id, name, prompt }) =>
            setPatch({ selectedTemplateId: id, appName: name, prompt })
          }
          onSelectPlan={(hostingPlan) => setPatch({ hostingPlan })}
          onChangePrice={(annualPrice) => setPatch({ annualPrice })}
        />
      )}
      {activeTab === 'evolve' && (
        <DevEvolvePane
          appId={draft.evolveAppId}
          onChangeAppId={(evolveAppId) => setPatch({ evolveAppId })}
          prompt={draft.evolvePrompt}
          onChangePrompt={(evolvePrompt) => setPatch({ evolvePrompt })}
        />
      )}
      {activeTab === 'test' && (
        <DevTestPane
          testUrl={draft.testUrl}
          selectedAppId={draft.selectedTestAppId}
          onChangeUrl={(testUrl) => setPatch({ testUrl })}
          onSelectApp={(selectedTestAppId, testUrl) => setPatch({ selectedTestAppId, testUrl })}
        />
      )}
      {isDev && (
        <PillButton
          icon="sliders"
          label={texts.economicConsoleBtn}
          onPress={onOpenConsole}
          style={styles.console}
        />
      )}
    </AppCenterModal>
  );
}

const styles = StyleSheet.create({
  head: { gap: space.md, padding: space.lg, paddingBottom: space.md },
  console: { alignSelf: 'center', marginBottom: space.md },
});
