/*
 * Mounts one cell with a layout handler that throws, and checks that only an error whose text
 * contains "not enough layouts" is swallowed.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { ListCell } from './list-cell';

test('a measure of a row that is gone ends nothing, and any other fault is heard', async () => {
  let fault = 'index out of bounds, not enough layouts';
  const onLayout = () => {
    throw new Error(fault);
  };
  const { root } = await render(<ListCell ref={createRef()} index={3} onLayout={onLayout} />);
  const measure = async () => root && fireEvent(root, 'layout', {});
  await measure();
  // The handler reads `fault` when it runs, so the same cell now throws another error.
  fault = 'no list';
  await expect(measure()).rejects.toThrow('no list');
});
