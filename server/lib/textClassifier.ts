/**
 * A text classifier: a small neural network over features of short texts. Each feature has a place in a space of some
 * dozen dimensions; a text lies in the middle of its features, and one layer leads from there to the labels. Beside
 * that, each feature speaks for some labels by itself, and a text that is an example needs no guess.
 * `textClassifierTraining.ts` trains it at build time; the server
 * only reads what was learned.
 */

/** Indexes or counts of labels: a byte for each is enough for fewer than 256 labels. */
export type LabelNumbers = Uint8Array | Uint16Array

/** What was learned, as it is stored beside the server: bytes that are read where they are, to save memory. */
export type StoredClassifier = {
  labels: string[]
  /** One feature a line, sorted by its bytes. */
  features: Buffer
  importance: Float32Array
  /** The place of each feature, a byte for each dimension, in steps of its own length. */
  places: Buffer
  steps: Float32Array
  /** For each feature the number of labels that it speaks for or against by itself. */
  voiceCounts: LabelNumbers
  /** The index of each of these labels, and how strongly, in steps of `voiceStep`. */
  voicedLabels: LabelNumbers
  voices: Int8Array
  voiceStep: number
  /** For each label its weight in each dimension. */
  layer: Float32Array
  /** How likely each label is, whatever the text. */
  leaning: Float32Array
  /** The greater it is, the less sure are the guesses. */
  calmness: number
  /** The sorted fingerprints of all examples, and the index of each one's label. */
  examples: Uint32Array
  exampleLabels: LabelNumbers
}

export type Guess = { label: string; probability: number }

const newline = 10
/** So sure is the label of a text that is an example itself. */
const knownByHeart = 0.9

/** A number that nearly no two texts share, from the features of one. */
export function fingerprint(features: string[]) {
  let hash = 0x811c9dc5
  for (const feature of features)
    for (let at = 0; at <= feature.length; at++)
      hash = Math.imul(hash ^ (feature.charCodeAt(at) || newline), 0x01000193)
  return hash >>> 0
}

/** While training, more precise numbers save the time to round them. */
type Numbers = Float32Array | Float64Array

/** Turns scores into probabilities. */
export function softmax<Scores extends Numbers>(scores: Scores) {
  let [most, sum] = [-Infinity, 0]
  for (let at = 0; at < scores.length; at++) most = Math.max(most, scores[at]!)
  for (let at = 0; at < scores.length; at++) sum += scores[at] = Math.exp(scores[at]! - most)
  for (let at = 0; at < scores.length; at++) scores[at]! /= sum
  return scores
}

/** Rare features say more than frequent ones; the length of a text doesn't count. */
function valuesOf(indexes: number[], importance: ArrayLike<number>) {
  const length = Math.hypot(...indexes.map((index) => importance[index]!)) || 1
  return indexes.map((index) => importance[index]! / length)
}

/** Adds to the scores of all labels what the layer makes of a place. */
export function addFromPlace(scores: Numbers, layer: Float32Array, place: Numbers) {
  const width = place.length
  for (let label = 0; label < scores.length; label++) {
    let score = 0
    for (let at = 0; at < width; at++) score += layer[label * width + at]! * place[at]!
    scores[label]! += score
  }
}

/** The place of a number in a sorted list; undefined if it isn't there. */
function placeOf(numbers: Uint32Array, wanted: number) {
  let [from, to] = [0, numbers.length]
  while (from < to) {
    const middle = (from + to) >> 1
    if (numbers[middle]! < wanted) from = middle + 1
    else to = middle
  }
  return numbers[from] === wanted ? from : undefined
}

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
  const { labels, importance, places, steps, voicedLabels, voices, voiceStep, layer, leaning } =
    stored
  const width = layer.length / labels.length
  const indexOf = lineIndex(stored.features, steps.length)
  const voicesFrom = new Uint32Array(steps.length + 1)
  for (const [at, count] of stored.voiceCounts.entries())
    voicesFrom[at + 1] = voicesFrom[at]! + count

  return (said: string[]): Guess[] => {
    const indexes = said.flatMap((feature) => indexOf(feature) ?? [])
    const values = valuesOf(indexes, importance)
    const scores = leaning.slice()
    const place = new Float32Array(width)
    for (const [nth, index] of indexes.entries()) {
      const value = values[nth]!
      for (let at = 0; at < width; at++)
        place[at]! += places.readInt8(index * width + at) * steps[index]! * value
      for (let at = voicesFrom[index]!; at < voicesFrom[index + 1]!; at++)
        scores[voicedLabels[at]!]! += voices[at]! * voiceStep * value
    }
    addFromPlace(scores, layer, place.map(Math.tanh))
    const probabilities = softmax(scores.map((score) => score / stored.calmness))
    const example = placeOf(stored.examples, fingerprint(said))
    if (example !== undefined) {
      for (let at = 0; at < probabilities.length; at++) probabilities[at]! *= 1 - knownByHeart
      probabilities[stored.exampleLabels[example]!]! += knownByHeart
    }
    return Array.from(probabilities, (probability, at) => ({
      label: labels[at]!,
      probability,
    })).sort((one, other) => other.probability - one.probability)
  }
}
