/** A text and its position, in points from the lower left corner. */
export type PdfText = { x: number; y: number; text: string }

/** Creates a PDF file with these texts, a list for each page. */
export function pdfFile(pages: PdfText[][], name = 'laps.pdf') {
  // An object's number is its place in this list plus one. The first three are fixed, then each
  // page takes two: page index 1 is object 6 and its content object 7. A new object before the
  // pages would shift these references.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${4 + 2 * index} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((texts, index) => {
      const content = texts.map(draw).join('\n')
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${5 + 2 * index} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ]
    }),
  ].map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`)

  const head = '%PDF-1.4\n'
  // Each start is the length of everything before it: the head has 9 characters, so object 1
  // starts at 9.
  const starts = objects.map((_, index) => head.length + objects.slice(0, index).join('').length)
  // Each entry must be exactly 20 bytes, so the space before the line break counts.
  const table = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('')
  const end = head.length + objects.join('').length
  // One more than the objects, for the free entry 0.
  const size = objects.length + 1
  const text = `${head}${objects.join('')}xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`
  // Writes one byte for each character, which keeps the lengths and starts above valid as byte
  // counts.
  const bytes = Uint8Array.from(text, (letter) => letter.charCodeAt(0))
  return new File([bytes], name, { type: 'application/pdf' })
}

/**
 * Parentheses enclose a PDF string, so those in the text get a backslash: `a(b)` becomes `a\(b\)`.
 */
const draw = ({ x, y, text }: PdfText) =>
  `BT /F1 10 Tf 1 0 0 1 ${x} ${y} Tm (${text.replace(/[\\()]/g, '\\$&')}) Tj ET`
