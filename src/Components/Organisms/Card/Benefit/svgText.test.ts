/*
 * Checks that only a real drawing gets through, stripped of what could run, and that recolouring
 * leaves other spellings alone.
 */
import { drawingFrom, EMPTY_DRAWING, recolour } from './svgText';

it.each([
  ['a page', '<!doctype html><html><body>Not found</body></html>'],
  ['an error record', '{"error": "not found"}'],
  ['nothing', ''],
])('draws nothing for %s', async (_what, text) => {
  expect(await drawingFrom(text)).toBe(EMPTY_DRAWING);
});

// Covers handlers in both kinds of quotes and an address with a space before `javascript:`.
it('keeps the drawing and drops what could run', async () => {
  const drawing = await drawingFrom(`<?xml version="1.0"?>
    <svg viewBox="0 0 2 2" onload="steal()"><script>steal()</script>
      <g><path d="M0 0h2v2z" onclick='steal()' fill="#aabbcc"/></g>
      <a href=" javascript:steal()"><foreignObject><b/></foreignObject></a></svg>`);
  expect(drawing).toContain('<path d="M0 0h2v2z" fill="#aabbcc"/>');
  expect(drawing).toContain('viewBox="0 0 2 2"');
  expect(drawing).not.toMatch(/steal|script|foreign/i);
});

// Capitals, three digits and `style` fills don't match the pattern, so they stay.
it('recolours plain fills only', () => {
  const kept = '<path fill="#AABBCC"/><path fill="#abc"/><path style="fill:#aabbcc"/>';
  expect(recolour(`<path fill="#aabbcc"/>${kept}`, 'red')).toBe(`<path fill="red"/>${kept}`);
});
