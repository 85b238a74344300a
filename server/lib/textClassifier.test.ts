/*
 * Trains tiny classifiers on eight short texts and checks their guesses. The random numbers of the
 * training have fixed seeds, so results repeat.
 */
import { expect, test } from 'vitest'
import { classifier } from './textClassifier'
import { type Example, gather, read, train } from './textClassifierTraining'

const examples = Object.entries({
  tires: ['how many laps on the tire', 'is the tire worn', 'new tire or not', 'tire pressure'],
  oil: ['when is the oil due', 'which oil goes in', 'oil change', 'is the oil old'],
}).flatMap(([label, texts]) => texts.map((text) => ({ label, features: text.split(' ') })))

/**
 * `gather` overwrites the numbers in a batch, so each call reads its examples anew.
 */
const trained = async (...batches: Example[][]) => train(await gather(batches.map(read)))

test('a text gets the label of the examples that it shares most with', async () => {
  const classify = classifier(await trained(examples))
  // `or` and `not` come once each in the examples, below the two that `gather` asks for, so only
  // `oil` counts.
  const [first, second] = classify(['oil', 'or', 'not', 'unheard'])
  expect(first!.label).toBe('oil')
  expect(first!.probability + second!.probability).toBeCloseTo(1)
  expect(classify(['tire'])[0]!.label).toBe('tires')
})

test('words that no example has tell nothing', async () => {
  const [first, second] = classifier(await trained(examples))(['unheard'])
  expect(first!.probability).toBeCloseTo(second!.probability)
})

test('an example keeps its label, whatever its words say', async () => {
  const features = ['is', 'the', 'tire']
  // The fingerprint of these words is stored with `oil`, which gets 0.9 on top of a tenth of the
  // network's guess.
  const classify = classifier(await trained([...examples, { label: 'oil', features }]))
  expect(classify(features)[0]!.label).toBe('oil')
})

test('what is learned does not depend on how many texts are read at a time', async () =>
  expect(await trained(examples.slice(0, 3), examples.slice(3))).toEqual(await trained(examples)))
