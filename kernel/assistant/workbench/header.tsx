/*
 * Draws the kit's header with the app's words and, where there is room, a row below it with the
 * credits and the button for a new chat. The bootstrap answer decides whether the assistant counts
 * as connected and may replace the title and subtitle; translated texts fill in the rest. What a
 * press leads to is up to the caller, whose callbacks for history and closing are wrapped here
 * with a haptic.
 */
import { StyleSheet, View } from 'react-native';
import { useAssistantBilling } from '@/kernel/assistant/billing/use-assistant-billing';
import { AssistantI18nProvider } from '@/kernel/assistant/kit/providers/copy';
import { KitHeader } from '@/kernel/assistant/kit/views/assistant-header';
import { readBootstrapParam } from '@/kernel/bff/bootstrap-params';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight, hapticSelection } from '@/kernel/platform/haptics';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { assistantStatusLabel, isAssistantConnected } from './assistant-status';
import { useLiveBootstrap } from './use-live-bootstrap';

interface AssistantHeaderProps {
  modelName: string;
  /** There is room for one row. */
  isLow: boolean;
  onCycleModel: () => void;
  /**
   * When this is absent, the kit receives undefined and not a wrapped function that does nothing.
   * The same holds for onOpenHistory.
   */
  onClose?: () => void;
  onOpenHistory?: () => void;
  onOpenComputeHistory: () => void;
  onNewChat: () => void;
}

/**
 * A title may come under any of these names, which are handed to the lookup together. The subtitle
 * has a matching list.
 */
const TITLE_PARAMS = ['assistant_title', 'chat_title', 'ai_assistant_title'];
const SUBTITLE_PARAMS = ['assistant_subtitle', 'chat_subtitle', 'ai_assistant_subtitle'];

/** Who one talks to, what a reply costs, and the way to a new chat. */
export function AssistantHeader({
  modelName,
  isLow,
  onCycleModel,
  onClose,
  onOpenHistory,
  onOpenComputeHistory,
  onNewChat,
}: AssistantHeaderProps) {
  const live = useLiveBootstrap();
  const { common, shell } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const locale = useLocale();
  // Until there is a bootstrap answer, title and subtitle come from the translated texts. The
  // subtitle has two of them to fall back on, and an empty string is passed over on the way. The
  // entry for connected is only the word for that state; whether it applies is told to the header
  // separately.
  const copy = {
    // The button says "Close" instead of "Cancel", because leaving doesn't discard anything.
    common: { cancel: common.close },
    assistant: {
      title: (live && readBootstrapParam(live, TITLE_PARAMS)) ?? shell.assistantTitle,
      subtitle:
        (live && readBootstrapParam(live, SUBTITLE_PARAMS)) ||
        assistant.defaultSubtitle ||
        assistant.subtitle,
      connected: assistantStatusLabel(true, locale),
    },
  };
  // The provider surrounds the header alone, so the changed word for "Cancel" doesn't reach the
  // kit's other views.
  return (
    <View style={styles.header}>
      <AssistantI18nProvider copy={copy}>
        <KitHeader
          connected={isAssistantConnected(live)}
          modelName={modelName}
          onCycleModel={onCycleModel}
          onOpenHistory={onOpenHistory && withFeel(hapticSelection, onOpenHistory)}
          onClose={onClose && withFeel(hapticLight, onClose)}
        />
      </AssistantI18nProvider>
      {!isLow && (
        <View style={styles.bar}>
          <CreditsPill onPress={onOpenComputeHistory} />
          <NewChatPill onPress={onNewChat} />
        </View>
      )}
    </View>
  );
}

/** What is left, and what a reply takes of it. */
function CreditsPill({ onPress }: { onPress: () => void }) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { accent } = useColors();
  const { formattedBalance, costPerTurn, isFree } = useAssistantBilling();
  // A dash holds the place of the balance while there is none to show. It is used for the spoken
  // label and the visible text alike, so both tell the same.
  const balance = formattedBalance ?? '–';
  // When replies are free, neither balance nor cost is mentioned, even if a balance is known.
  return (
    <Touchable
      label={isFree ? assistant.fuelFree : assistant.fuelA11y(balance, costPerTurn)}
      worded
      onPress={onPress}
      style={[
        styles.pill,
        { backgroundColor: colorAlpha(accent, 0.12), borderColor: colorAlpha(accent, 0.35) },
      ]}
      pressedStyle={styles.pressed}
    >
      <AppText
        tone="accent"
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        style={[styles.label, styles.figures]}
      >
        {isFree ? `⚡ ${assistant.fuelFree}` : assistant.fuelStatus(balance, costPerTurn)}
      </AppText>
    </Touchable>
  );
}

/** The workbench plays the haptic. */
function NewChatPill({ onPress }: { onPress: () => void }) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const { border, surfaceMuted, text } = useColors();
  // For that reason the button's own feedback is switched off. With it on, one press could be felt
  // twice.
  return (
    <Touchable
      label={assistant.newChatA11y}
      worded
      feedback="none"
      onPress={onPress}
      style={[
        styles.pill,
        styles.whole,
        { backgroundColor: colorAlpha(surfaceMuted, 0.75), borderColor: border },
      ]}
      pressedStyle={styles.pressed}
    >
      <AppIcon name="plus" size={11} color={text} />
      <AppText numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.label}>
        {assistant.newChat}
      </AppText>
    </Touchable>
  );
}

/**
 * The haptic comes first, so that it answers the press itself and doesn't wait for what the action
 * does, such as closing the assistant.
 */
function withFeel(haptic: () => void, act: () => void): () => void {
  return () => {
    haptic();
    act();
  };
}

/**
 * In a list of styles the later entry wins. The new chat pill therefore names `whole` after
 * `pill`, which sets its flexShrink from 1 back to 0, while the credits pill remains free to
 * shrink.
 */
const styles = StyleSheet.create({
  // The kit's menu reaches over what follows.
  header: { zIndex: 1, gap: space.xs },
  bar: { flexDirection: 'row', justifyContent: 'space-between', gap: space.sm },
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  // This text is never cut. If there is too little room, the label beside it is.
  whole: { flexShrink: 0 },
  label: { flexShrink: 1, fontSize: 11 },
  figures: { fontWeight: '600' },
  pressed: { opacity: 0.65, transform: [{ scale: 0.96 }] },
});
