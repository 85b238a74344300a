/** Which tires the rider owns, and those that a question names. */

import type { Tire } from '@/contract/tires'
import { isRainTire } from '../../tires/isRainTire'
import { words } from './answerParts'
import type { FigureAnswering } from './figureAnswers'
import { plainly, type Formatter } from '../formatter'
import { garageTexts as texts } from './garageTexts'
import type { RiderRecords } from '../riderRecords'
import { type Scope } from '../questions/scope'
import { groupsOf } from './sessionFigures'
import { priceOf, tireName, withoutName } from './tireAnswers'
import { tireTexts } from './tireTexts'
import { nuancesIn, type Topic } from '../questions/topics'

/** The end of the motorcycle that a question names; undefined for both or none. */
function wheelIn(said: ReadonlySet<Topic>) {
  const isFront = said.has('front') || said.has('frontTire')
  const isRear = said.has('rear') || said.has('rearTire')
  return isFront === isRear ? undefined : isFront ? 'Front' : 'Rear'
}

/** The kind of tires that a question is about, with its name. */
function kindMeant(said: ReadonlySet<Topic>) {
  if (said.has('retired'))
    return { name: texts.retired, isMeant: ({ status }: Tire) => status === 'Retired' }
  const isRidable = ({ status }: Tire) => status !== 'Retired'
  if (said.has('rainTire') || said.has('rainKind') || said.has('wet') || said.has('weather'))
    return { name: texts.rain, isMeant: (tire: Tire) => isRidable(tire) && isRainTire(tire) }
  if (said.has('fresh'))
    return { name: texts.fresh, isMeant: (tire: Tire) => isRidable(tire) && tire.laps === 0 }
  if (said.has('slick'))
    return { name: texts.slicks, isMeant: (tire: Tire) => isRidable(tire) && tire.type === 'Slick' }
  return { name: texts.inUse, isMeant: isRidable }
}

const compounds = ['softCompound', 'mediumCompound', 'hardCompound'] as const

/** The tires that a question names by their kind or compound, as in "the soft one"; else none. */
export function tiresNamed(
  records: RiderRecords,
  { said, nuances }: Pick<Scope, 'said' | 'nuances'>,
) {
  const named = compounds.filter((compound) => nuances.has(compound))
  const isKind = (['retired', 'rainTire', 'rainKind'] as const).some((kind) => said.has(kind))
  if (!named.length && !isKind) return []
  const wheel = wheelIn(said)
  const { isMeant } = kindMeant(said)
  return records
    .tires()
    .filter((tire) => !tire.isArchived && (!isKind || isMeant(tire)))
    .filter(({ orientation }) => !wheel || orientation === wheel)
    .filter(({ compound }) => {
      const own = nuancesIn(compound ?? '')
      return !named.length || named.some((one) => own.has(one))
    })
}

const wheels = [
  ['Front', texts.front],
  ['Rear', texts.rear],
  ['Universal', texts.either],
] as const

/** How many front and rear tires of one type can be ridden together. */
const setsIn = (tires: Tire[]) =>
  [...groupsOf(tires, ({ type }) => type).values()].reduce((sum, group) => {
    const count = (wheel: string) => group.filter(({ orientation }) => orientation === wheel).length
    return sum + Math.min(count('Front'), count('Rear'))
  }, 0)

const statusTexts = { New: texts.isNew, Used: texts.isUsed, Retired: texts.isRetired }

/** The others of the same make, model and compound that can be ridden: "another one like it?" */
function othersLike(
  records: RiderRecords,
  tire: Tire,
  said: ReadonlySet<Topic>,
  formatter: Formatter,
) {
  const { say, list } = formatter
  const wheel = wheelIn(said) ?? tire.orientation
  const others = records
    .tires()
    .filter(({ id, status, isArchived }) => id !== tire.id && status !== 'Retired' && !isArchived)
    .filter(
      ({ make, model, compound }) =>
        make === tire.make && model === tire.model && compound === tire.compound,
    )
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

export const ownedTires: FigureAnswering = (records, formatter, scope) => {
  const { said, category, related } = scope
  const { say, list, number, distance, day } = formatter
  if (!records.sees('tires')) return { head: say(texts.closed) }
  const own = records.tires().find(({ id }) => category === 'tire' && id === related.tire)
  if (own && said.has('sameKind')) return othersLike(records, own, said, formatter)
  const all = records.tires().filter(({ isArchived }) => !isArchived)
  const wheel = wheelIn(said)
  const fits = ({ orientation }: Tire) => !wheel || orientation === wheel
  const { name, isMeant } = kindMeant(said)
  const kind = say(name)
  const meant = all
    .filter((tire) => fits(tire) && isMeant(tire))
    .toSorted((one, other) => other.laps - one.laps)
  const ofWheels = wheels.flatMap(([orientation, text]) => {
    const ids = meant.filter((tire) => tire.orientation === orientation)
    return ids.length ? `${say(text)} ${list(ids.map(({ uniqueID }) => uniqueID))}` : []
  })
  const known = { kind, count: meant.length, sets: setsIn(meant), wheels: ofWheels.join('; ') }
  const [most, least] = [meant[0], meant.at(-1)]
  const retired = said.has('retired') ? [] : all.filter(({ status }) => status === 'Retired')
  const last = records.sessions().find((one) => one.frontTireId ?? one.rearTireId)
  const fitted = all.filter(({ id }) => id === last?.frontTireId || id === last?.rearTireId)
  const isRanked =
    (said.has('each') ||
      said.has('rate') ||
      said.has('most') ||
      (said.has('replace') && !said.has('own') && !said.has('fresh'))) &&
    most !== undefined &&
    least !== undefined &&
    most !== least
  return {
    head: !meant.length
      ? say(texts.noneOf, { kind })
      : isRanked
        ? say(texts.mostLaps, {
            tire: tireName(most),
            laps: most.laps,
            other: tireName(least),
            fewest: least.laps,
          })
        : say(said.has('sets') && known.sets ? texts.setsOf : texts.tiresOf, known),
    facts: [
      last &&
        fitted.length > 0 &&
        say(texts.lastFitted, {
          tires: list(fitted.map(({ uniqueID }) => uniqueID)),
          day: day(last.day),
        }),
      retired.length > 0 &&
        say(texts.andRetired, { tires: list(retired.map(({ uniqueID }) => uniqueID)) }),
    ],
    rows: [
      [words.tire, words.laps, texts.distance, texts.status].map((word) => say(word)),
      ...meant.map((tire) => [
        plainly(tireName(tire)),
        number(tire.laps),
        distance(tire.distance),
        say(statusTexts[tire.status]),
      ]),
    ],
  }
}
