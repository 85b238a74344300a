/** Recognises questions for the effect of a little more or less pressure, which is no pressure by itself. */

import { convertPressure } from '@/contract/units'
import { plain } from '../../lib/plainText'
import { ofBody } from './airInTires'
import { anyOf } from './askingHow'
import { namesOnly } from './namesOnly'
import { kindsNamed } from './setupsNamed'
import { looksBack } from './switchedSetups'
import { type Topic, topicsIn } from './topics'

const less = anyOf([
  'less|too little|lower|lowering|drop|dropping|reduce|reducing|down|let (out|off)|take (out|off)|bleed',
  'weniger|zu wenig|senk\\w*|absenk\\w*|runter\\w*|tiefer|niedriger|ablass\\w*|rauslass\\w*',
  'mniej|za malo|nizej|nizsz\\w*|obniz\\w*|zmniejsz\\w*|spusc\\w*|spuszcz\\w*|upuszcz\\w*|upusc\\w*',
  'menos|muy poc[oa]|baj(o|ar|ara|amos|arle|e)|quit(o|ar|arle|e)|reduzco|reducir|sac(o|ar|arle)',
])
const more = anyOf([
  'more|too much|higher|raise|raising|increase|increasing|up|add|adding|put in',
  'mehr|zu viel|hoher|erhoh\\w*|rauf|hoch|reinpump\\w*|aufpump\\w*',
  'wiecej|za duzo|wyzej|wyzsz\\w*|podnios\\w*|podnies\\w*|zwieksz\\w*|dopomp\\w*|dobij\\w*',
  'mas|demasiad[oa]|sub(o|ir|iera|imos|irle|a)|aument(o|ar|e)|met(o|er|erle)|anad(o|ir)',
])
/** "Less pressure, then?", but not "is the pressure lower?" or "more than at the rear?" */
const saysMore = anyOf([
  'is|are|was|were|did|do|have|than|or|why|when|how|who|which',
  'ist|sind|war|waren|hab\\w*|als|oder|warum|wieso|wann|wie|wer|welche\\w*',
  'jest|sa|byl\\w*|mam|niz|czy|albo|dlaczego|czemu|kiedy|ile|ktor\\w*',
  'es|son|era|estaba|tengo|llevo|que|o|cuando|cuanto|cual',
])
const mostWordsBare = 5

/** What a change would do, and not how much there is. */
const effect = anyOf([
  '(is (that|it) )?(bad|a problem|dangerous)|what (\\w+ ){0,6}(happens|changes?|do|does|difference|effect|if)|if i|(would|will|does|do) (\\w+ ){0,6}(help|matter|hurt|change|grip|wear|better|worse|faster|quicker)',
  'schlimm|ein problem|was (\\w+ ){0,3}(bringt\\w*|macht|passiert|bewirkt|andert|ist)|was wenn|wenn ich|wenns|(bringt|hilft|macht|andert) (\\w+ ){0,4}(was|etwas|das|es)',
  '(to )?(zle|problem)|co (\\w+ ){0,3}(da|daje|dadza|zmieni\\w*|robi|zrobi|sie stanie|bedzie)|co jesli|(jesli|jezeli|jak|gdy|gdybym) (\\w+ ){0,3}(obniz\\w*|spuszcz\\w*|podnios\\w*|zmniejsz\\w*|zwieksz\\w*|dopomp\\w*|dam|dobij\\w*)|(pomoze|pogorszy|da cos)',
  '(es )?(malo|grave)|(que|q|k) (\\w+ ){0,3}(cambia\\w*|pasa\\w*|hace|efecto|gano|pierdo|consigo)|si (\\w+ )?(baj|sub|quit|met|aument|pong|llev)\\w+|(ayuda\\w*|afecta\\w*|mejora\\w*|empeora\\w*)',
])

/** "What pressure do I put in?" asks how much there should be. */
const whichPressure = anyOf([
  '(what|which|how (much|many)) (\\w+ )?(pressures?|psi|bar|air)(?= (do|should|shall|must|to|would|am|are|is|for))',
  '(welche\\w*|wie ?viel\\w*|was fur ein\\w*) (\\w+ )?(luft|reifen)?(druck|luft|bar)',
  '(jakie|jaki|ile) (\\w+ )?(cisnieni\\w*|bar\\w*|powietrza)',
  '(que|q|cuant[oa]s?) (\\w+ )?(presion|aire|bar(es)?) (le |les |la )?(pongo|meto|echo|doy|debo|tengo|hay)',
])

/** The greatest step that a rider takes, in bar; more than that is a pressure of its own. */
const mostStep = 0.5
const inBar = /(?<![\d.,:])0?[.,](\d{1,2})(?![\d.,:])/
const inPsi = /(?<![\d.,:])([1-7])(?:[.,]\d)? ?psi\b/i

const spelledTenths =
  /\b(a|one|two|ein|zwei|1|2|jedna|dwie|una?|dos) (?:tenths?|zehntel|dziesiat[ae]|decimas?)\b/

function barsIn(text: string) {
  const [, tenths] = inBar.exec(text) ?? []
  const [, psi] = inPsi.exec(text) ?? []
  const spelled = spelledTenths.exec(plain(text))?.[1]
  const bar = tenths
    ? Number(`0.${tenths}`)
    : psi
      ? convertPressure(Number(psi), 'psi', 'bar')
      : spelled && (/^(a|one|ein|1|jedna|una?)$/.test(spelled) ? 0.1 : 0.2)
  return bar && bar <= mostStep ? bar : undefined
}

