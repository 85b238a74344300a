import { z } from 'zod'

/** A date and time that a client sends. Sorted as texts, all must be written alike. */
export const moment = (complaint: string) =>
  z.iso
    .datetime({ offset: true, error: complaint })
    .refine((text) => /^(19|20|21)/.test(text), 'This date is too far away')
    .transform((text) => new Date(text).toISOString())
