/*
 * Shows the plan as YAML-like text in a modal, with a button that copies it. The text is built
 * from the props on each render, so it follows changes to the steps.
 */
import { StyleSheet, View } from 'react-native';
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { withoutNone } from '@/kernel/net/fields';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { space } from '@/kernel/ui/theme/tokens';
import { CodeBox } from './code-box';
import { objectToYamlString } from './yaml-text';

/**
 * The label does double duty: it is the header's subtitle and the kind written into the text.
 */
interface PlaybookDslModalProps {
  visible: boolean;
  onClose: () => void;
  kindLabel: string;
  playbookId?: string | null;
  steps: readonly OrchStep[];
}

/** The plan as text, to take along. */
export function PlaybookDslModal({
  visible,
  onClose,
  kindLabel,
  playbookId = null,
  steps,
}: PlaybookDslModalProps) {
  const { exportDsl } = useTexts(LAB_TEXTS).steps;
  const { common } = useTexts();
  // The box and the copy button share this one string, so what is copied is what is shown. A plan
  // without a playbook still gets its line, as playbook: null, and an empty list of steps leaves
  // the bare key steps: with nothing below it.
  const plan = objectToYamlString({
    playbook: playbookId,
    kind: kindLabel,
    steps: steps.map(withoutNone),
  });

  return (
    <AppCenterModal visible={visible} onClose={onClose} title={exportDsl}>
      <View style={styles.body}>
        <AppPanelHeader
          title={exportDsl}
          subtitle={kindLabel}
          closeLabel={common.close}
          onClose={onClose}
        />
        <CodeBox text={plan} />
        <AppButton label={common.copy} onPress={() => void copyAndTell(plan)} />
      </View>
    </AppCenterModal>
  );
}

const styles = StyleSheet.create({ body: { gap: space.md, padding: space.lg } });
