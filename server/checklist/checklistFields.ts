/*
 * Checks and trims what a client sends for a checklist item, either as a new item or as changes to
 * one.
 */
import { z } from 'zod'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'

/**
 * The name is trimmed before its length is tested, so a name of spaces only is refused as empty.
 */
export const checklistDraft = z.object({
  name: z.string().trim().min(1, message(sharedTexts.itemNameRequired)).max(200),
  category: z.string().trim().max(200).nullish(),
})

/**
 * Each field may be left out, but a name that is sent still has to meet the rules of a draft.
 */
export const checklistChanges = checklistDraft.extend({ isChecked: z.boolean() }).partial()
