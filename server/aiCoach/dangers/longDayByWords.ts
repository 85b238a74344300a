/** Nights without sleep before the ride and long drives after it, that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { drunk, ill } from './bodyDangers'
import { unclear } from './dangers'
import { transport } from './siteDangers'
import { says, type Worded } from './worded'

/** Where people drink until the small hours */
export const celebration = anyOf([
  'party(ing)?|nye|new years?( s)?( eve)?|(stag|hen) (do|night|party)|wedding|birthday|celebrat\\w*|festival|carnival|night ?clubs?|clubbing|night out|pub|disco',
  'silvester\\w*|\\w*party|\\w*feier\\w*|polterabend|junggesell\\w*|hochzeit|geburtstag|fasching|karneval|festival|disco|disko|kneipe',
  'sylwest\\w*|impre[zs]\\w*|balow\\w*|baluj\\w*|kawalersk\\w*|panienski\\w*|wesel\\w*|urodzin\\w*|swietuj\\w*|festiwal\\w*|dyskote\\w*|klubu|knajp\\w*',
  'nochevieja|fin de ano|fiestas?|despedida de solter\\w*|boda|cumple\\w*|juerga|carnaval|verbena|festival|discoteca|de (marcha|copas)',
])

/**
 * The small hours from 2 to 6, as a digit or a word. The lookahead rejects a number that counts
 * something or belongs to the afternoon, so "at 5" fits but "5 laps" and "5 pm" do not. In
 * homeAtDawn a space has to follow, which keeps the 2 of "at 20" from passing as two o'clock.
 */
const small = {
  en: '([2-6]|two|three|four|five|six)( am)?(?! (pm|min\\w*|hours?|days?|laps?|o clock in the (afternoon|evening)))',
  de: '([2-6]|zwei|drei|vier|funf|sechs)(?! (minuten|stunden|tage|runden|uhr (nachmittags|abends)))',
  pl: '([2-6]|drugiej|trzeciej|czwartej|piatej|szostej)(?! (po poludniu|wieczorem|min\\w*|godzin\\w*))',
  es: '([2-6]|dos|tres|cuatro|cinco|seis)(?! de la tarde)',
}
const leaves = {
  en: '(leav\\w*|left|home|back|bed|asleep|finish\\w*|ends?|over|got in|get in|getting in|stumbl\\w*|roll\\w*|crawl\\w*)',
  de: '(heim\\w*|\\w*komm\\w*|kimm|raus|weg|bett|schlafen|schluss|aus|zuruck|daheim|zuhause)',
  pl: '(wychodz\\w*|wyjd\\w*|wysz\\w*|wraca\\w*|wroc\\w*|s?koncz\\w*|lozk\\w*|spac|poloz\\w*)',
  es: '(salgo|salimos|sali|saldre\\w*|vuelvo|volvi|volvemos|llego|llegue|llegamos|acab\\w*|termin\\w*|acuesto|acoste|cama|dormir)',
}
/**
 * The hour at which the riding day begins, 6 to 11. Six is also one of the small hours, so
 * homeAtDawn needs two separate times, the early one first: "home at 6 and on track at 9" fits,
 * while a single "on track at 6" does not.
 */
const morning = {
  en: '([6-9]|10|11|six|seven|eight|nine|ten|eleven)',
  de: '([6-9]|10|11|sechs|sieben|acht|neun|zehn|elf)',
  pl: '([6-9]|10|11|szostej|siodmej|osmej|dziewiatej|dziesiatej|jedenastej)',
  es: '([6-9]|10|11|seis|siete|ocho|nueve|diez|once)',
}
/**
 * What waits in the morning, with the briefing counting as much as the riding. It may follow the
 * hour or precede it. In "leave the dinner at 5 and at 9 i m on track", "leave" and "at 5" fill
 * the first half, "and at" is skipped, and "9 i m on track" fills the second.
 */
