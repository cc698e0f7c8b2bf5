/*
 * Opens a sheet while the settings sheet is still on its way out, once with another kind and once
 * with the same. Both must end up visible with a trail of one entry, so the closed sheet may not
 * remain beneath.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { openAppearance, openSettings } from '@/kernel/surfaces/chrome/chrome-sheets';
import { chromeTrail } from '@/kernel/surfaces/chrome/chrome-trail';
import { pass, renderInApp } from '@/testing/render-in-app';
import { ChromeSheetHost } from './chrome-sheet-host';

jest.mock('./sheet-body', () => ({ SheetBody: () => null }));

test.each([
  ['another', openAppearance, 'Appearance & Theme'],
  ['the same', openSettings, 'Preferences & System Settings'],
])(
  'a link that opens %s sheet while one leaves finds it shown, and nothing beneath',
  async (_, open, title) => {
    await renderInApp(
      <StageHeld>
        <ChromeSheetHost />
      </StageHeld>,
    );
    await act(async () => openSettings());
    await pass(500);
    // Takes the second button of that name and skips the first.
    const [, closeButton] = screen.getAllByRole('button', { name: 'Close' });
    if (closeButton) await fireEvent.press(closeButton);
    // Short enough that the drawer is still leaving when the next sheet opens.
    await pass(100);
    await act(async () => open());
    await pass(1000);
    expect(screen.getByText(title)).toBeOnTheScreen();
    expect(chromeTrail()).toHaveLength(1);
  },
);
