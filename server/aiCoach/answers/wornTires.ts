/** How many tires the rider wore out: "how many rears have I killed this season?" */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import type { Scope } from '../questions/scope'
import { beside, type Topic } from '../questions/topics'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { wheelIn } from './ownedTires'
import { usageOf } from './tireAnswers'
import { tiresOfTime } from './tiresOfTime'

const noDay: Texts = {
  en: 'When you retired a tire is not recorded.',
  pl: 'Nie zapisano, kiedy opona została odstawiona.',
  de: 'Wann du einen Reifen ausgemustert hast, ist nicht eingetragen.',
  es: 'No está anotado cuándo retiraste un neumático.',
}

const wornOut = anyOf([
  '(have|ve|did) i (\\w+ )?(killed?|w[eo]a?rn? out|worn|burn(t|ed)?( through| up| out)?|chew(ed)?( through| up)?|trash(ed)?|shred(ded)?|destroy(ed)?|scrap(ped)?|bin(ned)?|chuck(ed)?|munch(ed)?|fried|cooked|ruin(ed)?|finish(ed)?( off)?|eaten)',
  '(runter|nieder|tot|kaputt|ab|zam)ge?(fahr|ritt|rubbel|hobel|radier)\\w*|verheizt|verbraucht|verschlissen|verblasen|zerstort|vernichtet|geschrottet|gekillt|entsorgt|weggeschmissen|weggeworfen|aufgebraucht|hingerichtet',
  '(zajech|zajezdzi|zuzy|zjezdzi|zdar|star|spali|wykonczy|zniszczy|zarzna|wyrzuci|skasowa|zmieli|zamordowa|dojecha|dobi)[a-z]{0,2}l[ea]m',
  '(he|llevo) (\\w+ )?(fundid|gastad|quemad|reventad|destrozad|acabad|matad|tirad|jubilad|consumid|pulid|fulminad|comid|desgastad|liquidad)o|(fundi|gaste|queme|revente|destroce|consumi|liquide)',
])
const countsThem = /\b(how many|wie ?viele|wia ?(vui|vu|vei)|wievui|ile|cuant[oa]s)\b/
/** A Spanish "gastado" is worn as well as spent. */
const besideTires: Topic[] = beside(
  'tire tires frontTire rearTire rainTire rainKind slick sets own spent use rode ride replace done retired',
)

/** "How many rears have I killed?", but not "how many laps did it take?" */
export const asksWornOut = ({ said }: Pick<Scope, 'said'>, text: string) =>
  countsThem.test(text) && wornOut.test(text) && namesOnly(said, besideTires)

/** Those that are marked as retired, and beside them what was ridden in the time that the question names. */
export const wornTires: FigureAnswering = async (records, formatter, scope) => {
  const { say, list } = formatter
  if (!records.sees('tires')) return { head: say(garageTexts.closed) }
  const wheel = wheelIn(scope.said)
  const retired = records
    .tires()
    .filter(({ status, orientation }) => status === 'Retired' && (!wheel || orientation === wheel))
  const ofWheel = wheel && say(wheel === 'Front' ? garageTexts.front : garageTexts.rear)
  const kind = [say(garageTexts.retired), ofWheel].filter(Boolean).join(', ')
  const wheels = list(retired.map(({ uniqueID }) => uniqueID))
  const known = { kind, count: retired.length, wheels }
  const ridden = scope.past ? await tiresOfTime(records, formatter, scope) : undefined
  // no record tells which tires were retired together
  if (ridden && scope.said.has('sets')) return ridden
  return {
    head: [
      say(retired.length ? garageTexts.tiresOf : garageTexts.noneOf, known),
      retired.length > 0 && !!ridden && say(noDay),
    ]
      .filter(Boolean)
      .join(' '),
    facts: [ridden?.head, ...retired.map((tire) => usageOf(tire, formatter))],
    isOfAll: true,
  }
}
