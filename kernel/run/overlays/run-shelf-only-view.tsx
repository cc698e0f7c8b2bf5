/*
 * Fills the run screen with an empty state when there is no app to run, offering a way back to
 * where the user came from and a second, quieter button that leads to the create studio.
 */
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudioHome } from '@/kernel/surfaces/links/create-links';
import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { WayBackButton } from './way-back-button';

/** The run screen without an app. */
export function RunShelfOnlyView({ returnOrigin }: { returnOrigin: string }) {
  const { apps, shell } = useTexts();
  return (
    <EmptyScreen icon="spark" title={apps.shelfTitle} body={apps.shelfBody}>
      <WayBackButton returnOrigin={returnOrigin} />
      <AppButton
        variant="ghost"
        feedback="light"
        label={shell.tabCreate}
        onPress={() => openCreateStudioHome()}
      />
    </EmptyScreen>
  );
}
