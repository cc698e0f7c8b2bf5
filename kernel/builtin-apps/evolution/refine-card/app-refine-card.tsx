/*
 * Draws the card in which an owner writes a wish for the running app and orders it. The state and
 * the actions come from one hook, useAppRefineCard; the components here only show that state and
 * hand taps and typing back to it. A wish can be put together from tags or typed into the field
 * and then submitted, or a preset can be ordered directly from its chip. The header shows the
 * app's title and the balance, and offers the way back to the original page once an improved one
 * is recorded.
 */
import { View } from 'react-native';
import { APP_REFINE_COMPUTE_COST } from '@/kernel/builtin-apps/evolution/execute-app-refine';
import { refineCardStyles as styles } from '@/kernel/builtin-apps/evolution/refine-card-styles';
import { RefinePresetChips } from '@/kernel/builtin-apps/evolution/refine-preset-chips';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { groupCount } from '@/kernel/i18n/group-amount';
import { useLocale } from '@/kernel/i18n/locale-hooks';
// biome-ignore lint/style/noRestrictedImports: the tags are offered as texts in all languages.
import { interpolate, translate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { INSPIRATION_TAGS } from './refine-presets';
import { type AppRefineCardProps, useAppRefineCard } from './use-app-refine-card';

/** Takes a wish for the running app, and has it built in for credits. */
export function AppRefineCard(props: AppRefineCardProps) {
  // Called once here and handed down to the header as a whole. A second call in the header would
  // keep a state of its own, and the two halves of the card could then disagree about the text or
  // a running order.
  const card = useAppRefineCard(props);
  const { inputText, submitting, isComputeLow } = card;
  const { common } = useTexts();
  const texts = useTexts(BUILTIN_PAGES_TEXTS).refine;
  // The tags are stored in all languages and are translated by hand, so they need the locale
  // itself; the texts from useTexts are already in the right language.
  const locale = useLocale();
  const colors = useColors();
  const isDark = useIsDark();
  // A low balance locks the presets but not the tags or the field, so a wish can still be written.
  // A preset passes its own wish to handleSubmit, while the button below calls it without one. The
  // promises are dropped on purpose with void, as the event handlers have no use for them.
  return (
    <View style={[styles.card, cardLook(colors, isDark)]}>
      <CardHeader card={card} />
      {/* In one row: the conversation below needs the room. */}
      <AppHScroll compact style={styles.ideas} contentContainerStyle={styles.row}>
        <RefinePresetChips
          selected={card.selectedOption}
          locked={submitting || isComputeLow}
          onSelect={card.handleSelectOption}
          onExecute={(wish) => void card.handleSubmit(wish)}
        />
        {INSPIRATION_TAGS.map((option) => {
          // The translated tag is what goes into the wish, so the owner reads it in their own
          // language. The feature table therefore has to know the words of each language.
          const tag = translate(option, locale);
          // The English text serves as the key because it stays the same when the language
          // changes, so the chips keep their identity.
          return <AppChip key={option.en} label={tag} onPress={() => card.handleAddTag(tag)} />;
        })}
      </AppHScroll>
      <View>
        <AppInput
          multiline
          label={texts.placeholder}
          placeholder={texts.placeholder}
          value={inputText}
          onChangeText={card.setInputText}
          onFocus={() => props.onWriting?.(true)}
          onBlur={() => props.onWriting?.(false)}
          style={styles.input}
        />
        {inputText !== '' && (
          <InputClearButton
            label={texts.clearBtn}
            onClear={() => card.setInputText('')}
            style={styles.clear}
          />
        )}
      </View>
      <View style={styles.actions}>
        <AppButton label={common.cancel} variant="ghost" onPress={props.onClose} />
        <View style={styles.submit}>
          <AppButton
            label={interpolate(texts.submitBtn, { cost: APP_REFINE_COMPUTE_COST })}
            busy={submitting}
            onPress={() => void card.handleSubmit()}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Takes the hook's whole result, with its type derived from the hook, so a field that is renamed
 * there shows up here as a type error.
 */
function CardHeader({ card }: { card: ReturnType<typeof useAppRefineCard> }) {
  // A balance of null hides the line about credits, whereas 0 is a real balance and is shown. The
  // reset button appears only with an evolved record, and it is disabled during an order so that
  // the two can't be started across each other from this card.
  const { cleanTitle, computeBalance, isComputeLow, evolvedRecord, submitting } = card;
  const texts = useTexts(BUILTIN_PAGES_TEXTS).refine;
  const colors = useColors();
  const accent = accentInk(colors, useIsDark());
  return (
    <View style={styles.header}>
      <View style={[styles.iconBox, { backgroundColor: colorAlpha(colors.accent, 0.16) }]}>
        <AppIcon name="wand" size={18} color={accent} />
      </View>
      <View style={styles.names}>
        <View style={styles.titleRow}>
          <AppText numberOfLines={1} style={styles.title}>
            {cleanTitle}
          </AppText>
          <View style={[styles.ownerBadge, { backgroundColor: colorAlpha('#22C55E', 0.14) }]}>
            <View style={styles.ownerDot} />
            <AppText size="caption">{texts.ownerBadge}</AppText>
          </View>
        </View>
        {computeBalance !== null && (
          <AppText size="caption" tone={isComputeLow ? 'primary' : 'muted'}>
            {interpolate(texts.balance, { credits: groupCount(computeBalance) })}
          </AppText>
        )}
      </View>
      {evolvedRecord && (
        <Touchable
          label={texts.resetA11y}
          disabled={submitting}
          onPress={() => void card.handleResetToOrigin()}
          style={[styles.pill, { borderColor: colors.border }]}
          pressedStyle={styles.pressed}
        >
          <AppIcon name="undo" size={12} color={colors.textMuted} />
          <AppText size="caption" tone="muted" selectable={false}>
            {texts.resetBtn}
          </AppText>
        </Touchable>
      )}
    </View>
  );
}
