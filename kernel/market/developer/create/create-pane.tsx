/*
 * Lays out the form for a new app: a rail of ideas, the prompt with its preview, studio and
 * improve buttons, the name, the hosting plan and, for the public plan, a yearly price. The field
 * values belong to the parent: they come in as props, and changes go back through callbacks. On
 * each render the pane gathers them into one wish and hands it to the creation hook, which gives
 * back the actions for ordering, preview and studio. The pane itself keeps just the state of the
 * earnings sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptimizeButton } from '@/kernel/engine/composer/optimize-button';
import { useOptimize } from '@/kernel/engine/composer/use-optimize';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { groupCount } from '@/kernel/i18n/group-amount';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { LabPane } from '@/kernel/market/developer/lab-pane';
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { type DevAppTemplate, devAppTemplates } from './app-templates';
import { creationCost, PUBLIC_PLAN } from './create-request';
import { DevHostingSelector } from './hosting-selector';
import { DevPricingTierSelector } from './price-selector';
import { DevTemplateRail } from './template-rail';
import { useDevCreate } from './use-create-app';

interface DevCreatePaneProps {
  appName: string;
  prompt: string;
  /** Empty for none. */
  selectedTemplateId: string;
  hostingPlan: string;
  annualPrice: number;
  /** After a sign-in that it asked for. */
  onSignedIn: () => void;
  onChangeAppName: (text: string) => void;
  onChangePrompt: (text: string) => void;
  /**
   * Gets the whole template, with its translated name and prompt, and not only its id.
   */
  onSelectTemplate: (template: DevAppTemplate) => void;
  onSelectPlan: (planId: string) => void;
  onChangePrice: (credits: number) => void;
}

/** What the Create tab takes. */
const LONGEST_PROMPT = 2000;

const EarningsSheet = lazyScreen(
  async () => (await import('@/kernel/market/earnings/earnings-sheet')).CreatorEarningsSheet,
  { hold: 'none' },
);

/** Describe an app, say who may use it and what it costs them, and have it built. */
export function DevCreatePane({
  appName,
  prompt,
  selectedTemplateId,
  hostingPlan,
  annualPrice,
  onSignedIn,
  onChangeAppName,
  onChangePrompt,
  onSelectTemplate,
  onSelectPlan,
  onChangePrice,
}: DevCreatePaneProps) {
  const texts = useTexts(DEVELOPER_TEXTS).create;
  const { computeBalance } = useWalletBalance();
  // Three states, because closed is not the same as never opened: 'unseen' keeps the sheet
  // unmounted, so its module is not needed yet, while 'closed' leaves it mounted but hidden.
  const [earnings, setEarnings] = useState<'unseen' | 'open' | 'closed'>('unseen');

  const templates = devAppTemplates(texts);
  // An id that matches no template gives null, and the request then falls back from a blank prompt
  // to the name.
  const template = templates.find(({ id }) => id === selectedTemplateId) ?? null;
  // The price goes in whatever the plan is; creationRequest turns it into 0 for a private one.
  const wish = { appName, prompt, template, hostingPlan, annualPrice };
  const { isCreating, isOrdered, create, openStudio, preview } = useDevCreate(wish, onSignedIn);
  const { isOptimizing, optimize } = useOptimize({
    text: prompt,
    busy: false,
    onOptimized: onChangePrompt,
  });

  function improve() {
    // The name serves when the prompt is blank: with a prompt of spaces and the name ' Tea ', it
    // is 'Tea' that gets optimized. The result goes to onChangePrompt, so it lands in the prompt
    // and leaves the name as it was. With both blank there is nothing to send, and a toast says
    // so.
    const source = prompt.trim() || appName.trim();
    if (source) void optimize(source);
    else showToast(texts.emptyPromptToast, { type: 'warning' });
  }

  // The cost on the button is the creation cost plus the hosting credits of the chosen plan, so it
  // changes with the plan; a plan that is not in the list adds 0.
  return (
    <LabPane
      action={
        <>
          <AppButton
            label={interpolate(texts.createAction, {
              cost: groupCount(creationCost(hostingPlan).total),
            })}
            busy={isCreating}
            onPress={() => void create()}
          />
          {isOrdered && (
            <AppText size="caption" tone="muted" style={styles.hint}>
              {texts.creatingHint}
            </AppText>
          )}
        </>
      }
    >
      <DevTemplateRail
        templates={templates}
        selectedId={selectedTemplateId}
        onSelect={onSelectTemplate}
      />
      <AppField label={texts.promptLabel}>
        <AppInput
          multiline
          maxLength={LONGEST_PROMPT}
          placeholder={texts.promptPlaceholder}
          value={prompt}
          onChangeText={onChangePrompt}
          style={styles.prompt}
        />
        <View style={styles.verbs}>
          <PillButton slim icon="eye" label={texts.previewAction} onPress={preview} />
          <PillButton slim icon="external" label={texts.studioAction} onPress={openStudio} />
          <View>
            <OptimizeButton isOptimizing={isOptimizing} disabled={false} onPress={improve} />
          </View>
        </View>
      </AppField>
      <AppField label={texts.nameLabel}>
        <AppInput
          placeholder={texts.namePlaceholder}
          value={appName}
          onChangeText={onChangeAppName}
        />
      </AppField>
      <DevHostingSelector
        selectedPlan={hostingPlan}
        onSelectPlan={onSelectPlan}
        userBalance={computeBalance}
      />
      {hostingPlan === PUBLIC_PLAN && (
        <DevPricingTierSelector
          priceCredits={annualPrice}
          onChangePriceCredits={onChangePrice}
          onOpenEarnings={() => setEarnings('open')}
        />
      )}
      {earnings !== 'unseen' && (
        <EarningsSheet visible={earnings === 'open'} onClose={() => setEarnings('closed')} />
      )}
    </LabPane>
  );
}

const styles = StyleSheet.create({
  prompt: { minHeight: 114 },
  verbs: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  hint: { textAlign: 'center' },
});
