/** Questions that compare two motorcycles by their names: "have I ridden the Blade more than the R6?" */

import { plain } from '../lib/plainText'
import type { Texts } from '../lib/language'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { amountTexts } from './answers/amountTexts'
import { figureTexts } from './answers/figureTexts'
import { quickestWith } from './answers/quickestWith'
import { bikeName } from './answers/recordNames'
import { sumOf } from './answers/rideSums'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { furtherOfTwo, moreOfBikes } from './moreOfBikes'
import { anyOf, asksGapOnly } from './questions/askingHow'
import { ofMoney } from './questions/ofMoney'
import { extractNames, type Names, namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { dateRangeText, type Scope, scopeOf } from './questions/scope'
import type { Topic } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import type { Talk } from './talk'

/** The motorcycles that a text names. */
export const bikesIn = (known: Names, text: string) => [
  ...new Set(
    plain(text)
      .split(' ')
      .flatMap((word) => extractNames(known, word).named.motorcycle ?? []),
  ),
]

/** "With which of my two machines?" */
const ofMyTwo = anyOf([
  '(of|between) (my|the|our|these|those) (two|2|both)',
  '(von|zwischen) (meinen|den|unseren|diesen) (zwei|2|beiden|zwoa)',
  '(z|ze) (moich |tych |obu )*(dwoch|2|obu)',
  '(de|entre) (mis|las|estas|nuestras) (dos|2)',
])

/** "Do I take this one or the other to Brno?" */
const thisOrOther = anyOf([
  '(this|that)( (one|bike))? or (the |my )?other( (one|bike))?',
  '(die|de|des|das|diese|dieser|der)( (da|hier))? oder (mit )?(die|de|des|das|der) ander\\w*',
  '(ta|te|tym|ten|tego) czy (na )?(ta |te |tym |ten )?(drug|inn)\\w+',
  'est[ae] o (con )?(la|el) otr[ao]',
])
/** "This one or the R6?" */
const thisOrNamed = anyOf([
  '(this|that)( (one|bike))? or|or (on )?(this|that)( (one|bike))?$',
  '(mit |auf )?(dies\\w*|der da|die da|dem|ihr)( hier)? oder|oder (mit |auf )?(dies\\w*|der|ihr)( hier)?$',
  '(na )?(nim|niej|tym|tej|ten|ta) czy|czy (na )?(nim|niej|tym|tej|ten|ta)$',
  '(con |en )?(esta|este|ella) o|o (con |en )?(esta|este|ella)$',
])
const taking = anyOf([
  'take|bring|load|ride|use|run|better',
  '(mit)?nehm\\w*|nimm|fahr\\w*|pack\\w*|lad\\w*|besser',
  '(za|w)?(bra|bier|ziac|brac)\\w*|wziac|zabrac|jechac|jade|lepiej|lepsz\\w+',
  '(me )?llev\\w*|coj\\w*|coger|us(o|ar)|mejor|ruedo|rodar',
])
const lookingBack: Topic[] = ['last', 'when', 'count', 'howMuch', 'why']

/** "Has this got fewer km than the other?" */
const moreOnClock = anyOf([
  '(more|less|fewer|most|least) (km|kms|kilomet\\w+|miles|mileage)',
  '(mehr|weniger|meisten?|wenigsten?) (km|kilometer)',
  '(wiecej|mniej|najwiecej|najmniej) (km|kilometrow)|(wieksz|mniejsz)\\w+ przebieg',
  '(mas|menos) (km|kilometros)',
])

/** Which of the two motorcycles to take somewhere: told by the laps on each there. */
export const isChoice = ({ category, text }: CoachQuestion, scope: Scope) =>
  category === 'motorcycle' &&
  thisOrOther.test(plain(text)) &&
  taking.test(plain(text)) &&
  !scope.past &&
  !lookingBack.some((topic) => scope.said.has(topic))

/**
 * The motorcycles that a message names; on the page of one, "more than the R6" compares the R6 with that. "Which of the
 * two?" names both of a rider who has no others.
 */
function bikesNamed(talk: Talk) {
  const { records, known, category, question, scope } = talk
  const { id, text } = question
  const { nuances, said } = scope
  const isOfClock = moreOnClock.test(plain(text))
  const owned = records.motorcycles().filter(({ isArchived }) => !isArchived)
  const isOfTwo = nuances.has('oneOfTwo') || ofMyTwo.test(plain(text))
  const isNamed = isOfTwo && (said.has('bike') || said.has('bikes'))
  if ((isNamed || isChoice(question, scope)) && owned.length === 2)
    return new Set(owned.map((bike) => bike.id))
  const isToOwn =
    category === 'motorcycle' &&
    (scope.nuances.has('than') || thisOrNamed.test(plain(text)) || isOfClock)
  return new Set([...bikesIn(known, text), ...(isToOwn ? [id] : [])])
}

/** A race on a motorcycle of the team is no ride on either of them. */
const onlyOn = (records: RiderRecords, bikes: Set<string>): RiderRecords => ({
  ...records,
  rides: () => records.rides().filter(({ motorcycleId }) => bikes.has(motorcycleId ?? '')),
})

const ofRiding: Topic[] = ['ride', 'rode', 'session', 'lap', 'day', 'km', 'use', 'track']
const ofOthers: Topic[] = [...ofMoney, 'odometer', 'service', 'oil', 'part', 'tire', 'tires']

/** How much each of them was ridden, in the time and at the track that the question names. */
function riddenOnEach({ records, formatter, scope }: Talk, bikes: Set<string>): Answer {
  const { say } = formatter
  const { past, place } = scope
  const rides = records
    .rides()
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ trackId }) => !place || trackId === place.id)
  const amounts = records
    .motorcycles()
    .filter(({ id }) => bikes.has(id))
    .map((bike) => ({
      name: bikeName(bike),
      sum: sumOf(
        rides.filter(({ motorcycleId }) => motorcycleId === bike.id),
        formatter,
      ),
    }))
    .toSorted((one, other) => other.sum.laps - one.sum.laps)
    .map(({ name, sum }) => {
      const when = past && dateRangeText(past, formatter)
      const where = [name, place?.name, when].filter(Boolean).join(', ')
      return say(sum.count ? amountTexts.ridden : figureTexts.noSessions, { where, ...sum })
    })
  return { head: amounts.join(' ') }
}

