/** Which of the spare parts a question means. */

import type { SparePart } from '@/contract/spareParts'
import { plain } from '../../lib/plainText'
import type { Asked } from './answerParts'
import { knows, nuancesIn, read, type Topic, topicsIn } from '../questions/topics'
import { partKindsIn, isOfKinds, isAtEnd } from './partAnswers'

/** Words in the names of many parts, which name none of them. */
const anyPart =
  /^(engine|motor|moto|spare|part|parts|silnik\w*|czesc\w*|teil|teile|pieza|recambio)$/

/** Whether a question says a word of the name that the rider gave to a part: "lock wire". */
function isNamed({ name }: SparePart, text: string) {
  const said = plain(text).split(' ')
  return plain(name)
    .split(' ')
    .some((word) => word.length > 3 && !anyPart.test(word) && !knows(word) && said.includes(word))
}

export const storages = ['inTrailer', 'inGarage', 'inVan'] as const

/** The parts that lie where a question asks: "what's in the trailer?" */
export function liesWhereAsked(text: string) {
  const asked = nuancesIn(text)
  const named = storages.filter((storage) => asked.has(storage))
  const said = ` ${plain(text)} `
  return ({ location }: SparePart) => {
    const own = nuancesIn(location ?? '')
    // "box 2" and "shelf A"
    const boxes = (location ?? '').split(',').map(plain)
    const isInBox = boxes.some((box) => /\w \w/.test(box) && said.includes(` ${box} `))
    return isInBox || named.some((storage) => own.has(storage))
  }
}

const isOilOnly = (name: string) => topicsIn(name).has('oil') && !partKindsIn(name).length

const oilTopics: Topic[] = ['oil', 'oilChange', 'grade']

/** Words as the rider typed them, with their accents. */
export function asTyped(typed: string, said: string) {
  const words = typed.split(/[^\p{L}\p{N}]+/u)
  const count = said.split(' ').length
  return words
    .map((_, at) => words.slice(at, at + count).join(' '))
    .find((phrase) => plain(phrase) === said)
}

/** What a question names beside these parts and the list doesn't know: the plugs of "an oil filter and plugs". */
export const notListed = (shelf: SparePart[], { text, message = text }: Asked) =>
  read(text).flatMap((word) => {
    const kinds = partKindsIn(word.text)
    const isOil = !kinds.length && word.topics.some((topic) => oilTopics.includes(topic))
    const isListed = ({ name }: SparePart) => (isOil ? isOilOnly(name) : isOfKinds(name, kinds))
    return (kinds.length || isOil) && !shelf.some(isListed)
      ? (asTyped(message, word.text) ?? word.text)
      : []
  })

/** The parts that a question means by their names, their kinds, or the place where they lie. */
export function partsMeant(shelf: SparePart[], { id, text, scope }: Asked) {
  const kinds = partKindsIn(text)
  const said = topicsIn(text)
  // "oil filter" and "fork oil" are other things
  const isOil = read(text).some(({ topics }) => topics.some((topic) => oilTopics.includes(topic)))
  const named = kinds.length || isOil ? [] : shelf.filter((part) => isNamed(part, text))
  const ofKind = named.length
    ? named
    : shelf.filter(
        ({ name }) =>
          (isOil && isOilOnly(name)) || ((kinds.length > 0 || !isOil) && isOfKinds(name, kinds)),
      )
  const atEnd = ofKind.filter(({ name }) => !kinds.length || isAtEnd(name, said))
  const there = atEnd.filter(liesWhereAsked(text))
  const lying = there.length ? there : atEnd
  // parts for another motorcycle are no help if there are some for this one
  const fitting = lying.filter(({ motorcycleId }) => !motorcycleId || motorcycleId === id)
  const isOfBike = scope?.category === 'motorcycle' || !!scope?.said.has('bike')
  return {
    parts: isOfBike && fitting.length && (kinds.length || !there.length) ? fitting : lying,
    isForOthers: isOfBike && kinds.length > 0 && !fitting.length,
    isOfBike,
    isOfSome: kinds.length > 0 || named.length > 0 || isOil,
    /** Those for the front, if the question is about the rear. */
    ofOtherEnd: atEnd.length ? [] : ofKind,
  }
}
