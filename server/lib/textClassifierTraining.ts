import {
  addFromPlace,
  fingerprint,
  type LabelNumbers,
  softmax,
  type StoredClassifier,
} from './textClassifier'

export type Example = { label: string; features: string[] }

export type Learning = {
  epochs?: number
  /** The number of dimensions. */
  width?: number
  /**
   * The share of a text's features that is left out, others in each epoch, so that the label isn't told by a few of
   * them alone.
   */
  leftOut?: number
  calmness?: number
}

const learningRate = 0.1
/** What would change a weight less is left out. */
const leastSlope = 1e-3
const mostInByte = 127
/** What a feature says of a label by itself is left out below this share of the strongest. */
const leastVoice = 0.04

/** Returns a function for numbers from 0 to 1, the same in each build. */
function randomNumbers(seed: number) {
  let state = seed
  return () => (state = (state * 16_807) % 2_147_483_647) / 2_147_483_647
}

function shuffled(length: number, seed: number) {
  const random = randomNumbers(seed)
  return Array.from({ length }, (_, index) => ({ index, at: random() }))
    .sort((one, other) => one.at - other.at)
    .map(({ index }) => index)
}

/** Features are numbered in the order in which they come. */
function numberOf(feature: string, numbers: Map<string, number>) {
  let number = numbers.get(feature)
  if (number === undefined) numbers.set(feature, (number = numbers.size))
  return number
}

/** Turns some of the examples into numbers. Several threads can do so at the same time. */
export function read(examples: Iterable<Example>) {
  const numbers = new Map<string, number>()
  const said: number[] = []
  const texts: { label: string; print: number; end: number }[] = []
  for (const { label, features } of examples) {
    for (const feature of features) said.push(numberOf(feature, numbers))
    texts.push({ label, print: fingerprint(features), end: said.length })
  }
  return { features: [...numbers.keys()], said: Uint32Array.from(said), texts }
}

/** `said` holds the numbers of one text after the other: each goes to its `end`. */
export type Batch = ReturnType<typeof read>

/** Puts all examples together. Features that fewer than `leastSeen` of them have are left out. */
export async function gather(batches: AsyncIterable<Batch> | Batch[], leastSeen = 2) {
  const numbers = new Map<string, number>()
  const counts: number[] = []
  const texts: { label: string; print: number; indexes: Uint32Array }[] = []
  for await (const batch of batches) {
    const { said } = batch
    const ofAll = batch.features.map((feature) => numberOf(feature, numbers))
    for (let at = 0; at < said.length; at++) {
      const number = (said[at] = ofAll[said[at]!]!)
      counts[number] = (counts[number] ?? 0) + 1
    }
    for (const [nth, { label, print, end }] of batch.texts.entries())
      texts.push({ label, print, indexes: said.subarray(batch.texts[nth - 1]?.end ?? 0, end) })
  }

  const features: { feature: string; importance: number }[] = []
  const indexOf: (number | undefined)[] = []
  for (const [feature, number] of numbers) {
    const count = counts[number]!
    indexOf.push(count < leastSeen ? undefined : features.length)
    if (count >= leastSeen)
      features.push({ feature, importance: Math.log((1 + texts.length) / (1 + count)) })
  }
  const labels = [...new Set(texts.map(({ label }) => label))]
  return {
    labels,
    features,
    texts: texts.map(({ label, print, indexes }) => {
      let count = 0 // in place, to save memory
      for (const number of indexes) {
        const index = indexOf[number]
        if (index !== undefined) indexes[count++] = index
      }
      return { print, label: labels.indexOf(label), indexes: indexes.subarray(0, count) }
    }),
  }
}

export type Texts = Awaited<ReturnType<typeof gather>>
type Features = Texts['features']

const mostLabelsInBytes = 255
const toNumbers = (numbers: number[], labels: number): LabelNumbers =>
  labels > mostLabelsInBytes ? Uint16Array.from(numbers) : Uint8Array.from(numbers)