const neverCompared: Texts = {
  en: '{bikes}: no session is recorded, so there is nothing to compare.',
  pl: '{bikes}: brak zapisanych sesji, więc nie ma czego porównać.',
  de: '{bikes}: Keine Session ist eingetragen, also gibt es nichts zu vergleichen.',
  es: '{bikes}: no hay ninguna sesión anotada, así que no hay nada que comparar.',
}

const neverThere: Texts = {
  en: 'There is nothing to compare yet: at {track}, no ride on {bikes} is recorded.',
  pl: 'Nie ma jeszcze czego porównać: {track}, brak zapisanych jazd na {bikes}.',
  de: 'Es gibt noch nichts zu vergleichen: {track}, keine Fahrt mit {bikes} eingetragen.',
  es: 'Aún no hay nada que comparar: en {track} no hay ninguna salida anotada con {bikes}.',
}

/** "Do I beat the R6 on the Honda?" */
const beating = anyOf([
  'beat(s|ing)?|outrun|quicker|faster|slower|steadier|(more|most) (consistent|even|regular)\\w*|smoother',
  '(schlag|pack|verblas)\\w*|schneller|langsamer|konstanter|gleichmassiger|bestandiger',
  'wygrywa\\w*|objezdza\\w*|szybsz\\w+|szybciej|wolniej|rowniej\\w*|rownomierni\\w+|regularni\\w+|stabilni\\w+',
  '(le )?gan(o|a|aria)|mas (rapid|lent|constante|regular|parej|estable)[oa]?',
])

/** "How much does it beat the other by?" */
const byHowMuch = anyOf([
  '^(and |so )?(by )?how much (quicker|faster|slower|does it beat|is it ahead|s in it|is in it)( (is|it|by|the|other|one|that|between|them|then))*$',
  '^(und )?(um )?wie ?viel (schneller|langsamer|macht das aus|liegt dazwischen)( (ist|die|das|sie|denn|dann))*$',
  '^(a |i )?(o )?ile (szybciej|szybsz\\w+|wolniej|wolniejsz\\w+)( (jest|to|ona|on))*$',
  '^(y )?(por |en )?cuanto (le )?(saca|gana|mas rapida)( (a|la|otra|es|una))*$',
])

/** Two motorcycles of which one was never ridden; "by how much?" goes on with them. */
function uncompared(talk: Talk): Reply | undefined {
  const { records, formatter, known, question, before, scope } = talk
  const isGap = asksGapOnly(question.text) || byHowMuch.test(plain(question.text))
  // "am I quicker on the one?" is told the lap times of the other
  const isOfPace = scope.nuances.has('quicker') || scope.nuances.has('slower')
  if (!isGap && isOfPace) return undefined
  const text = isGap ? (before.at(-1) ?? '') : question.text
  const bikes = bikesIn(known, text)
  if (bikes.length !== 2 || !beating.test(plain(text)) || !records.sees('sessions'))
    return undefined
  const idle = bikes.filter((id) => !records.rides().some((ride) => ride.motorcycleId === id))
  const names = idle.map((id) => bikeName(records.motorcycle(id)))
  return idle.length
    ? {
        kind: 'figure',
        goesOn: isGap,
        answer: () => ({ head: formatter.say(neverCompared, { bikes: formatter.list(names) }) }),
      }
    : undefined
}

/** "By how many sessions?" */
const howManyMore = anyOf([
  '^(and |so )?by how many',
  '^(und )?um wie ?viele',
  '^(a |i )?o ile (sesj|okraz|dni|km|kolek)',
  '^(y )?por cuant[oa]s',
])

