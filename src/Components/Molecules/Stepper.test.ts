/*
 * Checks whole rows of dot sizes: a short row, both ends of long ones and a middle step.
 */
import { dotSize } from './Stepper';

it.each([
  [5, 1, [8, 8, 8, 8, 8]],
  [6, 2, [6, 8, 8, 8, 6, 4]],
  [6, 3, [8, 8, 8, 8, 8, 8]],
  [8, 1, [8, 8, 8, 6, 4, 0, 0, 0]],
  [8, 7, [0, 0, 4, 6, 8, 8, 8, 8]],
])('sizes %i dots at step %i', (length, step, sizes) => {
  expect(sizes.map((_, index) => dotSize(index, step, length))).toEqual(sizes);
});
