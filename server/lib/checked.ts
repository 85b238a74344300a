import type { z } from 'zod'
import { Refusal } from './refusal'

/** What was sent, if it is what the schema says. */
export function checked<Output>(schema: z.ZodType<Output>, sent: unknown) {
  const { data, error } = schema.safeParse(sent)
  if (error) throw new Refusal(400, complaint(error))
  return data as Output // there is no error
}

/** Our own texts stand alone; the checker's say nothing without the name of the field. */
const complaint = ({ issues }: z.ZodError) =>
  issues
    .slice(0, 5) // a long recording can be wrong in ten thousand places
    .map(({ message, path }) =>
      /^(Invalid|Too |Unrecognized)/.test(message)
        ? `${path.join('.') || 'body'}: ${message}`
        : message,
    )
    .join('. ')
