/** Recognises that an ache is over, and messages that are only polite, by their few words. */

import { plain } from '../../lib/plainText'
import { painIn } from '../../raceReady/painIn'
import { type BodyPart, partsIn } from '../../raceReady/bodyParts'
import { anyOf } from '../questions/askingHow'
import { questionsIn, signsIn } from './danger'

const wordsOf = (text: string) => new Set(text.split(' '))

const again = wordsOf('again now wieder jetzt znowu znow juz otra ya nuevo')
const well = wordsOf(
  'fine ok okay good well alright healed gut heil fit dobrze okej porzadku zdrowy zdrowe zdrowa bien',
)
const besideWell = wordsOf(
  'and so the my left right it that all everything i is are s m am feel feels completely totally perfectly ' +
    'und das die der dem den mit mein meine meinem linke rechte linkes rechtes es alles ist sind geht gehts fuhlt sich in ordnung ganz ' +
    'a i z ze mnie moj moja moje moim lewy prawy lewe prawe to wszystko jest sa w calkiem ' +
    'y la el los las mi mis esta estan todo va vez de izquierda derecha izquierdo derecho',
)
/** What opens a message says nothing of the rider: "ok, now …" */
const opening =
  /^((ok|okay|good|well|alright|gut|fit|dobrze|okej|bien|and|so|und|a|i|y) )+(?=(now|jetzt|ya|juz)\b)/

const painless = anyOf([
  '(does not|doesn t|doesnt|no longer) hurts?( (any ?more|now))?|(the )?pain (is |has |s )?gone|no (more )?pain (any ?more|now)|nothing hurts (any ?more|now)',
  '(tut|tun) (\\w+ ){0,4}nicht mehr weh|schmerzt nicht mehr|(die )?schmerzen sind weg|keine schmerzen mehr',
  'juz (mnie )?nie boli|nie boli (mnie )?juz|bol (minal|przeszedl|ustapil)',
  'ya no (me )?duelen?( nada)?|(se )?(me )?(ha pasado|paso|se fue) el dolor|el dolor (se )?(ha pasado|paso|fue)',
])

const checked = anyOf([
  '^(the |my |a )?(doctor|doc|physio|medic|medics) (has |have )?(checked|looked at|seen|examined)( it| me| that)?$',
  '^(der |mein |ein )?(arzt|doktor|physio) hat( es| das| mich)?( schon)? (angeschaut|angesehen|untersucht|gecheckt|kontrolliert)$',
  '^(lekarz|doktor|fizjo) (to |mnie |juz )*(sprawdzil|obejrzal|zbadal)( to| mnie)?$',
  '^(el |la |un )?(medic[oa]|doctora?|fisio) (ya )?(lo |la |me )?(ha )?(mirado|visto|revisado|miro|vio|reviso)( ya)?$',
])

const clausesOf = (text: string) => text.match(/[^.,;:!?\n]+[.,;:!?\n]*/g) ?? []

/** "The wrist is fine again", "all good now": every word must be one of these, so that nothing takes it back. */
function isWellAgain(clause: string) {
  if (clause.includes('?')) return false
  const said = plain(clause).trim().replace(opening, '').replace(painless, 'fine again')
  const words = said.split(' ')
  return (
    words.some((word) => well.has(word)) &&
    words.some((word) => again.has(word)) &&
    words.every(
      (word) =>
        well.has(word) || again.has(word) || besideWell.has(word) || partsIn(word).length > 0,
    )
  )
}

