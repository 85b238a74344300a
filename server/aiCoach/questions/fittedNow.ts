/** Names the tire that is on the motorcycle now, as in "and the front that's on now?" */

import type { RiderRecords } from '../riderRecords'

const isNow = '(?:now|right now|at the moment|currently|atm|today)'
const jetzt = '(?:jetzt|grade?|gerade|aktuell|momentan|heute?)'
const teraz = '(?:teraz|aktualnie|obecnie|dzi[sś]|dzisiaj)'
/** "And the rear that I've got on?" says without "now" that it is on, if nothing else follows. */
const end = '(?=\\W*$)'

/** A wheel of the motorcycle as it stands, without its article. */
const wheelNow = (ends: { en: string; de: string; pl: string; es: string }) =>
  new RegExp(
    `(?<!\\p{L})(?:${[
      `(?:${ends.en})(?: ty?i?re| one)?,? (?:that|which|what|wot)(?: is|['’]?s)?(?: \\p{L}+)? (?:on|fitted|mounted)(?: it| there| the bike)? ${isNow}`,
      `(?:${ends.en})(?: ty?i?re| one)?,? (?:(?:that|which|what|wot)(?: is|['’]?s)|(?:(?:that|which) )?i(?:['’]?ve| have)(?: got)?) (?:on|fitted|mounted)(?: it| there| the bike)?${end}`,
      `(?:${ends.en})(?: ty?i?re| one)?,? (?:(?:that|which) )?i(?:['’]?m| am) (?:on|riding|running|using) ${isNow}`,
      `(?:current|present) (?:${ends.en})(?: ty?i?re| one)?`,
      `(?:${ends.de})\\p{L}*(?: reifen)?,? (?:der|den|die|das)(?: ich)? ${jetzt} (?:drauf|montiert|aufgezogen)(?: ist| is| hab\\p{L}*)?`,
      `(?:${ends.de})\\p{L}*(?: reifen)?,? (?:der|den|die|das)(?: ich)?(?: \\p{L}+)? (?:drauf|montiert|aufgezogen)(?: ist| is| hab\\p{L}*)?${end}`,
      `(?:${ends.de})\\p{L}*(?: reifen)?,? (?:mit dem|auf dem|den) ich ${jetzt} (?:fahre?|unterwegs bin|drauf hab\\p{L}*)`,
      `(?:aktuelle|jetzige)[nrs]? (?:${ends.de})\\p{L}*`,
      `(?:${ends.pl})\\p{L}*(?: opon\\p{L}*)?,? (?:kt[oó]r\\p{L}+|co) (?:(?:jest|mam) )?${teraz}(?: jest| mam)?(?: za[lł]o[zż]on\\p{L}+)?`,
      `(?:${ends.pl})\\p{L}*(?: opon\\p{L}*)?,? (?:kt[oó]r\\p{L}+|co) (?:(?:jest|mam) )?za[lł]o[zż]on\\p{L}+(?: jest| mam)?${end}`,
      `(?:${ends.pl})\\p{L}*(?: opon\\p{L}*)?,? na kt[oó]r\\p{L}+ (?:${teraz} je[zż]d[zż][eę]|je[zż]d[zż][eę] ${teraz})`,
      `(?:obecn|aktualn)\\p{L}+ (?:${ends.pl})\\p{L}*(?: opon\\p{L}*)?`,
      `(?:${ends.es})[oa],? (?:que|q|k) (?:llevo|lleva|tengo|est[aá]|va)(?: puest[oa]| montad[oa])? (?:ahora|hoy)(?: puest[oa]| montad[oa])?`,
      `(?:${ends.es})[oa],? (?:que|q|k) (?:llevo|lleva|tengo|est[aá]|va) (?:puest[oa]|montad[oa])${end}`,
      `(?:${ends.es})[oa] actual`,
    ].join('|')})(?!\\p{L})`,
    'giu',
  )

const wheels = {
  frontTireId: wheelNow({
    en: 'front',
    de: 'vorder|vorne',
    pl: 'prz[oó]d|przedni',
    es: 'delanter',
  }),
  rearTireId: wheelNow({ en: 'rear|back', de: 'hinter|hinten', pl: 'ty[lł]', es: 'traser' }),
}

/** Writes the label of that tire in its place; `page` is the tire that tells which motorcycle is meant. */
export function spellFittedNow(records: RiderRecords, page: string, text: string) {
  const ends = (['frontTireId', 'rearTireId'] as const).filter(
    (end) => text.search(wheels[end]) >= 0,
  )
  if (!ends.length || !records.sees('sessions')) return text
  const rides = records.rides()
  const own = rides.find((ride) => ride.frontTireId === page || ride.rearTireId === page)
  return ends.reduce((said, end) => {
    const last = rides.find((ride) => ride[end] && (!own || ride.motorcycleId === own.motorcycleId))
    const label = records.tires().find(({ id }) => id === last?.[end])?.uniqueID
    return label ? said.replace(wheels[end], () => label) : said
  }, text)
}
