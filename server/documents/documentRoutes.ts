/*
 * Answers the document requests for `user`, not for a rider on whose behalf somebody acts, so
 * documents stay with their owner. Uploads pass through `checked`, which takes the media type from
 * the bytes, before the store sees them. The store then applies the quota and writes the file.
 */
import { type DocumentsApi, largestDocument } from '@/contract/documents'
import { Refusal } from '../lib/refusal'
import { type Handlers, ok } from '../lib/routes'
import { sharedTexts } from '../lib/sharedTexts'
import type { Upload } from '../lib/upload'
import { documentChanges, documentDraft } from './documentFields'
import type { DocumentStore } from './documentStore'
import { mediaTypeOf } from '../lib/mediaType'
import { texts } from './texts'

const fileLimit = largestDocument * 1024 * 1024
const perMinute = 20

/**
 * The type that the sender claims plays no part: HTML sent as a picture is refused, and a PDF sent
 * as a picture is stored as a PDF.
 */
function checked({ bytes }: Upload) {
  const mediaType = mediaTypeOf(bytes)
  if (!mediaType) throw new Refusal(400, texts.onlyPicturesAndPdf)
  return { mediaType, file: bytes }
}

export const documentRoutes = (documents: DocumentStore): Handlers<DocumentsApi> => ({
  'GET /documents': { run: ({ user }) => ok(documents.list(user.id)) },
  'GET /documents/:id': {
    run: ({ user, params }) => ok(documents.getWithFile(user.id, params.id)),
  },
  'POST /documents': {
    body: documentDraft,
    fileLimit,
    perMinute,
    run({ user, body, file }) {
      if (!file) throw new Refusal(400, sharedTexts.selectFile)
      return ok(documents.add(user.id, body, checked(file)))
    },
  },
  'PUT /documents/:id': {
    body: documentChanges.partial(),
    fileLimit,
    perMinute,
    // Without a file, the last argument is undefined and the store keeps the old one.
    run: ({ user, params, body, file }) =>
      ok(documents.change(user.id, params.id, body, file && checked(file))),
  },
  'DELETE /documents/:id': {
    run({ user, params }) {
      documents.remove(user.id, params.id)
      return { success: true }
    },
  },
})