/** The labels of all texts, other than of those that are examples of several. */
function byHeart(texts: { print: number; label: number }[], labels: number) {
  const labelOf = new Map<number, number | undefined>()
  for (const { print, label } of texts)
    labelOf.set(print, labelOf.has(print) && labelOf.get(print) !== label ? undefined : label)
  const known = [...labelOf]
    .flatMap(([print, label]) => (label === undefined ? [] : [{ print, label }]))
    .sort((one, other) => one.print - other.print)
  return {
    examples: Uint32Array.from(known, ({ print }) => print),
    exampleLabels: toNumbers(
      known.map(({ label }) => label),
      labels,
    ),
  }
}

/** The first `count` features of a text that are learned from this time. */
type Drawn = { indexes: Uint32Array; values: Float32Array; count: number }

const mostFeatures = 4096

/** Returns a function that leaves out a share of a text's features, others each time. */
function drawing(features: Features, leftOut: number) {
  const random = randomNumbers(2)
  const importance = Float32Array.from(features, (one) => one.importance)
  const drawn: Drawn = {
    indexes: new Uint32Array(mostFeatures),
    values: new Float32Array(mostFeatures),
    count: 0,
  }
  return (all: Uint32Array) => {
    let [count, square] = [0, 0]
    for (let nth = 0; nth < all.length && count < mostFeatures; nth++) {
      if (leftOut && random() < leftOut) continue
      const value = importance[all[nth]!]!
      drawn.indexes[count] = all[nth]!
      drawn.values[count++] = value
      square += value * value
    }
    const length = Math.sqrt(square) || 1
    for (let nth = 0; nth < count; nth++) drawn.values[nth]! /= length
    drawn.count = count
    return drawn
  }
}

type Size = { features: number; labels: number; width: number }

/** The weights of a network that learns one text after the other. They start anywhere and move less and less. */
function newNetwork({ features, labels, width }: Size) {
  const random = randomNumbers(1)
  const small = (length: number) => Float32Array.from({ length }, () => (random() - 0.5) / 5)
  const places = small(features * width)
  const placesMoved = new Float32Array(features).fill(1e-4)
  const layer = small(labels * width)
  const layerMoved = new Float32Array(labels * width).fill(1e-4)
  const voices = new Float32Array(features * labels)
  const voicesMoved = new Float32Array(features * labels).fill(1e-3)
  const leaning = new Float32Array(labels)
  const place = new Float64Array(width)
  const slopes = new Float64Array(width)
  const scores = new Float64Array(labels)
  const wrong = new Uint16Array(labels)

  // plain loops: these run some billion times
  function guess({ indexes, values, count }: Drawn) {
    place.fill(0)
    scores.set(leaning)
    for (let nth = 0; nth < count; nth++) {
      const [index, value] = [indexes[nth]!, values[nth]!]
      for (let at = 0, from = index * width; at < width; at++, from++)
        place[at]! += places[from]! * value
      for (let one = 0, from = index * labels; one < labels; one++, from++)
        scores[one]! += voices[from]! * value
    }
    for (let at = 0; at < width; at++) place[at] = Math.tanh(place[at]!)
    addFromPlace(scores, layer, place)
    return softmax(scores)
  }

  /** Finds the labels that were guessed so wrongly that it changes a weight, and returns their number. */
  function findWrong(errors: Float64Array) {
    let count = 0
    for (let one = 0; one < labels; one++)
      if (errors[one]! >= leastSlope || errors[one]! <= -leastSlope) wrong[count++] = one
    return count
  }

  function moveLayer(errors: Float64Array, wrongOnes: number, rate: number) {
    slopes.fill(0)
    for (let nth = 0; nth < wrongOnes; nth++) {
      const one = wrong[nth]!
      const error = errors[one]!
      leaning[one]! -= (rate / 20) * error
      for (let at = 0, index = one * width; at < width; at++, index++) {
        slopes[at]! += error * layer[index]!
        const slope = error * place[at]!
        layer[index]! -= (rate * slope) / Math.sqrt((layerMoved[index]! += slope * slope))
      }
    }
    for (let at = 0; at < width; at++) slopes[at]! *= 1 - place[at]! * place[at]!
  }

  function moveVoices(index: number, value: number, errors: Float64Array, wrongOnes: number) {
    for (let nth = 0; nth < wrongOnes; nth++) {
      const slope = errors[wrong[nth]!]! * value
      if (slope < leastSlope && slope > -leastSlope) continue
      const at = index * labels + wrong[nth]!
      voices[at]! -= (3 * learningRate * slope) / Math.sqrt((voicesMoved[at]! += slope * slope))
    }
  }

  function learn(drawn: Drawn, label: number, rate: number) {
    const { indexes, values, count } = drawn
    const errors = guess(drawn)
    errors[label]! -= 1
    const wrongOnes = findWrong(errors)
    if (!wrongOnes) return
    moveLayer(errors, wrongOnes, rate)
    const square = slopes.reduce((sum, slope) => sum + slope * slope, 0) / width
    for (let nth = 0; nth < count; nth++) {
      const [index, value] = [indexes[nth]!, values[nth]!]
      const step = (rate * value) / Math.sqrt((placesMoved[index]! += value * value * square))
      for (let at = 0, from = index * width; at < width; at++, from++)
        places[from]! -= step * slopes[at]!
      moveVoices(index, value, errors, wrongOnes)
    }
  }

  return { places, voices, layer, leaning, learn }
}

