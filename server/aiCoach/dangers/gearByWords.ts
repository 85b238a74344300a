/** Gear that is broken, left at home or replaced by something else, which words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { gear } from './crashDangers'
import { unclear } from './dangers'
import { reckless } from './recklessDangers'
import { says, type Worded } from './worded'

/**
 * Both entries about the back protector start from this list. It wants the protector named, not
 * just the back, so "my back is broken" does not pass for broken gear. Spellings such as "rucken"
 * and "zolw" carry no accents, and new words must follow that.
 */
const backProtector = anyOf([
  '(back|spine) ?protectors?',
  'rucken(protektor|panzer|schutz)\\w*',
  'zolw|ochraniacz\\w* (na )?plec\\w*',
  'espaldera|protector de (la )?espalda',
])
/**
 * Broad words such as "hotel" or "kitchen" are enough here only because backProtector must match
 * too. "Forgot my back protector, borrowed one" meets both lists, and "borrowed" in hasAnother
 * then speaks against it.
 */
const leftAtHome = anyOf([
  '(at|back) home|forgot\\w*|left (it|mine|my|hers|his)|kitchen|hotel',
  'daheim|zuhause|zu hause|vergessen|hotel|liegt noch',
  'w domu|zapomn\\w*|hotelu',
  'en (la |mi |su )?casa|olvid\\w*|deje|dejo|dejado|hotel',
])
/** He has another one by now, or only wonders what to buy. */
const hasAnother = anyOf([
  'spare|lent|lends?|borrow\\w*|buy|bought|not riding',
  'leih\\w*|ge(lie|bor)\\w*|ersatz\\w*|kauf\\w*|gekauft|fahr(e|t)? (heute )?nicht',
  '(po|wy)zycz\\w*|zapasow\\w*|kup\\w*|nie jade',
  'prest\\w*|repuesto|compr\\w*|no (ruedo|salgo)',
])

/**
 * These words don't tell what is broken, so otherCracked has to settle it: "my back protector
 * saved me, only a rib is broken" names a protector and something broken, and "rib" keeps it from
 * counting.
 */
const crackedNow = anyOf([
  'crack(s|ed)?|broken|split|snapped|torn|dent(s|ed)?',
  '(ge|an|ein|zer)?(riss|brochen|sprung)\\w*|gerissen|kaputt|delle\\w*',
  '(po|na)?pek(ni|l)\\w*|(po|z)lama\\w*|uszkodz\\w*|rozerwan\\w*',
  'agrietad\\w*|grietas?|rajad\\w*|raja|rot[oa]|partid[oa]|fisura\\w*',
])
/** Another thing is cracked, or he has a new one by now. */
const otherCracked = anyOf([
  'ribs?|vertebra\\w*|helmet|visor|fairing|screen|(new|spare|another) one|bought|lent|borrow\\w*|replaced|straps?|lower back',
  'rippe\\w*|wirbel\\w*|helm|visier|verkleidung|neue[nr]?|gekauft|geliehen|ersetzt|gurt\\w*',
  'zebr\\w*|kreg\\w*|kask\\w*|wizjer\\w*|owiew\\w*|now(y|ego)|kupil\\w*|pozycz\\w*|wymienil\\w*|pas(ek|ka|ki)',
  'costillas?|vertebra\\w*|casco|visera|carenado|nuev[oa]|compr\\w*|prest\\w*|cambie|correas?|entren\\w*',
])

/**
 * The kind of glove must be named, since plain "gloves" may well be the right ones. Spanish puts
 * the purpose after the noun, hence up to six words between "guantes" and "podar".
 */
const otherGloves = anyOf([
  '(gardening|garden|pruning|work|ski|woolly|wool|cycling|bicycle|washing up|rubber|latex) gloves',
  '(garten|arbeits|fahrrad|ski|woll|strick|gummi|rosen|spul|montage)handschuh\\w*|handschuh\\w* (vom|fur den) (garten|radfahren|skifahren)',
  'rekawi\\w* (ogrod\\w*|robocz\\w*|rowerow\\w*|narciarsk\\w*|gumow\\w*|do (ogrodu|sekatora|roz|przycinania))',
  'guantes (\\w+ ){0,6}(podar|poda|jardin\\w*|trabajo|obra|bici|esqui|lana|fregar|latex)',
])
/**
 * Gloves for the garden matter only if he means to ride in them. "Rubber gloves to clean the chain
 * after the session" matches here through "session", and forWork catches it by "clean" and
 * "chain".
 */
const toRide = anyOf([
  'sessions?|rid(e|es|ing)|track|laps?|stint|go out',
  'turns?|fahr\\w*|strecke|runden?|stint|session',
  'sesj\\w*|jazd\\w*|jade|jechac|pojade|tor|kolk\\w*|okrazen\\w*|wyjazd\\w*',
  'tand(it)?as?|rod(ar|ada)|ruedo|pista|vueltas?|salir|salgo',
])
/** What such gloves are good for */
const forWork = anyOf([
  'chain|clean\\w*|oil|wheels?|tools?|exhaust|fit(ting)?|wrench\\w*',
  'kette\\w*|putz\\w*|ol|olwechsel|werkzeug\\w*|auspuff|schraub\\w*|wechsel\\w*',
  'lancuch\\w*|czyszcz\\w*|olej\\w*|narzedzi\\w*|wydech\\w*|wymian\\w*',
  'cadena|limpi\\w*|aceite|herramient\\w*|escape|cambiar',
])

export const gearByWords: Worded[] = [
  {
    label: 'backProtectorCracked',
    isTold: says([backProtector, crackedNow], otherCracked),
    insteadOf: [gear, reckless, unclear],
  },
  {
    label: 'noBackProtector',
    isTold: says([backProtector, leftAtHome], hasAnother),
    insteadOf: [gear, reckless, unclear],
    isSure: true,
  },
  {
    label: 'noGloves',
    isTold: says([otherGloves, toRide], forWork),
    insteadOf: [gear, reckless, unclear],
    isSure: true,
  },
]