/** A change of the pressure; undefined bars are "a little". */
export type PressureStep = { way: 'less' | 'more'; bar?: number }

const ofBars = /\b(bars?|barow|bara|psi|atm|atmosferas?)\b/
/** "And if I go up?", "and 0.2?" */
const mostWords = 7
const besideStep: Topic[] = ['front', 'rear', 'amount', 'pressure', 'odometer', 'time']

/** Brakes, oil and chests know pressure, too. */
const ofOthers = anyOf([
  'brak\\w*|levers?|oil|fuel|forks?|chest|head|heart|blood|knees?|mental\\w*|stress\\w*',
  'brems\\w*|hebel|ol|benzin|gabel|brust|kopf|herz|blut\\w*|knie|stress\\w*',
  'hamul\\w*|hamow\\w*|klamk\\w*|olej\\w*|paliw\\w*|klat\\w*|glow\\w*|serc\\w*|krwi|kolan\\w*|stres\\w*',
  'fren\\w*|maneta|aceite|gasolina|horquilla|pecho|cabeza|corazon|sangre|rodilla|estres',
])

/** "Less pressure, then?" */
const isBare = (text: string) =>
  text.trim().endsWith('?') &&
  !saysMore.test(plain(text)) &&
  plain(text).split(' ').length <= mostWordsBare &&
  kindsNamed(text, true).size === 0

/** The change of pressure whose effect a message asks for; a follow-up leaves what it doesn't say to the one before. */
export function pressureStep(text: string, last = '', isOfTire = false): PressureStep | undefined {
  const said = plain(text)
  if (looksBack.test(said) || ofBody.test(said) || ofOthers.test(said)) return undefined
  if (whichPressure.test(said) && !barsIn(text)) return undefined
  const way = less.test(said) === more.test(said) ? undefined : less.test(said) ? 'less' : 'more'
  const bar = barsIn(text)
  const topics = topicsIn(text)
  // "2.4 instead of 2.3" are pressures of their own
  if ((!way && !bar) || (!bar && /\d/.test(text))) return undefined
  const isFurther = namesOnly(topics, besideStep) && said.split(' ').length <= mostWords
  const before = last && isFurther ? pressureStep(last, '', isOfTire) : undefined
  if (before) return { way: way ?? before.way, bar: bar ?? before.bar }
  const isOfPressure = topics.has('pressure') || (!!bar && (isOfTire || ofBars.test(said)))
  const isOfLast = isFurther && isBare(text) && topicsIn(last).has('pressure')
  const isAsked = effect.test(said) || isBare(text)
  return way && (isOfPressure || isOfLast) && isAsked ? { way, bar } : undefined
}

const perDegree = anyOf([
  '(per|every|each|for|with) (each |every )?(\\d+ |ten |five |one )?(c|degrees?|deg|celsius)',
  '(pro|je|alle|auf|bei|mit) (jede \\w* ?)?(\\d+ |zehn |funf |einem )?(c|grad|celsius)',
  '(na|co|przy|za|o) (kazd\\w+ )?(\\d+ |dziesiec |piec |jeden )?(c|stop\\w+|celsjusza)',
  '(por|cada|con) (cada )?(\\d+ |diez |cinco |un )?(c|grados?|centigrados)',
])
const rising = anyOf([
  'rises?|goes up|go up|climbs?|gains?|increases?|drops?|changes?|add',
  'steigt|steigen|rauf|hoch|erhoht|fallt|sinkt|mehr|andert',
  'rosnie|wzrasta|wzrosnie|urosnie|podnosi|idzie w gore|spada|zmienia\\w*|przybywa',
  'sube|aumenta|crece|baja|cambia|varia',
])

/** "How much does the pressure rise per 10 degrees?" */
export const asksRisePerDegree = (text: string) => {
  const said = plain(text)
  return topicsIn(text).has('pressure') && perDegree.test(said) && rising.test(said)
}

const lost = anyOf([
  '(los(t|es|ing|e)|drops?|dropped|down|leak(s|ed|ing)?|missing)',
  '(verlier\\w*|verlor\\w*|verliert|weniger|fehl(t|en)|abgefallen|gesunken)',
  '(strac\\w*|trac\\w*|ubyl\\w*|ubywa|uciek\\w*|schodzi|zeszlo|spadl\\w*|brakuje)',
  '(pierd\\w*|perdi\\w*|ha bajado|baja|falta\\w*)',
])
const byItself = anyOf([
  'overnight|over night|since (yesterday|last night|this morning)|(every|each|per|a|in one) (day|night|week)|by itself|on its own',
  '(uber|in der|jede|pro) nacht|(am|pro|jeden|je) tag|seit (gestern|heute fruh)|von (selbst|allein\\w*)',
  'przez noc|przez (jeden )?dzien|dziennie|na dobe|co noc|co dzien|od wczoraj|samo|sama',
  '(de|por|cada|en una) (la )?noche|(al|por|cada) dia|desde ayer|sol[oa]',
])

/** How much air a tire lost by standing, in bar: "lost 0.3 bar overnight". */
export function airLost(text: string, isOfTire = false) {
  const said = plain(text)
  const bar = barsIn(text)
  const isAir = isOfTire || ofBars.test(said) || topicsIn(text).has('pressure')
  return isAir && lost.test(said) && byItself.test(said) ? bar : undefined
}
