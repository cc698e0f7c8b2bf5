/*
 * Draws the round button that stands among the tabs. The stored glyph decides its icon and, while
 * the arc menu is closed, its colour; an open menu replaces both with a cross and the danger
 * colour. A tap is left to the caller through onPress, whereas a long press is handled here: it
 * stores the next glyph and names it in a toast. Whether the menu is open is known only from the
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { useSetTabOrbGlyph, useTabOrbGlyph } from '@/kernel/hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import {
  colorForOrbGlyph,
  cycleTabOrbGlyph,
  iconForOrbGlyph,
  labelForOrbGlyph,
  ORB_OPEN_COLOR,
} from '@/kernel/nav/tab-orb-glyph';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { LineIcon } from '@/kernel/ui/icons/line-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface KernelTabOrbProps {
  label: string;
  caption?: string;
  /** In the row with the tabs instead of raised above it. */
  flat?: boolean;
  /** The arc menu is open. */
  open?: boolean;
  darkSurface?: boolean;
  onPress: () => void;
}

export function KernelTabOrb({
  label,
  caption,
  flat = false,
  open = false,
  darkSurface = false,
  onPress,
}: KernelTabOrbProps) {
  const copy = useTexts();
  const colors = useColors();
  const glyph = useTabOrbGlyph();
  const setGlyph = useSetTabOrbGlyph();
  // An open menu takes precedence over the chosen glyph. The || also passes over an empty danger
  // colour, not just a missing one, so the disc still gets a fill.
  const fill = open ? colors.danger || ORB_OPEN_COLOR : colorForOrbGlyph(glyph, colors.accent);
  // The shadow takes its tint from the fill, so it changes along with glyph and menu. In the row
  // it is smaller and fainter, 0.2 against 0.35.
  const glow = flat
    ? `0px 4px 6px ${colorAlpha(fill, 0.2)}`
    : `0px 4px 10px ${colorAlpha(fill, 0.35)}`;

  // Runs on a long press, also while the menu is open; the new icon then appears only once the
  // menu has closed.
  function showNextGlyph() {
    const next = cycleTabOrbGlyph(glyph);
    setGlyph(next);
    // Reads the label from next, because glyph keeps the value of this render until the component
    // renders again.
    const told = `${copy.shell.orbGlyphLabel}: ${labelForOrbGlyph(next, copy)}`;
    showToast(told, { about: 'orb' });
  }

  return (
    <Touchable
      label={label}
      expanded={open}
      onPress={onPress}
      onLongPress={showNextGlyph}
      style={[
        styles.orb,
        flat ? styles.inRow : styles.raised,
        !flat && caption !== undefined && styles.raisedWithCaption,
      ]}
      pressedStyle={styles.pressed}
    >
      <View
        style={[
          flat
            ? styles.smallDisc
            : [styles.disc, { borderColor: darkSurface ? '#14161C' : colors.surface }],
          { backgroundColor: fill, boxShadow: glow },
        ]}
      >
        {open ? (
          <LineIcon name="close" color="#FFFFFF" size={flat ? 16 : 20} />
        ) : (
          <AppIcon
            name={iconForOrbGlyph(glyph)}
            weight="line"
            color="#FFFFFF"
            size={flat ? 18 : 22}
          />
        )}
      </View>
      {caption !== undefined && (
        <AppText
          tone="muted"
          numberOfLines={1}
          maxFontSizeMultiplier={1.1}
          style={[styles.caption, !flat && styles.underDisc, darkSurface && styles.onDark]}
        >
          {caption}
        </AppText>
      )}
    </Touchable>
  );
}

/**
 * Shared by both discs. It has to be declared before the style sheet, which spreads it as soon as
 * the module loads.
 */
const DISC = { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill } as const;

const styles = StyleSheet.create({
  orb: { flex: 1, minWidth: 0, alignItems: 'center' },
  raised: { minHeight: 58, marginTop: -24, zIndex: 2 },
  // The captions stand on one line with those of the tabs.
  raisedWithCaption: { marginTop: -29 },
  inRow: { minHeight: 48, gap: 3, paddingBottom: space.xs },
  disc: { ...DISC, width: 56, height: 56, borderWidth: 3 },
  smallDisc: { ...DISC, width: 34, height: 34 },
  // A long caption may reach into the room beside the short words of the tabs.
  caption: { maxWidth: '112%', fontSize: 11, fontWeight: '700', userSelect: 'none' },
  onDark: { color: '#94A3B8' },
  underDisc: { marginTop: 2 },
  pressed: { opacity: 0.88, transform: [{ scale: 0.94 }] },
});
