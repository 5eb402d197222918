/*
 * Tests the logos in two ways: the wordmarks as plain text, by counting fragments, and the
 * drawings as rendered trees. For the latter, `nodes` flattens what is on the screen and `size`
 * reads the first node, so a test has to render before it calls either.
 */
import { render, screen } from '@testing-library/react-native';
import { type SvgProps } from 'react-native-svg';

import { ArdellSvg, KiroBadgeSvg, logo, svg } from '.';
import DrawingByName from './drawings';
import { boxes, type DrawingName } from './drawings/boxes';
import { DorrelNavSelectorSvg } from './drawings/navigationSelectors';

interface Node {
  type: string;
  props: Record<string, unknown>;
  children: (Node | string)[] | null;
}
/**
 * Parents are pushed before their children, which puts the outermost element at index 0, where
 * `size` looks for it.
 */
const nodes = (): Node[] => {
  const all: Node[] = [];
  const visit = (node: Node | string | null) => {
    if (!node || typeof node === 'string') return;
    all.push(node);
    node.children?.forEach(visit);
  };
  // toJSON gives null, one node or an array of several roots; wrapping and flattening makes a list
  // of each.
  [screen.toJSON()].flat().forEach(node => visit(node as Node | null));
  return all;
};
/**
 * The root svg carries its width and height as `bbWidth` and `bbHeight`. With nothing rendered
 * both come out as NaN.
 */
const size = () => {
  const { bbWidth, bbHeight } = nodes()[0]?.props ?? {};
  return [Number(bbWidth), Number(bbHeight)];
};

describe('the wordmarks', () => {
  // Splitting yields one piece more than there are matches: "axbx" split at "x" gives three
  // pieces, so two.
  const count = (text: string, part: string) => text.split(part).length - 1;

  // The last column gives each fragment's exact number of occurrences. `velariBlack` has 10
  // because its square shares the letters' colour, while `velari` counts 9 and 1.
  it.each([
    [logo.kiro, '0 0 400 120', { '{primary}': 4 }],
    [logo.npellini, '0 0 340 124', { '{color}': 1 }],
    [logo.dizerev, '0 0 93 32', { '#E31837': 8, '#231F20': 10 }],
    [logo.velari, '0 0 74 32', { '{black}': 9, '#00C8FF': 1 }],
    [logo.velariBlack, '0 0 400 103', { '#2D3130': 10 }],
    [svg.dizerev, '0 0 552 96', { '<path': 23, '#E31837': 13, '#231F20': 10 }],
  ])('keep their canvas and colour slots %#', (text, viewBox, parts) => {
    expect(text).toContain(`viewBox="${viewBox}"`);
    // Either word in the text would mean that `place` met path data it cannot read, or that an
    // outline was missing.
    expect(text).not.toMatch(/NaN|undefined/);
    for (const [part, times] of Object.entries(parts)) expect(count(text, part)).toBe(times);
  });

  it.each(Object.entries(logo))('%s dims as one group', (_, text) => {
    expect(count(text, 'opacity="1"')).toBe(1);
  });
});

describe('ArdellSvg', () => {
  // Both sizes must be given and above zero to count; otherwise the result is 120 × 31.
  it.each([
    ['both sizes', { width: 60, height: 20 }, [60, 20]],
    ['one size', { width: 60 }, [120, 31]],
    ['a size of nothing', { width: 0, height: 20 }, [120, 31]],
  ])('sizes the club logo with %s', (_, props, expected) => {
    render(<ArdellSvg name="logo-velari-v2" {...props} />);
    expect(size()).toEqual(expected);
  });

  it.each(Object.keys(boxes) as DrawingName[])('keeps the right room for %s', name => {
    render(<DrawingByName name={name} />);
    expect(size()).toEqual(boxes[name]);
  });

  // Names match exactly, down to case and spaces. "toString" is there because every plain object
  // inherits it, so a careless lookup would find something.
  it.each(['', 'Close', 'close ', 'toString'])('draws nothing for "%s"', name => {
    render(<ArdellSvg name={name} />);
    expect(screen.toJSON()).toBeNull();
  });
});

it('gives two drawings on one page gradients of their own', () => {
  render(
    <>
      <DorrelNavSelectorSvg />
      <DorrelNavSelectorSvg />
    </>,
  );
  // Five gradients in each of two drawings make ten ids. Both come from the same text, so they
  // differ only if each mount adds a prefix of its own.
  const ids = nodes().flatMap(({ type, props }) =>
    type === 'RNSVGLinearGradient' ? [props.name] : [],
  );
  expect(ids).toHaveLength(10);
  expect(new Set(ids).size).toBe(10);
});

// Guards the order of the spread in svgDrawing: the caller's label has to replace the badge's own.
it("lets a badge's caller size, dim and name it", () => {
  const wishes: SvgProps = { width: 60, height: 25, opacity: 0.3, accessibilityLabel: 'Pedidos' };
  render(<KiroBadgeSvg {...wishes} />);
  expect(size()).toEqual([60, 25]);
  expect(screen.getByLabelText('Pedidos')).toHaveStyle({ opacity: 0.3 });
});
