/** A text or a bar on the page. Its position is in points from the page's upper left corner. */
export type Mark =
  | { text: string; x: number; y: number; size: number; bold?: boolean }
  | { x: number; y: number; width: number; height: number };

/** A text in PDF syntax. Characters outside Latin-1 become "?", because the file is written in Latin-1. */
const quoted = (text: string) => `(${text.replace(/[^ -~\xa0-\xff]/g, '?').replace(/[\\()]/g, '\\$&')})`;

/** A page of black lines of text and black bars. */
export const onePagePdf = (width: number, height: number, marks: Mark[]) => {
  const content = marks
    .map((mark) =>
      'text' in mark
        ? `BT /${mark.bold ? 'B' : 'R'} ${mark.size} Tf ${mark.x} ${height - mark.y} Td ${quoted(mark.text)} Tj ET`
        : `${mark.x} ${height - mark.y - mark.height} ${mark.width} ${mark.height} re f`,
    )
    .join('\n');
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const fonts = `<< /Font << /R ${font('Helvetica')} /B ${font('Helvetica-Bold')} >> >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Resources ${fonts} /Contents 4 0 R >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];
  let file = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n${places}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + end, 'latin1');
};
