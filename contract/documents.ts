import type { Envelope } from './api'

export const documentTypes = ['LICENSE', 'INSURANCE', 'REGISTRATION'] as const
export type DocumentType = (typeof documentTypes)[number]

/** In megabytes. */
export const largestDocument = 3

/** A rider's document, such as a licence: a title, and a JPEG, PNG or PDF file. */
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

/**
 * Sent as JSON, or with a file as a multipart form: `file` first, then these fields. In a form an empty
 * text clears a field.
 */
export type DocumentDraft = Pick<Document, 'title' | 'type'> & { notes?: string | null }

export type DocumentsApi = {
  'GET /documents': { reply: Envelope<Document[]> }
  'GET /documents/:id': { reply: Envelope<Document> }
  'POST /documents': { body: DocumentDraft; reply: Envelope<Document> }
  'PUT /documents/:id': {
    /** The type cannot be changed. */
    body: Partial<Omit<DocumentDraft, 'type'>>
    reply: Envelope<Document>
  }
  'DELETE /documents/:id': { reply: Envelope<never> }
}
