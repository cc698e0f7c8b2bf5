/*
 * Draws a named icon in a square box of the given size. If the host provides an icon renderer,
 * that draws everything; otherwise the shapes from `glyphFor` become absolutely placed views, one
 * for each part. Since the shapes are fractions, each is multiplied by the size, and no image or
 * font is involved.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useAssistantIconRenderer } from '@/kernel/assistant/kit/providers/icon-renderer';
import { useAssistantColors } from '@/kernel/assistant/kit/providers/theme';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { type GlyphPart, glyphFor } from './glyphs';

interface AppIconProps {
  name: string;
  size?: number;
  color?: string;
}

/** Says nothing to a screen reader: the control around it does. */
export function KitIcon({ name, size = 22, color }: AppIconProps) {
  const { accent } = useAssistantColors();
  const render = useAssistantIconRenderer();
  // The theme's accent colour serves where the caller gives none; a host's renderer gets the
  // resulting colour too.
  const tint = color ?? accent;
  return (
    <View style={[styles.box, { width: size, height: size }]}>
      {render
        ? render({ name, size, color: tint })
        : glyphFor(name).map((part) => (
            <View key={`${part.x} ${part.y} ${part.rotate}`} style={partStyle(part, size, tint)} />
          ))}
    </View>
  );
}

/**
 * Turns fractions into a style. For the single part of `clip` at size 11, the width is 0.32 * 11 =
 * 3.52 and the height 10.56.
 */
function partStyle(part: GlyphPart, size: number, tint: string): ViewStyle {
  const width = part.w * size;
  const height = part.h * size;
  const color = part.alpha === undefined ? tint : colorAlpha(tint, part.alpha);
  const place: ViewStyle = {
    position: 'absolute',
    left: part.x * size,
    top: part.y * size,
    ...(part.rotate !== undefined && { transform: [{ rotate: `${part.rotate}deg` }] }),
  };
  // Triangles leave early because they are made of borders and must not get the width, height and
  // radius set below.
  if (part.triangle) return { ...place, ...triangleStyle(part.triangle, width, height, color) };
  // Radius and outline go by the shorter side. `round` is halved and capped at 0.5, so 1 or more
  // gives half that side. The outline is at least 1 thick: `clip` at size 11 would get 3.52 * 0.14
  // = 0.49 and is drawn with 1.
  const shorter = Math.min(width, height);
  return {
    ...place,
    width,
    height,
    borderRadius: shorter * Math.min(0.5, (part.round ?? 0) / 2),
    ...(part.stroke === undefined
      ? { backgroundColor: color }
      : { borderWidth: Math.max(1, shorter * part.stroke), borderColor: color }),
  };
}

/** A box without a size, of whose borders only one can be seen. */
function triangleStyle(
  points: 'right' | 'up',
  width: number,
  height: number,
  color: string,
): ViewStyle {
  // The transparent borders meet the coloured one along slanted edges, and these edges are the
  // sides of the triangle.
  const unseen = 'transparent';
  if (points === 'right') {
    return {
      width: 0,
      height: 0,
      borderTopWidth: height / 2,
      borderBottomWidth: height / 2,
      borderLeftWidth: width,
      borderTopColor: unseen,
      borderBottomColor: unseen,
      borderLeftColor: color,
    };
  }
  return {
    width: 0,
    height: 0,
    borderLeftWidth: width / 2,
    borderRightWidth: width / 2,
    borderBottomWidth: height,
    borderLeftColor: unseen,
    borderRightColor: unseen,
    borderBottomColor: color,
  };
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