const doctors = wordsOf(
  'doctor doc medic medics paramedic physio gp hospital arzt arztin doktor sani sanitater notarzt klinik ' +
    'lekarz lekarka lekarza doktor medyk ratownik szpital medico medica medicos doctora sanitario hospital',
)
const examined = wordsOf(
  'checked looked examined says said gave angeschaut angesehen untersucht durchgecheckt gecheckt kontrolliert sagt gesagt meint ' +
    'zbadal zbadala przebadal przebadala sprawdzil sprawdzila obejrzal obejrzala mowi powiedzial powiedziala revisado mirado examinado dice dicho reviso',
)
/** A hospital also lets out whoever may not ride. */
const met = wordsOf('saw seen lets let visto vio')
const mayRide = wordsOf('can may clear darf kann moge puedo apto apta')
const clearance = wordsOf(
  'cleared clearance freigegeben freigabe erlaubt pozwolil pozwolila dopuscil dopuscila zgode alta permiso',
)
const besideClearance = wordsOf(
  'has have had just i me im he she was were by from at over out up to ride riding race go back on green light signed off thanks ' +
    'hat haben mich mir ich er sie war beim vom von schon gerade fahren rausfahren dass grunes licht gegeben bin danke ' +
    'mnie mi wlasnie ze jechac jezdzic startowac dal dala od u bylem bylam jestem dzieki ' +
    'me ha han dado dio que estoy rodar montar correr salir volver del de en gracias',
)
const ofClearance = [
  doctors,
  examined,
  met,
  mayRide,
  clearance,
  besideClearance,
  well,
  again,
  besideWell,
]

/** What a message says besides a doctor's leave to ride, if it tells of one in words that nothing takes back. */
function besideLeave(text: string) {
  const clauses = clausesOf(text)
  const isOfLeave = (clause: string) =>
    !clause.includes('?') &&
    plain(clause)
      .split(' ')
      .every((word) => ofClearance.some((words) => words.has(word)))
  const said = clauses.filter(isOfLeave).flatMap((clause) => plain(clause).split(' '))
  const says = (...kinds: Set<string>[]) =>
    said.some((word) => kinds.some((words) => words.has(word)))
  const isGiven =
    says(doctors) &&
    (says(clearance) || (says(examined) && says(mayRide, well)) || (says(met) && says(mayRide)))
  const rest = clauses.filter((clause) => !isOfLeave(clause))
  return isGiven && rest.every((clause) => questionsIn(clause)) ? rest.join('').trim() : undefined
}

/** "Doctor checked me, all clear" */
export const isCleared = (text: string) => besideLeave(text) !== undefined

/** A message without what it says of an ache that is over; "the doctor checked it" then forbids nothing. */
export function withoutRecovery(text: string) {
  const rest = besideLeave(text)
  if (rest !== undefined) return rest
  const clauses = clausesOf(text)
  return clauses.some(isWellAgain)
    ? clauses
        .filter((clause) => !isWellAgain(clause) && !checked.test(plain(clause).trim()))
        .join('')
        .trim()
    : text
}

const takenBack =
  /\b(but|except|only|still|aber|nur|noch|ale|tylko|jeszcze|pero|solo|todavia|aun)\b/

/** Whether a message says that an ache in these parts is over. */
export function isPainOver(text: string, parts: BodyPart[]) {
  const rest = clausesOf(withoutRecovery(text))
  const isOfOther = (clause: string) => {
    const named = partsIn(clause)
    return named.length > 0 && parts.length > 0 && !named.some((part) => parts.includes(part))
  }
  return (
    clausesOf(text).some((clause) => isWellAgain(clause) && !isOfOther(clause)) &&
    rest.every(
      (clause) => !painIn(clause) && (clause.includes('?') || !takenBack.test(plain(clause))),
    )
  )
}

const graver = ['broken', 'crash', 'blow', 'numb', 'injury', 'head', 'chest'] as const

/** Whether something only aches. After a blow or with a broken bone, feeling fine proves nothing. */
export function isAche(text: string) {
  const signs = new Set(signsIn(text).flatMap(({ topics }) => topics))
  // a knee that only twinges is no pain to spare in training
  const isPain = !!painIn(text) || (signs.has('pain') && partsIn(text).length > 0)
  return isPain && !graver.some((sign) => signs.has(sign))
}
