/*
 * Offers the computed suggestions and the stocked parts to a text model and turns its answer into
 * a packing list. The list is picked out of the answer, validated against a schema and then given
 * stock statuses looked up by name. A timeout reaches the caller as a refusal; other failures are
 * logged and end in undefined.
 */
import { z } from 'zod'
import { checklistCategories } from '@/contract/events'
import type { PackingSuggestion } from '@/contract/packing'
import { sharedTexts } from '../lib/sharedTexts'
import { type AskModel, listIn } from '../lib/textModel'
import { inLanguage, languageNames } from '../lib/language'
import { Refusal } from '../lib/refusal'
import type { PackingFacts } from './packingFacts'

const rules = (language: string) => `You help a motorcycle rider to pack for a track day.
Below is what is known of it, worked out from this rider's own records. Choose what matters for this event, and add what it needs besides. Never invent a tire, a part, a pressure or a figure.
Answer with a JSON array alone, of at most 40 objects {"name", "reason", "category"}: the thing to pack or to do, why in one short sentence, and one of ${checklistCategories.map((category) => `"${category}"`).join(', ')}.
Write in ${language}. What you take over from below keeps its name.`

/**
 * Zod drops keys that are not listed, so a `stockStatus` written by the model is lost here. Up to
 * 100 entries pass, although the prompt asks for at most 40.
 */
const written = z
  .array(
    z.object({
      name: z.string().trim().min(1).max(200),
      reason: z.string().trim().max(500).optional(),
      category: z.enum(checklistCategories),
    }),
  )
  .min(1)
  .max(100)

type Known = { facts: PackingFacts; computed: PackingSuggestion[]; locale?: string }

/**
 * Asks a text model to improve the suggestions of the rules. The stock is never left to the model:
 * it is filled in from the records. Returns undefined for an unusable answer; the caller then uses
 * the rules' own list.
 */
export async function packingByModel(askModel: AskModel, { facts, computed, locale }: Known) {
  const { track, days, weather, parts } = facts
  // Later entries win, so a part's own status replaces that of a computed suggestion with the same
  // name.
  const stock = new Map(
    [...computed, ...parts].map(({ name, stockStatus }) => [name.toLowerCase(), stockStatus]),
  )
  const found = computed.map(({ name, reason, category }) => ({ name, reason, category }))
  const inStock = parts.map(({ name, quantity }) => ({ name, quantity }))
  try {
    const answer = await askModel([
      { role: 'system', content: rules(inLanguage(locale, languageNames)) },
      { role: 'user', content: JSON.stringify({ track, days, weather, found, inStock }) },
    ])
    // A name the model has reworded finds no entry and becomes NOT_TRACKED.
    return written.parse(listIn(answer)).map((suggestion): PackingSuggestion => ({
      ...suggestion,
      stockStatus: stock.get(suggestion.name.toLowerCase()) ?? 'NOT_TRACKED',
    }))
  } catch (error) {
    // Thrown inside the catch, this skips the fallback, and the rider is told to try again.
    if (error instanceof Error && error.name === 'TimeoutError')
      throw new Refusal(503, sharedTexts.tryAgain, { code: 'AI_TIMEOUT' })
    console.error(`Packing is suggested without the text model: ${String(error)}`)
    return undefined
  }
}
