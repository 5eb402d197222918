import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import { AvatarV2Svg, VelariLogoV2Svg } from './clubDrawings';
import { boxes, type DrawingName } from './drawings/boxes';

// No screen of today draws these, so they stay out of the app's first load.
const DrawingByName = lazy(() => import('./drawings'));

const isDrawing = (name: string): name is DrawingName => Object.hasOwn(boxes, name);

export interface ArdellSvgProps {
  name: string;
  /** Only "logo-velari-v2" takes a size, and only a whole one. */
  width?: number;
  height?: number;
}

/** Draws the fixed artwork of that name, and nothing for a name that it doesn't know. */
export function ArdellSvg({ name, width, height }: ArdellSvgProps) {
  if (name === 'logo-velari-v2') {
    return <VelariLogoV2Svg {...(width && height ? { width, height } : undefined)} />;
  }
  if (name === 'avatarv2') return <AvatarV2Svg />;
  if (!isDrawing(name)) return null;

  const [boxWidth, boxHeight] = boxes[name];
  return (
    <Suspense fallback={<View style={{ width: boxWidth, height: boxHeight }} />}>
      <DrawingByName name={name} />
    </Suspense>
  );
}
