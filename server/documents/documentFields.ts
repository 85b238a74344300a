/*
 * Sets the rules for the text fields of a document. `documentChanges` has no `type`, so zod strips
 * one that is sent with a change; only a draft requires it.
 */
import { z } from 'zod'
import { documentTypes } from '@/contract/documents'
import { longestNotes } from '@/contract/lengths'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

/**
 * Trimming runs first, so a title of spaces counts as empty.
 */
export const documentChanges = z.object({
  title: z.string().trim().min(1, message(texts.enterTitle)).max(200, message(texts.titleTooLong)),
  notes: z.string().trim().max(longestNotes, message(sharedTexts.notesTooLong)).nullish(),
})
export const documentDraft = documentChanges.extend({
  type: z.enum(documentTypes, message(texts.chooseDocumentType)),
})
