/**
 * A text classifier: logistic regression over features of short texts. It is trained at build time; the server only
 * reads the weights.
 */

export type Example = { label: string; features: string[] }

/** The trained weights, as they are stored beside the server: bytes that are read where they are, to save memory. */
type StoredClassifier = {
  labels: string[]
  /** One feature a line, sorted by its bytes. */
  features: Buffer
  /** For each feature its importance and the number of its weights. */
  header: Buffer
  /** For each weight the index of its label, and its value. */
  weights: Buffer
  scale: number
}

export type Guess = { label: string; probability: number }

const learningRate = 0.5
/** What would change a weight less is left out. */
const leastSlope = 1e-3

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
  /**
   * The share of a text's features that is left out, others in each epoch, so that the label isn't told by a few of
   * them alone.
   */
  leftOut?: number
  /**
   * Weights below this share of the greatest are left out, as are features seen only once. That makes the model many
   * times smaller.
   */
  leastWeight?: number
}

export function train(
  examples: Example[],
  { epochs = 8, leftOut = 0, leastWeight = 0.01 }: Training = {},
): StoredClassifier {
  const labels = [...new Set(examples.map(({ label }) => label))]
  const counts = new Map<string, number>()
  for (const { features } of examples)
    for (const feature of features) counts.set(feature, (counts.get(feature) ?? 0) + 1)
  const known = [...counts].filter(([, count]) => count > 1)
  const indexOf = new Map(known.map(([feature], index) => [feature, index]))
  const importance = known.map(([, count]) => Math.log((1 + examples.length) / (1 + count)))
  const texts = examples.map(({ label, features }) => {
    const indexes = features.flatMap((feature) => indexOf.get(feature) ?? [])
    return { label: labels.indexOf(label), indexes, values: valuesOf(indexes, importance) }
  })

  const size = labels.length
  const weights = new Float32Array(known.length * size)
  const squares = new Float32Array(known.length * size).fill(1e-3)
  const scores = new Float32Array(size)
  const random = randomNumbers(1)
  for (let epoch = 1; epoch <= epochs; epoch++)
    for (const at of shuffled(texts.length, epoch)) {
      const { label, ...all } = texts[at]!
      const isKept = all.indexes.map(() => !leftOut || random() >= leftOut)
      const indexes = all.indexes.filter((_, nth) => isKept[nth])
      const values = all.values.flatMap((value, nth) => (isKept[nth] ? value / (1 - leftOut) : []))
      // plain loops: this runs some billion times
      scores.fill(0)
      for (let nth = 0; nth < indexes.length; nth++) {
        const [row, value] = [indexes[nth]! * size, values[nth]!]
        for (let one = 0; one < size; one++) scores[one]! += weights[row + one]! * value
      }
      const errors = softmax(scores)
      errors[label]! -= 1
      for (let nth = 0; nth < indexes.length; nth++) {
        const [row, value] = [indexes[nth]! * size, values[nth]!]
        for (let one = 0; one < size; one++) {
          const slope = errors[one]! * value
          if (slope < leastSlope && slope > -leastSlope) continue
          const square = (squares[row + one]! += slope * slope)
          weights[row + one]! -= (learningRate * slope) / Math.sqrt(square)
        }
      }
    }
  return toStored(
    { labels, features: known.map(([feature]) => feature), importance, weights },
    leastWeight,
  )
}

type Trained = {
  labels: string[]
  features: string[]
  importance: number[]
  weights: Float32Array
}

function toStored(
  { labels, features, importance, weights }: Trained,
  leastWeight: number,
): StoredClassifier {
  const size = labels.length
  const most = weights.reduce((one, other) => Math.max(one, Math.abs(other)), 0)
  const scale = most / 127
  const header: number[] = []
  const kept: number[] = []
  const named: Buffer[] = []
  const sorted = features
    .map((feature, at) => ({ at, line: Buffer.from(`${feature}\n`) }))
    .sort((one, other) => one.line.compare(other.line))
  for (const { at, line } of sorted) {
    const own = Array.from(weights.subarray(at * size, (at + 1) * size), (weight, label) => ({
      label,
      weight: Math.round(weight / scale),
    })).filter(({ weight }) => Math.abs(weight * scale) > leastWeight * most && weight)
    if (!own.length) continue
    named.push(line)
    header.push(Math.round(importance[at]! * 20), own.length)
    kept.push(...own.flatMap(({ label, weight }) => [label, weight + 128]))
  }
  return {
    labels,
    features: Buffer.concat(named),
    header: Buffer.from(header),
    weights: Buffer.from(kept),
    scale,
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
export function classifier({ labels, features, header, weights, scale }: StoredClassifier) {
  const count = header.length / 2
  const indexOf = lineIndex(features, count)
  const importance = Float32Array.from({ length: count }, (_, at) => header[2 * at]! / 20)
  const starts = new Uint32Array(count + 1)
  for (let at = 0; at < count; at++) starts[at + 1] = starts[at]! + header[2 * at + 1]!

  return (said: string[]): Guess[] => {
    const indexes = said.flatMap((feature) => indexOf(feature) ?? [])
    const values = valuesOf(indexes, importance)
    const scores = new Float32Array(labels.length)
    for (const [nth, index] of indexes.entries())
      for (let place = starts[index]!; place < starts[index + 1]!; place++)
        scores[weights[2 * place]!]! += (weights[2 * place + 1]! - 128) * scale * values[nth]!
    return Array.from(softmax(scores), (probability, label) => ({
      label: labels[label]!,
      probability,
    })).sort((one, other) => other.probability - one.probability)
  }
}
