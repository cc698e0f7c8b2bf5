/*
 * Runs findFormFile on a mocked file module, then lets Expo's own converter turn the form into
 * bytes, so the test pins the exact multipart text that goes out.
 */
import { findFormFile } from './form-file';

const CONTENT = 'Oat milk';
const mockFiles = {
  File: class {
    /**
     * Must match the byte length of CONTENT: "Oat milk" is 8 bytes in UTF-8.
     */
    readonly exists: boolean;
    readonly size = 8;
    constructor(uri: string) {
      this.exists = uri === 'file:///cache/1.txt';
    }
    bytes = async () => new TextEncoder().encode(CONTENT);
  },
};
// Jest lifts this call above the constants, so mockFiles may be read only once safeRequire is
// called.
jest.mock('./optional-modules', () => ({ safeRequire: () => mockFiles }));

test('a file goes out as the phone’s own fetch sends it', async () => {
  // The test's own form is another: this one has the parts that the app finds on a phone.
  const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
  const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
  class PhoneForm {
    readonly _parts = [];
  }
  installFormDataPatch(PhoneForm);

  // The name tests escaping: "Ü" becomes %C3%9C, its two UTF-8 bytes, and the space %20.
  const file = { uri: 'file:///cache/1.txt', name: 'Übung 1.txt', mime: 'text/plain' };
  const found = await findFormFile(file);
  expect(found?.size).toBe(8);
  const form = new PhoneForm() as unknown as FormData;
  found?.addTo(form, 'file');
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="file"; filename="%C3%9Cbung%201.txt"',
    'content-type: text/plain',
    '',
    CONTENT,
    '--edge--',
    '',
  ]);
  expect(await findFormFile({ ...file, uri: 'file:///cache/2.txt' })).toBeNull();
});
