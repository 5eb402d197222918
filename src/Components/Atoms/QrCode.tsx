import createCode from 'qrcode-generator';
import { memo, useMemo } from 'react';
import { Path, Rect, Svg } from 'react-native-svg';

import { described } from './Svg';

interface QrCodeProps {
  value: string;
  /** Side of the square, the white edge that readers need included. */
  size: number;
  accessibilityLabel?: string;
  testID?: string;
}

/** Restaurants refuse an old code, so one that stays on screen is asked for anew. */
export const RENEWED_EVERY_MS = 900_000;

const QUIET_ZONE = 2;

function draw(value: string) {
  const code = createCode(0, 'M');
  code.addData(value);
  code.make();
  const modules = code.getModuleCount();
  let path = '';
  for (let row = 0; row < modules; row++) {
    for (let from = 0; from < modules; from++) {
      let to = from;
      while (to < modules && code.isDark(row, to)) to++;
      if (to === from) continue;
      path += `M${from + QUIET_ZONE} ${row + QUIET_ZONE}h${to - from}v1H${from + QUIET_ZONE}z`;
      from = to;
    }
  }
  return { path, side: modules + 2 * QUIET_ZONE };
}

/** Black on white whatever the theme, as scanners want it. */
export const QrCode = memo(function QrCode({
  value,
  size,
  accessibilityLabel = 'Código QR',
  testID,
}: QrCodeProps) {
  const { path, side } = useMemo(() => draw(value), [value]);
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${side} ${side}`}
      {...described(accessibilityLabel)}
      testID={testID}
    >
      <Rect width={side} height={side} fill="#FFFFFF" />
      <Path d={path} fill="#000000" />
    </Svg>
  );
});
