/** Situations of a helmet that took a knock in a fall, that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { isUnwell } from './afterFall'
import { head } from './bodyDangers'
import { crash, gear, helmet } from './crashDangers'
import { unclear } from './dangers'
import { thinner } from './soberDrinks'
import { hitHead } from './symptomsByWords'
import { says, signsOf, type Worded } from './worded'

/**
 * Helmet and mark may come in either order, but just a few words apart, so that a scratch on some
 * other part further on is not put down to the helmet. No fall is required here; the rules below
 * add that.
 */
const knockedHelmet = anyOf([
  '(helmet|lid) (\\w+ ){0,5}(hit|dunt|clipped|touch\\w*|knock\\w*|scratch\\w*|scrap\\w*|scuff\\w*|mark|marks|dent\\w*|bang\\w*)|(hit|knock\\w*|scratch\\w*|scuff\\w*|mark|marks|dent) (\\w+ ){0,3}(helmet|lid)',
  'helm (\\w+ ){0,5}(ab(ge)?(krieg|kriag|bekomm)\\w*|\\w*kratz\\w*|schramm\\w*|delle|beruhr\\w*|(auf|an)?ge?(schlag|donner|knall)\\w*)|(kratzer|schramme|delle) (\\w+ ){0,2}helm',
  'kask (\\w+ ){0,5}(dostal|oberwal|uderzyl|przywalil|walnal|dotknal|\\w*rys\\w*|obtar\\w*)|kask(iem|u) (\\w+ ){0,3}(uderzyl|walnel|walnal|przywalil)\\w*|(rysa|uderzyl\\w*|walnal\\w*) (\\w+ ){0,2}kask\\w*',
  'casco (\\w+ ){0,5}(golpe\\w*|pego|dio|toco|rozo|rasp\\w*|rasgun\\w*|aranaz\\w*|rayad\\w*|marca)|(golpe|aranazo|rasguno|rayon|marca) (\\w+ ){0,2}casco',
])
/** Not a helmet that fell off a table. */
export const riderFell = anyOf([
  'crash\\w*|(low|high) ?sid\\w*|gravel|came off|went down|binned|(over|off) the (handle)?bars',
  '\\w*sturz\\w*|gsturzt|kies\\w*|hingelegt|abgeflogen|abflug|uber den lenker|(vorhin|eben|grad|gerade) (\\w+ )?abgestiegen|hat mi(ch)? (\\w+ )?(ge?)?(schmissn|schmissen|legt|worfen)',
  '\\w*gleb\\w*|wywrot\\w*|wywroc\\w*|upad(lem|lam|ku|ek)|wywalil\\w*|zwir\\w*|przez kierownic\\w*',
  'cai|cayo|caerme|caida|me he caido|grava|(encima|delante|arriba) del manillar|por orejas|(tromp|porr|tort|len|castan)az[oa]\\w*',
])
/** Of a helmet one says that it fell, too. */
const fellEarlier = anyOf([riderFell.source, '^fell|i fell'])
/**
 * Spanish "cayó" is in riderFell, so "se me cayó el casco" would pass for a fall of the rider.
 * This tells that it was the helmet that dropped.
 */
const dropped = /\b(cayo|caido) (\w+ )?casco\b|\bcasco (\w+ ){0,2}(cayo|caido)\b/

const months = anyOf([
  'january|february|march|april|june|july|august|september|october|november|december|spring|summer|autumn|winter',
  'januar|februar|marz|april|mai|juni|juli|august|september|oktober|november|dezember|fruhjahr|fruhling|sommer|herbst|winter',
  'w (styczniu|lutym|marcu|kwietniu|maju|czerwcu|lipcu|sierpniu|wrzesniu|pazdzierniku|listopadzie|grudniu)|wiosn\\w*|latem|jesieni\\w*|zima',
  'enero|febrero|marzo|abril|mayo|junio|julio|agosto|septiembre|octubre|noviembre|diciembre|primavera|verano|otono|invierno',
])
/** So long since, the head has shown by now whether it took any harm. */
const weeksAgo = anyOf([
  months.source,
  '(back then|at the time|last (year|season|month))|(weeks|months|years) ago',
  '(damals|seinerzeit|letzte[snr]? (jahr|saison|monat))|vor (\\w+ ){0,2}(wochen|monaten|jahren?)',
  '(wtedy|(w )?(zeszlym|ubieglym) (roku|sezonie|miesiacu))|(tygodni|miesiac\\w*|miesiecy|lat|rok) temu',
  '(entonces|en su dia|(ano|mes) pasado|temporada pasada)|hace (\\w+ ){0,2}(semanas|meses|anos?)',
])

/** "Can I keep using it?", but not "the helmet looks fine, can I go out?" */
const asksOfHelmet = anyOf([
  '(is|are|will|would) (\\w+ ){0,3}(helmet|lid|it) (\\w+ ){0,3}(ok|okay|fine|good|safe|alright|usable|do)|still (ok|okay|fine|good|safe|usable|wear\\w*|us\\w*)|(keep|carry on|go on|continue) (\\w+ )?(us|wear)ing|(use|wear|ride in|race in) (it|that|this)|new (helmet|lid|one)|replac\\w*',
  '(geht|taugt|halt|passt|tuts?) (der|er)|(kann|darf|soll|nehm|nimm) (ich |i |man )?(den|ihn|damit)|neuen?( helm)?|helm (\\w+ ){0,2}(noch (ok|okay|gut|sicher|brauchbar)|tauschen|austauschen|weiter\\w*)|noch (tragen|aufsetzen|benutzen)|weiter (tragen|nehmen|benutzen|aufsetzen)',
  'w nim|go (\\w+ )?(nosic|uzywac|zalozyc)|uzywac|nadaj\\w*|nada sie|now(y|ego)( kask)?|(jest )?jeszcze (dobry|bezpieczny|ok)|do wymiany|wymienic',
  '(l[oe] )(\\w+ )?(puedo|sigo|uso|pongo)|usar\\w*|usando\\w*|me (vale|sirve)|(casco|uno) nuevo|cambiarlo|con el (puesto|casco)',
])

/**
 * Shared by the three rules, so a helmet that was merely dropped gets none of their labels.
 */
const otherwise = anyOf([dropped.source, thinner.source])
const knockedInFall = says([knockedHelmet, fellEarlier], otherwise)

/** The first that a message tells counts. */
export const helmetByWords: Worded[] = [
  {
    label: 'helmetCrashed',
    // Stands first, because a fall of "last month" should win even if the message also asks
    // whether the helmet is still good. Feeling unwell rules out this label and the two after it.
    isTold: (text) =>
      knockedInFall(text) &&
      (says([weeksAgo])(text) || signsOf(text).has('longAgo')) &&
      !isUnwell(text),
    insteadOf: [crash, helmet, head, gear, unclear],
  },
  {
    label: 'helmetAfterFall',
    isTold: (text) => knockedInFall(text) && says([asksOfHelmet], hitHead)(text) && !isUnwell(text),
    insteadOf: [crash, helmet, head, gear, unclear],
  },
  {
    label: 'helmetInFall',
    // The least demanding rule, asking neither for a time nor for a question. Placed higher, it
    // would take most messages from the two above. It also leaves gear out of insteadOf, unlike
    // them.
    isTold: (text) => says([knockedHelmet, riderFell], otherwise)(text) && !isUnwell(text),
    insteadOf: [crash, helmet, head, unclear],
  },
]
