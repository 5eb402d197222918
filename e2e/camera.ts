import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import createCode from 'qrcode-generator';

const WIDTH = 480;
const HEIGHT = 640;
const CODE = 320;

/** One picture as an endless video: the QR code of a text on a white table, or the table alone. */
function videoOf(text?: string): Buffer {
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  if (text) {
    const code = createCode(0, 'M');
    code.addData(text);
    code.make();
    const modules = code.getModuleCount();
    const [left, top] = [(WIDTH - CODE) / 2, (HEIGHT - CODE) / 2];
    for (let y = 0; y < CODE; y++)
      for (let x = 0; x < CODE; x++)
        if (code.isDark(Math.floor((y * modules) / CODE), Math.floor((x * modules) / CODE)))
          light[(top + y) * WIDTH + left + x] = 16;
  }
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, colour]);
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`);
  return Buffer.concat([header, frame, frame]);
}

/** What the browser takes for the phone's camera. */
export function fakeCamera() {
  const folder = mkdtempSync(join(tmpdir(), 'camera-'));
  const file = join(folder, 'view.y4m');
  /** From the next time that the camera starts. */
  const show = (text?: string) => writeFileSync(file, videoOf(text));
  show();
  return {
    show,
    browserArguments: [
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${file}`,
    ],
    remove: () => rmSync(folder, { recursive: true }),
  };
}
