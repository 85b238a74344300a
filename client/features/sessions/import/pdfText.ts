import { retryImport } from '@/client/api/retryImport'

/** A piece of text with its position, in points from the lower left corner of the page. */
export type TextItem = { text: string; x: number; y: number; width: number }

/** Extracts the texts of a PDF file by page. PDF.js is lazy-loaded. */
export async function readPdfText(file: File): Promise<TextItem[][]> {
  const { getDocument, GlobalWorkerOptions } = await retryImport(
    () => import('pdfjs-dist/legacy/build/pdf.mjs'),
  )
  if ('Worker' in globalThis)
    GlobalWorkerOptions.workerSrc = (
      await retryImport(() => import('pdfjs-dist/legacy/build/pdf.worker.min.mjs?url'))
    ).default

  const reading = getDocument({ data: await file.arrayBuffer() })
  try {
    const pdf = await reading.promise
    const pages: TextItem[][] = []
    for (let number = 1; number <= pdf.numPages; number++) {
      const { items } = await (await pdf.getPage(number)).getTextContent()
      pages.push(
        items.flatMap((item) => {
          if (!('str' in item)) return []
          const [, , , , x, y] = item.transform as number[]
          return { text: item.str, x: x!, y: y!, width: item.width }
        }),
      )
    }
    return pages
  } finally {
    await reading.destroy()
  }
}
