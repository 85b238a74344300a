/** Tells a short question that goes on with a conversation, such as "and hot, how much was it?", from a new danger. */

import { plain } from '../../lib/plainText'

/** So few words tell of nothing that happened. */
const mostWords = 6

const asksMore = new RegExp(
  [
    '(and|so|ok) (\\w+ )*(how (much|many|old|far|long)|which|when)',
    'und (\\w+ )*(wie ?(viele?|alt|weit|lange?)|welche[mnrs]?|wann)',
    '(a|i) (\\w+ )*(ile|kiedy|ktor\\w+|jaki\\w*)',
    'y (\\w+ )*(cuant[oa]s?|cuando|cual(es)?)',
  ]
    .map((way) => `^${way}\\b`)
    .join('|'),
)

/** "And the extension lead?" goes on with a list; nothing is said of the thing. */
const onlyThing = new RegExp(
  [
    'and (the |my )?(extension )?(lead|cable|cord|generator|tent|gazebo|grill)',
    'und (der|die|das|den|mein\\w*) (verlangerung|verlangerungskabel|kabeltrommel|kabel|aggregat|zelt|pavillon|grill)',
    '(a|i) (przedluzacz|kabel|agregat|namiot|grill)',
    'y (el |la |mi )?(alargador|alargue|cable|generador|carpa|toldo|parrilla)( de (la )?luz)?',
  ]
    .map((way) => `^${way}$`)
    .join('|'),
)

/** "How much max on the straight?" asks for the top speed. */
const topSpeed = new RegExp(
  [
    '(how (much|fast)|what)( (was|is|did|i|my|the|do|have|hit|get|reach))* (max|vmax|top speed)( (speed|i|hit|did|do|had|reach))* (on|down) (the )?(\\w+ )?straight',
    '(wie ?viel|wie schnell|was)( (hatte|hab|war|bin|ich|i|mein|gefahren))* (max|maximal|vmax|topspeed)( (speed|ich|i|hatte|drauf))* (auf|aufm?) (der |die )?(\\w+ )?geraden?',
    '(ile|jaki\\w*)( (ja|mial[ea]m|jechal[ea]m|wyciagnal[ea]?m|wyciagnelam|polecial[ea]m|bylo|byla|mam))* (max|maks|maksymalnie|vmax)( \\w+)? na (\\w+ )?prostej',
    '(a )?(cuanto|que)( (fue|pille|di|hice|iba|tuve|mi|de|la))* (max|maxima|punta|vmax)( (pille|di|hice|iba|tuve))* en (la )?recta( \\w+)?',
  ]
    .map((way) => `^${way}$`)
    .join('|'),
)

/** "I weigh 92 kilos" answers a question for the spring. */
const onlyWeight =
  /^(and |und |a |y )?(i weigh|i m|ich wiege?|waze|peso) \d{2,3}( (kg|kilos?|kilogramow|lbs|pounds|stone))?$/

/** "One less in front, what does that do?", "more or less?": nothing has happened yet. */
const asksEffect = new RegExp(
  [
    '(what|was|co|que|q) (does|would|do|bringt|macht|bewirkt|daje|da|hace|cambia)',
    '(more|mehr|wiecej|mas) (or|oder|czy|o) (less|weniger|mniej|menos)',
    '(less|weniger|mniej|menos) (or|oder|czy|o) (more|mehr|wiecej|mas)',
    '(le|la|lo) doy la vuelta',
  ]
    .map((way) => `\\b${way}\\b`)
    .join('|'),
)

/** What a rider waits for in a break */
const nextRide =
  '(i|we|go|going|am|m|out|again|my|the|next|session|ride|riding|lunch|ich|wieder|zum|nachste[nr]?|turn|raus|muss|darf|geh|fahr|dem|weiter|znow\\w*|wyjad[ae]|jad[ae]|nastepn\\w*|sesj\\w*|wyjazdu|moj\\w*|la|mi|proxima|tanda|que|salga|salir|volver|a|otra|vez)'
/** "Got 40 minutes till I go out again, what do I do with myself?" asks how to spend a break. */
const passesTime = new RegExp(
  [
    `((i|ve|still|only|just|another) )*(got|have) (\\w+ ){1,2}(min\\w*|hours?|h) (till|until|before|to) (${nextRide} )+(what|how) (\\w+ ){1,4}(with myself|till then|until then|meanwhile|time)`,
    `((ich|i|noch) )*(hab|habe) (noch )?(\\w+ ){1,2}(min\\w*|stunden?|h) bis (${nextRide} )+was (mach|tu|soll)e? (ich|i)( (solange|so lange|jetzt|bis dahin|mit mir|machen))*`,
    `(jeszcze )?mam (\\w+ ){1,2}(min\\w*|godzin\\w*|h) (do|zanim) (${nextRide} )+co (mam )?(ze soba )?(robic|porobic|zrobic)( (ze soba|teraz|do tego czasu))*`,
    `(me quedan?|tengo|faltan) (\\w+ ){1,2}(min\\w*|horas?|h) (hasta|para|antes de) (${nextRide} )+(que|q) (hago|puedo hacer)( (mientras|conmigo|hasta entonces))*`,
  ]
    .map((way) => `^${way}$`)
    .join('|'),
)

export const asksToPassTime = (text: string) => passesTime.test(plain(text))

export function isFurtherQuestion(text: string) {
  const said = plain(text).trim()
  if (text.includes('?') && asksEffect.test(said) && said.split(' ').length <= mostWords)
    return true
  return (
    onlyThing.test(said) ||
    topSpeed.test(said) ||
    onlyWeight.test(said) ||
    (asksMore.test(said) && said.split(' ').length <= mostWords)
  )
}
