/*
 * Checks rich text at three levels: what parseRichText keeps, how layOut treats blanks and breaks,
 * and what a rendered RichText does with links and styles. The opener of links is a mock, so a
 * press only records the address.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { openLink } from '@/platform/links';

import { RichText } from '.';
import { layOut } from './inline';
import { parseRichText, type RichNode } from './parse';

// Jest lifts this call above the imports. The mock is async because the press handler calls catch
// on what it returns.
jest.mock('@/platform/links', () => ({ openLink: jest.fn(async () => undefined) }));

const textOf = (node: RichNode): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

it.each([
  ['a script', '<p>a<script>alert(1)</script></p>', 'a'],
  ['a style sheet', '<style>p{}</style>b', 'b'],
  ['a frame', '<iframe src="https://x.example">no</iframe>c', 'c'],
  ['an event', '<b onclick="alert(1)">d</b>', 'd'],
  ['a picture of another kind', '<img src="data:image/svg+xml,x" onerror="alert(1)">e', 'e'],
])('keeps nothing of %s', (_what, html, text) => {
  const nodes = parseRichText(html);
  expect(nodes.map(textOf).join('')).toBe(text);
  // The joined text would not show an address or a handler kept in a field of an element, so the
  // whole tree is searched as JSON.
  expect(JSON.stringify(nodes)).not.toMatch(/alert|example|data:/);
});

it.each([
  ['https://a.example/b?c=1&amp;d=2', 'https://a.example/b?c=1&d=2'],
  [' HTTP://a.example', 'HTTP://a.example'],
  ['mailto:a@a.example', 'mailto:a@a.example'],
  ['tel:+34900', 'tel:+34900'],
  ['javascript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['&#106;avascript:alert(1)', undefined],
  ['intent://x', undefined],
  ['/relative', undefined],
])('opens the link %s as %s', (href, opened) => {
  // Calls would otherwise add up from row to row, and a refused link would seem to have opened the
  // one before it.
  jest.mocked(openLink).mockClear();
  render(<RichText html={`<p>ver <a href="${href}">aquí</a></p>`} />);
  fireEvent.press(screen.getByText('aquí'));
  expect(jest.mocked(openLink).mock.calls).toEqual(opened ? [[opened]] : []);
});

// A non-breaking space is not among the blanks that collapse, so it survives beside a plain one. A
// lone break yields one too, which keeps the line from being empty, while a break after text at
// the very end adds nothing.
it.each([
  ['  uno \n  dos ', 'uno dos '],
  ['uno <b> dos</b>', 'uno dos'],
  ['uno<br> dos<br>', 'uno\ndos'],
  ['<br>', '\u00a0'],
  ['a&nbsp; b', 'a\u00a0 b'],
])('lays out %j as a browser does', (html, text) => {
  expect(layOut(parseRichText(html)).map(textOf).join('')).toBe(text);
});

it('draws lists, tables and styled words in the styles asked for', () => {
  render(
    <RichText
      tagsStyles={{ p: { fontSize: 12 }, li: { fontSize: 13 } }}
      html={`<p style="color:#ff0000;text-align:center">rojo <strong>fuerte</strong></p>
        <ol start="3"><li>tres<ul><li>dentro</li></ul></li><li>cuatro</li></ol>
        <table><tr><th>Día</th><td>Lunes</td></tr></table>`}
    />,
  );
  const style = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);
  expect(style(/rojo/)).toMatchObject({ fontSize: 12, color: '#ff0000', textAlign: 'center' });
  expect(style('fuerte')).toMatchObject({ fontFamily: 'Rubik-Medium' });
  expect(style('dentro')).toMatchObject({ fontSize: 13 });
  // getByText throws when nothing or more than one text matches, so each lookup is a check in
  // itself.
  ['3.', '4.', '•', 'Día', 'Lunes'].forEach(text => screen.getByText(text));
});
