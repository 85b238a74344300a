const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

/** English names that differ from those of `Intl.DisplayNames`. */
const otherNames = [
  ['Czech Republic', 'CZ'],
  ['Turkey', 'TR'],
  ['UK', 'GB'],
  ['USA', 'US'],
] as const

let codes: Map<string, string> | undefined

function readCodes() {
  const english = new Intl.DisplayNames('en', { type: 'region', fallback: 'none' })
  const pairs = letters.flatMap((first) => letters.map((second) => first + second))
  return new Map([...pairs.map((code) => [english.of(code) ?? '', code] as const), ...otherNames])
}

/** Translates a track's country, which is stored in English. Unknown names stay as riders typed them. */
export function countryName(country: string | null | undefined, language: string) {
  if (!country || language.startsWith('en')) return country ?? ''
  codes ??= readCodes()
  const code = codes.get(country.trim())
  return (code && new Intl.DisplayNames(language, { type: 'region' }).of(code)) || country
}
