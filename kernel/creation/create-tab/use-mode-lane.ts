import { useAddressLane } from '@/kernel/nav/use-address-lane';
import { useKeptChoice } from '@/kernel/nav/use-kept-choice';
import { type CreateMode, readCreateModeParam } from '@/kernel/surfaces/links/create-links';
import { keptCreateMode } from './kept-choices';

/** What the tab shows, in step with its address. */
export function useCreateModeLane(account: string) {
  const address = useAddressLane('tab', readCreateModeParam, follow);
  const mode = useKeptChoice<CreateMode>({
    lane: keptCreateMode,
    asked: address.parked,
    usual: 'create',
    account,
    onRestored: address.mark,
  });

  /** Follows the address. Changes that the tab itself made to the address come back here and are ignored. */
  function follow(next: CreateMode) {
    if (next !== mode.value) mode.choose(next);
  }

  function change(next: CreateMode) {
    mode.choose(next);
    address.mark(next);
  }

  return { mode: mode.value, isKnown: mode.isKnown, change };
}
