/** How much slower the rider is in the wet, at each track where he had both: one track says nothing of another. */

import type { Texts } from '../../lib/language'
import { words } from './answerParts'
import { type FigureAnswering, ofRides } from './figureAnswers'
import { isForTeam } from './rides'
import { groupsOf, quickest } from './sessionFigures'

const texts = {
  one: {
    en: '{track}: {gap} slower in the wet: {wet} against {dry} in the dry.',
    pl: '{track}: na mokrym o {gap} wolniej: {wet} wobec {dry} na suchym.',
    de: '{track}: im Nassen {gap} langsamer: {wet} gegen {dry} im Trockenen.',
    es: '{track}: {gap} más lento en mojado: {wet} frente a {dry} en seco.',
  },
  quicker: {
    en: '{track}: {gap} quicker in the wet: {wet} against {dry} in the dry.',
    pl: '{track}: na mokrym o {gap} szybciej: {wet} wobec {dry} na suchym.',
    de: '{track}: im Nassen {gap} schneller: {wet} gegen {dry} im Trockenen.',
    es: '{track}: {gap} más rápido en mojado: {wet} frente a {dry} en seco.',
  },
  several: {
    en: 'In the wet against the dry, by your best laps: {gaps}.',
    pl: 'Na mokrym wobec suchego, według najlepszych okrążeń: {gaps}.',
    de: 'Im Nassen gegenüber dem Trockenen, nach deinen besten Runden: {gaps}.',
    es: 'En mojado frente a seco, según tus mejores vueltas: {gaps}.',
  },
  none: {
    en: 'There is no track where you have lap times both in the wet and in the dry.',
    pl: 'Na żadnym torze nie masz czasów i na mokrym, i na suchym.',
    de: 'Auf keiner Strecke hast du Zeiten sowohl im Nassen als auch im Trockenen.',
    es: 'No hay ningún circuito donde tengas tiempos tanto en mojado como en seco.',
  },
} satisfies Record<string, Texts>

export const slowerInWet: FigureAnswering = ofRides((records, formatter, { place }) => {
  const { say, lap, seconds, gap, list } = formatter
  // nobody notes the weather of a race for the team
  const rides = records
    .rides()
    .filter((ride) => !isForTeam(ride) && (!place?.id || ride.trackId === place.id))
  const found = [...groupsOf(rides, ({ trackId }) => trackId).values()].flatMap((there) => {
    const [wet, dry] = [true, false].map((isWet) =>
      quickest(there.filter((ride) => ride.isWet === isWet)),
    )
    return wet && dry ? { wet, dry, gapMs: wet.bestLapTime - dry.bestLapTime } : []
  })
  const [first, ...others] = found
  if (!first) return { head: say(texts.none), isOfAll: true }
  const { wet, dry, gapMs } = first
  const track = wet.track.name
  if (!others.length)
    return {
      head: say(gapMs < 0 ? texts.quicker : texts.one, {
        track,
        gap: seconds(Math.abs(gapMs)),
        wet: `${lap(wet.bestLapTime)} (${formatter.day(wet.day)})`,
        dry: `${lap(dry.bestLapTime)} (${formatter.day(dry.day)})`,
      }),
      isOfAll: true,
    }
  return {
    head: say(texts.several, {
      gaps: list(found.map((one) => `${one.wet.track.name} ${gap(one.gapMs)}`)),
    }),
    rows: [
      [words.track, words.wet, words.dry, words.gap].map((word) => say(word)),
      ...found.map((one) => [
        one.wet.track.name,
        lap(one.wet.bestLapTime),
        lap(one.dry.bestLapTime),
        gap(one.gapMs),
      ]),
    ],
    isOfAll: true,
  }
})
