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

/** "How did I get on with it?" */
const gotOn = anyOf([
  'how (did|do|have|has|was|were) (i|it|we) (\\w+ )?(get|got|getting|do|doing|done|go|gone|going|fare|been) (\\w+ )?(with|on) (it|this|these|that|them)',
  'how( s| is| has| have)?s? (it|this|these|that|they)( \\w+)? (been )?(treating|served|serving|worked|working)( out)?( for)? me',
  'did (it|this|that)( one)? (go|work)( out)?( for me)?( any)? (good|well)',
  'wie (lief|liefs|ging|gings|wars|war|bin|hat|kam|komm)( (es|das|ich|mir|s))* (\\w+ ){0,2}(damit|mit (dem|der|den|diese\\w*) (\\w*setup|\\w*reifen|\\w*einstellung\\w*|abstimmung|teil|ding))',
  'wie lief (der|das|die|dieser|dieses) (\\w*reifen|\\w*setup|abstimmung)|(was|wos) hat?s? (\\w+ ){0,3}gebracht',
  'jak (mi |sie |to |nam )*(szlo|poszlo|jezdzilo|jechalo|idzie) (\\w+ ){0,2}(na|z) (t(ym|ych|ymi|ej)|nim|nich|niej)(?! (tor|wyj|okr|ses|zakr))',
  'jak (mi |sie )*(na|z) (tym|tych|nim|nich) (\\w+ )?(szlo|jezdzilo|jechalo)',
  '(que tal|como) (me |nos |se )*(fue|ha ido|iba|fui|anduve|ando|han ido) (\\w+ ){0,2}con (est[aeo]s?|el$|ella|ellos|(el|la) (setup|reglaje|neumatico|goma))',
])

export const asksWhatCameOfIt = (text: string) => cameOfIt.test(text) || gotOn.test(text)

export const whatCameOfIt: FigureAnswering = ofRides(async (records, formatter, scope) => {
  const told = await ridden(records, formatter, scope)
  const best = bestText(quickest(scope.sessions), formatter)
  const bests = bestOfEach(formatter, scope)?.head ?? (best && `${best}.`)
  return { ...told, head: [told.head, bests].filter(Boolean).join(' ') }
})
