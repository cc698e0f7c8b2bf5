/*
 * Draws a quote with its author and time, a like button that holds the count, and up to two round
 * tools. Whether it is liked or saved comes in with the model, and a press only calls back, so the
 * row looks different once the caller passes new values. The save and create tools appear only
 * when their callbacks are given. Both are drawn by RoundTool, which gets its colours from the
 * row.
 */
import { StyleSheet, View } from 'react-native';
import { SPARKS_TEXTS } from '@/kernel/i18n/english/sparks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius, wonderRhythm, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import type { QuoteModel } from './card-model';
import { CARD_PRESSED, wonderCardShell } from './card-shell';

/** What somebody says. */
export function WonderQuoteRow(quote: QuoteModel) {
  const { id, author, time, body, mark, countLabel, liked, likeLabel, mineLabel, onLike } = quote;
  // A model that leaves saved out is treated as not saved, which picks the "keep" label and the
  // muted colour.
  const { saved = false, onSave, onCreate } = quote;
  // The tools take their labels from the translated texts, whereas the like button gets its own
  // from the model.
  const { keep, kept, routeCreate } = useTexts(SPARKS_TEXTS).pools;
  const skin = useWonderSkin();
  const ink = tagInk(mark, skin.isDark);
  // Shared by the heart, the count and mineLabel, so they change colour together.
  const likeInk = { color: liked ? ink : skin.muted };
  // onLike receives the wanted state, not the present one: a press on a liked quote sends false.
  // onSave gets just the id, so its receiver has to know whether the quote is saved already. The
  // dot and mineLabel are left out entirely while the quote is not liked, so the button is
  // narrower then.
  return (
    <View style={[styles.row, wonderCardShell(skin, wonderRadius.tile)]}>
      <View style={[styles.stripe, { backgroundColor: mark }]} />
      <View style={styles.head}>
        <AppText numberOfLines={1} style={[styles.author, { color: ink }]}>
          {author}
        </AppText>
        <AppText numberOfLines={1} style={[styles.time, { color: skin.muted }]}>
          {time}
        </AppText>
      </View>
      <AppText style={[styles.body, { color: skin.text }]}>{body}</AppText>
      <View style={styles.foot}>
        <Touchable
          label={likeLabel}
          selected={liked}
          onPress={() => onLike(id, !liked)}
          style={[styles.like, liked && { backgroundColor: colorAlpha(mark, 0.14) }]}
          pressedStyle={CARD_PRESSED}
        >
          <AppText selectable={false} style={[styles.count, likeInk]}>
            {liked ? '♥' : '♡'}
          </AppText>
          <AppText selectable={false} style={[styles.count, likeInk]}>
            {countLabel}
          </AppText>
          {liked && (
            <>
              <View style={[styles.dot, { backgroundColor: ink }]} />
              <AppText numberOfLines={1} selectable={false} style={[styles.mine, likeInk]}>
                {mineLabel}
              </AppText>
            </>
          )}
        </Touchable>
        <View style={styles.tools}>
          {onSave && (
            <RoundTool
              icon="spark"
              label={saved ? kept : keep}
              selected={saved}
              color={saved ? ink : skin.muted}
              fill={saved ? colorAlpha(mark, 0.18) : skin.float}
              onPress={() => onSave(id)}
            />
          )}
          {onCreate && (
            <RoundTool
              icon="wand"
              label={routeCreate}
              color={tagInk(skin.accent, skin.isDark)}
              fill={skin.float}
              onPress={() => onCreate(id)}
            />
          )}
        </View>
      </View>
    </View>
  );
}

interface RoundToolProps {
  icon: AppIconName;
  label: string;
  /**
   * Left out for a tool that is a plain action and has no on or off state, such as the wand.
   */
  selected?: boolean;
  color: string;
  fill: string;
  onPress: () => void;
}

/**
 * Icon and colours are taken out for drawing here; label, selected and onPress go on to Touchable
 * untouched.
 */
function RoundTool({ icon, color, fill, ...tool }: RoundToolProps) {
  return (
    <Touchable
      {...tool}
      style={[styles.tool, { backgroundColor: fill }]}
      pressedStyle={CARD_PRESSED}
    >
      <AppIcon name={icon} size={13} color={color} />
    </Touchable>
  );
}

/**
 * The stripe is positioned absolutely and takes no room, so the start padding of 16 leaves 13
 * between its 3 and the text. Clipping makes it follow the rounded corners. The start margin of
 * -10 on the like button cancels its padding of 10, which lines the heart up with the body text
 * while the tinted pill reaches further out.
 */
const styles = StyleSheet.create({
  row: {
    gap: wonderRhythm.tight,
    paddingVertical: 12,
    paddingStart: 16,
    paddingEnd: 12,
    overflow: 'hidden',
  },
  stripe: { position: 'absolute', top: 0, bottom: 0, start: 0, width: 3 },
  head: { flexDirection: 'row', alignItems: 'center', gap: wonderRhythm.tight },
  author: { flex: 1, minWidth: 0, fontSize: wonderType.body, fontWeight: '800' },
  time: { flexShrink: 0, maxWidth: '50%', fontSize: 12 },
  body: { fontSize: 14, lineHeight: 20 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: wonderRhythm.tight,
  },
  like: {
    flexShrink: 1,
    minWidth: 0,
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    marginStart: -10,
    borderRadius: wonderRadius.pill,
  },
  count: { fontSize: 12, fontWeight: '700' },
  dot: { width: 3, height: 3, borderRadius: 2 },
  mine: { flexShrink: 1, fontSize: 12, fontWeight: '700' },
  tools: { flexDirection: 'row', gap: wonderRhythm.stack },
  tool: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wonderRadius.pill,
  },
});
