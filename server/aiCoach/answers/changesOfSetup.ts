/** What was changed in a setup: only when it was changed last is recorded, and by whom. */

import type { Texts } from '../../lib/language'
import { alsoAsksIfItHelped } from '../questions/ownChanges'
import type { Answering } from './answerParts'
import { changedBy } from './setupAnswers'
import { setupTexts } from './setupTexts'

const noEffect: Texts = {
  en: 'So I can not tell whether a change helped.',
  pl: 'Nie wiem więc, czy jakaś zmiana pomogła.',
  de: 'Darum kann ich nicht sagen, ob eine Änderung etwas gebracht hat.',
  es: 'Por eso no sé si algún cambio ayudó.',
}

export const changesOfSetup: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const { head } = await changedBy(records, formatter, asked)
  const isOfEffect = alsoAsksIfItHelped(asked.text)
  return {
    head: [say(setupTexts.noSteps), head, isOfEffect && say(noEffect)].filter(Boolean).join(' '),
    isOfAll: true,
  }
}
