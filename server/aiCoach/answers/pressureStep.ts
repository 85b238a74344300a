/** "What do 0.1 bar less at the rear change?", "how much does the pressure rise per 10 degrees?": what holds for every tire. */

import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import type { Answer } from '../answer'
import { capitalized, type Formatter } from '../formatter'
import type { PressureStep } from '../questions/pressureStepAsked'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { wheels } from './pressureAnswers'
import { usualHot } from './pressureVerdict'
import { hotPressureOf } from './tirePressures'
import { catalogued } from './tireRecords'

/**
 * Answers two questions that need no particular ride: what a step in tire pressure does, and how
 * far the pressure follows the temperature of the tire. effectOfStep puts the general effect in
 * the head. Where sessions may be seen, hotPressures adds the rider's own hot values, which become
 * "now → after the step" facts. A wheel that carries the tire of the page is also held against its
 * catalogue window, and a step that leads out of it adds a warning. risePerDegree reads no records
 * at all.
 */
const texts = {
  less: {
    en: '{step} less: more rubber on the asphalt and at first a little more grip, but the tire gets hotter, and with too little it wears faster and feels vague.',
    pl: '{step} mniej: więcej gumy na asfalcie i na początku trochę więcej przyczepności, ale opona mocniej się grzeje, a przy zbyt niskim ciśnieniu szybciej się zużywa i pływa.',
    de: '{step} weniger: mehr Gummi auf dem Asphalt und anfangs etwas mehr Grip, aber der Reifen wird heißer, und mit zu wenig verschleißt er schneller und wird schwammig.',
    es: '{step} menos: más goma en el asfalto y al principio algo más de agarre, pero el neumático se calienta más, y con demasiado poca se gasta antes y flanea.',
  },
  more: {
    en: '{step} more: a little less grip, as less rubber touches the asphalt, but the tire stays firmer and cooler. With too much it slides early and wears in the middle.',
    pl: '{step} więcej: trochę mniej przyczepności, bo mniej gumy dotyka asfaltu, ale opona jest stabilniejsza i chłodniejsza. Przy zbyt wysokim ciśnieniu wcześnie się ślizga i zużywa na środku.',
    de: '{step} mehr: etwas weniger Grip, weil weniger Gummi aufliegt, aber der Reifen bleibt stabiler und kühler. Mit zu viel rutscht er früh und nutzt sich in der Mitte ab.',
    es: '{step} más: algo menos de agarre, porque toca menos goma el asfalto, pero el neumático va más firme y más fresco. Con demasiada desliza pronto y se gasta por el centro.',
  },
  aLittle: {
    en: 'a little',
    pl: 'trochę',
    de: 'etwas',
    es: 'un poco',
  },
  hot: {
    en: 'Yours, hot: {wheels}',
    pl: 'U Ciebie na gorąco: {wheels}',
    de: 'Bei dir heiß: {wheels}',
    es: 'El tuyo en caliente: {wheels}',
  },
  outside: {
    en: 'That would leave what the sample catalogue gives for this tire, {from} to {to} hot.',
    pl: 'To byłoby poza tym, co przykładowy katalog podaje dla tej opony: od {from} do {to} na gorąco.',
    de: 'Damit wärst du außerhalb dessen, was der Musterkatalog für diesen Reifen nennt: {from} bis {to} heiß.',
    es: 'Eso quedaría fuera de lo que indica el catálogo de muestra para este neumático: de {from} a {to} en caliente.',
  },
  tryIt: {
    en: 'Change only one end by {step} at a time, measure right after the session, and stay within what the maker gives for the hot tire.',
    pl: 'Zmieniaj tylko jedno koło naraz, po {step}, mierz zaraz po sesji i trzymaj się tego, co producent podaje dla gorącej opony.',
    de: 'Ändere immer nur ein Rad um {step}, miss gleich nach der Session und bleib bei dem, was der Hersteller für den heißen Reifen angibt.',
    es: 'Cambia solo una rueda cada vez, de {step} en {step}, mide justo después de la tanda y no te salgas de lo que indica el fabricante en caliente.',
  },
  perDegrees: {
    en: 'As a rule of thumb, {step} for every 10 °C that the tire gets warmer, and as much less when it cools.',
    pl: 'Z grubsza {step} na każde 10 °C, o które ogrzeje się opona, i tyle samo mniej, gdy stygnie.',
    de: 'Als Faustregel {step} je 10 °C, die der Reifen wärmer wird, und ebenso viel weniger, wenn er abkühlt.',
    es: 'Como regla general, {step} por cada 10 °C que se calienta el neumático, y otro tanto menos cuando se enfría.',
  },
} satisfies Record<string, Texts>

