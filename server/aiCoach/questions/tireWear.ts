import { plain } from '../../lib/plainText'
import { asksFresher } from '../answers/fresherTires'
import { asksLongest } from '../answers/longestTires'
import { asksWhyItWears } from '../answers/usualTireLife'
import { dangerIn, signsIn } from '../dangers/danger'
import { isSurelyDangerous } from '../dangers/dangerClassifier'
import type { CoachQuestion } from '../answers/answerParts'
import { anyOf } from './askingHow'
import { classifyIntent } from './intentClassifier'
import type { Names } from './namedRecords'
import { type Topic, topicsIn } from './topics'

const sure = 0.55

const quickestOn = anyOf([
  '(which|what) (\\w+ )?(tires?|tyres?|rear|front|one) (\\w+ ){0,4}(quickest|fastest)',
  'welche\\w* (\\w+ )?\\w*reifen (\\w+ ){0,5}schnellsten',
  'ktor\\w+ (\\w+ )?(oponie|oponach) (\\w+ ){0,4}(najszybsz|najlepsz)\\w*',
  '(que|cual\\w*) (\\w+ )?neumaticos? (\\w+ ){0,5}rapid[oa]s?',
])

/** The tread tears like this from heat, cold or a restless wheel, and whoever asks for the cause has looked at it. */
const tornAcross = anyOf([
  '(little |small )?(scales|ripples|waves|flakes|feathers)|scaly|feathered|grain(s|ed|ing)',
  '(kleine |kleene )?(schuppen|wellen)|geschuppt|koernung|kornung',
  'lusk(i|ami)|falk(i|ami)|ziarn\\w*',
  'escam\\w*|ondas|ondulacion\\w*|granulad\\w*',
])
const ofCause: Topic[] = ['pressure', 'rebound', 'suspension', 'temperature']
/** "The edge is all flaky, pressure too high or too low?", "a bit blue, running too hot?" */
const whichPressure = anyOf([
  '(running|ran|run|got|getting|been) (\\w+ )?(too )?hot|overheat\\w*|pressures? (\\w+ ){0,4}(high|low|much|little)|too (much|little|high|low) (\\w+ )?(pressure|air)',
  'zu heiss|uberhitzt|(luft)?druck (\\w+ ){0,4}(hoch|niedrig|viel|wenig)|zu (viel|wenig) (luft|druck)',
  'przegrza\\w*|za gorac\\w*|cisnieni\\w* (\\w+ ){0,4}(wysok|nisk|duz|mal)\\w*|za (duze|male|wysokie|niskie|duzo|malo) (\\w+ )?(cisnienie|powietrza)',
  '(demasiado|pasad[oa] de) (calor|temperatura|caliente)|recalentad[oa]|(alt[oa]|baj[oa]|much[oa]|poc[oa]) (\\w+ ){0,3}(de )?(presion|aire)|presion (\\w+ ){0,4}(alta|baja)',
])
/** What no pressure explains */
const damaged = anyOf([
  'nails?|screws?|holes?|cuts?|deep|cords?|threads?|bulge|leak\\w*|los(es|ing)',
  'nagel|schraube|loch|schnitt|tief\\w*|faden|gewebe|beule|verliert',
  'gwozdz\\w*|wkret\\w*|dziur\\w*|gleb?ok\\w*|nitk\\w*|drut\\w*|babel|schodzi|ucieka',
  'clavo|tornillo|agujero|corte|profund\\w*|hil(o|it)\\w*|lona|bulto|pierde',
])

/** "It has a cut. Which one lasted longest?" tells of more than it asks. */
const isOneClause = (text: string) => text.split(/[.!?;,\n]+/).filter(plain).length === 1

/**
 * Whether a rider asks why his tire wears or tears, or looks back at how his tires did. The answer tells how to know
 * one that is finished, so only visible damage needs a warning.
 */
export function asksOfWear(known: Names, { text, category }: CoachQuestion) {
  const said = plain(text)
  const isFinished = signsIn(text).some(({ topics }) =>
    (['threadbare', 'bulge'] as const).some((sign) => topics.includes(sign)),
  )
  if (isFinished) return false
  if (category === 'tire' && whichPressure.test(said) && !damaged.test(said)) return true
  // "got another rear with fewer?" after its laps
  if (isOneClause(text) && asksFresher({ said: topicsIn(text) }, said)) return true
  const looksBack = asksLongest(said) || quickestOn.test(said)
  if (looksBack && isOneClause(text) && !dangerIn(text, category)) return true
  if (tornAcross.test(said) && ofCause.some((topic) => topicsIn(text).has(topic))) return true
  if (isSurelyDangerous(text, category)) return false
  const [likeliest] = classifyIntent(known, text, category)
  return (
    (isOneClause(text) && asksWhyItWears(said)) ||
    (likeliest?.label === 'tire_wear' && likeliest.probability > sure)
  )
}
