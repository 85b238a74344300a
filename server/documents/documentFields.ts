import { z } from 'zod'
import { documentTypes } from '@/contract/documents'

export const documentChanges = z.object({
  title: z.string().trim().min(1, 'Enter a title').max(200, 'The title is too long'),
  notes: z.string().trim().max(10_000, 'The notes are too long').nullish(),
})
export const documentDraft = documentChanges.extend({
  type: z.enum(documentTypes, 'Choose the type of the document'),
})
