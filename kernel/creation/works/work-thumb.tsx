import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import { publishedWorkType } from '@/kernel/creation/publish/open-published-work';
import { AppImage } from '@/kernel/ui/images/app-image';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { resolveWorkVisual } from '@/kernel/ui/visuals/work-visual';

interface WorkThumbProps {
  kind?: CreationKind;
  cover?: string;
}

const SIDE = 40;

/** The picture of a work in a row; without one the icon of its kind in the same square. */
export function WorkThumb({ kind, cover }: WorkThumbProps) {
  const { icon, color } = resolveWorkVisual({ type: publishedWorkType(kind) ?? 'visual' });
  return (
    <AppImage
      uri={cover}
      width={SIDE}
      height={SIDE}
      radius={12}
      backgroundColor={colorAlpha(color, 0.14)}
      fallbackIcon={icon}
      fallbackIconColor={color}
      recyclingKey={cover}
    />
  );
}
