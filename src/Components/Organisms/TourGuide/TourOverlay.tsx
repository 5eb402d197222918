/*
 * Draws one step of a running tour: the dimming around the zone, and a tooltip with the buttons.
 * The zone is measured in the window, the result is widened to the highlighted box, and both the
 * box and the tooltip take their places from it. The buttons just call the tour; the new step
 * comes back as another zone prop while the overlay stays mounted, which lets the box glide from
 * zone to zone.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { WindowLayer } from '@/platform/windowLayer';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { cornerStyle } from './corners';
import { type Tour, type Zone } from './tour';

export interface TourLook {
  labels: { previous: string; next: string; skip: string; finish: string };
  tooltipPaddingTop: number;
  backdropColor: string;
  animationDuration: number;
}

type Box = Record<'left' | 'top' | 'width' | 'height', number>;

/** Dims everything but one zone, and takes every touch meanwhile. */
export function TourOverlay({
  tour,
  zone,
  labels,
  tooltipPaddingTop,
  backdropColor,
  animationDuration,
}: TourLook & { tour: Tour; zone: Zone }) {
  const screen = useWindowDimensions();
  // Undefined until the first measurement, which leaves the layer empty. After a step change it
  // holds the former zone's box until the new one is measured.
  const [box, setBox] = useState<Box>();

  // A zone object keeps its identity when its TourGuideZone redraws, so this measures anew only
  // for another zone or a changed window size, as after a rotation.
  useEffect(() => {
    zone.measure((x, y, width, height) =>
      setBox(highlighted(zone, { left: x, top: y, width, height })),
    );
  }, [zone, screen.width, screen.height]);

  const previous = tour.neighbour(-1);
  // Undefined at the last zone. The last button then calls go(undefined), which clears the step
  // and so ends the tour.
  const next = tour.neighbour(1);
  // The tooltip stands above a low zone. In a window 800 high, a box with top 600 and height 40
  // has its middle at 620, past 400, so the tooltip's bottom is 800 - 600 + 12 = 212, plus the
  // zone's offset.
  const isLow = !!box && box.top + box.height / 2 > screen.height / 2;

  return (
    <WindowLayer onRequestClose={tour.stop}>
      {box && (
        <>
          <Highlight
            box={box}
            zone={zone}
            color={backdropColor}
            duration={animationDuration}
            reach={screen.width + screen.height}
          />
          <Animated.View
            key={zone.text}
            entering={FadeIn.duration(animationDuration)}
            accessibilityLiveRegion="polite"
            style={[
              styles.tooltip,
              { paddingTop: tooltipPaddingTop },
              isLow
                ? { bottom: screen.height - box.top + GAP + zone.tooltipBottomOffset }
                : { top: box.top + box.height + GAP - zone.tooltipBottomOffset },
            ]}
          >
            <Text.Body size="l" style={styles.text}>
              {zone.text}
            </Text.Body>
            <View style={styles.buttons}>
              {next !== undefined && <TourButton label={labels.skip} onPress={tour.stop} />}
              {previous !== undefined && (
                <TourButton label={labels.previous} onPress={() => tour.go(previous)} />
              )}
              <TourButton
                label={next === undefined ? labels.finish : labels.next}
                onPress={() => tour.go(next)}
              />
            </View>
          </Animated.View>
        </>
      )}
    </WindowLayer>
  );
}

/**
 * A circle needs a square box, so the shorter side grows evenly about the centre; then maskOffset
 * is added all around. A circle at left 10, top 20, 100 wide and 40 high, with offset 5, gives
 * left 5, top -15 and 110 by 110.
 */
function highlighted({ shape, maskOffset }: Zone, { left, top, width, height }: Box): Box {
  const longer = Math.max(width, height);
  const [across, down] = shape === 'circle' ? [longer, longer] : [width, height];
  return {
    left: left - (across - width) / 2 - maskOffset,
    top: top - (down - height) / 2 - maskOffset,
    width: across + 2 * maskOffset,
    height: down + 2 * maskOffset,
  };
}

interface HighlightProps {
  box: Box;
  zone: Zone;
  color: string;
  duration: number;
  /**
   * The window's width plus height: more than the way from a box on screen to the farthest corner,
   * so the dimming covers the whole window.
   */
  reach: number;
}

/** The dimming is the shadow that the highlighted box casts all around itself. */
function Highlight({ box, zone, color, duration, reach }: HighlightProps) {
  // Starts at the first box, so the highlight fades in on the spot; the effect below moves it to
  // later ones.
  const place = useSharedValue(box);
  useEffect(() => place.set(withTiming(box, { duration })), [place, box, duration]);
  const moving = useAnimatedStyle(() => place.get());
  const corners = zone.shape === 'circle' ? box.width / 2 : zone.borderRadius;
  return (
    <Animated.View
      entering={FadeIn.duration(duration)}
      style={[
        styles.highlight,
        cornerStyle(corners),
        { boxShadow: `0 0 0 ${reach}px ${color}` },
        moving,
      ]}
    />
  );
}

const TourButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={styles.button}>
    <Text.Body size="m" strong color={Colors.general.info[300]}>
      {label}
    </Text.Body>
  </Pressable>
);

const GAP = 12;

const styles = StyleSheet.create({
  highlight: { position: 'absolute' },
  tooltip: {
    position: 'absolute',
    alignSelf: 'center',
    width: '86%',
    maxWidth: 400,
    paddingHorizontal: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral.white,
  },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', marginTop: Spacer.spacer8 },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacer.spacer8 },
});
