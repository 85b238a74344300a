import { useQuery } from '@tanstack/react-query'
import { call, dataOf, deleted } from '@/client/api/call'
import type { DocumentDraft } from '@/contract/documents'
import { documentQueryKeys } from './documentKeys'

export type DocumentWithFile = DocumentDraft & { file?: File }

/** As the server takes it: a form when a file goes with it. */
function bodyOf({ file, ...draft }: Partial<DocumentWithFile>) {
  if (!file) return draft
  const form = new FormData()
  form.append('file', file)
  for (const [name, value] of Object.entries(draft)) form.append(name, value ?? '')
  return form
}

/** 3 MB need 40 s on a phone line of 600 kbit/s. */
const timeout = 180_000

export const documentService = {
  list: async () => dataOf(await call('GET /documents'), 'Failed to fetch documents'),
  get: async (id: string) =>
    dataOf(
      await call('GET /documents/:id', { params: { id }, timeout }),
      `Failed to fetch document ${id}`,
    ),
  create: async (draft: DocumentWithFile) =>
    dataOf(
      // there is none without a file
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

export const useDocument = (id = '') =>
  useQuery({
    queryKey: documentQueryKeys.detail(id),
    queryFn: () => documentService.get(id),
    enabled: id !== '',
  })