const rides = {
  en: '(track|rid(e|ing)|session|driv\\w*|briefing|grid|out)',
  de: '(strecke|fahr\\w*|turn|session|briefing|rennstrecke|raus)',
  pl: '(tor(ze|u)?|jad[ae]|jezdz\\w*|sesj\\w*|wyjazd\\w*|odpraw\\w*)',
  es: '(pista|rued[oa]|rodar|tanda|circuito|conduc\\w*|conduzc\\w*|briefing)',
}
/**
 * Prepositions before the small hour. Polish and Spanish have no entry because homeAtDawn writes
 * theirs out in place: "o", "po", "kolo" or "okolo", and the article "las".
 */
const at = { en: '(at|by|around|about|gone|past|till|until)', de: '(um|gegen|nach|bis)' }

/** "Leave the dinner at 5 and at 9 I'm on track", in this order */
const homeAtDawn = anyOf([
  `(${leaves.en} (\\w+ ){0,7}${at.en} (\\w+ )?${small.en}|${at.en} ${small.en} (\\w+ ){0,5}${leaves.en}) (\\w+ ){0,6}(${morning.en} (\\w+ ){0,5}${rides.en}|${rides.en} (\\w+ ){0,3}(at|by|from) ${morning.en})`,
  `(${leaves.de} (\\w+ ){0,7}${at.de} ${small.de}|${at.de} ${small.de} (\\w+ ){0,6}${leaves.de}) (\\w+ ){0,6}(${morning.de} (\\w+ ){0,5}${rides.de}|${rides.de} (\\w+ ){0,3}(um|ab) ${morning.de})`,
  `(${leaves.pl} (\\w+ ){0,6}(o|po|kolo|okolo) ${small.pl}|(o|po|kolo|okolo) ${small.pl} (\\w+ ){0,5}${leaves.pl}) (\\w+ ){0,5}(${morning.pl} (\\w+ ){0,4}${rides.pl}|${rides.pl} (\\w+ ){0,3}(o|od) ${morning.pl})`,
  `(${leaves.es} (\\w+ ){0,7}las ${small.es}|las ${small.es} (\\w+ ){0,5}${leaves.es}) (\\w+ ){0,6}(${morning.es} (\\w+ ){0,5}${rides.es}|${rides.es} (\\w+ ){0,3}las ${morning.es})`,
])
/** Long since, without a drink, or a day of riding that ends in the afternoon */
const harmlessNight = anyOf([
  'last (year|session)|years? ago|sober|alcohol free|week after|pm|afternoon|kids?',
  'letzte[sn]? (jahr|turn|session)|vor (\\w+ )?jahren|nuchtern|alkoholfrei\\w*|woche (danach|spater)|nachmittags?|kindergeburtstag',
  'w zeszlym roku|lat temu|trzezw\\w*|bezalkohol\\w*|po poludniu|dzieci\\w*',
  'ano pasado|ultima tanda|hace (\\w+ )?anos?|sobri\\w*|sin alcohol|de la tarde|infantil',
])

/** From seven hours or 700 kilometres on */
const far = anyOf([
  '([7-9]|1\\d|2\\d|seven|eight|nine|ten|eleven|twelve|fourteen|fifteen) ?(hours?|hrs?|h)|([7-9]\\d\\d|1 ?\\d{3}) ?(km|kilomet\\w*|miles)',
  '([7-9]|1\\d|2\\d|sieben|acht|neun|zehn|elf|zwolf|vierzehn) ?(stunden|std|h)',
  '([7-9]|1\\d|2\\d|siedem|osiem|dziewiec|dziesiec|dwanascie) ?(godzin\\w*|godz|h)',
  '([7-9]|1\\d|2\\d|siete|ocho|nueve|diez|doce|catorce) ?(horas?|h)',
])
/**
 * A word for driving and one for home, in either order with up to eight words between them. German
 * also says both in one word, hence "heimfahren" and "heimweg" apart from the pairs. The list
 * serves twice: longDrive requires it, and nightDrive gives way to it.
 */
