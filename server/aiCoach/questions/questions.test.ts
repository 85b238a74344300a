/*
 * Checks that a question typed in any of four languages leads to the prepared question it means,
 * and that the coach can answer whatever the training page offers. The first test takes the
 * vocabulary path alone, parsing the text and matching its words without any guesses of a
 * classifier. The second sends the page's own translations through `offeredQuestion`.
 */
import { expect, test } from 'vitest'
import de from '@/client/i18n/de/raceReady.json'
import en from '@/client/i18n/en/raceReady.json'
import es from '@/client/i18n/es/raceReady.json'
import pl from '@/client/i18n/pl/raceReady.json'
import { offeredQuestion } from './questionTexts'
import { matchIntent } from './intents'
import { questions } from './questions'
import { nothingKnown } from './features'
import { parseQuestion } from './parsedQuestion'

/**
 * The name is found by identity, so `matchIntent` has to return the very object that stands in
 * `questions`. A meaning that carries no question, or no meaning at all, ends as undefined, which
 * the rows without a name expect.
 */
const nameOf = (category: keyof typeof questions, text: string) => {
  const { words } = parseQuestion(nothingKnown, text)
  const meant = matchIntent(words, { category, related: {} })
  const found = meant && 'question' in meant ? meant.question : undefined
  return Object.keys(questions[category]).find((name) => questions[category][name] === found)
}

test.each([
  ['motorcycle', 'when do I have to change the oil?', 'oil_change_due'],
  ['motorcycle', 'Wie lange hält das Öl noch, wann ist der Wechsel?', 'oil_change_km'],
  ['motorcycle', 'which oil grade goes in', 'what_oil'],
  ['setup', 'co robi tłumienie z przodu?', 'explain_settings'],
  ['track', 'Bremspunkt für Kurve 3?', 'corner_notes'],
  ['track', '¿qué configuración es mejor aquí?', 'best_setup_here'],
  ['tire', 'what pressure in the morning?', 'best_pressures'],
  ['session', 'jak pogoda wpłynęła na jazdę?', 'conditions_effect'],
  ['event', 'Soll ich Regenreifen mitnehmen?', 'event_tires_ready'],
  ['track', 'Gdzie tracę czas w zakręcie 9?', 'key_corners'],
  ['session', 'Why was I slow in the afternoon?', 'analyze_laps'],
  ['progress', '¿soy constante?', 'consistency_evolution'],
  ['training', 'how do I sleep before the race?', 'sleep'],
  ['motorcycle', 'Who won the championship?', undefined],
  ['progress', 'Would a new helmet work for old people?', undefined],
  ['training', 'Wie wird das Wetter morgen?', undefined],
] as const)('%s: "%s" means %s', (category, text, name) =>
  expect(nameOf(category, text)).toBe(name),
)

/** The questions that the topics and tips of the training page send to the coach. */
const offered = [en, pl, de, es].flatMap(({ knowledgeBase, insights }) => {
  // Both are plain strings, not groups of tips: left in, `Object.values` would split them into
  // single letters and offer each as a question.
  const { title: _title, generalLabel: _label, ...tips } = insights
  return [
    ...Object.values(knowledgeBase.cards).map(({ question }) => question),
    ...Object.values(tips).flatMap((group) => Object.values<string>(group)),
  ]
})

test('whatever the training page offers to ask has its answer, in each language', () => {
  const names = offered.map(offeredQuestion)
  // A text without a name is undefined and fails here, so a new topic or tip needs its entry in
  // `offers` as well as a training question.
  expect(names.every((name) => name && Object.hasOwn(questions.training, name))).toBe(true)
})
