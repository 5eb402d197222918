/*
 * Tests the catalogue's parts without mounting the catalogue: the ids in the real registry, how
 * the tree groups titles, how arguments are resolved, and how a failing story is contained.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { growTree } from './panel/StoryTree';
import { StoryBoundary } from './preview/StoryBoundary';
import { stories } from './registry';
import { argumentsOf, entriesOf, select } from './story';

// Stories are looked up by id with `find`, so of two with the same id the second could never be
// opened.
it('gives every story an address of its own', () => {
  const addresses = stories.map(({ id }) => id);
  expect(new Set(addresses).size).toBe(addresses.length);
});

// Compares the names in order, so adding a story under Atoms/Text means updating this list.
it('puts files with one title together', () => {
  const texts = growTree(stories).branches.get('Atoms')?.branches.get('Text');
  expect(texts?.entries.map(({ name }) => name)).toEqual(['Body', 'Heading', 'Headline']);
});

// "none" is exchanged for the value mapped to it, whereas "plus" has no mapping and passes through
// unchanged. Arguments left unedited keep their defaults.
it('hands a story its edited arguments, options in place of their names', () => {
  const Basic = Object.assign(() => null, { args: { icon: 'plus', size: 'm' } });
  const controls = { icon: select(['plus', 'none'], { none: '' }) };
  const [entry] = entriesOf({ default: { title: 'A', controls }, Basic });
  expect(argumentsOf(entry!, {})).toEqual({ icon: 'plus', size: 'm' });
  expect(argumentsOf(entry!, { icon: 'none' })).toEqual({ icon: '', size: 'm' });
});

it('keeps a story that throws to itself, and tries again once it is edited', () => {
  // React logs errors even when a boundary catches them; this keeps the expected one out of the
  // test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const Story = ({ label }: { label?: string }) => {
    if (!label) throw new Error('no label');
    return <Text>{label}</Text>;
  };
  // The label doubles as `edited`, so the boundary sees a change at the same moment as the story
  // becomes able to render.
  const shown = (label?: string) => (
    <StoryBoundary edited={label}>
      <Story label={label} />
    </StoryBoundary>
  );
  const { rerender } = render(shown());
  expect(screen.getByText('no label')).toBeOnTheScreen();
  rerender(shown('fine'));
  expect(screen.getByText('fine')).toBeOnTheScreen();
});
