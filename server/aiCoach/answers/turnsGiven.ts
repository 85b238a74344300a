/** "How many sessions do I get today?": no record holds that, only the info text of an event may; the races of the team have a plan. */

import type { Texts } from '../../lib/language'
import { calendarTexts } from './calendarTexts'
import { ofEvent } from './eventAsked'
import { daysUntil, onDaysNamed } from './eventFigures'
import { organizerToAsk, sentencesOf } from './infoText'
import { isOver } from '../questions/scope'
import { topicsIn } from '../questions/topics'
import { eventText } from './recordNames'
import { laterDays, turnInRace, turnsLeftInRace } from './teamRacesAhead'

const notRecorded: Texts = {
  en: '{event}: how many sessions you get is not recorded.',
  pl: '{event}: nie zapisano, ile sesji Ci przypada.',
  de: '{event}: Wie viele Turns du bekommst, ist nicht eingetragen.',
  es: '{event}: no está anotado cuántas tandas te tocan.',
}

export const turnsGiven = ofEvent((records, formatter, event, scope) => {
  const { say } = formatter
  const name = eventText(onDaysNamed(event, scope.coming), formatter)
  const told = sentencesOf(event.info).filter(
    (sentence) => /\d/.test(sentence) && topicsIn(sentence).has('session'),
  )
  const isOn = !isOver(event, records.today) && !daysUntil(event, records.today)
  // the plan of a later day tells only the first turn
  const inRace =
    isOn &&
    (laterDays(records, scope)
      ? turnInRace(records, formatter, scope)
      : turnsLeftInRace(records, formatter, { isAfterNext: false }))
  const head = told.length
    ? say(calendarTexts.info, { event: name, info: told.join('; ') })
    : say(notRecorded, { event: name })
  return {
    head: [head, inRace].filter(Boolean).join(' '),
    isOfAll: true,
    next: told.length ? undefined : organizerToAsk(records, formatter, event),
  }
})