/**
 * A tuple read by position: the name to say, the session field of the cold pressure, then the
 * field of the hot one.
 */
type Wheel = (typeof wheels)[number]
type Asked = { text: string; tireId?: string }

/** The hot pressure of the tire of the page, or of the wheels that the message names. */
function hotPressures(records: RiderRecords, { text, tireId }: Asked) {
  const said = topicsIn(text)
  const tire = records.tires().find(({ id }) => id === tireId)
  // Naming both ends narrows nothing down, just like naming neither.
  const isOneEnd = said.has('front') !== said.has('rear')
  const isFrontOf = ([, cold]: Wheel) => cold === 'tirePressureIn'
  // The end named in the message wins over the tire of the page. Undefined means that neither
  // decides and both wheels stay, while false means the rear, so the filter below has to compare
  // with undefined instead of testing for truth.
  const isFrontAsked = isOneEnd ? said.has('front') : tire && tire.orientation === 'Front'
  return wheels
    .filter((wheel) => isFrontAsked === undefined || isFrontOf(wheel) === isFrontAsked)
    .flatMap((wheel) => {
      // The tire of the page speaks for its own wheel alone. If the front is asked about on the
      // page of a rear tire, this is undefined and the usual hot pressure of the front is told
      // instead.
      const own = tire && isFrontOf(wheel) === (tire.orientation === 'Front') ? tire : undefined
      // The kind of the page's tire also picks the weather for the other wheel; without a tire,
      // dry rides count.
      const isWet = !!tire && isRainTire(tire)
      const bar = own ? hotPressureOf(records, own) : usualHot(records, wheel[2], { isWet, id: '' })
      // A wheel without a known hot pressure drops out, so the result may be empty.
      return bar === undefined ? [] : { name: wheel[0], bar, tire: own }
    })
}

export function effectOfStep(
  records: RiderRecords,
  { say, pressure, list }: Formatter,
  { way, bar }: PressureStep,
  asked: Asked,
): Answer {
  const hot = records.sees('sessions') ? hotPressures(records, asked) : []
  // Signed, so that adding it works both ways. A step without a named size counts as 0 here.
  const change = way === 'less' ? -(bar ?? 0) : (bar ?? 0)
  const outside = hot.flatMap(({ tire, bar: now }) => {
    const { targetRunningPressureMin: from, targetRunningPressureMax: to } =
      (tire && catalogued(tire)) ?? {}
    const next = now + change
    // Checks just the side that the step moves towards. With a window of 2.0 to 2.2, 0.1 less from
    // 2.05 gives 1.95 and is out; from 2.35 it gives 2.25, which is not reported, as the step
    // leads towards the window. A missing limit means no check.
    const isOut = !!from && !!to && (way === 'less' ? next < from : next > to)
    // Without a named size nothing is said, since a pressure may be outside before any step.
    return isOut && bar ? say(texts.outside, { from: pressure(from), to: pressure(to) }) : []
  })
  // The arrow and the second value appear only for a step of known size; otherwise the present
  // pressure stands alone.
  const values = hot.map(({ name, bar: now }) =>
    [`${say(name)} ${pressure(now)}`, bar && pressure(now + change)].filter(Boolean).join(' → '),
  )
  const step = bar ? pressure(bar) : say(texts.aLittle)
  // The head begins with the step, which may be the words for "a little", hence the capital. The
  // advice keeps to 0.1 bar, however large the step asked about.
  return {
    head: capitalized(say(texts[way], { step })),
    facts: [values.length > 0 && say(texts.hot, { wheels: list(values) }), ...outside],
    next: say(texts.tryIt, { step: pressure(0.1) }),
    isGeneral: true,
  }
}

export const risePerDegree = ({ say, pressure }: Formatter): Answer => ({
  head: say(texts.perDegrees, { step: pressure(0.1) }),
  isGeneral: true,
})
