import { useEffect, useState } from 'react';

import { SvgDrawing } from '@/Components/Atoms/Svg';

import { drawingFrom, EMPTY_DRAWING, recolour } from './svgText';

/** The drawing at an address; the empty one when it cannot be had. */
export async function getImgXml(url: string) {
  try {
    const answer = await fetch(url);
    return answer.ok ? drawingFrom(await answer.text()) : EMPTY_DRAWING;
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
  const [drawing, setDrawing] = useState(EMPTY_DRAWING);

  useEffect(() => {
    let isCurrent = true;
    getImgXml(url).then(xml => isCurrent && setDrawing(xml));
    return () => {
      isCurrent = false;
    };
  }, [url]);

  return <SvgDrawing xml={recolour(drawing, color)} width={width} height={height} />;
}