/** "Did I ride the Honda or the Yamaha more this year?", "how many sessions on each?" */
function riddenOnBoth(talk: Talk): Reply | undefined {
  const { known, before, earlier, question, scope, scopeOf } = talk
  const last = earlier.at(-1)
  const isOfEach =
    (scope.nuances.has('forEach') || howManyMore.test(plain(question.text))) &&
    !bikesIn(known, question.text).length &&
    ofRiding.some((topic) => scope.said.has(topic)) &&
    !ofOthers.some((topic) => scope.said.has(topic))
  if (!last || !isOfEach) return undefined
  const told = scopeOf(last)
  const asked = { ...question, text: before.at(-1)! }
  const bikes = bikesNamed({ ...talk, question: asked, scope: told })
  if (bikes.size !== 2) return undefined
  const both = { past: scope.past ?? told.past, place: scope.place ?? told.place }
  return {
    kind: 'figure',
    goesOn: true,
    answer: () => riddenOnEach({ ...talk, scope: { ...scope, ...both } }, bikes),
  }
}

/** Follow-ups and comparisons that need no lap times. */
export const ofBothBikes = (talk: Talk): Reply | undefined =>
  uncompared(talk) ?? riddenOnBoth(talk) ?? moreOfBikes(talk)

const ofBoth = /\b(der|meiner|unserer) (beiden|zwei|2)\b/
const ofPace = anyOf([
  'quick(er|est)|fast(er|est)|slow(er|est)|better (times?|laps?)',
  '(am )?(schnell|flott|langsam)(er|st\\w*)|bessere? (zeit\\w*|runden?)',
  '(naj)?szyb(ciej|sz\\w+)|(naj)?woln(iej|iejsz\\w+)|lepsz\\w+ czas\\w*',
  'mas (rapid[oa]|veloz|lent[oa]|fuerte)|mejor(es)? (tiempos?|vueltas?)',
])
export const bikes = anyOf([
  'bikes?|motorbikes?|motorcycles?|machines?',
  'motorrad(er\\w*)?|bikes?|mopeds?|maschinen?',
  'moto|motocykl\\w*|motor(ow|y|em)|maszyn\\w*|sprzet\\w*',
  'motos?|motocicletas?|maquinas?',
])

/** "On which of the two bikes am I quicker in Poznań?" is about his own, whatever he rode for his team. */
export function quickerOfTwo(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  const owned = records.motorcycles().filter(({ isArchived }) => !isArchived)
  const isAsked = (ofMyTwo.test(text) || ofBoth.test(text)) && ofPace.test(text) && bikes.test(text)
  if (!isAsked || owned.length !== 2 || !records.sees('sessions')) return undefined
  const own = onlyOn(records, new Set(owned.map(({ id }) => id)))
  const scope = scopeOf(own, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const { place, past } = scope
  if (!place?.id) return undefined
  const rides = own
    .rides()
    .filter((ride) => ride.trackId === place.id)
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
  const idle = owned.filter(({ id }) => !rides.some((ride) => ride.motorcycleId === id))
  const said = new Set<Topic>([...scope.said, 'faster', 'bike'])
  return {
    kind: 'figure',
    async answer() {
      const isCompared = !rides.length || !idle.length
      const nuances = new Set([...scope.nuances].filter((one) => isCompared || one !== 'quicker'))
      const told = await quickestWith('bike')(own, formatter, { ...scope, said, nuances })
      if (isCompared) return told
      const never = formatter.say(neverThere, {
        track: place.name,
        bikes: formatter.list(idle.map(bikeName)),
      })
      return { ...told, head: `${never} ${told.head}`, facts: [] }
    },
  }
}

/** Two motorcycles compared by how much or how quickly they were ridden, even if one of them never was. */
export function twoBikes(talk: Talk): Reply | undefined {
  const { records, formatter, scope } = talk
  const { said, nuances, place } = scope
  const bikes = bikesNamed(talk)
  if (bikes.size !== 2 || ofOthers.some((topic) => said.has(topic))) return undefined
  if (nuances.has('quicker') || nuances.has('slower') || isChoice(talk.question, scope)) {
    // Spanish "más rápida" is both the quicker and the quickest
    const ofTwo = [...said].filter((topic) => topic !== 'best')
    const ofPace = { ...scope, said: new Set<Topic>([...ofTwo, 'faster']) }
    const own = onlyOn(records, bikes)
    return place?.id
      ? { kind: 'figure', answer: () => quickestWith('bike')(own, formatter, ofPace) }
      : undefined
  }
  const isOfAmount =
    moreOnClock.test(plain(talk.question.text)) ||
    nuances.has('moreThan') ||
    nuances.has('moreOrLess') ||
    (nuances.has('oneOfTwo') && said.has('most'))
  // "which has more km on it?" is told by the clocks, unlike "which did I ride more km?"
  const isOfClock =
    said.has('km') && !said.has('rode') && !said.has('ride') && !scope.past && !place
  const further = isOfAmount && isOfClock ? furtherOfTwo(talk, bikes) : undefined
  if (further) return further
  return isOfAmount && ofRiding.some((topic) => said.has(topic))
    ? { kind: 'figure', answer: () => riddenOnEach(talk, bikes) }
    : undefined
}
