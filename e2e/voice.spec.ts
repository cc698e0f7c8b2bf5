/*
 * Puts a scripted speech recogniser into the page and checks that the voice sheet turns what it
 * hears into text for the composer. scriptRecogniser has to run before page.goto, because an init
 * script takes effect when a document loads. The running recogniser leaves itself on window, and a
 * test speaks through its hear method.
 */
import type { Page } from '@playwright/test';
import { expect, expectAccessible, pressEscape, test } from './fixtures.ts';

/**
 * Gives the tests a type for the object on window, since the class itself exists inside the page.
 */
interface Recogniser {
  hear(transcript: string): void;
}

/** A browser without a window recognises nothing: what is heard comes from the test. */
async function scriptRecogniser(page: Page) {
  await page.addInitScript(() => {
    class Scripted extends EventTarget {
      start() {
        Object.assign(window, { recogniser: this });
        // Fires after start() has returned, so the caller can finish its setup before the event
        // reaches it.
        setTimeout(() => this.dispatchEvent(new Event('start')));
      }
      stop() {
        for (const name of ['audioend', 'end']) this.dispatchEvent(new Event(name));
      }
      abort() {
        this.dispatchEvent(Object.assign(new Event('error'), { error: 'aborted' }));
        this.stop();
      }
      hear(transcript: string) {
        // Shaped as the Web Speech API nests it: results[0][0].transcript is the text, and isFinal
        // sits on the result.
        const result = Object.assign([{ transcript, confidence: 1 }], { isFinal: true });
        this.dispatchEvent(
          Object.assign(new Event('result'), { resultIndex: 0, results: [result] }),
        );
      }
    }
    Object.assign(window, { webkitSpeechRecognition: Scripted });
  });
}

test('what is said stands in the composer, once it was long enough', async ({ page }) => {
  await scriptRecogniser(page);
  await page.goto('/assistant');
  const speak = page.getByRole('button', { name: 'Voice', exact: true });
  const sheet = page.getByRole('dialog', { name: 'Voice input' });
  const stop = sheet.getByRole('button', { name: 'Tap to stop' });
  const field = sheet.getByRole('textbox');

  await speak.click();
  // Stopping at one second is too short, at three it is enough; the limit lies between.
  await expect(sheet.getByText('00:01')).toBeVisible();
  await stop.click();
  await expect(sheet.getByText(/^Too short/)).toBeVisible();
  await expect(field).toHaveValue('');

  await sheet.getByRole('button', { name: 'Record again' }).click();
  await expect(sheet.getByText('00:03')).toBeVisible();
  await page.evaluate(() => {
    (window as unknown as { recogniser: Recogniser }).recogniser.hear('Two days in Porto');
  });
  // The words have to be heard before this, while the recording runs.
  await stop.click();
  await expect(field).toHaveValue('Two days in Porto');
  await expectAccessible(page);
  await field.fill('Three days in Porto');
  await sheet.getByRole('button', { name: 'Use text' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('textbox')).toHaveValue('Three days in Porto');
});

test('Escape closes the voice sheet, and not the assistant below it', async ({ page }) => {
  await scriptRecogniser(page);
  await page.goto('/');
  await page.getByRole('button', { name: 'AI Assistant', exact: true }).click();
  const assistant = page.getByRole('dialog', { name: 'AI Assistant' });
  await assistant.getByRole('button', { name: 'Voice', exact: true }).click();
  const sheet = page.getByRole('dialog', { name: 'Voice input' });
  await expect(sheet.getByText('00:01')).toBeVisible();
  await pressEscape(page);
  await expect(sheet).toBeHidden();
  // This button stands in the assistant, so its being visible shows that Escape closed one layer.
  await expect(assistant.getByRole('button', { name: 'Voice', exact: true })).toBeVisible();
});
