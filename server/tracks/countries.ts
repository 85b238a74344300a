import { languages } from '@/contract/languages'
import { plain } from '../lib/plainText'

/** What riders write and no list of country names has. */
const everydayNames: Record<string, string> = {
  'czech republic': 'CZ',
  england: 'GB',
  'great britain': 'GB',
  grossbritannien: 'GB',
  holland: 'NL',
  turkey: 'TR',
}

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']
const codes = letters.flatMap((first) => letters.map((second) => first + second))

/** Countries that are no more go by the name of those that came after them. */
const todays = (code: string) => new Intl.Locale(`und-${code}`).region ?? code

function namesIn(language: string, style: 'long' | 'short') {
  const names = new Intl.DisplayNames(language, { type: 'region', style, fallback: 'none' })
  const known = codes.filter((code) => names.of(code))
  return known.map((code) => [plain(names.of(code)!), todays(code)] as const)
}

let codeOf: Map<string, string> | undefined

/** The two letters of a country that somebody wrote in any language of the interface. */
export function countryCode(text: string) {
  if (!text) return undefined // most name none, and the list takes its time
  codeOf ??= new Map([
    ...Object.entries(everydayNames),
    ...languages.flatMap((language) => [
      ...namesIn(language, 'long'),
      ...namesIn(language, 'short'),
    ]),
  ])
  return codeOf.get(plain(text))
}

const english = new Intl.DisplayNames('en', { type: 'region' })

/** The way the circuit list writes it. */
export const countryName = (code: string) => english.of(code)
