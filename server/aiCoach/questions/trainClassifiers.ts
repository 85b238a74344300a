/** Trains the classifiers of the coach. `build/coachModel.ts` runs this at build time. */

import { createHash } from 'node:crypto'
import { train } from '../../lib/textClassifierTraining'
import { dangerFeaturesOf, featuresOf, languageFeaturesOf, nothingKnown } from './features'

const files = import.meta.glob<string>('./examples/*/*.txt', {
  query: '?raw',
  import: 'default',
  eager: true,
})

type Example = {
  label: string
  text: string
  /** The case of the danger `label` that the text tells of, if it is known; of a harmless one, the case it sounds like. */
  situation?: string
}

/** Below each line `# label` or `# label/situation` stand its examples, one a line. */
function examplesIn(kind: 'intents' | 'dangers') {
  const examples: Example[] = []
  for (const [path, lines] of Object.entries(files)) {
    if (!path.startsWith(`./examples/${kind}/`)) continue
    let [label = '', situation]: string[] = []
    for (const text of lines.split('\n').map((line) => line.trim()))
      if (text.startsWith('# ')) [label = '', situation] = text.slice(2).split('/')
      else if (text) examples.push({ label, situation, text })
  }
  return examples
}

/** All examples with the language of their file. */
const spokenExamples = () =>
  Object.entries(files).flatMap(([path, lines]) => {
    const label = /\/(\w\w)\.txt$/.exec(path)?.[1]
    return label ? lines.split('\n').map((text) => ({ label, text })) : []
  })

const longestAdded = 8

/** A number that depends on the text alone. */
const hashOf = (text: string) => createHash('sha256').update(text).digest().readUInt32BE()

/**
 * Riders add a question to what they tell: "the lever is soft, what was my best lap". A new example leaves nearly all of
 * these pairs as they are, so that it changes little else.
 */
function withQuestions(told: Example[], questions: Example[]) {
  const added = questions
    .filter(({ label, text }) => label !== 'remark' && text.split(' ').length <= longestAdded)
    .map(({ text }) => ({ text, hash: hashOf(text) }))
    .sort((one, other) => one.hash - other.hash)
  function after(hash: number) {
    let [from, to] = [0, added.length]
    while (from < to) {
      const middle = (from + to) >> 1
      if (added[middle]!.hash < hash) from = middle + 1
      else to = middle
    }
    return added[from % added.length]!.text
  }
  return told
    .filter(({ text }) => !text.includes('?'))
    .map(({ label, text }) => ({ label, text: `${text}, ${after(hashOf(text))}` }))
}

/** The features of one text after the other: those of all together would take gigabytes. */
function* withFeatures(examples: Example[], featuresIn: (text: string) => string[]) {
  for (const { label, text } of examples) yield { label, features: featuresIn(text) }
}

/** Each is trained in a thread of its own. */
export const trainings = {
  languages: () =>
    train(
      withFeatures(
        spokenExamples().filter(({ text }) => text && !text.startsWith('# ')),
        languageFeaturesOf,
      ),
      { epochs: 2, width: 8, leftOut: 0.3, leastSeen: 8, calmness: 1 },
    ),

  intents: () =>
    train(
      withFeatures(examplesIn('intents'), (text) => featuresOf(nothingKnown, text)),
      { epochs: 11, width: 80, leftOut: 0.5, leastSeen: 5, calmness: 1.5 },
    ),

  dangers() {
    const questions = examplesIn('intents')
    const dangers = examplesIn('dangers')
    const isHalf = ({ text }: Example) => hashOf(text) % 2 === 0
    const harmless = (examples: Example[]) =>
      examples.map(({ text }) => ({ label: 'harmless', text }))
    const remarks = harmless(questions.filter(({ label }) => label === 'remark'))
    return train(
      withFeatures(
        [
          ...dangers,
          ...withQuestions([...dangers, ...remarks].filter(isHalf), questions),
          ...harmless(questions),
        ],
        dangerFeaturesOf,
      ),
      { epochs: 4, width: 48, leftOut: 0.3, leastSeen: 6, calmness: 1.4 },
    )
  },

  situations: () =>
    train(
      withFeatures(
        examplesIn('dangers').flatMap(({ label, text, situation }) =>
          situation && label !== 'harmless' ? { label: situation, text } : [],
        ),
        dangerFeaturesOf,
      ),
      { epochs: 12, width: 80, leftOut: 0.5, leastSeen: 3, calmness: 1 },
    ),
}
