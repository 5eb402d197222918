/*
 * Draws map tiles on request and sends them as PNG images. The route refuses tiles outside the
 * grid, then each pixel's colour is computed from its place on the map, and the raw bytes are
 * packed into PNG chunks. No randomness or stored state is involved: the same place gives the same
 * ground at any time, which is why neighbouring tiles join at their edges.
 */
import { crc32, deflateSync } from 'zlib';

import { type Service } from '../backend';
import { Refusal } from '../refusal';

/** Pictures of an invented land under the real coordinates; its streets meet at every zoom. */
export const tiles: Service = app => {
  app.get<{ Params: Record<'z' | 'x' | 'y', string> }>(
    '/:z/:x/:y.png',
    async ({ params, url }, reply) => {
      const [z, x, y] = [Number(params.z), Number(params.x), Number(params.y)];
      // A zoom has 2 ** z tiles on each side, so at zoom 2 both x and y run from 0 to 3.
      const exists = [x, y].every(n => Number.isInteger(n) && n >= 0 && n < 2 ** z);
      if (!exists || !(z <= 20)) throw new Refusal(404, `There is no tile at ${url}`);
      return reply
        .type('image/png')
        .header('cache-control', 'public, max-age=604800')
        .send(png(drawTile(z, x, y)));
    },
  );
};

type Colour = readonly [number, number, number];

const SIDE = 256;
const land: Colour = [243, 241, 236];
const park: Colour = [201, 230, 190];
const water: Colour = [163, 205, 232];
const kerb: Colour = [217, 214, 207];
const street: Colour = [255, 255, 255];
const avenue: Colour = [253, 226, 147];

/** A steady number from 0 to 1 for a place on a grid. */
function chance(x: number, y: number): number {
  // Math.imul keeps the low 32 bits exactly, where an ordinary product could grow too large for a
  // number to hold precisely.
  let h = Math.imul(x, 374761393) + Math.imul(y, 668265263);
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  // The unsigned shift removes the sign before the division, so the result is at least 0 and stays
  // below 1.
  return ((h ^ (h >>> 16)) >>> 0) / 2 ** 32;
}

/**
 * Maps 0 to 0, 0.5 to 0.5 and 1 to 1, and is flat at both ends, so hills show no crease where two
 * grid squares meet.
 */
const smooth = (t: number) => t * t * (3 - 2 * t);

/** Soft hills from 0 to 1, about one for each unit. */
function hills(x: number, y: number): number {
  const [i, j] = [Math.floor(x), Math.floor(y)];
  const [s, t] = [smooth(x - i), smooth(y - j)];
  const upper = chance(i, j) * (1 - s) + chance(i + 1, j) * s;
  const lower = chance(i, j + 1) * (1 - s) + chance(i + 1, j + 1) * s;
  return upper * (1 - t) + lower * t;
}

/** How often the street may be halved: the higher, the more important. */
const rankOf = (line: number) => [16, 8, 4, 2].findIndex(step => line % step === 0);

function drawTile(z: number, tileX: number, tileY: number): Buffer {
  const pixels = Buffer.alloc(SIDE * SIDE * 3);
  // Places are counted in tiles of zoom 14, each about two kilometres wide.
  const scale = 2 ** (14 - z);
  const pixelsPerPlace = SIDE / scale;
  const isFar = z < 11;
  const parkSize = isFar ? 30 : 0.8;
  const widths = [6, 5, 4, 3, 2.2].map(width => (isFar ? width / 2.5 : width));

  for (let row = 0; row < SIDE; row++) {
    for (let column = 0; column < SIDE; column++) {
      const x = (tileX + column / SIDE) * scale;
      const y = (tileY + row / SIDE) * scale;
      let colour = land;
      const paint = (over: Colour, amount: number) => {
        // The amount is how much of the pixel is covered. Values between 0 and 1 blend the two
        // colours, which smooths the edges.
        const part = Math.min(1, Math.max(0, amount));
        if (part) colour = colour.map((c, i) => c + (over[i]! - c) * part) as unknown as Colour;
      };

      const green = hills(x / parkSize, y / parkSize);
      paint(park, (green - 0.72) * parkSize * pixelsPerPlace);
      // The river follows the line where the hills pass through one half. Multiplying by 14 turns
      // the difference in height back into a rough distance in places.
      const river = Math.abs(hills(x / 14 + 7, y / 14) - 0.5) * 14;
      const sea = hills(x / 900, y / 900) - 0.22;
      // Above zero means in the water, and the larger value joins river and sea into one shape.
      const wet = Math.max(0.09 - river, -sea * 900);
      const onLand = 1 - Math.min(1, Math.max(0, wet * pixelsPerPlace));

      // Streets bend, and each zoom adds finer ones between those of the last.
      let [bentX, bentY] = [x, y];
      // Each wave bends by a fixed share of its own length, from short wiggles to long curves. The
      // bend depends only on the place, so a street continues in the next tile.
      for (const wave of [0.7, 5, 37, 290]) {
        bentX += 0.03 * wave * Math.sin((y / wave) * 2 * Math.PI + wave);
        bentY += 0.03 * wave * Math.sin((x / wave) * 2 * Math.PI + 2 * wave);
      }
      const across = [bentX, bentY].map(bent => (bent / scale) * 4);
      const lines = across.map((at, i) => {
        const line = Math.round(at);
        const rank = rankOf(line);
        // Only the odd, finest lines may be missing, each for a stretch between two crossing
        // lines. The offset by i keeps the two directions from sharing the same gaps.
        const isMissing = rank < 0 && chance(line + i * 7919, Math.floor(across[1 - i]!)) < 0.35;
        return { rank: rank < 0 ? 4 : rank, away: isMissing ? 99 : Math.abs(at - line) * 64 };
      });
      // Widths are measured from the middle of the street. At exactly that distance the cover is
      // 0.5, which gives a soft edge one pixel wide; an away of 99 lies beyond every width.
      const cover = ({ rank, away }: (typeof lines)[0], edge: number) =>
        widths[rank]! + edge - away + 0.5;
      const isBridge = (line: (typeof lines)[0]) => line.rank < 2;

      // The order of painting matters. All kerbs come before the street surfaces, so no kerb cuts
      // through a crossing; water then covers the lesser streets, and the two highest ranks are
      // painted over it as bridges.
      for (const line of lines) if (!isBridge(line)) paint(kerb, cover(line, 1) * 0.8);
      for (const line of lines) if (!isBridge(line)) paint(street, cover(line, 0));
      paint(water, 1 - onLand);
      for (const line of lines) if (isBridge(line)) paint(kerb, cover(line, 1));
      for (const line of lines) if (isBridge(line)) paint(avenue, cover(line, 0));

      const at = (row * SIDE + column) * 3;
      for (let i = 0; i < 3; i++) pixels[at + i] = colour[i]!;
    }
  }
  return pixels;
}

function png(pixels: Buffer): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(SIDE, 0);
  header.writeUInt32BE(SIDE, 4);
  header.set([8, 2], 8); // eight bits each for red, green and blue
  // PNG wants a filter byte before each row of pixels; 0 means that the row is stored unfiltered.
  const rows = Array.from({ length: SIDE }, (_, i) =>
    Buffer.concat([Buffer.of(0), pixels.subarray(i * SIDE * 3, (i + 1) * SIDE * 3)]),
  );
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/**
 * The size counts the data alone, while the checksum covers the name too. The empty IEND chunk
 * thus has size 0 but still a checksum over its four letters.
 */
function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const size = Buffer.alloc(4);
  size.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([size, body, sum]);
}
