/** Where the rider begins to brake for a corner, as his recordings measured it: his notes are no measurement. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { capitalized } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { cornerLabel } from './answerParts'
import { numbered } from './cornerAnswers'
import { recordedCorners } from './cornerSpeeds'
import type { FigureAnswering } from './figureAnswers'
import { recordingTexts } from './recordingTexts'
import { mean } from './sessionFigures'

const texts = {
  brakes: {
    en: '{corner}, {day}: you begin to brake {average} m before the slowest point on average, and {best} m before it on your quickest pass.',
    pl: '{corner}, {day}: hamowanie zaczynasz średnio {average} m przed najwolniejszym miejscem, a w najszybszym przejeździe {best} m przed nim.',
    de: '{corner}, {day}: Du beginnst im Schnitt {average} m vor der langsamsten Stelle zu bremsen, bei deiner schnellsten Durchfahrt {best} m davor.',
    es: '{corner}, {day}: empiezas a frenar de media {average} m antes del punto más lento, y en tu paso más rápido {best} m antes.',
  },
  none: {
    en: '{corner}: no braking is recorded.',
    pl: '{corner}: hamowanie nie jest nagrane.',
    de: '{corner}: Es ist kein Bremsen aufgezeichnet.',
    es: '{corner}: no hay ninguna frenada grabada.',
  },
} satisfies Record<string, Texts>

const measured = anyOf([
  '(data ?)?loggers?|telemetry|gps|recordings?|(the|my) data',
  '(daten)?logger|telemetrie\\w*|aufzeichnung(en)?|(die|den|meine|meinen|laut) daten',
  'logger\\w*|telemetri\\w*|nagrani\\w*|dane|danych',
  'telemetria|grabacion(es)?|(los|mis|segun) datos',
])
const braking = /\b(brak(e|es|ing)|(ge)?brems(e|en|t)?|hamuj\w*|hamowa\w*|fren(o|e|ar|ando|ada))\b/
/** "What did I note on braking for T1? The logger was off" asks for the note. */
const noted = /\b(not(e|es|ed|iz\w*|iert?|at\w*|as?)|zanotowa\w*|zapisal\w*|anot\w+|apunt\w+)\b/

/** "Do I brake too early for turn 1, what does the logger say?" */
export const asksMeasuredBraking = (text: string) =>
  measured.test(plain(text)) && braking.test(plain(text)) && !noted.test(plain(text))

export const measuredBraking =
  (corners: number[]): FigureAnswering =>
  async (records, formatter, scope) => {
    const { say, day } = formatter
    const { trackId, recording, lead, facts } = await recordedCorners(records, formatter, scope)
    const told = corners.map(numbered(records, trackId)).map((number) => {
      const corner = capitalized(cornerLabel(number, formatter))
      const passes = facts.flatMap(({ cornerNum, cornerTimeS, brakeStartDistToApexM: metres }) =>
        cornerNum === number && cornerTimeS !== null && metres !== null
          ? { cornerTimeS, metres }
          : [],
      )
      const [best] = passes.toSorted((one, other) => one.cornerTimeS - other.cornerTimeS)
      return recording && best
        ? say(texts.brakes, {
            corner,
            day: day(recording.day),
            average: Math.round(mean(passes.map(({ metres }) => metres))),
            best: Math.round(best.metres),
          })
        : say(texts.none, { corner })
    })
    return {
      // it names its own day
      isOfAll: true,
      head: [recording && lead, ...told].filter(Boolean).join(' '),
      next: recording ? undefined : say(recordingTexts.record),
    }
  }
