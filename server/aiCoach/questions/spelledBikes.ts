/** Spells out names of motorcycles that are written as they sound. */

import { plain } from '../../lib/plainText'
import type { Names } from './namedRecords'
import { knows } from './topics'

/** Shorter names sound like too many other words. */
const fewestConsonants = 5

/** Shorter words are only known as nicknames. */
const shortestSpelled = 5

/** What a name sounds like in any language: "Fireblade" and "fajerblejd" have the same consonants. */
const soundOf = (word: string) =>
  word
    .replace(/ph/g, 'f')
    .replace(/ck|c(?![eiy])|q/g, 'k')
    .replace(/w/g, 'v')
    .replace(/[aeiouyjh]/g, '')
    .replace(/(.)\1+/g, '$1')

/** Polish names have endings: "na fajerblejdzie", "z fajerblejdem". */
const withoutEnding = (word: string) => word.replace(/(?:(?<=d)zie|em|owi|ami|ach)$/, '')

/** What riders call a motorcycle whose name they don't spell out: "na fajerze", "na fajerce". */
const nicknames: [RegExp, string][] = [
  [/^(gix+er|giks+er|dzikser)(a|em|ze|y|k[aei]|ce)?$/, 'gsx'],
  [/^(yam|yammy|yammie|yamma|jamaszk)(a|ka|ki|ke)?$/, 'yamaha'],
  [/^(fajer|blade|blejd)(a|em|ze|zie|owi|y|k[aei]|ce)?$/, 'fireblade'],
]

/** How Polish changes a name that ends in "a": "na hondzie", "z yamahą" */
function casesOf(name: string) {
  const stem = name.slice(0, -1)
  const softened = stem.replace(/d$/, 'dzi').replace(/h$/, 'sz')
  return name.endsWith('a') ? [`${stem}y`, `${stem}i`, `${stem}e`, `${softened}e`] : []
}

const size = {
  small:
    '(?:small|little|smaller|kleine[nr]?|kleineren?|ma[łl](?:a|ej|[ąa])|mniejsz(?:a|ej|[ąa])|peque[ñn]a|peque|chica)',
  big: '(?:big|bigger|fat|gro(?:ß|ss)e[nr]?|größeren?|dicke[nr]?|du[żz](?:a|ej|[ąa])|wi[ęe]ksz(?:a|ej|[ąa])|grub(?:a|ej|[ąa])|grande|gorda)',
}
const bySize = (said: string) =>
  new RegExp(
    String.raw`(?<=^\s*(?:and|und|a|i|y)(?: (?:on|for|with|at|bei|mit|f[üu]r|auf|an|przy|na|w|z|dla|en|con|para|de|a))? )(?:(?:the|der|die|tej|ta|t[ąa]|la|my|meiner?|mi|mojej) )?${said}(?: (?:one|bike))?(?=\W*$)`,
    'iu',
  )
const [smallOne, bigOne] = [bySize(size.small), bySize(size.big)]

/** The size of the engine as the name of a model tells it: 1000 for "CBR1000RR", 600 for "YZF-R6". */
function engineOf(model: string) {
  const [, volume, series] = /(\d{3,4})|\bR(\d)\b/i.exec(model) ?? []
  if (volume) return Number(volume)
  return series === '1' ? 1000 : Number(series ?? 0) * 100
}

/** "Ile kasy poszło w tego litra?", "the litre bike", but not "a litre of oil" */
const litreBike = new RegExp(
  [
    String.raw`(?<=(?<!\p{L})(?<!z )(?:tego|tym|mojego|moim|swojego) )litr(?:a|em|ze)(?! (?:olej|paliw|benzyn|p[łl]yn|wod))`,
    String.raw`(?:litre|liter|1000 ?cc)[ -]?(?:motor)?(?:bike|bikes|maschine|moped)`,
    String.raw`(?<=(?<!\p{L})(?:die|meiner?|(?:mit|auf|bei|f[üu]r) der) )tausender`,
    String.raw`(?<=(?<!\p{L})(?:la|mi) )(?:moto de )?(?:mil|litro)(?=\W*$| (?:este|hasta|en|aqu[ií])(?!\p{L}))`,
  ]
    .map((way) => `(?:${way})(?!\\p{L})`)
    .join('|'),
  'giu',
)
const litre = 1000

