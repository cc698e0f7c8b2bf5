/*
 * Draws the card of an app that a reply offers: a label, the title and one line about the task or
 * the app. What is known of a starter app fills in the label and that line, and a script makes the
 * colours stronger and adds a badge. With an id the whole card can be pressed, and the press hands
 * id, title and script on to be opened.
 */
import { StyleSheet, View } from 'react-native';
import { getStarterApps } from '@/kernel/apps/starter/starter-apps';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { isRecord } from '@/kernel/net/values';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { violet } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { BlockView } from './block-context';
import type { ImMiniappBlock } from './im-payload';
import { openOfferedApp } from './open-offered-app';

/** An app that a reply offers, maybe with a task that it does there by itself. */
export const MiniappBlockView: BlockView = ({ block }) => {
  const texts = useTexts(ASSISTANT_TEXTS).appBlock;
  const { miniappHint, miniappOpen } = useTexts().imSurface;
  const locale = useLocale();
  const colors = useColors();
  const isDark = useIsDark();
  // This has to stay below the hooks, since React needs the same hooks in the same order at every
  // drawing.
  if (block.type !== 'miniapp') return null;

  const { appId, title, ghostScript } = block;
  // Undefined for an app that is not among the starters. The label then falls back to the general
  // hint, and without a task there is no second line.
  const starter = getStarterApps(locale).find((app) => app.appId === appId);
  const task = taskLine(block, texts);
  const ink = accentInk(colors, isDark);
  // The first strength is for a plain offer, the second for one with a script. The tag passes 0.12
  // twice and so looks the same in both.
  const tint = (faint: number, strong: number) => ({
    backgroundColor: colorAlpha(colors.accent, ghostScript ? strong : faint),
  });
  // Shared by both cards below, the one that can be pressed and the one that can't.
  const body = (
    <>
      <View style={[styles.badge, tint(0.12, 0.22)]}>
        <AppIcon name="spark" size={18} color={colors.accent} />
      </View>
      <View style={styles.words}>
        <View style={styles.tags}>
          <AppText size="caption" style={[styles.tag, tint(0.12, 0.12), { color: ink }]}>
            {starter?.domainLabel || starter?.kindLabel || miniappHint}
          </AppText>
          {ghostScript && (
            <AppText size="caption" style={[styles.tag, styles.automatic]}>
              {texts.mirefoldBadge}
            </AppText>
          )}
        </View>
        <AppText numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        {(task || starter?.subtitle) && (
          <AppText size="caption" tone={task ? 'accent' : 'muted'} numberOfLines={1}>
            {task ? `🎯 ${task}` : starter?.subtitle}
          </AppText>
        )}
      </View>
    </>
  );
  const look = [styles.row, cardLook(colors, isDark)];
  // Without an id there is nothing to open, so the card shows the same words but has no button and
  // takes no press.
  if (!appId) return <View style={look}>{body}</View>;
  return (
    <Touchable
      label={`${ghostScript ? texts.autoExecuteA11y : miniappOpen} ${title}`}
      hitSlop={0}
      onPress={() => openOfferedApp({ appId, title, ghostScript })}
      style={look}
    >
      {body}
      <View style={[styles.pill, tint(0.14, 0.26)]}>
        <AppText size="caption" style={[styles.action, { color: ink }]}>
          {ghostScript ? texts.autoExecute : miniappOpen}
        </AppText>
        <AppIcon name="chevronRight" size={12} color={ink} />
      </View>
    </Touchable>
  );
};

type Texts = TextsOf<typeof ASSISTANT_TEXTS>['appBlock'];

/** What is going to be done in the app. */
function taskLine({ taskPrompt, ghostScript }: ImMiniappBlock, texts: Texts): string | null {
  // Words written for the user win over anything that could be put together from the script.
  if (taskPrompt) return taskPrompt;
  // The script comes out of a reply and may have any shape. An empty record stands in for missing
  // or odd parameters, so the lookups below find nothing instead of throwing.
  const params = isRecord(ghostScript) && isRecord(ghostScript.params) ? ghostScript.params : {};
  // With params { item1: "Milk" } the line is made from "Milk", and an option next to it is not
  // looked at.
  const item = wordOf(params.item1);
  if (item) return texts.todoPrefix(item);
  const option = wordOf(params.option);
  // Null lets the card show the subtitle of the starter app instead.
  return option ? texts.checkinPrefix(option) : null;
}

/** A reply may hold anything there, also a record that no text can be made of. */
function wordOf(value: unknown): string {
  // The number 1 gives "1", while 0 gives no word, like a list, a record or true. So { item1: 0,
  // option: 2 } is described by its option.
  return typeof value === 'string' || (typeof value === 'number' && value) ? String(value) : '';
}

/**
 * The column of words may shrink below the width of its text (minWidth 0), so a long title is cut
 * to its one line and leaves room for the badge and the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderRadius: radius.md,
  },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
  tag: { paddingHorizontal: 6, borderRadius: 6, overflow: 'hidden', fontWeight: '600' },
  automatic: { backgroundColor: colorAlpha(violet, 0.18) },
  title: { fontWeight: '700' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: radius.pill,
  },
  action: { fontWeight: '700' },
});