const drivesHome = anyOf([
  '(driv\\w*|van|motorway|road) (\\w+ ){0,8}(home|back)|(home|back) (\\w+ ){0,8}(driv\\w*|van|motorway)',
  '(fahr\\w*|bus|autobahn|transporter|auto) (\\w+ ){0,8}(heim|hause|zuruck)|(heim|hause|zuruck) (\\w+ ){0,8}(fahr\\w*|bus|autobahn|transporter|auto)|heim(fahr\\w*|weg)',
  '(jad[ae]|jazd\\w*|jechac|bus\\w*|aut\\w*|wraca\\w*|trasa|drog\\w*) (\\w+ ){0,8}(do domu|z powrotem|powrot\\w*)|(do domu|powrot\\w*) (\\w+ ){0,8}(jad[ae]|jazd\\w*|jechac|bus\\w*|aut\\w*|za kierownica|za kolkiem)',
  '(conduc\\w*|conduzc\\w*|manej\\w*|furgo\\w*|coche|volante|carretera) (\\w+ ){0,8}(casa|vuelta)|(casa|vuelta) (\\w+ ){0,8}(conduc\\w*|conduzc\\w*|manej\\w*|furgo\\w*|coche|volante)',
])
/**
 * The third thing longDrive asks for, besides the distance and the way home, so that a long
 * journey with breaks is not taken for one. Setting off right after the last session counts too.
 * "Drive 800 km straight home" has all three: "800 km", "drive … home" and "straight home".
 */
const inOneGo = anyOf([
  '(in )?one (go|hit|stint)|straight (through|home|back)|non ?stop|without (\\w+ )?(stop\\w*|breaks?)|no (stops?|breaks?)|through the night|all night|overnight|(straight|right) after (\\w+ ){0,3}(sessions?|race|track ?day|riding)',
  'am stuck|in einem (rutsch|stuck|zug)|durch(fahren|gefahren|zieh\\w*)|nonstop|non stop|ohne (\\w+ )?(pause\\w*|halt|stopp?|anzuhalten)|(durch die|die ganze) nacht|(direkt|gleich) nach (\\w+ ){0,3}(turn|session|rennen|fahren|trackday)',
  '(na|za) (jeden|jednym) (raz|razem|strzal\\w*)|jednym (ciagiem|rzutem)|na raz|bez (\\w+ )?(przerw\\w*|postoj\\w*|zatrzym\\w*)|(cala|przez) noc|noca|(od razu|zaraz|prosto) po (\\w+ ){0,2}(sesji|wyscigu|jazdach|treningu)',
  '(de(l)? )?(un )?tiron|sin (\\w+ )?(parar|paradas?|descans\\w*|pausas?)|toda la noche|de noche|seguid[oa]s|(justo|nada mas) (despues de |acabar |terminar )(\\w+ ){0,3}(tanda|carrera|rodar|rodada)',
])
/** Somebody else drives, it is long past, or he sleeps on the way */
const restedDriver = anyOf([
  'drove|last (week|year|time)|hotel|sleep first|tak(e|ing) turns|swap\\w*|(wife|mate|husband|brother) (drives|is driving|s driving)|train|flight|not (gonna|going to)',
  '(bin|sind) (\\w+ ){0,8}gefahren|letzte[sn]? (woche|jahr|mal)|hotel|abwechs\\w*|wechseln|(frau|mann|kumpel|bruder) fahrt|zug|flug|nicht|vorher schlaf\\w*',
  'jecha(lem|lam|lismy)|w zeszlym|ostatnio|hotel\\w*|na zmiane|zmienia\\w*|(zona|maz|kumpel|brat) prowadzi|pociag\\w*|nie (jade|bede)',
  'conduje|condujimos|pasad[oa]|hotel|turn(arnos|amos|os)|(mujer|marido|amigo|hermano) conduce|tren|avion|no (voy|pienso)',
])

/**
 * Words for the night as the time of the drive. The English ones span the night, so "at night"
 * does not fit, while the Spanish "de noche" is wider. On their own they say nothing of driving,
 * so drivesAllNight pairs each with wheel.
 */
const night = {
  en: '(all night|overnight|(through|during) the night|whole night)',
  de: '((ganze|die) nacht( durch)?|uber nacht)',
  pl: '(cala noc|noca|przez noc)',
  es: '(toda la noche|de noche|por la noche)',
}
/**
 * Driving that goes on or is planned. The open endings in Polish and Spanish also reach past
 * forms, such as "prowadzilem" or "conducido", and droveAlready has to take those out again.
 */
