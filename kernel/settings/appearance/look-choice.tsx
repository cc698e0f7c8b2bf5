import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { ChoicePills } from '@/kernel/ui/controls/choice-pills';
import type { OneOfMany } from '@/kernel/ui/controls/option-tabs';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface LookChoiceProps<Id extends string> extends OneOfMany<Id> {
  title: string;
}

/** A choice of how the app looks. A toast names it, since what changes may lie behind the sheet. */
export function LookChoice<Id extends string>({ title, onChange, ...choice }: LookChoiceProps<Id>) {
  function choose(id: Id) {
    onChange(id);
    const chosen = choice.options.find((option) => option.id === id);
    if (chosen) showToast(`${title}: ${chosen.label}`, { type: 'info', about: title });
  }
  return (
    <SettingsSection title={title}>
      <ChoicePills label={title} {...choice} onChange={choose} />
    </SettingsSection>
  );
}
