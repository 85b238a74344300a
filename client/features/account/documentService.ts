import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { type Answer, call, dataOf, deleted } from '@/client/api/call'
import type { Outcome } from '@/contract/api'
import type { Document, DocumentDraft } from '@/contract/documents'
import { documentQueryKeys } from './documentKeys'

/** Documents fail with texts of our own, whatever the server says. */
const mute = <Reply extends Outcome>({ status, data }: Answer<Reply>): Answer<Reply> => ({
  status,
  data: { ...data, message: undefined, error: undefined },
})

/** A form when it carries a file, else the plain record. */
type Body = FormData | DocumentDraft

export const documentService = {
  list: async () => dataOf(mute(await call('GET /documents')), 'Failed to fetch documents'),

  get: async (id: string) =>
    dataOf(
      mute(await call('GET /documents/:id', { params: { id } })),
      `Failed to fetch document ${id}`,
    ),

  create: async (body: FormData) =>
    dataOf(mute(await call('POST /documents', { body })), 'Failed to create document'),

  update: async ({ id, documentData }: { id: string; documentData: Body }) =>
    dataOf(
      mute(await call('PUT /documents/:id', { params: { id }, body: documentData })),
      `Failed to update document ${id}`,
    ),

  delete: async (id: string) =>
    deleted(
      mute(await call('DELETE /documents/:id', { params: { id } })),
      `Failed to delete document ${id}`,
    ),
}

export const useDocuments = () =>
  useQuery({ queryKey: documentQueryKeys.list(), queryFn: documentService.list, staleTime: 0 })

export const useDocument = (id: string | undefined, { enabled = true } = {}) =>
  useQuery({
    queryKey: documentQueryKeys.detail(id ?? ''),
    queryFn: () => documentService.get(id!),
    enabled: !!id && enabled,
    staleTime: 0,
  })

export function useCreateDocument() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: documentService.create,
    onSuccess: () => cache.invalidateQueries({ queryKey: documentQueryKeys.list() }),
  })
}

export function useUpdateDocument() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: documentService.update,
    onSuccess: ({ id }: Document) =>
      Promise.all([
        cache.invalidateQueries({ queryKey: documentQueryKeys.list() }),
        cache.invalidateQueries({ queryKey: documentQueryKeys.detail(id) }),
      ]),
  })
}

export function useDeleteDocument() {
  const cache = useQueryClient()
  return useMutation({
    mutationFn: documentService.delete,
    onSuccess: (_, id) => {
      cache.removeQueries({ queryKey: documentQueryKeys.detail(id) })
      return cache.invalidateQueries({ queryKey: documentQueryKeys.list() })
    },
  })
}
