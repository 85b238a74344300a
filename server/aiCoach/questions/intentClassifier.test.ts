/*
 * Keeps the coach model's label lists and the answer tables in step, so that a label added or
 * renamed on one side alone fails here. Lists are sorted before they are compared, so only their
 * contents count.
 */
import { expect, test } from 'vitest'
import models from 'virtual:coachModel'
import { dangersByLabel } from '../dangers/dangers'
import { figures } from './figureIntents'
import { recognisable } from './intentClassifier'
import { questions } from './questions'
import { plainQuestions } from './wholeQuestion'

test('every label of the examples has its answer, and every answer has examples', () => {
  expect(models.intents.labels.toSorted()).toEqual(Object.keys(recognisable).toSorted())
  const dangers = models.dangers.labels.filter((label) => label !== 'harmless')
  expect(dangers.toSorted()).toEqual(Object.keys(dangersByLabel).toSorted())
  // Labels ending in `/other` are left out, so they need no entry in `plainQuestions`.
  const wholes = models.wholes.labels.filter((label) => !label.endsWith('/other'))
  const plain = Object.entries(plainQuestions).flatMap(([page, texts]) =>
    Object.keys(texts).map((name) => `${page}/${name}`),
  )
  expect(wholes.toSorted()).toEqual(plain.toSorted())
})

test('answers name only labels that there are', () => {
  const answers = [...figures, ...Object.values(questions).flatMap((group) => Object.values(group))]
  // `of` is optional, and an answer without it names no labels.
  const named = new Set(answers.flatMap(({ of = [] }) => of))
  expect([...named].filter((label) => !Object.hasOwn(recognisable, label))).toEqual([])
})
