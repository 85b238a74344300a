import type { z } from 'zod'
import { de, en, es, pl } from 'zod/locales'
import { type Language, languages } from '@/contract/languages'
import type { Texts } from './language'
import { Refusal } from './refusal'

const inEach = (write: (language: Language) => string) =>
  Object.fromEntries(languages.map((language) => [language, write(language)])) as Texts // has them all

/** A text as the message of a check. The schema takes a single string, so all languages travel in it. */
export const message = (texts: Texts) => JSON.stringify(texts)

/** What such a message says. The settings of the server have plain English ones. */
export const textsOf = (said: string): Texts =>
  said.startsWith('{') ? JSON.parse(said) : inEach(() => said)

/** What the schema library says where a schema has no text of ours. */
const ownWords: Record<Language, z.core.$ZodErrorMap> = {
  en: en().localeError,
  pl: pl().localeError,
  de: de().localeError,
  es: es().localeError,
}

/** They say nothing without the name of the field. */
function named(issue: z.core.$ZodRawIssue) {
  const field = issue.path?.join('.') || 'body'
  const text = (language: Language) => ownWords[language](issue) as string // these give no objects
  return message(inEach((language) => `${field}: ${text(language)}`))
}

/** What was sent, if it is what the schema says. */
export function checked<Output>(schema: z.ZodType<Output>, sent: unknown) {
  const { data, error } = schema.safeParse(sent, { error: named })
  if (error) throw new Refusal(400, complaint(error))
  return data as Output // there is no error
}

function complaint({ issues }: z.ZodError) {
  const faults = issues
    .slice(0, 5) // a long recording can be wrong in ten thousand places
    .map((issue) => textsOf(issue.message))
  return inEach((language) => faults.map((texts) => texts[language]).join('. '))
}
