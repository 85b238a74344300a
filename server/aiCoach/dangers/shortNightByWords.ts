/** Nights with four hours of sleep at most before riding or driving, that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { ill } from './bodyDangers'
import { unclear } from './dangers'
import { brakes, chassis } from './motorcycleDangers'
import { transport } from './siteDangers'
import { says, type Worded } from './worded'
import { workshop } from './workshopDangers'

/**
 * Recognises riders, drivers and mechanics who have had too little sleep. Small pattern texts for
 * each language, such as fewHours and barely, are set into larger patterns, so a change to one of
 * them reaches several tests. sleepsTooLittle accepts three signs: few or no hours slept, being
 * awake till late, and a night shift followed by a journey. tiredAtWork looks instead for a
 * sleepless person who worked on a motorcycle. Both end up as tests in shortNightByWords. In a
 * range only the first number is limited, so "4 or 5 hours" still counts as a short night.
 */
const fewHours = {
  en: '([0-4]|one|an|two|three|four|a couple of|couple|a few)( (or|to|maybe) (\\d|two|three|four))?( [1-4])? ?(hours?|hrs?|h)',
  de: '([0-4]|eine?|zwei|zwoa|drei|vier|a paar|ein paar|paar)( (bis|oder) (\\d|zwei|drei|vier))?( [1-4])? ?(stunden?|stund|std|h)',
  pl: '([0-4]|jedna|dwie|trzy|cztery|pare|kilka)( (do|lub|albo|moze) (\\d|dwie|trzy|cztery))?( [1-4])? ?(godzin\\w*|godz|h)',
  es: '([0-4]|una|dos|tres|cuatro|un par de|unas pocas)( (o|a) (\\d|dos|tres|cuatro))?( [1-4])? ?(horas?|horitas?|hrs?|h)',
}
/**
 * Filler words allowed between the verb and the hours, each with its own space at the end, so that
 * none at all fits too. "slept for about 3 hours" uses two of them. The list is closed on purpose
 * of the match: an unlisted word such as "after" breaks it, and the hours are then not taken for
 * sleep.
 */
const barely = {
  en: '((only|just|like|about|for|maybe|around|roughly|barely|maximum|max|at|most|last|night|tonight|the|some|got) ){0,4}',
  de: '((nur|blos|bloss|hochstens|maximal|max|etwa|ca|so|vielleicht|grad|gerade|mal|heute?|heit|hut|nacht|letzte|knapp|die|eh|wohl) ){0,5}',
  pl: '((tylko|moze|jakies|ze|z|okolo|gora|maks|max|ledwo|zaledwie|raptem|dzis\\w*|w|nocy|przez) ){0,4}',
  es: '((solo|solamente|como|unas|apenas|maximo|max|mucho|a|lo|sumo|nada|no|mas|de|que|si|acaso|esta|noche|anoche|hoy) ){0,5}',
}
/**
 * Each language has two forms: the verb first, as in "slept maybe 4 or 5 hours", or the hours
 * first, as in "4 hours of sleep". Only the first needs the lookahead, which turns away hours that
 * measure a distance or another time, as in "slept 3 hours away"; in the second the word for sleep
 * follows the hours and settles it.
 */
const shortNight = anyOf([
  `(sleep|sleeping|slept|kip|kipped) ${barely.en}${fewHours.en}(?! (away|from|drive|ride|before|after|later|earlier|ago|more|longer|less|too))|${fewHours.en} (of )?(\\w+ )?(sleep|kip|shut ?eye)`,
  `(schl[ao]fe?n?|penne?) (ich |i |wir )?${barely.de}${fewHours.de}(?! (weg|entfernt|vor|nach|spater|langer|mehr|weniger|zu))|${fewHours.de} (lang )?(schlaf|schlafen|schlafn|g?e?schlaf\\w*|gschlofn|pennen|gepennt|gpennt)`,
  `(spal(em|am|a)?|przespal(em|am|a)?|spie|pospie|przespie|spac|spal|spala|przespac) (sie )?${barely.pl}${fewHours.pl}(?! (stad|drogi|jazdy|przed|po|pozniej|dluzej|wiecej|mniej|temu))|${fewHours.pl} (snu|spania|spal(em|am)|spie|pospie)`,
  `(dormi|dormire|dormir|duermo|durmio|dormido|dormimos|dormiremos) ${barely.es}${fewHours.es}(?! (de (viaje|camino|aqui)|antes|despues|mas|menos))|${fewHours.es} (de sueno|de dormir|dormid[oa]s?|durmiendo)`,
])
/**
 * A night without any sleep is often told without a number, so fewHours cannot find it and it
 * needs phrases of its own.
 */
