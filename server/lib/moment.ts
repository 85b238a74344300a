import { z } from 'zod'
import { message } from './checked'
import { sharedTexts } from './sharedTexts'

/**
 * Schema of a timestamp with a time zone. It is converted to UTC in one format, since the database
 * sorts timestamps as texts.
 */
export const moment = (complaint: string) =>
  z.iso
    .datetime({ offset: true, error: complaint })
    .refine((text) => /^(19|20|21)/.test(text), message(sharedTexts.dateTooFarAway))
    .transform((text) => new Date(text).toISOString())
