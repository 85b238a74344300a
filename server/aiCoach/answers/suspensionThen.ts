/** With which suspension settings a session was ridden: "what were my suspension settings?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { whereText, type FigureAnswering } from './figureAnswers'
import { settingNames, settings } from './handling'
import { noTimes } from './noTimes'
import { whenRidden } from './partOfDay'
import { endIn, endOf } from './settingAnswers'

/**
 * Tells the suspension settings of the first session in the scope. The session leads to its setup
 * by id, and the setup's values are listed by name, for one end of the motorcycle if the question
 * names one. Without a session or a setup the answer says so instead.
 */
const texts = {
  values: {
    en: '{track}, {day}, “{setup}”: {values}.',
    pl: '{track}, {day}, „{setup}”: {values}.',
    de: '{track}, {day}, „{setup}“: {values}.',
    es: '{track}, {day}, «{setup}»: {values}.',
  },
  noSetup: {
    en: '{where}: no setup is recorded.',
    pl: '{where}: nie zapisano ustawień.',
    de: '{where}: Es ist kein Setup eingetragen.',
    es: '{where}: no hay reglajes anotados.',
  },
} satisfies Record<string, Texts>

const suspension = anyOf(['suspension|fahrwerk\\w*|federung\\w*|zawieszeni\\w*'])
const values = anyOf([
  'settings?|values?|clicks?',
  '\\w*einstellung\\w*|werte?|klicks?',
  'ustawieni\\w*|wartosci|klik\\w*',
  'reglajes?|ajustes?|valores|clics?',
])

/**
 * Both words are needed: "suspension" alone may be about a problem, and "settings" alone about
 * anything else on the setup.
 */
export const asksSuspension = (text: string) => suspension.test(text) && values.test(text)

export const suspensionThen: FigureAnswering = (records, formatter, scope) => {
  const { say } = formatter
  const [ride] = scope.sessions
  if (!ride) return noTimes(records, formatter, scope)
  // This is false if setups are not shown and undefined if no setup has that id; both lead to the
  // same answer below.
  const sheet = records.sees('setups') && records.setups().find(({ id }) => id === ride.setupId)
  if (!sheet) return { head: say(texts.noSetup, { where: whereText(scope, formatter) }) }
  // If no end is named, this is undefined and the filter below keeps both ends. Sprockets are left
  // out either way, as they are gearing.
  const end = endIn(scope.said, scope.nuances)
  return {
    head: say(texts.values, {
      track: ride.track.name,
      day: whenRidden(records, ride, formatter),
      setup: sheet.name,
      values: settingNames
        .filter((name) => !name.startsWith('sprocket') && (!end || endOf(name) === end))
        .map((name) => `${say(settings[name])}: ${sheet[name]}`)
        .join(', '),
    }),
  }
}
