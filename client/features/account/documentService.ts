/*
 * Connects the document screens to the server: the service functions send the requests, and the
 * two hooks read through them with the keys of documentQueryKeys. Each function passes the answer
 * on with the message for its failure.
 */
import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type { DocumentDraft } from '@/contract/documents'
import { documentQueryKeys } from './documentKeys'

export type DocumentWithFile = DocumentDraft & { file?: File }

/** With a file the request is sent as `FormData`, otherwise as JSON. */
function bodyOf({ file, ...draft }: Partial<DocumentWithFile>) {
  if (!file) return draft
  const form = new FormData()
  form.append('file', file)
  // FormData would turn null into the text "null", so notes that are null are sent as an empty
  // string.
  for (const [name, value] of Object.entries(draft)) form.append(name, value ?? '')
  return form
}

/** Uploading 3 MB takes 40 s at 600 kbit/s. */
const timeout = 180_000

/**
 * The calls that can carry a file get the long timeout, 4.5 times the 40 s reckoned above; list
 * and delete set none.
 */
export const documentService = {
  list: async () => dataOf(await call('GET /documents'), 'Failed to fetch documents'),
  get: async (id: string) =>
    dataOf(
      await call('GET /documents/:id', { params: { id }, timeout }),
      `Failed to fetch document ${id}`,
    ),
  create: async (draft: DocumentWithFile) =>
    dataOf(
      // a new document always has a file
      await call('POST /documents', { body: bodyOf(draft) as FormData, timeout }),
      'Failed to create document',
    ),
  update: async ({ id, data }: { id: string; data: Partial<DocumentWithFile> }) =>
    dataOf(
      await call('PUT /documents/:id', { params: { id }, body: bodyOf(data), timeout }),
      `Failed to update document ${id}`,
    ),
  delete: async (id: string) =>
    deleted(
      await call('DELETE /documents/:id', { params: { id } }),
      `Failed to delete document ${id}`,
    ),
}

export const useDocuments = () =>
  useQuery({ queryKey: documentQueryKeys.list(), queryFn: documentService.list })

/**
 * Without an id the query stays disabled, so a caller can use the hook before a document is
 * chosen.
 */
export const useDocument = (id = '') =>
  useQuery({
    queryKey: documentQueryKeys.detail(id),
    queryFn: () => documentService.get(id),
    enabled: id !== '',
  })
