/*
 * Shows a wrench screen in place of a run that cannot be opened. The title and the body come from
 * the launch where it has them, and from the app texts where they are null or undefined. Below
 * them stand a way back to the origin and a retry, which the caller carries out.
 */
import { useTexts } from '@/kernel/i18n/use-texts';
import { catalogName } from '@/kernel/run/catalog-texts';
import type { RunLaunch } from '@/kernel/run/launch/launch-run';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { WayBackButton } from './way-back-button';

interface RunUnavailableViewProps {
  /**
   * The intersection narrows the launch to its unavailable kind, so the reason can be read without
   * a check of the kind.
   */
  launch: RunLaunch & { kind: 'unavailable' };
  returnOrigin: string;
  onRetry: () => void;
}

/** An app that the run host has taken down, with its own word on why. */
export function RunUnavailableView({ launch, returnOrigin, onRetry }: RunUnavailableViewProps) {
  const { apps } = useTexts();
  return (
    <EmptyScreen
      icon="wrench"
      title={catalogName(launch) ?? apps.unavailableTitle}
      body={launch.reason ?? apps.unavailableDefault}
    >
      <WayBackButton returnOrigin={returnOrigin} />
      <AppButton variant="ghost" feedback="light" label={apps.slowRetry} onPress={onRetry} />
    </EmptyScreen>
  );
}
