/** Which tires the rider owns, and those that a question names. */

import type { Motorcycle } from '@/contract/motorcycles'
import type { Tire } from '@/contract/tires'
import { isRainTire } from '../../tires/isRainTire'
import { words } from './answerParts'
import { equipmentOf } from './equipment'
import type { FigureAnswering } from './figureAnswers'
import { figureTexts } from './figureTexts'
import { plainly, type Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import { bikeName } from './recordNames'
import type { RiderRecords } from '../riderRecords'
import { anyOf } from '../questions/askingHow'
import { type Scope } from '../questions/scope'
import { groupsOf } from './sessionFigures'
import { sessionTexts } from './sessionTexts'
import { priceOf, usageOf } from './tireAnswers'
import { tireName, withoutName } from './tireRecords'
import { ageOf, oldestOf } from './tireSheet'
import { tireTexts } from './tireTexts'
import { nuancesIn, type Topic } from '../questions/topics'

/** The end of the motorcycle that a question names; undefined for both or none. */
export function wheelIn(said: ReadonlySet<Topic>) {
  const isFront = said.has('front') || said.has('frontTire')
  const isRear = said.has('rear') || said.has('rearTire')
  // When neither end or both are named, the two flags are equal and the result is undefined; the
  // filters below then let every orientation through. "Front" alone gives 'Front', while "front
  // and rear" gives undefined.
  return isFront === isRear ? undefined : isFront ? 'Front' : 'Rear'
}

/**
 * Each key is the name of a nuance, so compoundsNamed can look it up in what was said, and each
 * value is the label for the answer. A key added here therefore widens both the filter and the
 * wording.
 */
const compounds = {
  softCompound: texts.soft,
  mediumCompound: texts.medium,
  hardCompound: texts.hard,
}

type Words = Pick<Scope, 'said' | 'nuances'>

/**
 * New and used tires both pass; being archived is a separate flag that the callers check for
 * themselves.
 */
const isRidable = ({ status }: Tire) => status !== 'Retired'

const compoundsNamed = ({ nuances }: Words) =>
  (Object.keys(compounds) as (keyof typeof compounds)[]) // `Object.keys` returns strings
    .filter((compound) => nuances.has(compound))

/** Whether a tire is of a compound that a question names; without any, every tire is. */
function isOfCompound(words: Words) {
  // Read once, outside the returned predicate, so that a filter over many tires doesn't go through
  // the question again for each of them.
  const named = compoundsNamed(words)
  return ({ compound }: Tire) => {
    // The tire's own compound is a text, so it goes through the same nuancesIn as other texts: the
    // question and the record match by meaning, not by spelling. A missing compound is read as an
    // empty text.
    const own = nuancesIn(compound ?? '')
    // Where a question names several compounds, one match is enough: "soft or medium" keeps tires
    // of either.
    return !named.length || named.some((one) => own.has(one))
  }
}

/**
 * A question about the wet or the weather counts as one about rain tires, even if it names no tire
 * type.
 */
const rainTopics: Topic[] = ['rainTire', 'rainKind', 'wet', 'weather']

/** The type of tires that a question is about, with its name. */
function typeMeant({ said, nuances }: Words) {
  // The order of these cases decides when a question fits several: retired comes before rain, and
  // rain before slicks. "My retired rain tires" thus means all retired ones. The cases further
  // down accept only tires that aren't retired.
  if (said.has('retired'))
    return { name: texts.retired, isMeant: ({ status }: Tire) => status === 'Retired' }
  if (rainTopics.some((topic) => said.has(topic)) || nuances.has('rainOnes'))
    return { name: texts.rain, isMeant: (tire: Tire) => isRidable(tire) && isRainTire(tire) }
  if (said.has('slick'))
    return { name: texts.slicks, isMeant: (tire: Tire) => isRidable(tire) && tire.type === 'Slick' }
  return { name: texts.inUse, isMeant: isRidable }
}

/** The tires that a question is about: all that it says of them restricts the list. */
function kindMeant(words: Words, { say, list }: Formatter) {
  const { name, isMeant } = typeMeant(words)
  // Fresh means without a lap. A question about retired tires drops this condition, as typeMeant
  // has already settled which ones are meant.
  const isFresh = words.said.has('fresh') && !words.said.has('retired')
  const named = compoundsNamed(words).map((compound) => say(compounds[compound]))
  // The name is compared with the very text object that typeMeant returns for its last case. Only
  // then is "in use" replaced, so that the phrase reads as any tires without a lap; a named type
  // such as slicks keeps its own name.
  const type = isFresh && name === texts.inUse ? texts.anyTires : name
  const kind = isFresh ? say(texts.withoutLap, { kind: say(type) }) : say(type)
  const isOfKind = (tire: Tire) => isMeant(tire) && isOfCompound(words)(tire)
  return {
    kind: [kind, list(named)].filter(Boolean).join(', '),
    // Both predicates are returned because they part only for fresh tires. If none is left without
    // a lap, ownedTires can still show the ridden ones of that kind.
    isMeant: (tire: Tire) => isOfKind(tire) && (!isFresh || tire.laps === 0),
    /** The same, ridden or not. */
    isOfKind,
  }
}

/** The tires that a question names by their kind or compound, as in "the soft one"; else none. */
export function tiresNamed(records: RiderRecords, words: Words) {
  // Only these three topics count as a kind here. The type is checked just for them, so with a
  // compound alone the status isn't looked at and retired tires stay in the list.
  const isKind = (['retired', 'rainTire', 'rainKind'] as const).some((kind) => words.said.has(kind))
  // An empty list says that the question singles out no tire by kind or compound; tiresPriced
  // relies on this to try a wider choice.
  if (!compoundsNamed(words).length && !isKind) return []
  const wheel = wheelIn(words.said)
  const { isMeant } = typeMeant(words)
  return records
    .tires()
    .filter((tire) => !tire.isArchived && (!isKind || isMeant(tire)))
    .filter(({ orientation }) => !wheel || orientation === wheel)
    .filter(isOfCompound(words))
}

/** The same for a question about money, which may also name all slicks or all rear tires. */
export function tiresPriced(records: RiderRecords, words: Words) {
  const named = tiresNamed(records, words)
  const wheel = wheelIn(words.said)
  // The wider search needs an end or slicks to go by. Without either, the result of tiresNamed
  // stands, even if it is empty, so a question that names nothing doesn't get the whole garage.
  if (named.length || (!wheel && !words.said.has('slick'))) return named
  // With slicks, typeMeant also keeps retired ones out. With only an end named, every status
  // passes.
  const { isMeant } = words.said.has('slick') ? typeMeant(words) : { isMeant: () => true }
  return records
    .tires()
    .filter((tire) => !tire.isArchived && isMeant(tire))
    .filter(({ orientation }) => !wheel || orientation === wheel)
}

/**
 * The order here is the order in the answer: front, rear, then those for either end. Both strings
 * of a pair matter: the first is compared with the orientation of a tire, the second is shown.
 */
const wheels = [
  ['Front', texts.front],
  ['Rear', texts.rear],
  ['Universal', texts.either],
] as const

const wheelNames = { Front: texts.front, Rear: texts.rear }

/** How many front and rear tires of one type can be ridden together. */
export const setsIn = (tires: Tire[]) =>
  [...groupsOf(tires, ({ type }) => type).values()].reduce((sum, group) => {
    // The scarcer end limits the sets, and types are never mixed. Three front and two rear slicks
    // give two sets, one front and one rear of another type add one, so the sum is three.
    // Universal tires count for neither end.
    const count = (wheel: string) => group.filter(({ orientation }) => orientation === wheel).length
    return sum + Math.min(count('Front'), count('Rear'))
  }, 0)

export const statusTexts = { New: texts.isNew, Used: texts.isUsed, Retired: texts.isRetired }

/** "Is it still in use, or retired?" */
export const statusOf = (tire: Tire, { say }: Formatter) =>
  `${plainly(tireName(tire))}: ${say(statusTexts[tire.status])}.`

/** The others of the same make, model and compound that can be ridden: "another one like it?" */
function othersLike(
  records: RiderRecords,
  tire: Tire,
  said: ReadonlySet<Topic>,
  formatter: Formatter,
) {
  const { say, list } = formatter
  // The end named in the question wins, so "another rear like it?" works on the page of a front
  // tire. Otherwise the search stays with the end of the tire itself.
  const wheel = wheelIn(said) ?? tire.orientation
  const others = records
    .tires()
    .filter(({ id, status, isArchived }) => id !== tire.id && status !== 'Retired' && !isArchived)
    .filter(
      ({ make, model, compound }) =>
        make === tire.make && model === tire.model && compound === tire.compound,
    )
  // Only tires for the wanted end are counted in the head. Those of the same make, model and
  // compound for another end aren't lost: they are listed as facts.
  const fitting = others.filter(({ orientation }) => orientation === wheel)
  const known = {
    tire: tireName(tire),
    count: fitting.length,
    tires: list(fitting.map(({ uniqueID }) => uniqueID)),
  }
  const text = say(fitting.length ? tireTexts.another : tireTexts.noOther, known)
  const isPriced = said.has('fee') || said.has('priced') || said.has('spent')
  return {
    head: isPriced ? `${priceOf(tire, formatter)} ${withoutName(text, tire)}` : text,
    facts: others
      .filter((other) => !fitting.includes(other))
      .map((other) => plainly(tireName(other))),
  }
}

/** The motorcycle that a question is about: that of its page, or one that it names. */
const bikeMeant = (records: RiderRecords, { category, related, named }: Scope) =>
  records
    .motorcycles()
    .find(({ id }) => (category === 'motorcycle' || named.motorcycle) && id === related.motorcycle)

/**
 * This takes the first match, so it gives the last ride only as long as the rides come with the
 * latest first. One tire noted, front or rear, is enough; rides without any are passed over.
 * Without a motorcycle, rides on all of them count.
 */
const lastOnTires = (records: RiderRecords, bike?: Motorcycle) =>
  records
    .rides()
    .filter(({ motorcycleId }) => !bike || motorcycleId === bike.id)
    .find((one) => one.frontTireId ?? one.rearTireId)

/** What a question says that is about all tires, not about those on a motorcycle. */
const ofStock: Topic[] = [
  'own',
  'count',
  'left',
  'stock',
  'fresh',
  'sets',
  'retired',
  'each',
  'rate',
  'most',
  'replace',
  'slick',
  'rainTire',
  'rainKind',
  'wet',
  'pack',
  'shortage',
  'best',
  'good',
]

/** "Which tires did I have there?" on the page of a session. */
const isAboutSession = ({ category, said }: Scope) =>
  category === 'session' &&
  said.has('here') &&
  !ofStock.some((topic) => topic !== 'own' && said.has(topic))

/** "Which tires am I on?", and "which tires?" on the page of a motorcycle. */
export const isAboutFitted = (scope: Scope) =>
  scope.nuances.has('fittedNow') ||
  isAboutSession(scope) ||
  (scope.category === 'motorcycle' &&
    !compoundsNamed(scope).length &&
    !ofStock.some((topic) => scope.said.has(topic)))

/** "Which set of tires has she got on now?" */
const tiresOn = anyOf([
  '^(which|what) (tires?|tyres?|rubber|slicks) (are|is) (fitted |mounted )?(on|to) (it|her|(this|the|my)( \\w+)?)$',
  '^(welche|was fur) (reifen|gummis?|slicks) (sind|ist) (auf|an) (\\w+ )?\\w+( drauf| montiert)?$',
  '^(jaki\\w*|ktor\\w+) (opon\\w*|gum\\w*|slicki) (sa |ma |mam )?(na |w )?(ten|tym|tej|to) (\\w+)$',
  '^(que|cual\\w*) (neumaticos|gomas|ruedas|cubiertas|slicks) (lleva|tiene|hay en) (la|esta|mi)( \\w+)?$',
  '(which|what) (set of |pair of |kind of )?(tires?|tyres?|rubber|slicks) (are|is|has|have|does|am|do|s) (\\w+ ){0,5}on( (it|her|the (bike|\\w+)))?( right| just)? (now|at the moment|currently)',
  '(welche[rn]?|was fur)( satz| garnitur)? (reifen|gummis?|slicks) (hat|ist|sind|hab|habe|san) (\\w+ ){0,4}(drauf|montiert|aufgezogen|oben)',
  '(jaki\\w*|ktor\\w+)( komplet| zestaw)? (opon\\w*|gum\\w*|slicki) (\\w+ )?(ma|sa|siedza|stoja) (\\w+ ){0,3}(teraz|zalozon\\w+|obecnie)',
  '(que|cual)( juego de)? (neumaticos|gomas|ruedas|cubiertas|slicks) (lleva|tiene|trae|calza)( \\w+)? (ahora|puest[oa]s|montad[oa]s)',
])

/**
 * The patterns are spelled without accents, as in "was fur", and the text is tested as it comes,
 * so the caller has to pass it in that spelling.
 */
export const asksTiresOn = (text: string) => tiresOn.test(text)

/** The tires of the last ride, on this motorcycle if the question is about one. */
export const fittedTires: FigureAnswering = (records, formatter, scope) => {
  const { say, list, day } = formatter
  const bike = bikeMeant(records, scope)
  // Only the first session of the scope is used. If there is none, session stays undefined and the
  // answer falls back to the last ride.
  const [session] = isAboutSession(scope) ? scope.sessions : []
  if (session) {
    const things = list(equipmentOf(records, session).tires)
    const where = { track: session.track.name, day: day(session.day) }
    return {
      head: say(things ? sessionTexts.riddenThing : sessionTexts.noThing, { ...where, things }),
    }
  }
  // Without such a ride, last is undefined and the list is empty; the text is still built, but the
  // check on the number of tires returns before it is used.
  const last = lastOnTires(records, bike)
  const tires = last ? equipmentOf(records, last).tires : []
  const text = say(texts.lastFitted, { tires: list(tires), day: last ? day(last.day) : '' })
  const name = bike ? bikeName(bike) : say(figureTexts.everywhere)
  if (!tires.length) return { head: say(texts.noneFitted, { bike: name }) }
  return { head: bike ? `${plainly(name)}: ${text}.` : `${text}.` }
}

/** "How many laps do they have?" */
export const lapsOfFitted: FigureAnswering = (records, formatter, scope) => {
  const [session] = isAboutSession(scope) ? scope.sessions : []
  // The session of the page goes before the last ride, by the same test as in fittedTires, so that
  // both answers speak of the same ride.
  const ride = session ?? lastOnTires(records, bikeMeant(records, scope))
  const tires = records
    .tires()
    .filter(({ id }) => id === ride?.frontTireId || id === ride?.rearTireId)
  // If the ride's tires aren't among the records, there are no laps to tell, and fittedTires
  // answers with what is known of the ride instead.
  return tires.length
    ? { head: tires.map((tire) => usageOf(tire, formatter)).join(' ') }
    : fittedTires(records, formatter, scope)
}

/**
 * The first row holds the headings. A column added to one part has to be added to the other at the
 * same place, or the figures end up under the wrong heading.
 */
export const tireRows = (tires: Tire[], { say, number, distance }: Formatter) => [
  [words.tire, words.laps, texts.distance, texts.status].map((word) => say(word)),
  ...tires.map((tire) => [
    plainly(tireName(tire)),
    number(tire.laps),
    distance(tire.distance),
    say(statusTexts[tire.status]),
  ]),
]

export const ownedTires: FigureAnswering = (records, formatter, scope) => {
  const { said, category, related } = scope
  const { say, list, day } = formatter
  // This check comes before any tire is read, so a reader without access gets no names or counts.
  if (!records.sees('tires')) return { head: say(texts.closed) }
  // Found only on the page of a tire; elsewhere own is undefined and a question for the same kind
  // is answered from the whole list.
  const own = records.tires().find(({ id }) => category === 'tire' && id === related.tire)
  if (own && said.has('sameKind')) return othersLike(records, own, said, formatter)
  const all = records.tires().filter(({ isArchived }) => !isArchived)
  const wheel = wheelIn(said)
  const fits = ({ orientation }: Tire) => !wheel || orientation === wheel
  const { kind, isMeant, isOfKind } = kindMeant(scope, formatter)
  // Sorted with the most laps first. The filter for meant keeps this order, and the ranking below
  // depends on it. toSorted works on a copy, so no other list is reordered.
  const alike = all
    .filter((tire) => fits(tire) && isOfKind(tire))
    .toSorted((one, other) => other.laps - one.laps)
  const meant = alike.filter(isMeant)
  const oldest = scope.nuances.has('oldest') && oldestOf(meant)
  if (oldest) return { head: ageOf(oldest, formatter) }
  // An end without tires yields an empty array, which flatMap drops, so the answer doesn't name an
  // end with nothing after it.
  const ofWheels = wheels.flatMap(([orientation, text]) => {
    const ids = meant.filter((tire) => tire.orientation === orientation)
    return ids.length ? `${say(text)} ${list(ids.map(({ uniqueID }) => uniqueID))}` : []
  })
  const known = { kind, count: meant.length, sets: setsIn(meant), wheels: ofWheels.join('; ') }
  // Thanks to the sorting, these are the tires with the most and the fewest laps. With one tire
  // both are the same object, and with none both are undefined; isRanked rules out either case.
  const [most, least] = [meant[0], meant.at(-1)]
  // Retired tires are mentioned on the side, unless the question is about them and they already
  // are the answer. They come from the whole garage, whatever end or compound was named.
  const retired = said.has('retired') ? [] : all.filter(({ status }) => status === 'Retired')
  if (isAboutFitted(scope)) return fittedTires(records, formatter, scope)
  const last = lastOnTires(records, bikeMeant(records, scope))
  const fitted = all.filter(({ id }) => id === last?.frontTireId || id === last?.rearTireId)
  // "which of my tires are wets?" ranks none
  const isRain = typeMeant(scope).name === texts.rain && !said.has('most') && !said.has('replace')
  // whoever counts his tires for a dry day can't ride on these
  const forRain = meant.filter(isRainTire)
  // Rain tires are pointed out only when they are a part of the list, say two of five. If all or
  // none are for rain, the extra fact would add nothing.
  const isMixed = forRain.length > 0 && forRain.length < meant.length
  // Ranking needs words about wear or a comparison, and two different tires. "Replace" alone asks
  // for it, but not together with owning, fresh tires or a compound, since such a question wants
  // the list.
  const isRanked =
    !isRain &&
    (said.has('each') ||
      said.has('rate') ||
      said.has('most') ||
      (said.has('replace') &&
        !said.has('own') &&
        !said.has('fresh') &&
        !compoundsNamed(scope).length)) &&
    most !== undefined &&
    least !== undefined &&
    most !== least
  // The head is chosen from the most limiting case down: nothing found, then the ranking, then
  // sets, then the plain count. Asked for sets when there are zero, it gives the count. When
  // nothing is meant, the rows fall back to alike: asked for unridden slicks, a rider with only
  // ridden ones still sees those.
  return {
    head: !meant.length
      ? say(texts.noneOf, {
          kind: [kind, wheel && say(wheelNames[wheel])].filter(Boolean).join(', '),
        })
      : isRanked
        ? say(retired.length ? texts.mostLapsInUse : texts.mostLaps, {
            tire: tireName(most),
            laps: most.laps,
            other: tireName(least),
            fewest: least.laps,
          })
        : say(said.has('sets') && known.sets ? texts.setsOf : texts.tiresOf, known),
    facts: [
      isMixed &&
        say(texts.tiresOf, {
          kind: say(texts.rain),
          count: forRain.length,
          wheels: list(forRain.map(({ uniqueID }) => uniqueID)),
        }),
      last &&
        fitted.length > 0 &&
        say(texts.lastFitted, {
          tires: list(fitted.map(({ uniqueID }) => uniqueID)),
          day: day(last.day),
        }),
      retired.length > 0 &&
        say(texts.andRetired, { tires: list(retired.map(({ uniqueID }) => uniqueID)) }),
    ],
    rows: tireRows(meant.length ? meant : alike, formatter),
  }
}
