/** What a motorcycle stands on now, as far as its last ride tells it: setup, tires and sprockets. */

import type { Texts } from '../../lib/language'
import { equipmentOf } from './equipment'
import { type FigureAnswering, gearing } from './figureAnswers'
import { lastFitting } from './fittedParts'
import { garageTexts } from './garageTexts'
import { motorcycleTexts } from './motorcycleTexts'
import { bikeName } from './recordNames'

/**
 * Answers what a motorcycle is fitted with by reading its rides, as the ride holds the ids of the
 * setup and tires used. The first answer looks for a ride that names something fitted, turns it
 * into names, and adds the sprocket teeth from the setup sheet. The second starts from the plain
 * gearing answer and appends the chain when the question mentions one. Both take the motorcycle
 * from the scope's related records, and both check what the records let them see before reading
 * sessions or maintenance.
 */
const texts = {
  lastRide: {
    en: '{bike}, last ridden on {day}: {things}.',
    pl: '{bike}, ostatnia jazda {day}: {things}.',
    de: '{bike}, zuletzt gefahren am {day}: {things}.',
    es: '{bike}, última rodada el {day}: {things}.',
  },
  notNamed: {
    en: '{bike}: no ride names its setup or tires.',
    pl: '{bike}: żadna jazda nie podaje ustawień ani opon.',
    de: '{bike}: Keine Fahrt nennt Setup oder Reifen.',
    es: '{bike}: ninguna rodada indica reglajes ni neumáticos.',
  },
} satisfies Record<string, Texts>

export const onBikeNow: FigureAnswering = (records, { say, list, day }, { related }) => {
  const bike = records.motorcycles().find(({ id }) => id === related.motorcycle)
  if (!bike || !records.sees('sessions')) return { head: say(garageTexts.closed) }
  // `find` stops at the first match, so this counts on `rides()` listing the newest first. Rides
  // that name neither a setup nor a rear tire are passed over, as the sentence would have nothing
  // to list.
  const last = records
    .rides()
    .find((ride) => ride.motorcycleId === bike.id && (ride.setupId ?? ride.rearTireId))
  if (!last) return { head: say(texts.notNamed, { bike: bikeName(bike) }) }
  const { setup, tires } = equipmentOf(records, last)
  // A ride may qualify by its rear tire alone. Then there is no sheet, the gearing entry in
  // `facts` is undefined, and the head lists just the tires.
  const sheet = records.setups().find(({ id }) => id === last.setupId)
  return {
    head: say(texts.lastRide, {
      bike: bikeName(bike),
      day: day(last.day),
      things: list([...(setup ? [setup] : []), ...tires]),
    }),
    facts: [
      sheet &&
        say(motorcycleTexts.gearing, { teeth: `${sheet.sprocketFront}/${sheet.sprocketRear}` }),
    ],
  }
}

/** The gearing, with the chain if that is asked for too: "what chain and sprockets are on it?" */
export const gearingFitted: FigureAnswering = async (records, formatter, scope) => {
  const teeth = await gearing(records, formatter, scope)
  const id = scope.related.motorcycle
  // Without a motorcycle, a mention of the chain, or sight of the maintenance records, the gearing
  // answer goes out unchanged.
  if (!id || !scope.said.has('chain') || !records.sees('maintenance')) return teeth
  const chain = await lastFitting(records, formatter, { id, corners: [], text: 'chain' })
  // The spread keeps whatever else the gearing answer carries, such as its facts. From the chain
  // answer just the head is taken, as a second sentence.
  return { ...teeth, head: `${teeth.head} ${chain.head}` }
}
