/*
 * Runs `rearmNotices` against a fake phone whose two lists stand for scheduled and displayed
 * notices.
 */
import { rearmNotices } from './local-notices';

const mockPhone = { waiting: ['old'], shown: ['old'] };

jest.mock('./optional-modules', () => ({
  safeRequire: () => ({
    getAllScheduledNotificationsAsync: async () =>
      mockPhone.waiting.map((identifier) => ({ identifier })),
    cancelScheduledNotificationAsync: async (id: string) => {
      mockPhone.waiting = mockPhone.waiting.filter((other) => other !== id);
    },
    dismissAllNotificationsAsync: async () => {
      mockPhone.shown = [];
    },
  }),
}));

test('nothing of the account that has left waits on the phone, or still stands there', async () => {
  await rearmNotices([]);
  // An empty list makes "old" unwanted, so it is cancelled; what is displayed is only cleared with
  // `wereAway`.
  expect(mockPhone).toEqual({ waiting: [], shown: ['old'] });
  await rearmNotices([], { wereAway: true });
  expect(mockPhone.shown).toEqual([]);
});
