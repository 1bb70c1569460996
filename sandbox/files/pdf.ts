/**
 * Writes a small PDF by hand: a text stream, five objects, and a table of where each object
 * starts. Only printable ASCII gets through, so string lengths equal byte lengths and serve as
 * offsets. "Café (2)" becomes "Caf? \(2\)", as bare brackets would end the text early.
 */
const escaped = (text: string) => text.replace(/[^\x20-\x7e]/g, '?').replace(/[\\()]/g, '\\$&');

/** One page of plain lines; the first is its title. */
export function pdf([title, ...lines]: string[]) {
  const text = [
    `BT /F1 20 Tf 60 770 Td (${escaped(title)}) Tj ET`,
    `BT /F1 11 Tf 16 TL 60 735 Td ${lines.map((line) => `(${escaped(line)}) Tj T*`).join(' ')} ET`,
  ].join('\n');
  // An object's number is its place here plus one; references such as "4 0 R" rely on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let body = '%PDF-1.4\n';
  const starts = objects.map((object, index) => {
    // Taken before the object is added: the first starts at 9, right after the header line.
    const start = body.length;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(start).padStart(10, '0');
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${starts.map((start) => `${start} 00000 n \n`).join('')}`;
  return Buffer.from(
    `${body}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`,
    'latin1',
  );
}
