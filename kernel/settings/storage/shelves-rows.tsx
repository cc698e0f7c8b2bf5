/*
 * Provides two clear rows, one for traces and one for receipts, each covering two shelves. Counts
 * come in from the parent and become the hint and the question; the drops returned by a clearing
 * become the toast. Both directions put shelves into words through `say`, so a row names things
 * alike before and after. The receipts row also offers to copy the order numbers before they go.
 */
import { PROFILE_EDIT_TEXTS } from '@/kernel/i18n/english/profile-edit';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { copyOrderRefs } from '@/kernel/payments/orders/copy-order-refs';
import { loadOrderReceipts } from '@/kernel/payments/orders/order-receipts';
import { useOrderItemName } from '@/kernel/payments/orders/use-order-item-name';
import { shelvesSaid } from '@/kernel/profile/account/shelf-words';
import {
  type AccountShelf,
  clearReceiptShelves,
  clearTraceShelves,
  type ShelfCounts,
  type ShelfDrop,
} from '@/kernel/profile/account/shelves';
import { SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { clearReport } from './clear-report';
import { ClearRow } from './clear-row';
import { useOneRun } from './use-one-run';

/**
 * The order here is the order in which the shelves are passed to be named.
 */
const TRACE_SHELVES = ['taps', 'reads'] as const;
const RECEIPT_SHELVES = ['orders', 'refs'] as const;

interface SettingsShelvesRowsProps {
  /** What lies on them; null while that is being counted. */
  shelves: ShelfCounts | null;
}

/** What people have left in passing, and the numbers by which they can ask after something. */
export function SettingsShelvesRows({ shelves }: SettingsShelvesRowsProps) {
  const texts = useTexts(SETTINGS_TEXTS).clearData;
  const profileTexts = useTexts(PROFILE_EDIT_TEXTS);
  const locale = useLocale();
  const nameOf = useOrderItemName();
  // One run for these two rows: while either is clearing, both are disabled. It is made here and
  // is not the one that the parent hands to its other rows.
  const runs = useOneRun();

  // Null means that there is nothing to name, which `clearReport` and the hints below rely on.
  const say = (order: readonly AccountShelf[], countOf: (shelf: AccountShelf) => number) =>
    shelvesSaid(order, countOf, profileTexts, locale)?.list ?? null;

  function tell<Shelf extends AccountShelf>(
    order: readonly Shelf[],
    drops: Readonly<Record<Shelf, ShelfDrop>>,
  ) {
    // `say` works on any shelf, but `drops` holds just those of this row, hence the cast and the
    // fallback to 0.
    const sayDrops = (part: keyof ShelfDrop) =>
      say(order, (shelf) => drops[shelf as Shelf]?.[part] ?? 0);
    const { text, type } = clearReport(sayDrops('cleared'), sayDrops('returning'), texts);
    showToast(text, { type });
  }

  // Loads the receipts at the moment of the press, since the counts hold only how many there are.
  const copyOrders = async () => copyOrderRefs(await loadOrderReceipts(), nameOf);

  // Null both while counting and when the shelves are empty. The rows tell these apart by
  // `shelves`: uncounted gives the general description and an enabled row, counted but empty gives
  // the words for nothing and a disabled one.
  const traces = shelves && say(TRACE_SHELVES, (shelf) => shelves[shelf]);
  const receipts = shelves && say(RECEIPT_SHELVES, (shelf) => shelves[shelf]);
  // Zero while uncounted, so the copy is offered only once orders are known to exist. With 0
  // orders and 2 refs the row can be cleared, but there is no copy button.
  const orders = shelves?.orders ?? 0;
  return (
    <>
      <ClearRow
        label={texts.traces}
        working={texts.working}
        hint={shelves ? (traces ?? texts.nothing) : texts.tracesDesc}
        question={[traces, texts.tracesConfirm]}
        empty={shelves !== null && !traces}
        runs={runs}
        clear={async () => tell(TRACE_SHELVES, await clearTraceShelves())}
      />
      <SettingsDivider />
      <ClearRow
        danger
        label={texts.receipts}
        working={texts.working}
        hint={shelves ? (receipts ?? texts.nothing) : texts.receiptsDesc}
        question={[receipts, texts.receiptsConfirm]}
        empty={shelves !== null && !receipts}
        before={
          orders > 0
            ? { label: profileTexts.deleteTakeOrders(orders), onPress: () => void copyOrders() }
            : undefined
        }
        runs={runs}
        clear={async () => tell(RECEIPT_SHELVES, await clearReceiptShelves())}
      />
    </>
  );
}
