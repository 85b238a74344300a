import { z } from 'zod'

export const checklistDraft = z.object({
  name: z.string().trim().min(1, 'Item name cannot be empty.').max(200),
  category: z.string().trim().max(200).nullish(),
})

export const checklistChanges = checklistDraft.extend({ isChecked: z.boolean() }).partial()
