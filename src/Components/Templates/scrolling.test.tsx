/*
 * Drives the scrolling templates and the tooltip with invented layout and scroll events, because
 * the test renderer lays nothing out and no sizes arrive by themselves. In the two scrolling tests
 * the sizes come first, then the scroll positions build on one another.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { TooltipApp } from '@/Components/Molecules/TooltipApp';
import { placeTooltip } from '@/Components/Molecules/TooltipApp/place';

import { HeaderScrollView, useShadowsOnScroll } from '.';

it('useShadowsOnScroll tells what lies above and below', () => {
  const { result } = renderHook(() => useShadowsOnScroll());
  const scrollTo = (y: number) =>
    act(() =>
      result.current.onScroll({
        nativeEvent: {
          contentOffset: { y },
          layoutMeasurement: { height: 100 },
          contentSize: { height: 250.4 },
        },
      } as never),
    );
  const lay = (height: number) =>
    act(() => {
      result.current.onLayout({ nativeEvent: { layout: { height: 100 } } } as never);
      result.current.onContentSizeChange(1, height);
    });

  // Content of 90 in a viewport of 100 hides nothing; 250.4 leaves 150.4 below.
  lay(90);
  expect(result.current.shadows).toEqual({ top: false, bottom: false });
  lay(250.4);
  expect(result.current.shadows).toEqual({ top: false, bottom: true });
  scrollTo(20);
  expect(result.current.shadows).toEqual({ top: true, bottom: true });
  // 250.4 − 100 − 150 leaves 0.4, less than one point, so the end counts as reached.
  scrollTo(150);
  expect(result.current.shadows).toEqual({ top: true, bottom: false });
});

it('HeaderScrollView tells its header when the panel has collapsed, and when it comes back', () => {
  render(
    <HeaderScrollView
      header={isHidden => <Text>{isHidden ? 'barra' : 'panel'}</Text>}
      expandedComponent={<Text>grande</Text>}
    >
      <Text>contenido</Text>
    </HeaderScrollView>,
  );
  fireEvent(screen.getByText('grande').parent!.parent!, 'layout', {
    nativeEvent: { layout: { height: 200, width: 300 } },
  });
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByText('contenido'), { nativeEvent: { contentOffset: { y } } });

  scrollTo(190);
  expect(screen.getByText('panel')).toBeOnTheScreen();
  scrollTo(900);
  expect(screen.getByText('barra')).toBeOnTheScreen();
  // Ten points back are enough although 890 is still far from the top: the turn of the scrolling
  // counts, not the position.
  scrollTo(890);
  expect(screen.getByText('panel')).toBeOnTheScreen();
});

it('TooltipApp opens with a press on its element and closes with one beside it', () => {
  render(
    <TooltipApp info="explicación">
      <Text>?</Text>
    </TooltipApp>,
  );
  fireEvent.press(screen.getByText('?'));
  expect(screen.getByText('explicación')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('tooltip-backdrop'));
  expect(screen.queryByText('explicación')).toBeNull();
});

// The places show a gap of 8 to the element and a margin of 12 to the screen's edge. At x=300 the
// right side would need 300 + 20 + 8 + 200 = 528 points of 390, so the tooltip goes below, at 390
// − 12 − 200 = 178 from the left.
it.each([
  ['right', 20, { left: 48, top: 95 }],
  ['right', 300, { left: 178, top: 128 }],
  ['bottom', 20, { left: 12, top: 128 }],
  ['top', 200, { left: 110, top: 62 }],
] as const)('a tooltip on the %s of x=%s stays on screen', (side, x, place) => {
  const element = { x, y: 100, width: 20, height: 20 };
  const screenSize = { width: 390, height: 844 };
  expect(placeTooltip(element, { width: 200, height: 30 }, screenSize, side)).toEqual(place);
});
