import type { Envelope } from './api'

export const documentTypes = ['LICENSE', 'INSURANCE', 'REGISTRATION'] as const
export type DocumentType = (typeof documentTypes)[number]

/** In megabytes, as people are told. */
export const largestDocument = 3

/** A rider's paper: its title, and the JPEG, PNG or PDF file behind it. */
export type Document = {
  id: string
  title: string
  type: DocumentType
  notes?: string
  dateAdded?: string
  updatedAt: string
  /** The file as a data URL, only in the reply for a single record. */
  imageData?: string
}

/** With a file the same fields go as a form, `file` first; there an empty text clears. */
export type DocumentDraft = Pick<Document, 'title' | 'type'> & { notes?: string | null }

export type DocumentsApi = {
  'GET /documents': { reply: Envelope<Document[]> }
  'GET /documents/:id': { reply: Envelope<Document> }
  'POST /documents': { body: DocumentDraft; reply: Envelope<Document> }
  'PUT /documents/:id': {
    /** The type stays what it was, whatever is sent. */
    body: Partial<Omit<DocumentDraft, 'type'>>
    reply: Envelope<Document>
  }
  'DELETE /documents/:id': { reply: Envelope<never> }
}