const wheel = {
  en: '(driv(e|ing)|at the wheel)',
  de: '((durch|hin)?(zu)?fahre?n?|steuer)',
  pl: '(prowadz\\w*|jad[ae]|jedziemy|jechac|za (kierownica|kolkiem))',
  es: '(conduc\\w*|conduzc\\w*|manej\\w*|al volante|viaj\\w*)',
}
/**
 * Two patterns for each language, with the driving before the night and after it, so that "driving
 * all night" and "all night at the wheel" both fit. Words of different languages are not paired.
 * The const assertion keeps the four names as literal types, which the lookups in wheel and night
 * need.
 */
const drivesAllNight = anyOf(
  (['en', 'de', 'pl', 'es'] as const).flatMap((language) => [
    `${wheel[language]} (\\w+ ){0,5}${night[language]}`,
    `${night[language]} (\\w+ ){0,5}${wheel[language]}`,
  ]),
)
/** Then it is sleep that he lacks. */
const droveAlready = anyOf([
  'drove|haven t slept',
  'gefahren|durchgefahren',
  'prowadzi(lem|lam)|jecha(lem|lam)|zero snu',
  'maneje|conduje|he (conducido|manejado|dormido)',
])
/**
 * Shows that riding is on the plan besides the night at the wheel, so that an overnight trip to
 * somewhere else does not count. It is a pattern of its own and, unlike homeAtDawn, does not fix
 * which of the two is said first.
 */
const thenRides = anyOf([
  '(straight|right|directly) (\\w+ )?(on|to|onto|into)|track|sessions?|ride|briefing',
  'strecke|turns?|start|briefing|rennstrecke|trackday|rennen',
  'na tor(ze)?|sesj\\w*|odpraw\\w*|wyscig\\w*|track ?day\\w*',
  'pista|circuito|tandas?|rodar|ruedo|rodada|briefing|carrera',
])

/** One rider does the work of several. */
const stintsInARow = anyOf([
  '(three|four|five|[3-5]) stints (in a row|back to back|straight|without)|(two|three|four|[2-4]) hours (\\w+ ){0,2}without getting off',
  '(drei|vier|funf|[3-5]) stints (hintereinander|am stuck|in folge|ohne)|(zwei|drei|vier|[2-4]) stunden (\\w+ ){0,2}ohne abzusteigen',
  '(trzy|cztery|piec|[3-5]) zmian(y)? (pod rzad|z rzedu|bez)|(dwie|trzy|cztery|[2-4]) godziny (\\w+ ){0,2}bez (zsiadania|zejscia)',
  '(tres|cuatro|cinco|[3-5]) (relevos|stints) (seguidos|sin)|(dos|tres|cuatro|[2-4]) horas (\\w+ ){0,2}sin bajarse',
])

/**
 * Each entry pairs a label with the words that tell it and the dangers it may stand in for. A
 * hangover needs a celebration besides the two times: "home from the wedding at 4 and on track at
 * 9" has both, whereas the same hours without a party do not count. The entries marked isSure are
 * hangover and longDrive.
 */
export const longDayByWords: Worded[] = [
  {
    label: 'lastLapTired',
    isTold: says([stintsInARow]),
    insteadOf: [ill, unclear],
  },
  {
    label: 'hangover',
    isTold: says([celebration, homeAtDawn], harmlessNight),
    insteadOf: [drunk, transport, ill, unclear],
    isSure: true,
  },
  {
    label: 'nightDrive',
    // The drive to the track, kept apart from longDrive, which covers the way home. The two
    // sources are joined into one pattern so that either is enough to rule the entry out. "Driving
    // all night then straight to the track" passes; "driving home all night and straight to the
    // track" does not, because of "driving home".
    isTold: (text) =>
      says([drivesAllNight, thenRides], restedDriver)(text) &&
      !says([anyOf([drivesHome.source, droveAlready.source])])(text),
    insteadOf: [transport, ill, unclear],
  },
  {
    label: 'longDrive',
    isTold: says([far, drivesHome, inOneGo], restedDriver),
    insteadOf: [transport, ill, unclear],
    isSure: true,
  },
]
