/*
 * Defines what a new setup and a change to one may contain. Both schemas build extendedData with
 * `details`, which keeps unknown members but limits the nesting and the length of the JSON text.
 * In a change each field is optional, and groups of details may also be null, which the store
 * takes as a request to remove them.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

/**
 * Negative numbers and 0 pass, so code that divides by such a field has to handle 0 itself.
 */
const whole = z.int(message(texts.enterWholeNumber)).min(-1_000_000).max(1_000_000)
const values = z.record(z.string(), z.unknown())

/**
 * Limits the depth of nested data: beyond some depth, `JSON.stringify` fails for every list with
 * this setup.
 */
const isNestedWithin = (levels: number, value: unknown): boolean =>
  typeof value !== 'object' ||
  value === null ||
  (levels > 0 && Object.values(value).every((inner) => isNestedWithin(levels - 1, inner)))

/**
 * Counted in characters of the JSON text, so names, quotes and brackets count too.
 */
const longestDetails = 50_000

/** Unknown members are kept, as other programs may have added them. */
const details = <Groups extends z.ZodRawShape>(groups: Groups) =>
  z
    .looseObject(groups)
    .refine((data) => isNestedWithin(20, data), message(texts.nestedTooDeeply))
    .refine(
      (data) => JSON.stringify(data).length <= longestDetails,
      message(sharedTexts.textTooLong),
    )
    .nullish()

export const setupDraft = z.object({
  name: z.string().min(1, message(sharedTexts.enterName)).max(200),
  motorcycleId: z.uuid().nullable(),
  frontCompression: whole,
  frontRebound: whole,
  frontSpring: whole,
  rearCompression: whole,
  rearRebound: whole,
  rearSpring: whole,
  sprocketFront: whole,
  sprocketRear: whole,
  notes: z.string().max(longestNotes).nullish(),
  extendedData: details({
    suspension: z.looseObject({ front: values.optional(), rear: values.optional() }).optional(),
    geometry: values.optional(),
    misc: values.optional(),
  }),
})

/**
 * `extend` replaces the extendedData that `partial` took over from the draft, where a null for
 * geometry, for example, is refused.
 */
export const setupChanges = setupDraft.partial().extend({
  extendedData: details({
    suspension: z.looseObject({ front: values.nullish(), rear: values.nullish() }).nullish(),
    geometry: values.nullish(),
    misc: values.nullish(),
  }),
})
