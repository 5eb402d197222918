import { useEffect, useState } from 'react';

import { SvgDrawing } from '@/Components/Atoms/Svg';

import { drawingFrom, EMPTY_DRAWING, recolour } from './svgText';

// Lists of benefits come and go with the level in view; their pictures should not flicker.
const known = new Map<string, string>();

/** The drawing at an address; the empty one when it cannot be had. */
export async function getImgXml(url: string) {
  const had = known.get(url);
  if (had) return had;
  try {
    const answer = await fetch(url);
    if (!answer.ok) return EMPTY_DRAWING;
    const drawing = await drawingFrom(await answer.text());
    known.set(url, drawing);
    return drawing;
  } catch {
    return EMPTY_DRAWING;
  }
}

interface SVGURLFillProps {
  url: string;
  color: string;
  width: number;
  height: number;
}

export function SVGURLFill({ url, color, width, height }: SVGURLFillProps) {
  const [drawing, setDrawing] = useState(() => known.get(url) ?? EMPTY_DRAWING);

  useEffect(() => {
    let isCurrent = true;
    getImgXml(url).then(xml => isCurrent && setDrawing(xml));
    return () => {
      isCurrent = false;
    };
  }, [url]);

  return <SvgDrawing xml={recolour(drawing, color)} width={width} height={height} />;
}
