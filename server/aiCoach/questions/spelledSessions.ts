/** Spells out which session of a day is meant, asked about one of them: "the break" is that at midday. */

import { spellNextSession } from './nextSession'
import { ofMoney } from './ofMoney'
import { type ParsedQuestion, topicsOf } from './parsedQuestion'
import { spellPitLaps } from './pitLaps'
import { monthStems } from './spelledDates'
import { spellSpread } from './spelledSpread'
import { stepSaid } from './stepSaid'
import { nuancesIn, type Topic } from './topics'

const spellings: [said: RegExp, meant: string][] = [
  // a lap time is "turned" in Polish, and so are laps: "ile kółek wykręciłam" counts them
  [
    /(?<!\p{L})(?:ile|co) (?:ja )?(?:wy|u)kr[eę]ci[lł][ea]m(?![^?!.,]*(?:okr[aą][zż]|k[oó][lł]|kilom|km))/giu,
    'jaki był mój najlepszy czas',
  ],
  // "better today than in this one of July?", asked about a session of July
  [
    new RegExp(`(?<!\\p{L})this one (?:of|in|from) (?:${monthStems})\\p{L}*`, 'giu'),
    'this session',
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:(?:der|die|dem) hier|diese[rm]?) (?:vom|im|aus dem) (?:${monthStems})\\p{L}*`,
      'giu',
    ),
    'dieser session',
  ],
  [
    new RegExp(`(?<!\\p{L})(?:tej|ta|tym|ten) (?:z|w) (?:${monthStems})\\p{L}*`, 'giu'),
    'tej sesji',
  ],
  [new RegExp(`(?<!\\p{L})[eé]sta (?:de|en) (?:${monthStems})\\p{L}*`, 'giu'), 'esta tanda'],
  // of a session, this is a lap time and neither money nor a crash
  [
    /(?<!\p{L})was (?:hab|habe|hob) (?:ich|i) (?:da |hier |dort |so )*(?:hingelegt|hingeknallt|hingezaubert|rausgehauen)(?=\s*(?:$|[?!.,]))/giu,
    'was war meine beste Runde',
  ],
  // "what a killer lap, how much was it?": Spanish has "most" in it, which asks for no slowest one
  [
    /(?<!\p{L})(?:qu[eé]|q) vuelta (?:m[aá]s|tan) (?!lent|mal|horr|desastr|floj|trist)\p{L}+(?: (?:me|la que))?(?: (?:marqu[eé]|hice|saqu[eé]|clav[eé]|met[ií]|di|he \p{L}+))?[^?!]*[,.!] *(?:y )?(?:en )?(?:cu[aá]nto|qu[eé] tiempo) (?:fue|hice|marqu[eé]|era)(?!\p{L})/giu,
    'cuál fue mi mejor vuelta',
  ],
  // "best lap, and whether I was consistent" asks for both
  [/(?<!\p{L})und ob (?:ich|i) (\p{L}+) war(?!\p{L})/giu, 'und war ich $1'],
  [/(?<!\p{L})and (?:whether|if) i was (?=\p{L})/giu, 'and was I '],
  [/(?<!\p{L})y si (fui|estuve|iba) (\p{L}+)/giu, 'y qué tan $2 $1'],
  // "and compared to my record here?"
  [
    /^\s*(?:(?:and|und|a|i|y) )?(?:compared (?:to|with)|im vergleich zu[rm]?|w por[oó]wnaniu (?:do|z)|comparad[oa] con|en comparaci[oó]n con) (?:my|meine[mrn]?|moj\p{L}+|mi) (?:best|pb|personal best|bestzeit|r[eé][ck]ord\p{L}*|[żz]yci[oó]wk\p{L}+|najleps\p{L}+(?: czas\p{L}*)?|mejor (?:tiempo|vuelta))(?: (?:here|hier|dort|tu|tutaj|tam|aqu[ií]|ah[ií]))?\s*\??\s*$/giu,
    'how far off my best here was i',
  ],
  // "how many laps was that this morning?" means the session shown, "how many did I do" all of the morning
  [
    /(?<!\p{L})how many laps (?:was|were) (?:that|it|those)(?= (?:this|in the) (?:morning|afternoon))/giu,
    'how many laps in this session',
  ],
  [
    /(?<!\p{L})wie ?viele? runden (?:waren|warn) (?:das|es)(?= (?:heut|am (?:vor|nach)mittag))/giu,
    'wie viele Runden in dieser Session',
  ],
  [
    /(?<!\p{L})ile to by[lł]o (?:okr[aą][zż]e[nń]|k[oó][lł]ek)(?= (?:dzi[sś]|rano|po po[lł]udniu))/giu,
    'ile okrążeń w tej sesji',
  ],
  [
    /(?<!\p{L})cu[aá]ntas vueltas (?:fueron|eran) (?:esas|estas|eso)(?= (?:esta|por la|de la) (?:ma[nñ]ana|tarde))/giu,
    'cuántas vueltas en esta tanda',
  ],
  // the good lap of a session is its best one
  [/(?<!\p{L})((?:which|what) lap [^?!.,]*)the good one(?!\p{L})/giu, '$1my best one'],
  [/(?<!\p{L})(welcher? runde [^?!.,]*)(?:die|meine) gute(?!\p{L})/giu, '$1meine beste'],
  [
    /(?<!\p{L})(kt[oó]r(?:e|ym) (?:okr[aą][zż]eni[eu]m?|k[oó][lł]k[ou]) [^?!.,]*)(?:t[ao] )?dobr[ae](?!\p{L})/giu,
    '$1najlepsze',
  ],
  [/(?<!\p{L})((?:qu[eé]|q|cu[aá]l) vuelta [^?!.,]*)la buena(?!\p{L})/giu, '$1la mejor'],
  // of a session, the slow first one is a lap and no corner
  [
    /(?<!\p{L})((?:lent|r[aá]pid)a (?:fue )?la (?:primera|segunda|tercera|cuarta|quinta|[uú]ltima))(?=\s*[?!.]*$)/giu,
    '$1 vuelta',
  ],
  [
    /(?<!\p{L})(?:(?:cu[aá]l|qu[eé]) (?:fue|es) )?(?:la )?duraci[oó]n(?: total)? de(?!\p{L})/giu,
    'cuánto duró',
  ],
  // every session ends with a flag, and rain may end it: that names no earlier one
  [
    /(?<!\p{L}|than [^?!.,]*)(one|session|run|stint|race) before (?:the (?:\p{L}+ )?(?:flag|rain|crash|stop)|it (?:started raining|started to rain|rained))(?!\p{L})/giu,
    '$1',
  ],
  [
    /(?<!\p{L}|als )(?:in|bei) (?:der|dieser) (?:(?:session|einen) )?vor (?:der (?:\p{L}+ )?(?:flagge|fahne)|dem (?:regen|abbruch|sturz))(?!\p{L})/giu,
    'in dieser session',
  ],
  [
    /(?<!\p{L}|ni[żz] )w tej (?:sesji )?przed (?:\p{L}+ )?(?:flag[ąa]|deszczem|upadkiem)(?!\p{L})/giu,
    'w tej sesji',
  ],
  [
    /(?<!\p{L}|que )en (?:[eé]s[ea]|[eé]st[ea]|la)(?: tanda| sesi[oó]n)?(?: de)? antes de (?:la (?:bandera|lluvia|ca[ií]da)|que lloviera)(?: \p{L}+)?(?!\p{L})/giu,
    'en esta tanda',
  ],
  // "the one before lunch" is one of the morning, and "in that one before the break" too
  [
    /(?<!\p{L})(?:one|session) before (?:lunch|noon|the break)(?!\p{L})/giu,
    'session in the morning',
  ],
  [
    /(?<!\p{L})in (?:der|dieser) (?:session )?vor der (?:mittags)?pause(?!\p{L})/giu,
    'in dieser session vor der mittagspause',
  ],
  [
    /(?<!\p{L})en (?:[eé]s[ea]|[eé]st[ea]|la)(?: tanda| sesi[oó]n)?(?: de)? antes (?:de la pausa|del descanso|de comer)(?!\p{L})/giu,
    'en esta tanda de la mañana',
  ],
  [/(?<!\p{L})(before|after) the break(?!\p{L})/giu, '$1 lunch'],
  [/(?<!\p{L})(vor|nach) der pause(?!\p{L})/giu, '$1 der mittagspause'],
  [/(?<!\p{L})przed przerw[ąa](?!\p{L})/giu, 'przed obiadem'],
  [/(?<!\p{L})po przerwie(?!\p{L})/giu, 'po obiedzie'],
  [/(?<!\p{L})(antes|despu[eé]s) (?:de la pausa|del descanso)(?!\p{L})/giu, '$1 de comer'],
  [/(?<!\p{L})(tanda|sesi[oó]n) despu[eé]s de [eé]sta(?!\p{L})/giu, '$1 siguiente'],
  [/(?<!\p{L})(tanda|sesi[oó]n) antes de [eé]sta(?!\p{L})/giu, '$1 anterior'],
  [/(?<!\p{L})sesji po tej(?!\p{L})/giu, 'następnym wyjeździe'],
  [/(?<!\p{L})sesji przed t[ąa](?!\p{L})/giu, 'poprzedniej sesji'],
]

export const spellSessions = (text: string) =>
  spellings.reduce(
    (spelled, [said, meant]) => spelled.replace(said, meant),
    spellNextSession(spellPitLaps(spellSpread(text))),
  )

/** "Same as the session before?" and "same as in the morning?" ask for the same of that one. */
const sameAs = new RegExp(
  [
    '(?:(?:was|were|is|are) (?:it|that|they|those|these) )?(?:the )?same (?:as|for|in|on) (?:in |on )?',
    '(?:war(?:en)? (?:das|es|die|sie) )?(?:das |die )?(?:gleich\\p{L}*|(?:das|die)?selben?|genauso) wie (?:in |bei |am )?',
    '(?:by[łl][oaey] )?(?:tak(?:ie)? samo|te same|to samo) (?:jak|co) (?:w |na )?',
    '(?:(?:era|eran|fue|fueron) )?(?:lo mismo|igual(?:es)?|l[oa]s mism[oa]s) que (?:en |por )?',
  ]
    .map((way) => `^${way}`)
    .join('|'),
  'iu',
)

/** "The morning" */
const longestHalf = 3

function withoutSame(text: string) {
  const other = text.replace(sameAs, '')
  if (other === text) return text
  const said = nuancesIn(other)
  const isHalf =
    said.has('morning') !== said.has('afternoon') && other.split(' ').length <= longestHalf
  return isHalf || stepSaid(`and ${other}`) ? `and ${other}` : text
}

const ofCalendar: Topic[] = ['event', 'lineup', 'booked', ...ofMoney]

/** "And the next one that day?" */
const ofThatDay =
  /(?<!\p{L})(?:(?:on |of )?(?:that|the same) day|(?:an (?:dem|diesem)|am (?:selben|gleichen)|vo[nm] (?:dem|selben)) tag|(?:tego|tamtego)(?: samego)? dnia|(?:(?:de|en) )?(?:es[ea]|aquel|el mismo)(?: mismo)? d[ií]a|del mismo d[ií]a)(?!\p{L})/giu

/** "And in the next one?" is another session, or a lap after a question about one. */
export function spellStep(message: string, earlier: ParsedQuestion[]) {
  const text = earlier.length ? withoutSame(message) : message
  const step = stepSaid(text.replace(ofThatDay, ''))
  const last = earlier.at(-1)
  // "what was the pressure before?", "and after?" asks for that of the same session
  const isOfOne = !!last && topicsOf(last).has('pressure')
  const isOther = step?.names.length ? !step.names.includes('session') : isOfOne
  if (!step || !last || isOther || ofCalendar.some((topic) => topicsOf(last).has(topic)))
    return text
  const lap = last.words.map(({ text: word }) => /^xlapnumber(\d+)$/.exec(word)?.[1]).find(Boolean)
  if (lap && !step.names.length) return `and lap ${Number(lap) + (step.way === 'after' ? 1 : -1)}`
  return `and the session ${step.way}`
}
