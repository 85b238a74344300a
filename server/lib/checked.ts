import type { z } from 'zod'
import { de, en, es, pl } from 'zod/locales'
import { type Language, languages } from '@/contract/languages'
import type { Texts } from './language'
import { Refusal } from './refusal'

const inEach = (write: (language: Language) => string) =>
  // all languages are set
  Object.fromEntries(languages.map((language) => [language, write(language)])) as Texts

/** The message of a zod schema. Zod takes a single string, so it is the JSON of all languages. */
export const message = (texts: Texts) => JSON.stringify(texts)

/** Reads the texts from such a message. Server settings have plain English messages. */
export const textsOf = (said: string): Texts =>
  said.startsWith('{') ? JSON.parse(said) : inEach(() => said)

/** Zod's own messages, for schemas without a message of ours. */
const ownWords: Record<Language, z.core.$ZodErrorMap> = {
  en: en().localeError,
  pl: pl().localeError,
  de: de().localeError,
  es: es().localeError,
}

/** Zod's messages do not name the field, so it is put in front. */
function named(issue: z.core.$ZodRawIssue) {
  const field = issue.path?.join('.') || 'body'
  const text = (language: Language) => ownWords[language](issue) as string // these locales return strings
  return message(inEach((language) => `${field}: ${text(language)}`))
}

/** Validates data with a schema. Throws a `Refusal` with status 400 and all messages. */
export function checked<Output>(schema: z.ZodType<Output>, sent: unknown) {
  const { data, error } = schema.safeParse(sent, { error: named })
  if (error) throw new Refusal(400, complaint(error))
  return data as Output // defined if there is no error
}

function complaint({ issues }: z.ZodError) {
  const faults = issues
    .slice(0, 5) // a recording may have ten thousand errors
    .map((issue) => textsOf(issue.message))
  return inEach((language) => faults.map((texts) => texts[language]).join('. '))
}
