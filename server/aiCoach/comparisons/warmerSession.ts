/** "Was it hotter than in the session before?", asked about one of that day. */

import type { Texts } from '../../lib/language'
import { sidesInDay } from '../answers/comparedInDay'
import { withAir } from '../answers/pastWeather'
import { asksColder, comparesHeat } from '../answers/warmerThan'
import type { Comparison } from './comparisonAsked'

const texts = {
  yes: {
    en: 'Yes: {now}, against {past} at {hour}.',
    pl: 'Tak: {now}, a o {hour} było {past}.',
    de: 'Ja: {now}, gegen {past} um {hour}.',
    es: 'Sí: {now}, frente a {past} a las {hour}.',
  },
  no: {
    en: 'No: {now}, against {past} at {hour}.',
    pl: 'Nie: {now}, a o {hour} było {past}.',
    de: 'Nein: {now}, gegen {past} um {hour}.',
    es: 'No: {now}, frente a {past} a las {hour}.',
  },
  unknown: {
    en: 'The air temperature is not recorded for both sessions.',
    pl: 'Temperatura powietrza nie jest zapisana dla obu sesji.',
    de: 'Die Lufttemperatur ist nicht für beide Sessions eingetragen.',
    es: 'La temperatura del aire no está anotada en las dos tandas.',
  },
} satisfies Record<string, Texts>

export const warmerSession: Comparison = {
  isMeant: comparesHeat,
  answerTo({ records, formatter, category, scope }, text) {
    const { said, times, compared } = scope
    // A named tire, the asphalt or a lap time shows that the heat of something else is compared,
    // or not the heat at all.
    const isOfOther = said.has('tire') || said.has('asphalt') || times.length > 0
    const sides = compared && !isOfOther ? sidesInDay(records, scope) : undefined
    // Both sessions must be found within the day; a missing one ends here without an answer,
    // unlike a missing temperature, which is told below.
    if (category !== 'session' || !sides?.now || !sides.before) return undefined
    const [now, before] = [sides.now, sides.before].map((ride) => withAir(records, ride))
    // `?? null` makes one case of an absent ride and an absent value. The check below is for null
    // and not for falsy values, so that 0 degrees still counts as a reading.
    const [air, past] = [now?.airTemperature ?? null, before?.airTemperature ?? null]
    const { say, temperature } = formatter
    if (air === null || past === null || !before) return () => ({ head: say(texts.unknown) })
    // The question's direction decides what "yes" means. With 18 degrees now and 24 before, "was
    // it colder?" gets a yes and "was it hotter?" a no. Equal temperatures give a no to both.
    const isSo = asksColder(text) ? air < past : air > past
    // The hour is that of the session before, so the rider can see which one was compared.
    return () => ({
      head: say(isSo ? texts.yes : texts.no, {
        now: temperature(air),
        past: temperature(past),
        hour: records.clocks().timeOf(before),
      }),
    })
  },
}