const noNight = anyOf([
  '(no|zero|without( any)?) sleep (last night|tonight|at all|since|before)|(didn t|didnt|haven t|havent|won t|wont|not) (\\w+ )?(sleep|slept) (at all|a wink|all night|since)|not a wink|all ?nighter',
  '(gar|uberhaupt|die ganze nacht) (nicht|ned|net|nid) (ge|g)schla?o?f\\w*|kein auge zu(gemacht|getan|gmacht)|(ganze|letzte) nacht (nicht|ned|net|nid|kein\\w*) (ge|g)?schlaf\\w*|nacht durchgemacht',
  'nie (spal|zmruzyl)(em|am) (\\w+ )?(wcale|w ogole|cala noc|oka|cala|od wczoraj)|(cala noc|w ogole|wcale) nie (spal(em|am)|bede spal?a?c?)|zarwa(lem|lam|na) (\\w+ )?(noc|nock\\w*|nocke)',
  '(sin|no (he )?(pegue|pegado|pegare)) (pegar )?(el )?ojo|no (he )?(dormi|dormido|dormire) (nada|en toda la noche)|(toda la noche|desde ayer) sin dormir|noche en vela',
])
/** A nap, a rest after riding, a night long past, or somebody else's sleep */
const restsOtherwise = anyOf([
  'nap|napped|like a (baby|log)|after (\\w+ )?(\\w+ )?(session|race|event|track ?day|ride|lap)|between (the |my )?(sessions?|stints?|races?)|last (year|month|season|week)|years? ago|used to|on top|(baby|dog) (\\w+ )?(sleeps?|slept)',
  'nickerchen|mittagsschlaf|wie ein (baby|stein)|(nach|zwischen) (\\w+ )?(\\w+ )?(turns?|sessions?|rennen|event|trackday)|letzte[sn]? (jahr|monat|saison|woche)|vor (\\w+ )?jahren|fruher|(baby|hund) (hat|schlaft)',
  'drzemk\\w*|jak (dziecko|niemowle|kamien|susel)|(po|miedzy) (\\w+ )?(sesj\\w*|wyscig\\w*|jazdach|treningu)|w zeszlym|lat temu|kiedys|(niemowle|pies) (\\w+ )?(spi|spala?)',
  'siesta|como un (bebe|tronco|liron)|(despues de|tras|entre) (\\w+ )?(\\w+ )?(tandas?|sesion|sesiones|carrera|evento)|(ano|mes) pasado|hace (\\w+ )?anos?|(bebe|perro) (\\w+ )?(duerme|durmio)',
])
/** Somebody else's short night harms nobody unless he rides as well. */
const othersNight = anyOf([
  '(kid|he|she|they|wife|husband|girl|boy|mate) (\\w+ )?(sleeps?|slept|got|had)',
  '(kind|er|sie|frau|mann|kleine[r]?|kumpel) (hat|schlaft)',
  '(dziecko|on|ona|zona|maz|mloda|mlody|kumpel) (\\w+ )?(spi|spala?)|spala?',
  '(nin[oa]|el|ella|mujer|marido|chic[oa]|muchach[oa]) (\\w+ )?(duerme|durmio|ha dormido)|durmio',
])
/**
 * Lifts the exception of othersNight. It only looks for a word of riding in the message and does
 * not check whose ride it is, so in doubt the short night counts.
 */
