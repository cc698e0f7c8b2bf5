/*
 * Draws the card in which a note is begun, either with fields to write in directly or with a
 * preview that opens a sheet. The draft comes in through props and each change goes back through
 * callbacks, so card and sheet can show the same words. From these the card works out whether
 * there is anything to send and whether a clear button is due. The remaining props pass on to the
 * tools below the fields.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { pink } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CaptureFields, type CaptureWords, captureShowsTitle, hasWords } from './capture-fields';
import { useCaptureNews } from './capture-news';
import { type CaptureToolsProps, TodayCaptureTools } from './capture-tools';
import { ModeSwitch } from './mode-switch';

/**
 * `ready` is left out because the card derives it from the words, so an owner cannot pass a value
 * that disagrees with the draft.
 */
interface TodayCaptureProps extends Omit<CaptureToolsProps, 'ready'> {
  /** True when notes are written in a sheet. The card then only shows the draft. */
  float: boolean;
  title: string;
  /**
   * The body of the note; the fields and the preview receive it as `body`.
   */
  value: string;
  onChangeTitle: (title: string) => void;
  onChangeText: (text: string) => void;
  onChangeFloat: (float: boolean) => void;
  /** The user wants the sheet. */
  onCompose: () => void;
}

/**
 * Used for the fields and for the preview alike, so both modes start from the same least height.
 */
const LOWEST = 46;
/**
 * Limits the body in the preview only. A title takes one more line above it.
 */
const MOST_LINES = 7;

/** Where a note begins. It holds no draft: its owner does, who also shows it in the sheet. */
export function TodayCapture({
  float,
  title,
  value,
  onChangeTitle,
  onChangeText,
  onChangeFloat,
  onCompose,
  ...tools
}: TodayCaptureProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const news = useCaptureNews();
  const ink = tagInk(pink, useIsDark());
  // Handed only to the fields, so there is nothing to focus while the preview is shown. That is
  // why the badge calls onCompose in that mode.
  const input = useRef<TextInputInstance>(null);
  const words = { title, body: value };
  // Follows from the current words on each render, so the tools change as soon as the draft does.
  const ready = hasWords(words);
  // Clearing is offered only where the user writes in the card itself; the preview has no such
  // button.
  const clears = !float && ready;
  const stack = useStacking();

  // Title and body are separate values at the owner, so both have to be emptied. Leaving one out
  // would keep part of the draft.
  function clear(): void {
    onChangeTitle('');
    onChangeText('');
  }

  // The line for news also carries the clear button, so it appears when either is there. With the
  // button alone the text is empty but still fills the width, which keeps the button at the far
  // end.
  return (
    <AppCard style={[styles.card, { borderColor: colorAlpha(pink, 0.4) }]}>
      <View style={[styles.head, stack.row]}>
        <Touchable
          label={today.notesCapture}
          onPress={float ? onCompose : () => input.current?.focus()}
          style={[styles.badge, stack.first]}
        >
          <AppIcon name="note" size={14} color={ink} />
          <AppText numberOfLines={1} selectable={false} style={[styles.name, { color: ink }]}>
            {today.notesCapture}
          </AppText>
        </Touchable>
        <ModeSwitch float={float} onChange={onChangeFloat} />
      </View>
      {(news || clears) && (
        <View style={styles.head}>
          <AppText size="caption" tone="muted" numberOfLines={1} style={styles.news}>
            {news}
          </AppText>
          {clears && <InputClearButton size="sm" onClear={clear} />}
        </View>
      )}
      {float ? (
        <DraftPreview {...words} onPress={onCompose} />
      ) : (
        <CaptureFields
          {...words}
          onChangeTitle={onChangeTitle}
          onChangeBody={onChangeText}
          lowest={LOWEST}
          showsTitle={captureShowsTitle(words)}
          input={input}
        />
      )}
      <TodayCaptureTools {...tools} ready={ready} />
    </AppCard>
  );
}

/** Looks like a field, and is the way into the sheet. */
function DraftPreview({ title, body, onPress }: CaptureWords & { onPress: () => void }) {
  // A title of spaces only is left out, and a body of spaces only gives way to the muted
  // placeholder. With the title "Milk" and no body, the preview shows "Milk" above the
  // placeholder.
  const { today } = useTexts(TODAY_TEXTS);
  const { bg, textMuted } = useColors();
  return (
    <CardPress
      label={today.notesPlaceholder}
      onPress={onPress}
      style={[styles.preview, { backgroundColor: bg, borderColor: colorAlpha(textMuted, 0.2) }]}
    >
      {title.trim() !== '' && (
        <AppText numberOfLines={1} selectable={false} style={styles.name}>
          {title}
        </AppText>
      )}
      <AppText
        tone={body.trim() ? undefined : 'muted'}
        numberOfLines={MOST_LINES}
        selectable={false}
      >
        {body.trim() || today.notesPlaceholder}
      </AppText>
    </CardPress>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm, padding: space.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  badge: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontWeight: '700' },
  // As high as the button that may come to stand beside it.
  news: { flex: 1, minWidth: 0, lineHeight: 20 },
  preview: {
    minHeight: LOWEST,
    gap: space.xs,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
    borderWidth: 1,
    borderRadius: radius.md,
  },
});
