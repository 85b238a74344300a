import { addFromPlace, softmax, type StoredClassifier, valuesOf } from './textClassifier'

export type Example = { label: string; features: string[] }

type Training = {
  epochs?: number
  /** The number of dimensions. */
  width?: number
  /**
   * The share of a text's features that is left out, others in each epoch, so that the label isn't told by a few of
   * them alone.
   */
  leftOut?: number
  /** Features that fewer texts have are left out. */
  leastSeen?: number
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

/** The features of the examples that are worth learning, each with its importance. */
function featuresIn(examples: Example[], leastSeen: number) {
  const counts = new Map<string, number>()
  for (const { features } of examples)
    for (const feature of features) counts.set(feature, (counts.get(feature) ?? 0) + 1)
  return [...counts]
    .filter(([, count]) => count >= leastSeen)
    .map(([feature, count]) => ({
      feature,
      importance: Math.log((1 + examples.length) / (1 + count)),
    }))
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
  const place = new Float32Array(width)
  const slopes = new Float32Array(width)
  const scores = new Float32Array(labels)

  // plain loops: these run some billion times
  function guess(indexes: number[], values: number[]) {
    place.fill(0)
    scores.set(leaning)
    for (let nth = 0; nth < indexes.length; nth++) {
      const [index, value] = [indexes[nth]!, values[nth]!]
      for (let at = 0; at < width; at++) place[at]! += places[index * width + at]! * value
      for (let one = 0; one < labels; one++) scores[one]! += voices[index * labels + one]! * value
    }
    for (let at = 0; at < width; at++) place[at] = Math.tanh(place[at]!)
    addFromPlace(scores, layer, place)
    return softmax(scores)
  }

  function moveLayer(errors: Float32Array, rate: number) {
    slopes.fill(0)
    for (let one = 0; one < labels; one++) {
      const error = errors[one]!
      if (error < leastSlope && error > -leastSlope) continue
      leaning[one]! -= (rate / 20) * error
      for (let at = 0, index = one * width; at < width; at++, index++) {
        slopes[at]! += error * layer[index]!
        const slope = error * place[at]!
        layer[index]! -= (rate * slope) / Math.sqrt((layerMoved[index]! += slope * slope))
      }
    }
    for (let at = 0; at < width; at++) slopes[at]! *= 1 - place[at]! * place[at]!
  }

  function moveVoices(index: number, value: number, errors: Float32Array) {
    for (let one = 0, at = index * labels; one < labels; one++, at++) {
      const slope = errors[one]! * value
      if (slope < leastSlope && slope > -leastSlope) continue
      voices[at]! -= (3 * learningRate * slope) / Math.sqrt((voicesMoved[at]! += slope * slope))
    }
  }

  function learn(indexes: number[], values: number[], label: number, rate: number) {
    const errors = guess(indexes, values)
    errors[label]! -= 1
    moveLayer(errors, rate)
    const square = slopes.reduce((sum, slope) => sum + slope * slope, 0) / width
    for (let nth = 0; nth < indexes.length; nth++) {
      const [index, value] = [indexes[nth]!, values[nth]!]
      const step = (rate * value) / Math.sqrt((placesMoved[index]! += value * value * square))
      for (let at = 0; at < width; at++) places[index * width + at]! -= step * slopes[at]!
      moveVoices(index, value, errors)
    }
  }

  return { places, voices, layer, leaning, learn }
}

type Network = ReturnType<typeof newNetwork>

const strongest = (weights: Float32Array) =>
  weights.reduce((most, one) => Math.max(most, Math.abs(one)), 0)

/** The learned weights as bytes, in the order of the features' names. */
function toStored(
  known: ReturnType<typeof featuresIn>,
  { places, voices }: Network,
  { labels, width }: Size,
) {
  const voiceStep = strongest(voices) / mostInByte || 1
  const sorted = known
    .map(({ feature, importance }, index) => ({
      line: Buffer.from(`${feature}\n`),
      importance,
      place: places.subarray(index * width, (index + 1) * width),
      voices: Array.from(
        voices.subarray(index * labels, (index + 1) * labels),
        (weight, label) => ({
          label,
          steps: Math.round(weight / voiceStep),
        }),
      ).filter(({ steps }) => Math.abs(steps) > leastVoice * mostInByte),
    }))
    .sort((one, other) => one.line.compare(other.line))
  const steps = Float32Array.from(sorted, ({ place }) => strongest(place) / mostInByte)
  const toBytes = (numbers: Iterable<number>) => Buffer.from(Int8Array.from(numbers).buffer)
  return {
    features: Buffer.concat(sorted.map(({ line }) => line)),
    importance: Float32Array.from(sorted, ({ importance }) => importance),
    places: Buffer.concat(
      sorted.map(({ place }, index) =>
        toBytes(place.map((one) => Math.round(one / steps[index]!))),
      ),
    ),
    steps,
    voiceCounts: Buffer.from(sorted.map((one) => one.voices.length)),
    voices: Buffer.concat(
      sorted.map((one) => toBytes(one.voices.flatMap(({ label, steps: count }) => [label, count]))),
    ),
    voiceStep,
  }
}

export function train(
  examples: Example[],
  { epochs = 8, width = 48, leftOut = 0, leastSeen = 2, calmness = 1 }: Training = {},
): StoredClassifier {
  const labels = [...new Set(examples.map(({ label }) => label))]
  const known = featuresIn(examples, leastSeen)
  const importance = known.map((one) => one.importance)
  const indexOf = new Map(known.map(({ feature }, index) => [feature, index]))
  const texts = examples.map(({ label, features }) => ({
    label: labels.indexOf(label),
    indexes: features.flatMap((feature) => indexOf.get(feature) ?? []),
  }))
  const size = { features: known.length, labels: labels.length, width }
  const network = newNetwork(size)
  const random = randomNumbers(2)
  for (let epoch = 1; epoch <= epochs; epoch++) {
    const rate = learningRate * (1 - (epoch - 1) / epochs)
    for (const text of shuffled(texts.length, epoch)) {
      const { label, indexes: all } = texts[text]!
      const indexes = all.filter(() => !leftOut || random() >= leftOut)
      network.learn(indexes, valuesOf(indexes, importance), label, rate)
    }
  }
  const { layer, leaning } = network
  return { labels, ...toStored(known, network, size), layer, leaning, calmness }
}
