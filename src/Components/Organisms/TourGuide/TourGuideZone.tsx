import { type ReactNode, use, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TourContext, type Zone } from './tour';

export interface TourGuideZoneProps extends Partial<Omit<Zone, 'measure'>> {
  /** The tour visits the zones in the order of their numbers. */
  zone: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Marks what a step of the guided tour is about. */
export function TourGuideZone({
  zone,
  text = '',
  shape = 'rectangle',
  borderRadius = 0,
  maskOffset = 0,
  tooltipBottomOffset = 0,
  style,
  children,
}: TourGuideZoneProps) {
  const tour = use(TourContext);
  const box = useRef<View>(null);
  const entry = useRef<Zone>({
    text,
    shape,
    borderRadius,
    maskOffset,
    tooltipBottomOffset,
    measure: callback => box.current?.measureInWindow(callback),
  });

  // A redrawn zone stays the same one: a running tour goes on.
  useEffect(() => {
    Object.assign(entry.current, { text, shape, borderRadius, maskOffset, tooltipBottomOffset });
  });
  useEffect(() => tour.add(zone, entry.current), [tour, zone]);

  return (
    <View ref={box} collapsable={false} style={style}>
      {children}
    </View>
  );
}
