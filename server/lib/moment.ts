import { z } from 'zod'
import { message } from './checked'
import { sharedTexts } from './sharedTexts'

/** A date and time that a client sends. Sorted as texts, all must be written alike. */
export const moment = (complaint: string) =>
  z.iso
    .datetime({ offset: true, error: complaint })
    .refine((text) => /^(19|20|21)/.test(text), message(sharedTexts.dateTooFarAway))
    .transform((text) => new Date(text).toISOString())