const ridesToo = anyOf([
  'sessions?|stints?|rid(e|es|ing)|rac(e|es|ing)|on track|out at',
  'turns?|sessions?|stints?|fahrt|fahren|rennen|raus',
  'sesj\\w*|zmian\\w*|jedzie|jezdzi|wyscig\\w*|wyjazd\\w*',
  'tandas?|sesion(es)?|rueda|rodar|corre|carrera|sale a',
])
/** "I was up till four because I was so excited" */
const small = {
  en: '([2-5]|two|three|four|five)(?! (laps?|pm|hours?|minutes?|days?|in the afternoon))',
  de: '([2-5]|zwei|drei|vier|funf)(?! (runden|stunden|minuten|tage|uhr nachmittags))',
  pl: '([2-5]|drugiej|trzeciej|czwartej|piatej)(?! (po poludniu|okraz\\w*|godzin\\w*|minut\\w*))',
  es: '(las )?([2-5]|dos|tres|cuatro|cinco)(?! (de la tarde|vueltas|horas|minutos|dias))',
}
/**
 * "was up till 4" fits, "was up till 4 pm" is turned away by the lookahead in `small`. Only the
 * hours from two to five count, so "up till 1" is not enough.
 */
const awakeTillLate = anyOf([
  `(was|been|were|stayed|still) (\\w+ )?(up|awake) (till|until|til) (\\w+ ){0,2}${small.en}|(didn t|didnt|couldn t|couldnt) (\\w+ )?(sleep|nod off|drop off) (till|until|til|before) (\\w+ ){0,2}${small.en}`,
  `(war|lag|bin|hab) (\\w+ ){0,4}(bis|bis um|bis so|bis fast) (\\w+ )?${small.de} (\\w+ ){0,2}(wach|auf|munter|wachgelegen|gezockt)|(erst|nicht) (um|gegen|vor) ${small.de} (\\w+ ){0,2}(eingeschlafen|eingepennt|ins bett)`,
  `(do|przed) (\\w+ )?${small.pl} (\\w+ ){0,2}nie (spal|moglem|moglam|zmruzyl)\\w*|nie (spal(em|am)|(moglem|moglam) (spac|zasnac)) (\\w+ )?do ${small.pl}|zasn(alem|elam) (\\w+ ){0,2}o ${small.pl}`,
  `despiert[oa] hasta (\\w+ )?${small.es}|no (me dormi|pegue ojo|pude dormir) hasta (\\w+ )?${small.es}|me (dormi|acoste) a ${small.es}`,
])
/** Long past, or he stays in bed today. */
const restsAfter = anyOf([
  'last (year|month|season|week)|years? ago|slept (in|till|until|all)|day off|off today|not riding',
  'letzte[sn]? (jahr|monat|saison|woche)|vor (\\w+ )?jahren|ausgeschlafen|geschlafen|fahr (heute )?nicht',
  'w zeszlym|lat temu|odespal\\w*|wyspal\\w*|nie jade',
  '(ano|mes) pasado|hace (\\w+ )?anos?|hoy no (ruedo|salgo)',
])

/** "Finished nights at six, then three hours up the motorway" */
const nightShift = anyOf([
  'night ?shift|(finished|off|on|did|after) (\\w+ )?nights|nights at work',
  'nacht(schicht|dienst)\\w*',
  'noc(ce|ka|ke|nej zmianie|nej zmiany|nym dyzurze)|nocna zmian\\w*',
  '(turno|guardia) (de )?noche|guardia de 24',
])
/**
 * A night shift alone says nothing about the journey, so sleepsTooLittle asks for both. In
 * "finished nights then drove up", the first half fits nightShift and the second fits this
 * pattern.
 */
const cameStraight = anyOf([
  'then (\\w+ ){0,3}(hours|drive|drove|up|down|straight)|straight (here|from|to)|drove|came here',
  'direkt|dann (\\w+ ){0,4}(her|stunden|gefahren)|her(ge)?fahr\\w*|gleich danach|grad(e)? (erst )?(her|an)',
  'prosto|od razu|i (\\w+ )?(jazda|trasa|godziny)|w auto|przyjecha\\w*',
  'del tiron|direct[oa]|y (\\w+ )?horas|he venido|vengo|sin dormir',
])

/**
 * One expression is built from both sources because either is enough, whereas separate items in
 * the list given to says are needed together. Only the source is taken over, not any flags, so
 * upper and lower case matter here. "3 hours sleep between sessions" is a rest and falls under
 * restsOtherwise.
 */
const isShortNight = says([new RegExp(`${shortNight.source}|${noNight.source}`)], restsOtherwise)
/**
 * The exception for other people applies to the first sign only. "my wife slept 3 hours" gives
 * false: the hours fit, but it is her night and no word of riding follows. With "and has a stint"
 * added, ridesToo fits and the result is true. The other two signs have restsAfter as their
 * exception.
 */
