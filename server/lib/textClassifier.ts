/**
 * A text classifier: a small neural network over features of short texts. Each feature has a place in a space of some
 * dozen dimensions; a text lies in the middle of its features, and one layer leads from there to the labels. It is
 * trained at build time; the server only reads what was learned.
 */

export type Example = { label: string; features: string[] }

/** What was learned, as it is stored beside the server: bytes that are read where they are, to save memory. */
type StoredClassifier = {
  labels: string[]
  /** One feature a line, sorted by its bytes. */
  features: Buffer
  importance: Float32Array
  /** The place of each feature, a byte for each dimension, in steps of its own length. */
  places: Buffer
  steps: Float32Array
  /** For each label its weight in each dimension. */
  layer: Float32Array
  /** How likely each label is, whatever the text. */
  leaning: Float32Array
  calmness: number
}

export type Guess = { label: string; probability: number }

const learningRate = 0.1
/** What would change a weight less is left out. */
const leastSlope = 1e-3
const mostInByte = 127

/** The probabilities of all labels, from their scores. */
function softmax(scores: Float32Array) {
  const most = scores.reduce((one, other) => Math.max(one, other), -Infinity)
  let sum = 0
  for (let at = 0; at < scores.length; at++) sum += scores[at] = Math.exp(scores[at]! - most)
  for (let at = 0; at < scores.length; at++) scores[at]! /= sum
  return scores
}

/** Rare features say more than frequent ones; the length of a text doesn't count. */
function valuesOf(indexes: number[], importance: ArrayLike<number>) {
  const length = Math.hypot(...indexes.map((index) => importance[index]!)) || 1
  return indexes.map((index) => importance[index]! / length)
}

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
  /** The greater it is, the less sure are the guesses. */
  calmness?: number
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

/** The weights of the network, and how far each has moved, by which its next steps get shorter. */
function newNetwork(features: number, labels: number, width: number) {
  const random = randomNumbers(1)
  const small = (length: number) => Float32Array.from({ length }, () => (random() - 0.5) / 5)
  return {
    places: small(features * width),
    placesMoved: new Float32Array(features).fill(1e-4),
    layer: small(labels * width),
    layerMoved: new Float32Array(labels * width).fill(1e-4),
    leaning: new Float32Array(labels),
  }
}

type Network = { layer: Float32Array; leaning: Float32Array }

/** The probabilities of all labels for a text that lies at `place`. */
function labelsAt(
  { layer, leaning }: Network,
  place: Float32Array,
  scores: Float32Array,
  calmness = 1,
) {
  const width = place.length
  for (let label = 0; label < scores.length; label++) {
    let score = leaning[label]!
    for (let at = 0; at < width; at++) score += layer[label * width + at]! * place[at]!
    scores[label] = score / calmness
  }
  return softmax(scores)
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

  const network = newNetwork(known.length, labels.length, width)
  const { places, placesMoved, layer, layerMoved, leaning } = network
  const place = new Float32Array(width)
  const slopes = new Float32Array(width)
  const scores = new Float32Array(labels.length)
  const random = randomNumbers(2)
  for (let epoch = 1; epoch <= epochs; epoch++) {
    const rate = learningRate * (1 - (epoch - 1) / epochs)
    for (const text of shuffled(texts.length, epoch)) {
      const { label, indexes: all } = texts[text]!
      const indexes = all.filter(() => !leftOut || random() >= leftOut)
      const values = valuesOf(indexes, importance)
      // plain loops: this runs some billion times
      place.fill(0)
      for (let nth = 0; nth < indexes.length; nth++) {
        const [row, value] = [indexes[nth]! * width, values[nth]!]
        for (let at = 0; at < width; at++) place[at]! += places[row + at]! * value
      }
      for (let at = 0; at < width; at++) place[at] = Math.tanh(place[at]!)
      const errors = labelsAt(network, place, scores)
      errors[label]! -= 1
      slopes.fill(0)
      for (let one = 0; one < errors.length; one++) {
        const error = errors[one]!
        if (error < leastSlope && error > -leastSlope) continue
        leaning[one]! -= (rate / 20) * error
        for (let at = 0, index = one * width; at < width; at++, index++) {
          slopes[at]! += error * layer[index]!
          const slope = error * place[at]!
          layer[index]! -= (rate * slope) / Math.sqrt((layerMoved[index]! += slope * slope))
        }
      }
      let square = 0
      for (let at = 0; at < width; at++) {
        slopes[at]! *= 1 - place[at]! * place[at]!
        square += (slopes[at]! * slopes[at]!) / width
      }
      for (let nth = 0; nth < indexes.length; nth++) {
        const [index, value] = [indexes[nth]!, values[nth]!]
        const step = (rate * value) / Math.sqrt((placesMoved[index]! += value * value * square))
        for (let at = 0; at < width; at++) places[index * width + at]! -= step * slopes[at]!
      }
    }
  }
  return { labels, ...toStored(known, places, width), layer, leaning, calmness }
}

function toStored(known: ReturnType<typeof featuresIn>, places: Float32Array, width: number) {
  const sorted = known
    .map(({ feature, importance }, index) => ({
      line: Buffer.from(`${feature}\n`),
      importance,
      place: places.subarray(index * width, (index + 1) * width),
    }))
    .sort((one, other) => one.line.compare(other.line))
  const steps = Float32Array.from(
    sorted,
    ({ place }) => place.reduce((most, one) => Math.max(most, Math.abs(one)), 0) / mostInByte,
  )
  const bytes = Buffer.alloc(sorted.length * width)
  for (const [index, { place }] of sorted.entries())
    for (const [at, one] of place.entries())
      bytes.writeInt8(Math.round(one / steps[index]!), index * width + at)
  return {
    features: Buffer.concat(sorted.map(({ line }) => line)),
    importance: Float32Array.from(sorted, ({ importance }) => importance),
    places: bytes,
    steps,
  }
}

const newline = 10

/** Returns a function that finds the number of a line, by binary search; undefined if there is none. */
function lineIndex(lines: Buffer, count: number) {
  const starts = new Uint32Array(count + 1)
  for (let at = 0; at < count; at++) starts[at + 1] = lines.indexOf(newline, starts[at]) + 1

  return (text: string) => {
    const wanted = Buffer.from(`${text}\n`)
    let [from, to] = [0, count]
    while (from < to) {
      const middle = (from + to) >> 1
      const order = lines.compare(wanted, 0, wanted.length, starts[middle], starts[middle + 1])
      if (order === 0) return middle
      if (order < 0) from = middle + 1
      else to = middle
    }
    return undefined
  }
}

/** Returns a function that names the labels of a text, the likeliest first. */
export function classifier(stored: StoredClassifier) {
  const { labels, features, importance, places, steps, calmness } = stored
  const width = stored.layer.length / labels.length
  const indexOf = lineIndex(features, steps.length)

  return (said: string[]): Guess[] => {
    const indexes = said.flatMap((feature) => indexOf(feature) ?? [])
    const values = valuesOf(indexes, importance)
    const place = new Float32Array(width)
    for (const [nth, index] of indexes.entries())
      for (let at = 0; at < width; at++)
        place[at]! += places.readInt8(index * width + at) * steps[index]! * values[nth]!
    const scores = new Float32Array(labels.length)
    return Array.from(
      labelsAt(stored, place.map(Math.tanh), scores, calmness),
      (probability, label) => ({ label: labels[label]!, probability }),
    ).sort((one, other) => other.probability - one.probability)
  }
}
