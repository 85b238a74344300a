import { expect, test } from 'vitest'
import { classifier } from './textClassifier'
import { type Example, gather, read, train } from './textClassifierTraining'

const examples = Object.entries({
  tires: ['how many laps on the tire', 'is the tire worn', 'new tire or not', 'tire pressure'],
  oil: ['when is the oil due', 'which oil goes in', 'oil change', 'is the oil old'],
}).flatMap(([label, texts]) => texts.map((text) => ({ label, features: text.split(' ') })))

const learned = async (...batches: Example[][]) =>
  classifier(train(await gather(batches.map(read))))

test('a text gets the label of the examples that it shares most with', async () => {
  const classify = await learned(examples)
  const [first, second] = classify(['oil', 'or', 'not', 'unheard'])
  expect(first!.label).toBe('oil')
  expect(first!.probability + second!.probability).toBeCloseTo(1)
  expect(classify(['tire'])[0]!.label).toBe('tires')
})

test('words that no example has tell nothing', async () => {
  const [first, second] = (await learned(examples))(['unheard'])
  expect(first!.probability).toBeCloseTo(second!.probability)
})

test('an example keeps its label, whatever its words say', async () => {
  const features = ['is', 'the', 'tire']
  const classify = await learned(examples, [{ label: 'oil', features }])
  expect(classify(features)[0]!.label).toBe('oil')
})
