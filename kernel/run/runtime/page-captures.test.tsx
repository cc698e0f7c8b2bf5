/*
 * Tests when a page gets the microphone and the camera. Each test opens a page in the real runtime
 * host, posts a permission request as the page would, and reads from the web view's props which
 * origin may capture. The user's answer and the phone's modules are mocked, so each of the two
 * consents can be set by itself.
 */
import { act, screen } from '@testing-library/react-native';
import { safeRequire } from '@/kernel/platform/optional-modules';
import type { RunLaunch } from '@/kernel/run/launch/launch-run';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { pageScripts } from '@/testing/fake-web-view';
import { renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { RunRuntimeHost } from './run-runtime-host';

jest.mock('@/kernel/ui/modals/ask-user', () => ({ askUser: jest.fn() }));
// The run counts as being in front throughout; the module's other exports stay real.
jest.mock('@/kernel/apps/run-in-front', () => ({
  ...jest.requireActual('@/kernel/apps/run-in-front'),
  isRunInFront: () => true,
  useRunInFront: () => undefined,
}));
jest.mock('@/kernel/platform/optional-modules', () => ({ safeRequire: jest.fn() }));

const HOST = 'https://apps.example';
/**
 * The phone agrees each time, so a right that is missing below was held back by the user's answer
 * or the page's address.
 */
const granted = async () => ({ granted: true, status: 'granted' });

beforeEach(() => {
  // Orvanta itself may do both, as far as the phone is concerned.
  const modules: Record<string, object> = {
    'expo-audio': { requestRecordingPermissionsAsync: granted },
    'expo-image-picker': { requestCameraPermissionsAsync: granted },
  };
  jest.mocked(safeRequire).mockImplementation((name) => (modules[name] ?? null) as never);
  // Setting the length empties the shared array in place; the import itself can't be assigned a
  // new one.
  pageScripts.length = 0;
  jest.mocked(askUser).mockReset();
});

async function open(appId: string, url = `${HOST}/run/${appId}`) {
  const launch = { kind: 'host', appId, url } as RunLaunch;
  const heard = { onReady: jest.fn(), onUnreachable: jest.fn(), onEvent: jest.fn() };
  const view = await renderInApp(
    <RunRuntimeHost
      launch={launch}
      attempt={0}
      allowedRunHosts={['apps.example']}
      title="Tips"
      {...heard}
    />,
  );
  await act(settle);
  return view;
}

/**
 * The props are read afresh on each call, since a render replaces them.
 */
const page = () => screen.getByTestId('page').props;
const allowed = () => [page().microphoneOrigin, page().cameraOrigin];

/** What the page is told, and what the web view lets it do at that moment. */
async function ask(type: string, answer: boolean, url = HOST) {
  jest.mocked(askUser).mockResolvedValueOnce(answer);
  const atAnswer: unknown[] = [];
  // The rights are read at the moment the answer is pushed to the page. A page may start to record
  // as soon as it hears yes, so the web view must allow it by then.
  const push = jest.spyOn(pageScripts, 'push').mockImplementation((script) => {
    if (script.includes('__voktSystemCallback__')) atAnswer.push(...allowed());
    return 0;
  });
  const request = { type: 'system.permission.request', requestId: 'r1', payload: { type } };
  await act(async () => {
    page().onMessage({ nativeEvent: { url, data: JSON.stringify(request) } });
    await settle();
  });
  push.mockRestore();
  return atAnswer;
}

test('a page may listen and look only once its user has allowed each, and no other page with it', async () => {
  const first = await open('app_tips');
  expect(allowed()).toEqual([undefined, undefined]);
  expect(await ask('microphone', false)).toEqual([undefined, undefined]);
  await first.unmount();

  const second = await open('app_tips');
  expect(await ask('microphone', true)).toEqual([HOST, undefined]);
  expect(await ask('camera', false)).toEqual([HOST, undefined]);
  // Another page of the app is still the app. A form may have led on to the page of another one.
  const start = (url: string) =>
    act(async () => page().onLoadStart({ nativeEvent: { url: `${HOST}${url}` } }));
  await start('/run/app_tips?page=2');
  expect(allowed()).toEqual([HOST, undefined]);
  await start('/run/app_bank');
  expect(allowed()).toEqual([undefined, undefined]);
  await second.unmount();

  // The yes given to app_tips must not carry over to another app of the same host.
  await open('app_bank');
  expect(allowed()).toEqual([undefined, undefined]);
});

test('a page that the app itself has made needs the phone’s permission alone', async () => {
  // An empty address makes the host build the page itself. Its origin comes from the app's id,
  // with the underscore written as '-5f'.
  await open('app_water', '');
  const place = 'https://app-5fwater.invalid';
  // The answer would be no, but nobody is asked, so the microphone is granted all the same.
  expect(await ask('microphone', false, place)).toEqual([place, undefined]);
  expect(askUser).not.toHaveBeenCalled();
});
