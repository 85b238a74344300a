/** When parts were last fitted, and whether they are worn. */

import { plain } from '../../lib/plainText'
import { type Answering, type Asked, saidIn } from './answerParts'
import { doneOn, notNoted } from './costs'
import { detailsAsked, detailText, isStock } from './bikeDetails'
import { capitalized, plainly } from '../formatter'
import { motorcycleTexts as texts } from './motorcycleTexts'
import { type Fitting, fittingsOf, type PartKind, partKindsIn, workWith } from './partAnswers'
import { inStock } from './stockAnswers'
import { namesOfParts } from './partNames'
import { readingAt } from './readingThen'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, topicsIn } from '../questions/topics'
import { bikeName, jobNames } from './recordNames'
import { timeMeant, workIn } from './workThen'

const madeBy = ({ part, make }: Fitting) => (make ? `${part} (${make})` : part)

/** When the parts that a question names were last fitted, or at least seen to. */
export const lastFitting: Answering = (records, formatter, asked) => {
  const { id, text } = asked
  const { say, day } = formatter
  const bike = bikeName(records.motorcycle(id))
  const [latest, ...earlier] = fittingsOf(records, id, text)
  const [work] = workWith(records, id, partKindsIn(text))
  const done =
    work &&
    say(texts.lastJob, { job: say(jobNames[work.type]), day: doneOn(records, work, formatter) })
  const elsewhere = records
    .motorcycles()
    .filter((other) => other.id !== id)
    .flatMap((other) => {
      const [last] = fittingsOf(records, other.id, text)
      const known = last && { bike: bikeName(other), part: last.part, day: day(last.day) }
      return known ? say(texts.fitted, known) : []
    })
  if (latest) {
    const fittedOn = doneOn(records, latest.work, formatter)
    const missing = `${notNoted(saidIn(asked), latest.work, formatter)}${readingAt(records, asked, latest.work, formatter)}`
    const reason = latest.reason ? plainly(latest.reason) : undefined
    const because = reason && saidIn(asked).has('why') ? ` ${reason}.` : ''
    return {
      head: `${say(texts.fitted, { bike, part: madeBy(latest), day: fittedOn })}${missing}${because}`,
      facts: [
        !because && reason,
        ...earlier
          .slice(0, 3)
          .map((one) => say(texts.fittedBefore, { part: one.part, day: day(one.day) })),
        done,
      ],
    }
  }
  const named = detailsAsked(asked).filter(({ isPart }) => isPart)
  const fitted = named.filter(({ read }) => !isStock(String(read?.(records.motorcycle(id)) ?? '')))
  const noted = fitted.map(
    (detail) => `${capitalized(detailText(detail, records.motorcycle(id), formatter))}.`,
  )
  const parts = namesOfParts(partKindsIn(text), formatter)
  const none = say(parts ? texts.noWorkOn : texts.noSuchWork, { bike, parts })
  return {
    head: [
      done ? say(texts.onlyWork, { bike, done }) : none,
      ...noted,
      named.length > fitted.length && !fitted.length && say(texts.asBuilt),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [work?.description ? plainly(work.description) : undefined, ...elsewhere],
  }
}

/** Parts and fluids that are used up by riding. */
const wearing: PartKind[] = [
  'brakePads',
  'brakeDisc',
  'brakeLiquid',
  'brakeLine',
  'chain',
  'sprocket',
  'clutch',
  'bearing',
  'forkSeals',
  'coolant',
  'battery',
]

/** What wears by riding, and can be measured. */
const measurable: PartKind[] = ['brakePads', 'brakeDisc', 'chain', 'sprocket', 'clutch']

export const isMeasurable = (text: string) =>
  partKindsIn(text).some((kind) => measurable.includes(kind))

/** By itself, "last" stands for the latest time. */
const willLast = /\b(?:will|would|gonna|going to)\b.*\blast\b/

const padLeft = anyOf([
  'how much( pad)?( is| s| have they| do they have| do i have)?( still)? left( on (them|the \\w*pads))?',
  'wie ?viel (\\w+ ){0,5}(drauf|belag ubrig)',
  '(dadza|daja) (jeszcze )?rade|ile (jeszcze )?(zostalo|maja) na klock\\w+',
  'cuant[oa] (les|le|pastilla) (queda|quedan)',
])

/** "Brake pads, how much left?" asks for their thickness, "how many left?" for those on the shelf. */
const asksPadLeft = (text: string) =>
  partKindsIn(text).includes('brakePads') && padLeft.test(plain(text))

const good = {
  en: '(ok|okay|good|fine|alright|all right|safe|up to it)',
  de: '(ok|okay|gut|in ordnung|brauchbar|fit|sicher)',
  pl: '(ok|okej|dobr\\w+|w porzadku|sprawn\\w+|bezpieczn\\w+)',
  es: '(ok|bien|buen[oa]s?|en buen estado|segur[oa]s?)',
}
/** "Are the brake pads still ok?" */
const stillGood = anyOf([
  `(is|are) (\\w+ ){1,5}(still )?${good.en}( (for|to|enough|then)( \\w+){0,4})?$|still ${good.en}`,
  `(ist|sind|is|san) (\\w+ ){1,5}${good.de}( (fur|genug)( \\w+){0,4})?$|(noch|no) ${good.de}`,
  `(czy|sa|jest) (\\w+ ){1,5}${good.pl}( na( \\w+){0,4})?$|jeszcze ${good.pl}`,
  `(esta|estan|siguen?|van?) (\\w+ ){0,5}${good.es}( para( \\w+){0,4})?$|(aun|todavia) ${good.es}`,
])

/** "Will the pads last?" */
export const asksWear = (text: string) =>
  nuancesIn(text).has('wear') ||
  willLast.test(text) ||
  asksPadLeft(text) ||
  stillGood.test(plain(text).trim())

/** Whether parts will last no record can tell, so the rider has to look at them. */
export const wearOfParts: Answering = async (records, formatter, asked) => {
  const last = await lastFitting(records, formatter, asked)
  const stock = partKindsIn(asked.text).length > 0 && (await inStock(records, formatter, asked))
  return {
    head: formatter.say(texts.noWear, { bike: bikeName(records.motorcycle(asked.id)) }),
    facts: [last.head, stock && stock.head],
  }
}

/** Answers a question about parts, unless it asks whether they will last. */
export const orWear =
  (answer: Answering): Answering =>
  async (records, formatter, asked) => {
    const said = topicsIn(asked.text)
    const kinds = partKindsIn(asked.text)
    const isOfParts = kinds.some((kind) => wearing.includes(kind)) || said.has('brakes')
    const isWear = asksWear(asked.text)
    return !isOfParts || !isWear || said.has('stock') || said.has('when')
      ? answer(records, formatter, asked)
      : wearOfParts(records, formatter, asked)
  }

/** "Which pads are on?" and "how old are they?" are about those on the motorcycle, not those on the shelf. */
const isOfFitted = ({ text }: Asked) =>
  (nuancesIn(text).has('partsOn') || nuancesIn(text).has('age')) &&
  !topicsIn(text).has('left') &&
  partKindsIn(text).length > 0 &&
  !nuancesIn(text).has('onOrder')

export const stockOrWear = orWear((records, formatter, asked) => {
  const isOn = nuancesIn(asked.text).has('partsOn')
  // "which parts did I fit in July?"
  const time = isOn && asked.scope && timeMeant(asked.scope)
  if (time) return workIn(records, formatter, asked, time)
  return (isOfFitted(asked) ? lastFitting : inStock)(records, formatter, asked)
})
