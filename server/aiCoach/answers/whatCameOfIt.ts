/** "Have I ever ridden with it, and what came of it?": how much was ridden, and the best lap at each track. */

import { anyOf } from '../questions/askingHow'
import { ridden } from './amountAnswers'
import { bestText } from './answerParts'
import { bestOfEach } from './bestLaps'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { quickest } from './sessionFigures'

/** "What came of it?", but not "what came out of that fork?" or "qué salió mal" */
const cameOfIt = anyOf([
  'what (came|has come|s come) (out )?(of|from) (it|that|this)(?=$| (so|in|then|for|and|at)\\b)',
  '(was|wos) (ist|is|isch) (\\w+ ){0,2}(he?raus|r?aus|ausa|aussa) ?(ge)?k[uo]m\\w*|(was|wos) (isch|kam) (\\w+ ){0,2}(he?raus|raus|usecho)',
  'co (z (tego|nim|tym) (wyszlo|wyniklo)|(wyszlo|wyniklo) z tego|wyszlo$)',
  'que (salio|ha salido|resulto)( de (eso|esto|ahi|ello)|$)',
])

export const asksWhatCameOfIt = (text: string) => cameOfIt.test(text)

export const whatCameOfIt: FigureAnswering = ofRides(async (records, formatter, scope) => {
  const told = await ridden(records, formatter, scope)
  const best = bestText(quickest(scope.sessions), formatter)
  const bests = bestOfEach(formatter, scope)?.head ?? (best && `${best}.`)
  return { ...told, head: [told.head, bests].filter(Boolean).join(' ') }
})
