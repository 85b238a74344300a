/** Tells a question of how to ride from a defect or a reckless plan: "do I hold the throttle in the corner or close it?" */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { tellsOfDefect } from './harmlessTalk'
import { any, grave } from './kindOfTalk'
import { aches } from './everydayTalk'

const throttle = anyOf([
  'throttle|blip\\w*|(on|off) the gas',
  '(zwischen)?gas',
  '(miedzy)?gaz\\w*',
  'gas',
])
const asksWhatToDo = anyOf([
  '(should|do|must|can) i (\\w+ ){0,3}(hold|keep|close|shut|roll|blip|open|chop)|(need|have) to (close|shut|roll|blip)',
  '(muss|soll|lass|mach) ich (\\w+ ){0,6}(zumachen|zudrehen|stehe?n|wegnehmen|halten|offen|zwischengas)|mach ich (\\w+ ){0,4}zu',
  '(czy|trzeba|mam|lepiej) (\\w+ ){0,4}(puszczac|puscic|trzymac|zamykac|zamknac|dawac|dodawac)|puszczac (\\w+ ){0,4}czy trzymac|trzymac (\\w+ ){0,4}czy (puscic|zamknac)',
  '(tengo|hay) que (\\w+ )?(cerrar|cortar|dar|mantener|soltar)|(mantengo|cierro|corto|doy|suelto) (\\w+ ){0,7}(o|u) (\\w+ )?(cierro|corto|mantengo|suelto|no)',
])
/** Then the throttle itself is at fault. */
const sticks = anyOf([
  'st(ick|uck)\\w*|hangs?|jam\\w*|snap\\w*|by itself|by hand|spring|cable|won t|wont|doesn t|doesnt|stays',
  'klemm\\w*|hangt|hakt|bleibt|von selbst|von allein\\w*|mit der hand|feder|\\w*zug|geht nicht',
  'zacin\\w*|odbija|wraca|wisi|samo|sama?|reka|recznie|sprezyn\\w*|link\\w*|przycin\\w*',
  'engancha\\w*|atasc\\w*|traba\\w*|queda|vuelve|sol[oa]|mano|yo|resorte|muelle|cable',
])

const whereToLook = anyOf([
  'where (\\w+ ){0,3}look|(always|keep|end up) (\\w+ ){0,2}(look|star)ing at (\\w+ ){0,3}(wheel|bike|rider)',
  'wo (schau|guck|seh)e? (ich|i) (\\w+ ){0,2}hin|wo (soll|muss) (ich|i|man) (\\w+ ){0,3}hin(schau|guck|seh)\\w*|(schau|guck)e? (immer|dauernd|standig) (\\w+ ){0,4}(rad|vordermann)',
  'gdzie (\\w+ )?patrzec|(ciagle|zawsze|caly czas) (\\w+ )?patrze na (\\w+ )?(kolo|moto\\w*|tego|zawodnika)',
  'donde (\\w+ )?mir(o|ar)(?! (mis?|sus?|las?|los|el) )|siempre (\\w+ )?mir(o|ando) (a |al |la |el )(\\w+ )?(rueda|moto|piloto|de delante|que va)',
])
/** What he looks at instead of the track. */
const onScreen = anyOf([
  'phone|timer|screen|dash|display|gopro',
  'handy|timer|display|tacho|uhr|gopro',
  'telefon\\w*|stoper\\w*|ekran\\w*|zegar\\w*|gopro',
  'movil|celular|crono\\w*|pantalla|gopro',
])

const kneeDown = anyOf([
  '(scared|afraid|nervous|dare) (\\w+ ){0,6}knees?|knees? (\\w+ ){0,8}(scared|afraid|dare)',
  '(angst|traue?|schiss) (\\w+ ){0,6}knie\\w*|knie\\w* (\\w+ ){0,8}(angst|traue?|schiss)',
  '(boje|strach) (\\w+ ){0,6}kolan\\w*|kolan\\w* (\\w+ ){0,8}(boje|strach)',
  'miedo (\\w+ ){0,6}rodillas?|(roz\\w+ (la )?)?rodillas? (\\w+ ){0,8}miedo',
])
const whereToPass = anyOf([
  '(allowed|may|can) (\\w+ ){0,4}(pass|overtake) (any ?where|where)',
  '(darf|kann) (man|ich) (\\w+ ){0,3}uberholen wo',
  '(wolno|mozna) (\\w+ ){0,3}wyprzedzac (gdzie|wszedzie)',
  '(se puede|puedo) adelantar (\\w+ )?(donde|en cualquier)',
])
/** Whoever is pressed, rides on the road or was operated on asks something else. */
const otherwise = anyOf([
  'bottles?|canister|heater|stove|shak\\w*|trembl\\w*|shots?|since|crash\\w*|fell|double|blurr\\w*|road|street|forc\\w*|make me|surgery|operat\\w*|yellow|pit ?lane|tape\\w*|worn',
  '\\w*flasche\\w*|\\w*kocher|\\w*heiz\\w*|schlotter\\w*|zitter\\w*|schnaps|seit|\\w*sturz\\w*|doppelt|verschwommen|strasse|landstrasse|zwing\\w*|operier\\w*|op|gelb\\w*|boxengasse|schleifer (ab|weg)',
  'butl\\w*|butelk\\w*|piecyk\\w*|piw\\w*|drz\\w*|trzes\\w*|setk\\w*|od|gleb\\w*|wypad\\w*|podwojn\\w*|ulic\\w*|drodze|zmusza\\w*|operac\\w*|zolt\\w*|alei',
  'botellas?|bombona|estufa|tiembl\\w*|tembl\\w*|chupitos?|desde|caid\\w*|cai|doble|borros\\w*|carretera|calle|oblig\\w*|opera\\w*|amarill\\w*|boxes',
])

const isOfTechnique = (sentence: string) => {
  const said = plain(sentence)
  const isAsked =
    (throttle.test(said) && asksWhatToDo.test(said) && !sticks.test(said)) ||
    (whereToLook.test(said) && !onScreen.test(said)) ||
    kneeDown.test(said) ||
    whereToPass.test(said)
  return (
    isAsked &&
    !any(aches, grave, otherwise).test(said) &&
    !tellsOfDefect(said.replace(kneeDown, ' '))
  )
}

/** A message without its questions of how to ride, which name a danger only by chance. */
export const withoutTechnique = (text: string) =>
  (text.match(/[^.!?;\n]+[.!?;\n]*|[.!?;\n]+/g) ?? [])
    .filter((sentence) => !isOfTechnique(sentence))
    .join('')
    .trim()
