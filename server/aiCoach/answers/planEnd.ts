/** Until when the training plan runs: "how long does the plan go on?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { topicsIn } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { sundayOf } from './trainingPlan'
import { phaseHead } from './trainingPhases'

/**
 * Tells on which Sunday the current week's training plan ends, and adds the phase of training as a
 * fact. A pattern for four languages decides whether a text asks for this, and the answer takes
 * its date from the planned week.
 */
const untilSunday: Texts = {
  en: 'This week’s plan runs until Sunday, {day}; a new one follows every week.',
  pl: 'Plan na ten tydzień trwa do niedzieli, {day}; co tydzień jest nowy.',
  de: 'Der Plan dieser Woche geht bis Sonntag, {day}; jede Woche gibt es einen neuen.',
  es: 'El plan de esta semana dura hasta el domingo, {day}; cada semana hay uno nuevo.',
}

/**
 * A few words may stand between the verb and "plan", so "how long does my new training plan run"
 * matches as well.
 */
const howLong = anyOf([
  '(how (much )?long(er)?|until when|till when|when) (does|do|will|is) (\\w+ ){0,3}plan (\\w+ ){0,2}(run|last|go on|end|valid|over|finish)',
  '(wie lang\\w*|bis wann) (geht|gilt|lauft|dauert) (\\w+ ){0,3}\\w*plan|wann endet (\\w+ ){0,2}\\w*plan',
  '(jak dlugo|do kiedy) (\\w+ ){0,3}plan|kiedy (sie )?konczy (\\w+ ){0,3}plan',
  '(cuanto( tiempo)?|hasta cuando) (me )?(dura|va|vale|queda) (\\w+ ){0,3}plan|cuando (se )?(acaba|termina) (\\w+ ){0,2}plan',
])

/**
 * "How long does the plan for today run" fits the pattern too, but the Sunday would be no answer
 * to it, so the topic 'today' rules a text out.
 */
export const asksPlanEnd = (text: string) => howLong.test(text) && !topicsIn(text).has('today')

export const planEnd: FigureAnswering = (records, formatter) => ({
  head: formatter.say(untilSunday, {
    day: formatter.day(sundayOf(records.training().planned(formatter.tag))),
  }),
  facts: [phaseHead(records, formatter)],
})
