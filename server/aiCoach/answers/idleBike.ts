/** "Which bike only gathers dust?": the motorcycle that is ridden least, or not at all. */

import type { AiCoachCategory } from '@/contract/aiCoach'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { bikeName } from './recordNames'

/**
 * Finds out whether a message asks for the motorcycle that stands idle, and answers by counting
 * the recorded sessions of each one. The message has to pass several word tests together, with the
 * category and the previous message filling in when no motorcycle is named. The counts are then
 * sorted, the least ridden goes into the head and the others that were ridden become facts.
 * Whenever the question isn't meant, the records can't be seen or there is nothing to compare, the
 * result is undefined.
 */
const texts = {
  never: {
    en: '{bike}: no session on it is recorded.',
    pl: '{bike}: nie zapisano na nim żadnej sesji.',
    de: '{bike}: Keine Session damit ist eingetragen.',
    es: '{bike}: no hay ninguna tanda anotada con ella.',
  },
  least: {
    en: '{bike}, ridden least: {sessions:session}, the last one on {day}.',
    pl: '{bike}, najmniej jazd: {sessions:session}, ostatnia {day}.',
    de: '{bike}, am wenigsten gefahren: {sessions:session}, zuletzt am {day}.',
    es: '{bike}, la menos usada: {sessions:session}, la última el {day}.',
  },
  other: {
    en: '{bike}: {sessions:session}, the last one on {day}',
    pl: '{bike}: {sessions:session}, ostatnia {day}',
    de: '{bike}: {sessions:session}, zuletzt am {day}',
    es: '{bike}: {sessions:session}, la última el {day}',
  },
} satisfies Record<string, Texts>

/**
 * Phrases for standing around as well as for being ridden least, since both lead to the same
 * count. They are matched against the plain text and so carry no accents.
 */
const idle = anyOf([
  '(gather|collect)(s|ing)? (\\w+ )?dust|(just|only|always) (sit|stand|sat|stood|hang)\\w*|(sit|stand|hang)(s|ing) (\\w+ )?(around|about|idle|unused|in the garage)|(gets?|is) (never|hardly|barely) (ridden|used|out)|ridden (the )?least|least ridden|ride (the )?least',
  'verstaub\\w*|staubt (\\w+ ){0,3}(ein|zu)|(steht|hangt|liegt|gammelt) (\\w+ ){0,2}(rum|herum|umananda|in der garage|blod da)|(kaum|nie|selten) (gefahren|bewegt|benutzt)|am wenigsten (gefahren|bewegt|benutzt|fahr\\w*)|(fahr|fahre|beweg|bewege|nutz|nutze) ich (\\w+ )?am wenigsten',
  '(zbiera|lapie) (\\w+ )?kurz|sie kurzy|kurzy sie|(tylko|ciagle|wiecznie) stoi|stoi (\\w+ ){0,2}(bezczynnie|nieuzywan\\w*|odlogiem|w garazu)|najmniej (\\w+ )?(jezdz\\w*|uzywa\\w*)|(jezdz\\w*|uzywa\\w*) (\\w+ )?najmniej',
  '(coge|acumula|junta|cria|cogiendo|acumulando|juntando) (\\w+ )?polvo|(siempre|solo|todo el (dia|ano)) (\\w+ )?(parada|guardada|en el garaje)|(uso|muevo|saco|ruedo|cojo) menos|menos (uso|muevo|saco|usada)',
])
/**
 * Anchored at the start, so the message has to open with the question word. Leading words such as
 * "and" or "on" are skipped: "and which just sits there?" passes by way of "which".
 */
const whichOne =
  /^((and|und|a|i|y|so|also) )*(on |auf |na |con )?(which|what|welche[rsn]?|wos fia|ktor\w+|jaki|jaka|cual|que|q)\b/
/** "Which tire just lies around?" */
const otherThings: Topic[] = ['tire', 'tires', 'frontTire', 'rearTire', 'setup', 'track', 'part']
/** "On which day did I ride it least?" */
const times: Topic[] = ['day', 'weekend', 'month', 'season', 'event', 'session']

/** `last` is the message that it may go on from: "which bike do I ride most?", "and which just sits there?" */
function asksIdleBike(text: string, category: AiCoachCategory, last: string) {
  const said = topicsIn(text)
  const isNamed = said.has('bike')
  const isOfBike = isNamed || category === 'motorcycle' || topicsIn(last).has('bike')
  return (
    isOfBike &&
    (isNamed || !times.some((topic) => said.has(topic))) &&
    whichOne.test(plain(text).trim()) &&
    idle.test(plain(text)) &&
    !otherThings.some((topic) => said.has(topic))
  )
}

export function idleBike(
  records: RiderRecords,
  { say, day }: Formatter,
  { text, category }: { text: string; category: AiCoachCategory },
  last = '',
): Answer | undefined {
  const isMeant = asksIdleBike(text, category, last)
  if (!isMeant || !records.sees('motorcycles') || !records.sees('sessions')) return undefined
  const ridden = records.motorcycles().map((bike) => {
    const sessions = records.sessions().filter(({ motorcycleId }) => motorcycleId === bike.id)
    // Sorted as text, so the last one is the latest day as long as days are written with the year
    // first. Without sessions `at(-1)` gives undefined, which later marks the motorcycle as never
    // ridden.
    const days = sessions.map((session) => session.day).toSorted()
    return { bike: bikeName(bike), sessions: sessions.length, day: days.at(-1) }
  })
  // Ascending, so one without sessions comes first if there is any. Equal counts keep the order of
  // the records.
  const [least, ...others] = ridden.toSorted((one, other) => one.sessions - other.sessions)
  // A single motorcycle can't be the least ridden of several.
  if (!least || !others.length) return undefined
  // A missing day overrides the wording passed in, as the other texts need a day to fill in.
  const told = (one: typeof least, words: Texts) =>
    one.day ? say(words, { ...one, day: day(one.day) }) : say(texts.never, { bike: one.bike })
  // with several that were never ridden, all of them stand idle
  const unridden = others.filter((one) => !one.day)
  // With 12, 0, 4 and 0 sessions the head tells of both that have none, and the facts give the 4
  // and then the 12. With 9 and 3 the head names the 3 with its last day, and the fact tells the
  // 9.
  return {
    head: [least, ...unridden].map((one) => told(one, texts.least)).join(' '),
    facts: others.filter((one) => one.day).map((one) => told(one, texts.other)),
    isOfAll: true,
  }
}
