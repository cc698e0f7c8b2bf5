/*
 * Draws a row of pills, one for each category on offer, with icon, name and price. The choice is
 * not held here: it comes in as a prop, a tap reports the new id to the parent, and the next
 * render paints the other pill. Each pill works out its own price from the wallet's pricing, so
 * the items need not carry one. The sizes of the rail and the pills go to the hook that also gets
 * the choice.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { CreateCategoryEntry } from '@/kernel/creation/categories';
import { taskTypeFromCategory } from '@/kernel/creation/task-type';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useChosenInView } from '@/kernel/ui/search/use-chosen-in-view';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { useTaskPricing } from '@/kernel/wallet/use-task-pricing';
import { StudioRail } from './studio-rail';

interface CreateCategoryRailProps {
  items: readonly CreateCategoryEntry[];
  selected: CreateCategory;
  onSelect: (id: CreateCategory) => void;
}

/** What can be made, and what each costs. */
export function CreateCategoryRail({ items, selected, onSelect }: CreateCategoryRailProps) {
  const { rail, onRailLayout, onOptionLayout } = useChosenInView(selected);
  return (
    <StudioRail ref={rail} onLayout={onRailLayout}>
      {items.map((item) => (
        <CategoryPill
          key={item.id}
          item={item}
          isSelected={item.id === selected}
          onSelect={onSelect}
          onLayout={(event) => onOptionLayout(item.id, event)}
        />
      ))}
    </StudioRail>
  );
}

interface CategoryPillProps {
  item: CreateCategoryEntry;
  isSelected: boolean;
  onSelect: (id: CreateCategory) => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

function CategoryPill({ item, isSelected, onSelect, onLayout }: CategoryPillProps) {
  const { id, accent, icon, label } = item;
  const { border, surfaceMuted, text, textMuted } = useColors();
  const isDark = useIsDark();
  const { getCostPerUse, getCreditUnitSymbol } = useTaskPricing();
  // Pricing goes by task type, not by category, so the id is translated first. The symbol stands
  // directly before the amount, and the joined text serves both the pill and its spoken label.
  const cost = getCreditUnitSymbol() + getCostPerUse(taskTypeFromCategory(id));
  const ink = tagInk(accent, isDark);
  // Both cases set the same two colours and leave the border's width alone, so choosing a pill
  // moves nothing in the rail.
  const paint = isSelected
    ? { borderColor: accent, backgroundColor: colorAlpha(accent, 0.14) }
    : { borderColor: border, backgroundColor: colorAlpha(surfaceMuted, 0.6) };
  return (
    <Touchable
      label={`${label}, ${cost}`}
      selected={isSelected}
      feedback={isSelected ? 'none' : 'selection'}
      hitSlop={{ top: 6, bottom: 6, left: 2, right: 2 }}
      repeats
      onLayout={onLayout}
      onPress={() => {
        // A second tap on the chosen pill is dropped, which is why that pill gives no feedback
        // either. The parent hears of changes only.
        if (!isSelected) onSelect(id);
      }}
      style={[styles.pill, paint]}
    >
      <View
        style={[styles.badge, { backgroundColor: colorAlpha(isSelected ? accent : text, 0.1) }]}
      >
        <AppIcon name={icon} size={14} color={isSelected ? ink : text} />
      </View>
      <AppText size="caption" numberOfLines={2} selectable={false} style={styles.label}>
        {label}
      </AppText>
      <AppText
        numberOfLines={1}
        selectable={false}
        style={[styles.cost, { color: isSelected ? ink : textMuted }]}
      >
        {cost}
      </AppText>
      <View style={[styles.bar, isSelected && { backgroundColor: accent }]} />
    </Touchable>
  );
}

/**
 * Pills stretch to the height of the row, and the automatic top margin pushes the cost to the
 * bottom, so that prices line up whether a name takes one line or two. The bar has no side set:
 * the centring of the pill places it.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 66,
    maxWidth: 96,
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 1,
    minHeight: 60,
    paddingVertical: space.xs,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  badge: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
  },
  label: { fontWeight: '700', textAlign: 'center' },
  // The sign may come from another font, whose lines are taller.
  cost: { fontSize: 11, lineHeight: 13, marginTop: 'auto' },
  bar: { position: 'absolute', bottom: 0, width: 24, height: 3, borderRadius: 2 },
});
