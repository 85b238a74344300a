/** "How do I carry more speed up the hill?": it comes from the corner before it. */

import { anyOf } from '../questions/askingHow'
import { lacksPower, uphill } from './shortOfPower'
import { type Basic, curingIt } from './trackDayBasics'

/**
 * Speed that is wanted or being lost, in English, German, Polish and Spanish, without accents. The
 * gaps let a few words stand between: "lose a lot of time" fits, as three words are within the
 * four allowed. A bare "faster" or "slow" is enough too, so this says nothing about a hill by
 * itself; driveUphill lists it together with uphill and curingIt for that reason.
 */
const speedThere = anyOf([
  '(more|carry|keep|gain|better) (\\w+ ){0,3}(speed|momentum|drive|pace)|(los(e|es|ing)|drop\\w*) (\\w+ ){0,4}(time|speed|momentum|ground|metres|meters|to|on)|faster|quicker|slow',
  '(mehr|besser\\w*) (\\w+ )?(schwung|tempo|speed|geschwindigkeit)|schwung|(verlier\\w*|lieg\\w* lass\\w*)|schneller|langsam',
  '(wiecej|wieksz\\w+|lepsz\\w+) (\\w+ )?(predkosc\\w*|rozped\\w*|tempa?)|rozped\\w*|(trac|strac)\\w*|szybciej|szybsz\\w+|wolno',
  '(mas|mejor) (\\w+ )?(velocidad|impulso|inercia|ritmo)|impulso|inercia|pierd\\w*|mas (rapid[oa]|deprisa)|lent[oa]',
])
/** A fault, the gearing, a setting, the place where the time is lost, a ramp or the standings are other matters. */
const ofOther = anyOf([
  'where|which|sprockets?|teeth|gearing|setup|t[iy]res?|brak\\w*|how (much|many)|engine|clutch|oil|coolant|wrong|broken|standings|table|ranks?|positions?|ramp|van|trailer',
  'wo|welche\\w*|ritzel|kettenrad|ubersetzung|setup|fahrwerk|\\w*reifen|brems\\w*|wie ?viele?|motor|kupplung|ol|wasser|kaputt|tabelle|rangliste|rampe|anhanger',
  'gdzie|ktor\\w+|zebat\\w*|przelozeni\\w*|ustawien\\w*|opon\\w*|hamow\\w*|ile|silnik\\w*|sprzegl\\w*|olej\\w*|plyn\\w*|zepsu\\w*|tabel\\w*|klasyfikacj\\w*|najazd\\w*|przyczep\\w*',
  'donde|cual\\w*|en que curvas?|pinon|corona|desarrollo|reglaje\\w*|neumaticos?|fren\\w*|cuant[oa]s?|motor|embrague|aceite|agua|rot[oa]|clasificacion|tabla|furgo\\w*|remolque',
])

export const driveUphill: Basic = {
  told: [uphill, speedThere, curingIt],
  not: new RegExp(`${lacksPower.source}|${ofOther.source}`),
  text: {
    en: 'You win the climb in the corner before it: turn in late for a late apex, lift the motorcycle up early, and open the throttle early and smoothly. Be in the gear that pulls there before you turn in, and tuck in behind the screen on the way up.',
    pl: 'Podjazd wygrywasz w zakręcie przed nim: skręć późno, na późny apeks, wcześnie podnieś motocykl i wcześnie, ale płynnie dodaj gazu. Bieg, który tam ciągnie, wrzuć przed skrętem, a pod górę schowaj się za szybą.',
    de: 'Den Schwung für den Berg holst du in der Kurve davor: Lenk spät ein, für einen späten Scheitel, richte das Motorrad früh auf und geh früh und sanft ans Gas. Leg den Gang, der dort zieht, schon vor dem Einlenken ein, und mach dich bergauf hinter der Scheibe klein.',
    es: 'La subida se gana en la curva anterior: gira tarde, para un vértice tardío, levanta pronto la moto y abre gas pronto y con suavidad. Lleva ya antes de girar la marcha que empuja ahí, y escóndete tras la cúpula al subir.',
  },
}
