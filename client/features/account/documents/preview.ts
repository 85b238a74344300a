import type { Document } from '@/contract/documents'

type Stored = Pick<Document, 'title'> & { imageData: string }

/** Detects the type of a stored file. It is plain base64 or a data URL. */
export function previewOf({ title, imageData }: Stored) {
  const [first, second] = imageData.startsWith('data:') ? imageData.split(',') : []
  const prefix = second === undefined ? '' : `${first},`
  const payload = (second ?? imageData).replace(/[^A-Za-z0-9+/=]/g, '')
  const isPdf =
    payload.slice(0, 20).includes('JVB') || // "%PDF"
    imageData.includes('data:application/pdf') ||
    title.toLowerCase().endsWith('.pdf')
  return { isPdf, prefix, payload, source: (prefix || 'data:image/jpeg;base64,') + payload }
}

/** Opens a PDF in a new tab. Must be called from a click handler, or the browser blocks the tab. */
export function openPdf(payload: string) {
  try {
    const bytes = Uint8Array.from(atob(payload), (character) => character.charCodeAt(0))
    const url = URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }))
    window.open(url, '_blank')
    window.setTimeout(() => URL.revokeObjectURL(url), 30_000)
  } catch (error) {
    console.error('Error creating PDF blob:', error)
    window.alert('Failed to open PDF. The file may be corrupted.')
  }
}