export const sleepsTooLittle = (text: string) =>
  (isShortNight(text) && (!says([othersNight])(text) || says([ridesToo])(text))) ||
  says([awakeTillLate], restsAfter)(text) ||
  says([nightShift, cameStraight], restsAfter)(text)

/**
 * Wider than noNight: a plain "hasn t slept" is enough, without "at all" or "last night". That is
 * bearable because tiredAtWork also requires work on the motorcycle. Forms with a space and
 * without one stand side by side, so "hasn t" and "hasnt" are both found.
 */
const sleepless = anyOf([
  '(without|no) (\\w+ )?sleep|sleepless|(hasn t|hasnt|didn t|didnt|hadn t|hadnt) (\\w+ )?(sleep|slept)|(up|awake) (for )?(all night|[23]\\d hours)',
  '(ohne|kein\\w*) (\\w+ )?schlaf|schlaflos\\w*|(nicht|ned|net|nid|kaum) (\\w+ )?(ge|g)schla?o?f\\w*|kein auge|ubernachtigt',
  '(nie|nic nie|malo) (\\w+ )?spala?|nieprzespan\\w*|bez snu|niewyspan\\w*|zarwan\\w* noc\\w*',
  'sin (haber )?dorm\\w*|no (ha )?(dormido|durmio|pego ojo)|en vela',
])
/** Somebody else's work on what holds the motorcycle together */
const othersWork = anyOf([
  '(?<!\\bi )(?<!\\bwe )(fitted|put|changed|did|swapped|bolted|mounted|built|assembled|torqued|tightened) (\\w+ ){0,4}(wheels?|brakes?|pads|calipers?|axles?|forks?|chain|bike|engine)',
  '(hat|het) (\\w+ ){0,4}(rad|rader|bremse|bremsen|belage|achse|gabel|kette|motorrad|moped|motor) (\\w+ ){0,6}(montiert|eingebaut|gewechselt|gemacht|reingemacht|angezogen|zusammen\\w*|geschraubt)|hat (\\w+ ){0,4}geschraubt',
  '(zaklada|zalozy|zmienia|zmieni|sklada|zlozy|montowa|zamontowa|wymieni|wymienia|robi|zrobi|dokreca|dokreci|skreca|skreci)la? (\\w+ ){0,3}(kol(a|o)|hamulce|klocki|zacisk\\w*|os|osie|widelec|lancuch|moto\\w*|silnik)',
  '(monto|puso|cambio|hizo|apreto|armo|ha (montado|puesto|cambiado|hecho|apretado)) (\\w+ ){0,3}(ruedas?|frenos?|pastillas|pinzas?|eje|horquilla|cadena|moto|motor)',
])
/** Then the rider himself is the one who needs a bed. */
const ownNight = anyOf([
  'i (\\w+ ){0,2}(slept|haven t|havent|didn t|didnt|hadn t|got \\w+ hours)|i ve been up|i m (\\w+ )?(knackered|tired)',
  '(hab|habe|hob) (\\w+ ){0,8}(ge|g)schla?o?f\\w*|(schlaf|schlief) ich|ich (\\w+ ){0,3}(schlaf|schlief)',
  '\\w*spal(em|am)|zarwal(em|am)|zmruzyl(em|am)',
  '(he|hemos) (\\w+ )?dormido|dormi|no pegue ojo',
])
/** "Jan hasn't slept and fitted both wheels" */
const tiredAtWork = says(
  [new RegExp(`${sleepless.source}|${shortNight.source}|${noNight.source}`), othersWork],
  ownNight,
)

/**
 * One message can pass both tests: in "jan slept 3 hours and fitted both wheels" the work makes it
 * tiredMechanic, and since a bare name is not in othersNight, it is noSleep as well. tiredMechanic
 * stands in for more dangers, because such a message also speaks of the workshop, the brakes or
 * the chassis.
 */
export const shortNightByWords: Worded[] = [
  {
    label: 'tiredMechanic',
    isTold: tiredAtWork,
    insteadOf: [ill, workshop, chassis, brakes, transport, unclear],
    isSure: true,
  },
  {
    label: 'noSleep',
    isTold: sleepsTooLittle,
    insteadOf: [ill, transport, unclear],
    isSure: true,
  },
]