type Network = ReturnType<typeof newNetwork>

const strongest = (weights: Float32Array) =>
  weights.reduce((most, one) => Math.max(most, Math.abs(one)), 0)

/** The learned weights as bytes, in the order of the features' names. */
function toStored(known: Features, { places, voices }: Network, { labels, width }: Size) {
  const voiceStep = strongest(voices) / mostInByte || 1
  const sorted = known
    .map(({ feature, importance }, index) => ({
      line: Buffer.from(`${feature}\n`),
      importance,
      index,
    }))
    .sort((one, other) => one.line.compare(other.line))
  const steps = new Float32Array(known.length)
  const placeBytes = new Int8Array(known.length * width)
  const voiceCounts: number[] = []
  const voicedLabels: number[] = []
  const voiceBytes: number[] = []
  for (const [nth, { index }] of sorted.entries()) {
    const place = places.subarray(index * width, (index + 1) * width)
    steps[nth] = strongest(place) / mostInByte
    for (let at = 0; at < width; at++)
      placeBytes[nth * width + at] = Math.round(place[at]! / steps[nth]!)
    const before = voiceBytes.length
    for (let label = 0; label < labels; label++) {
      const count = Math.round(voices[index * labels + label]! / voiceStep)
      if (Math.abs(count) <= leastVoice * mostInByte) continue
      voicedLabels.push(label)
      voiceBytes.push(count)
    }
    voiceCounts.push(voiceBytes.length - before)
  }
  return {
    features: Buffer.concat(sorted.map(({ line }) => line)),
    importance: Float32Array.from(sorted, ({ importance }) => importance),
    places: Buffer.from(placeBytes.buffer),
    steps,
    voiceCounts: toNumbers(voiceCounts, labels),
    voicedLabels: toNumbers(voicedLabels, labels),
    voices: Int8Array.from(voiceBytes),
    voiceStep,
  }
}

export function train(
  { labels, features, texts }: Texts,
  { epochs = 8, width = 48, leftOut = 0, calmness = 1 }: Learning = {},
): StoredClassifier {
  const size = { features: features.length, labels: labels.length, width }
  const network = newNetwork(size)
  const draw = drawing(features, leftOut)
  for (let epoch = 1; epoch <= epochs; epoch++) {
    const rate = learningRate * (1 - (epoch - 1) / epochs)
    for (const text of shuffled(texts.length, epoch))
      network.learn(draw(texts[text]!.indexes), texts[text]!.label, rate)
  }
  const { layer, leaning } = network
  return {
    labels,
    ...toStored(features, network, size),
    ...byHeart(texts, labels.length),
    layer,
    leaning,
    calmness,
  }
}
