/** Follow-ups to what is due on a motorcycle or done in training: "and what comes next?", "which one goes worst?" */

import { plain } from '../lib/plainText'
import { asksHowItGoes, exercisesGoing } from './answers/exerciseNotes'
import { nextWork } from './answers/workDue'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { topicsOf } from './questions/parsedQuestion'
import { askedBefore } from './questions/toldBefore'
import type { Talk } from './talk'

const whatNext = anyOf([
  '^((and|so|then) )*what( is| s|s)?( (due|up|coming|coming up|to do))? next( (due|up|then|after that))*$',
  '^((and|so|then) )*what (comes|will be|would be|is due)( up| due)? (next|after that)$',
  '^(und |also )?(was|wos) (kommt|kummt|ist|is|steht|war|ware)( dann| denn)? (als )?(nachstes|nachste|naxts|danach)( (dran|an|fallig|dann))*$',
  '^(a |i )?co (jest |bedzie |wypada |idzie )?(potem|dalej|nastepne|nastepny|nastepnie|w nastepnej kolejnosci|w kolejnosci|najblizsze)( (do zrobienia|bedzie|w kolejce|w kolejnosci))*$',
  '^(y )?(que|cual) (es |toca |viene |va |sera )?(lo )?(siguiente|proximo|despues|luego)( (que toca|toca|viene))*$',
])
const ofWork = ['work_due', 'oil_due', 'bike_check']

/** "Is anything overdue?", "and what comes next?" */
function workAfter(talk: Talk): Reply | undefined {
  const { records, formatter, question, before } = talk
  if (!whatNext.test(plain(question.text))) return undefined
  const told = askedBefore(talk, before)
  const id = told && ofWork.includes(told.label) ? told.scope.related.motorcycle : undefined
  return id
    ? { kind: 'figure', goesOn: true, answer: () => nextWork(records, formatter, id) }
    : undefined
}

/** "How many exercises have I done?", "and which one goes worst?" */
function exerciseAmongDone(talk: Talk): Reply | undefined {
  const { records, formatter, category, question, earlier } = talk
  const last = earlier.at(-1)
  const isOfTraining = category === 'training' && !!last && topicsOf(last).has('train')
  return isOfTraining && asksHowItGoes(plain(question.text))
    ? { kind: 'figure', goesOn: true, answer: () => exercisesGoing(records, formatter) }
    : undefined
}

export const moreOfWork = (talk: Talk): Reply | undefined =>
  workAfter(talk) ?? exerciseAmongDone(talk)
