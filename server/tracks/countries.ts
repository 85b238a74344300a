import { languages } from '@/contract/languages'
import { plain } from '../lib/plainText'

/** Common names that `Intl.DisplayNames` does not know. */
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

/** Maps codes of former countries to their successors. */
const todays = (code: string) => new Intl.Locale(`und-${code}`).region ?? code

function namesIn(language: string, style: 'long' | 'short') {
  const names = new Intl.DisplayNames(language, { type: 'region', style, fallback: 'none' })
  const known = codes.filter((code) => names.of(code))
  return known.map((code) => [plain(names.of(code)!), todays(code)] as const)
}

let codeOf: Map<string, string> | undefined

/** The ISO code of a country name in any language of the interface. */
export function countryCode(text: string) {
  if (!text) return undefined // skips building the list of names, which is slow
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

/** The English name, as in the circuit list. */
export const countryName = (code: string) => english.of(code)
