/** Whether there is a tire with fewer laps than the one that is shown: "is there another rear with less?" */

import type { Texts } from '../../lib/language'
import { isRainTire } from '../../tires/isRainTire'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import type { Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { wheelIn } from './ownedTires'
import { withUse } from './spareTires'
import { usageOf } from './tireAnswers'
import { kindOfTire } from './tireKind'
import { tireName, tireOf } from './tireRecords'

const texts = {
  some: {
    en: 'Yes. {others}.',
    pl: 'Tak. {others}.',
    de: 'Ja. {others}.',
    es: 'Sí. {others}.',
  },
  none: {
    en: 'No, none in use has fewer laps than {tire}.',
    pl: 'Nie, żadna używana nie ma mniej okrążeń niż {tire}.',
    de: 'Nein, keiner in Gebrauch hat weniger Runden als {tire}.',
    es: 'No, ninguno en uso tiene menos vueltas que {tire}.',
  },
} satisfies Record<string, Texts>

/** "Less grip" counts no laps. */
const anyWithLess = anyOf([
  '(another|other|any|one|an?) (\\w+ ){0,5}((less|fewer)( (laps|km|miles|wear|use|on|it|them))*|fresher( (one|tire|tyre|rear|front))?)$',
  '(einen?|ander\\w+|irgend\\w+) (\\w+ ){0,5}(weniger( (runden|km|kilometern?|drauf|runter|gefahren\\w*|hat))*|frischer\\w*( \\w*reifen)?)$',
  '(jak(as|is)|inn\\w+|drug\\w+) (\\w+ ){0,5}(mniej( (okrazen|kolek|km|kilometrow|przejechan\\w+|zjechan\\w+|zuzyt\\w+|nabite))*|mniejsz\\w+ (liczb|przebieg)\\w*( okrazen| kolek)?|swiezsz\\w+)$',
  '(otr[oa]|algun\\w*|una?) (\\w+ ){0,5}(menos( (vueltas|km|kilometros|uso|usad[oa]|gastad[oa]|encima))*|mas (nuev|fresc)[oa])$',
])
/** "A bit less" and "one millimetre or less" name no other tire. */
const ofAmount = anyOf([
  'bit|little|lot|touch|tad|degree|click|grip',
  'bisschen|tick|hauch|grad|klick|grip',
  'troche|odrobine|stopien|klik|przyczepnosci',
  'poco|pelin|punto|grados?|clic|agarre',
  '(or|oder|lub|albo|czy|o) (less|fewer|weniger|mniej|menos)',
  '(milli?met\\w*|milimet\\w*|mm|tread|profil\\w*|bieznik\\w*|dibujo)',
])
/** "Which one has fewer?" ranks them all. */
const whichOne = /(^|\b(and|und|a|i|y) )(which|what|welche\w*|ktor\w+|jak[ai]|que|q|cual)\b/
const ofOthers: Topic[] = ['pressure', 'time', 'fee', 'priced', 'spent', 'day', 'event', 'best']

export const asksFresher = ({ said }: Pick<Scope, 'said'>, text: string) =>
  anyWithLess.test(text) &&
  !ofAmount.test(text) &&
  !whichOne.test(text) &&
  !ofOthers.some((topic) => said.has(topic))

/** Those that can still be ridden on the wheel that is named, else on its own, the freshest first. */
export const fresherTires: FigureAnswering = (records, formatter, { related, said }) => {
  const { say } = formatter
  const own = tireOf(records, related.tire ?? '')
  const wheel = wheelIn(said) ?? own.orientation
  const fresher = records
    .tires()
    .filter(({ status, isArchived }) => status !== 'Retired' && !isArchived)
    .filter(
      ({ id, orientation, laps }) => id !== own.id && orientation === wheel && laps < own.laps,
    )
    .toSorted((one, other) => one.laps - other.laps)
  const others = fresher.map((one) => withUse(one, formatter)).join('; ')
  // a fresh slick is no rain tire
  const unlike = fresher.filter((one) => isRainTire(one) !== isRainTire(own))
  return {
    head: say(fresher.length ? texts.some : texts.none, { tire: tireName(own), others }),
    facts: [
      usageOf(own, formatter),
      ...unlike.map((one) => kindOfTire(one, formatter)),
      unlike.length > 0 && kindOfTire(own, formatter),
    ],
    isOfAll: true,
  }
}