/** "Have I ridden the Blade more than the 6?", but not "on the 6th" or "the 6 laps" */
const theSix =
  /(?<=(?<!\p{L})(?:than|on|or|and|with|vs|versus) the )6(?=\W*$| (?:this|last|so far|here|or|and|than|yet)(?!\p{L}))/giu

/** Names the only motorcycle with an engine of that size; without one, nothing is changed. */
function spellByEngine({ garage }: Pick<Names, 'garage'>, text: string) {
  const modelOf = (engine: number) => {
    const models = garage.motorcycle.filter(({ bikeModel }) => engineOf(bikeModel) === engine)
    return models.length === 1 ? models[0]!.bikeModel : undefined
  }
  const [big, six] = [modelOf(litre), modelOf(600)]
  return text.replace(litreBike, (said) => big ?? said).replace(theSix, (said) => six ?? said)
}

/** "And on the little one?" names the smaller of two motorcycles. */
export function spellBySize({ garage }: Pick<Names, 'garage'>, text: string) {
  const models = garage.motorcycle.map(({ bikeModel }) => bikeModel)
  const [small = '', big = ''] = models.toSorted((one, other) => engineOf(one) - engineOf(other))
  const spelled = spellByEngine({ garage }, text)
  return models.length === 2 && engineOf(small) && engineOf(small) < engineOf(big)
    ? spelled.replace(smallOne, small).replace(bigOne, big)
    : spelled
}

/** "A w fajerblejda?" names the rider's Fireblade. */
export function spellBikes({ things }: Pick<Names, 'things'>, text: string) {
  const names = things.flatMap(({ kind, words: [name = '', ...more] }) => {
    const sound = kind === 'motorcycle' && !more.length && !/\d/.test(name) ? soundOf(name) : ''
    return sound.length >= fewestConsonants ? { name, sound } : []
  })
  const isOwn = (name: string) =>
    things.some(({ words }) => words.length === 1 && words[0] === name)
  const series = nicknames.filter(([, name]) => isOwn(name))
  const inCases = things.flatMap(({ kind, words: [name = '', ...more] }) =>
    kind === 'motorcycle' && !more.length ? casesOf(name).map((said) => ({ name, said })) : [],
  )
  if (!names.length && !series.length && !inCases.length) return text
  return text.replace(/\p{L}{3,}/gu, (word) => {
    const said = plain(word)
    if (said.length < shortestSpelled) return series.find(([way]) => way.test(said))?.[1] ?? word
    const own = inCases.find((one) => one.said === said)
    if (own) return own.name
    if (knows(said)) return word
    const called = series.find(([way]) => way.test(said))
    if (called) return called[1]
    const sounds = [said, withoutEnding(said)].map(soundOf)
    return names.find(({ sound }) => sounds.includes(sound))?.name ?? word
  })
}

const itsKm: [RegExp, string][] = [
  [
    /^\s*(?:and |so )?how many (?:km|kms|kilomet(?:er|re)s|miles) (?:has|does|is) (?:it|she|he|the bike)(?: (?:got|have|done|on))*(?: (?:now|in total))?\W*$/iu,
    'how many km on the clock',
  ],
  [
    /^\s*(?:und )?wie ?vie?le? (?:km|kilometer) (?:hat|hot) (?:sie|er|es|die|das ding)(?: (?:schon|jetzt|denn|eigentlich|drauf|runter|oben|gelaufen))*\W*$/iu,
    'wie viele km auf dem Tacho',
  ],
  [
    /^\s*(?:a |i )?(?:ile|jaki)(?: (?:ona|on|to|ten|ta|teraz))* (?:ma )?(?:km|kilometr[óo]w|przebieg[iu]?)(?: (?:ma|ona|on|teraz|nabite))*\W*$/iu,
    'ile km na liczniku',
  ],
  [
    /^\s*(?:y )?cu[áa]ntos (?:km|kms|kil[óo]metros) (?:tiene|lleva|trae)(?: (?:ya|ahora|encima|la moto))*\W*$/iu,
    'cuántos km en el marcador',
  ],
]

/** "Any work on it this year?", "and how many km has it got?" asks for its odometer, whatever the year. */
export const spellOdometer = (text: string) => itsKm.find(([said]) => said.test(text))?.[1] ?? text
