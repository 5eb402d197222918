/** One line of a printed page. */
export type PdfLine = { text: string; isBold?: boolean };

const WIDTH = 300;
const MARGIN = 24;
const SIZE = 9;
const LEADING = 13;
/** Every character of Courier is 0.6 of its size wide. */
export const COLUMNS = Math.floor((WIDTH - 2 * MARGIN) / (SIZE * 0.6));

/** A text as PDF writes it; the fonts know the euro by a code of its own. */
const literal = (text: string) =>
  `(${text
    .replace(/€/g, '\x80')
    .replace(/[^\x20-\xff]/g, '?')
    .replace(/[\\()]/g, '\\$&')})`;

/** A receipt of one page, as long as its text. */
export function pdfOf(title: string, lines: PdfLine[]): Buffer {
  const height = 2 * MARGIN + lines.length * LEADING;
  const content = [
    `BT ${LEADING} TL ${MARGIN} ${height - MARGIN} Td`,
    ...lines.map(({ text, isBold }) => `/${isBold ? 'B' : 'R'} ${SIZE} Tf T* ${literal(text)} Tj`),
    'ET',
  ].join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${height}] /Contents 4 0 R /Resources << /Font << /R 5 0 R /B 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Courier'),
    font('Courier-Bold'),
    `<< /Title ${literal(title)} >>`,
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, i) => {
    const place = file.length;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R /Info 7 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
