/** Messages on the page of a tire whose words tell more than their kind. */

import {
  goneOrGood,
  heatCycles,
  tireCompound,
  tireEntered,
  tireFitted,
  tireFittedLast,
  tireFreshness,
  tireHoldingUp,
  tireLaps,
  tireOnBike,
  tireOutings,
  tireOwned,
  tireRidesListed,
} from '../answers/answersByWords'
import { bestLap } from '../answers/bestLaps'
import { partKindsOf } from '../answers/partAnswers'
import { spareTires } from '../answers/spareTires'
import { tireOnNow, tireStillOn } from '../answers/tireOnNow'
import {
  asksTimesOnWarmers,
  asksWhyTakenOff,
  timesOnWarmers,
  whyTakenOff,
} from '../answers/tireNotRecorded'
import { daysOnTire, thrownAway } from '../answers/tireRides'
import { asksTracks, asksWornMost, mostAtTrack, tracksOfTire } from '../answers/tireTracks'
import { asksWhichOfTwo } from '../answers/tireLife'
import { asksWhatCameOfIt, whatCameOfIt } from '../answers/whatCameOfIt'
import { asksUsualLife, asksWhyItWears, usualLife, whyItWears } from '../answers/usualTireLife'
import { plain } from '../../lib/plainText'
import { opensQuestion, questionsIn } from '../dangers/danger'
import { anyOf } from './askingHow'
import type { Scope } from './scope'
import { ofTireItself } from './tireItself'
import { isGone } from './stories'
import { type Special, special } from './special'
import { nuancesIn, partsOf, type Topic } from './topics'

/**
 * Only says that mounting is mentioned; ofTirePage adds the topic "when" before it answers with a
 * date. Without an i flag or accents, it matches only text that is already lower case and folded.
 */
const fitted =
  /\b(fit|fitted|mount(ed)?|put (it|(this|that|the)( \w+)?) on|montiert|auf(ge?)?zog[ea]?n|draufgemacht|zalozyl[ea]m|zalozona|zamontowal[ea]m|monte|montado|puse)\b/
/**
 * Stands between the verb and "on" in the English slang below, so "chuck this one on" is mounting,
 * while "chuck this one" alone does not match.
 */
const thatTire = '(it|this|that|this one|that one|the \\w+)'
/** "When did I chuck this one on?" */
const fittedInSlang = anyOf([
  `(chuck|slap|stick|stuck|whack|bung|throw|threw|sling|slung|pop|lob|bang)(p?ed)? ${thatTire} on`,
  'kam (der|er|die|das|dieser) (\\w+ )?(drauf|rauf)|(der|er|dieser) (\\w+ )?draufgekommen',
  'drauf ?(ge)?(schnallt|schmissen|zogen|tan|packt|worfen|knallt|hauen)|gschnallt',
  '(wrzucil|wsadzil|wlozyl|wrazil|zarzucil)[ea]m',
  'clave|meti|calce|enchufe|plante',
])
/** "When did I last fit it?", but not "when did I fit it? It feels like ages ago." */
const lastTime = /\b(last|latest|zuletzt|letzte\w*|ostatni\w*|ultim[ao])\b/
/**
 * The question word must stand directly before the bike, so a message that merely mentions a bike
 * does not match. "\w*bike" also takes compounds such as "motorbike".
 */
const onWhichBike =
  /\b(which|what|welche[mrns]?|ktor\w+|jaki\w*|que|q|cual) (\w*bike|motorcycle|moto\w*|toff|mopp?ed|maquina|maszyn\w*|maschine)\b/
/**
 * Shared by ownedSince, boughtFrom and mountedSince, whose patterns run from ^ to $. Because of
 * these anchors another noun spoils the match: in "where did i get the brake pads", "the" fits but
 * "brake pads" is left over.
 */
const thisTire =
  '(it|this|that|this one|the|den|die|ihn|sie|diesen?|der|ja|ta|te|lo|la|este|esta|el)( (\\w+ )?(tire|tyre|rear|front|\\w*reifen|pneu|opon[ea]|gum[ea]|neumatico|goma|cubierta))?'
/** "Since when do I own it?", but not "since when is it on?" */
const ownedSince = anyOf([
  `^since when (do|have|did) i (own|owned|have|had|got) ${thisTire}$`,
  `^how long (have|ve) i (\\w+ )?(owned|had|got) ${thisTire}( now| already)?$`,
  `^(seit wann|wi[ea] lang[ea]?) (hab|habe|hob|besitze?|gehort) (ich |i |mir )?(\\w+ )?${thisTire}( (eigentlich|schon|scho|denn|jetzt))*$`,
  `^(od kiedy|jak dlugo|ile) (ja |juz |to )*(${thisTire} )?(juz )?(mam|posiadam)( juz)?( ${thisTire})?( juz)?$`,
  `^(desde cuando|cuanto (tiempo )?hace que) (${thisTire} )?(tengo|poseo)( ya)?( ${thisTire})?$`,
])
/** "Where did I get it from?" */
const boughtFrom = anyOf([
  `^(and )?where (did i|have i|d i|i) (\\w+ )?(get|got|buy|bought|order|ordered|pick up) ${thisTire}( from| at)?$`,
  `^(and )?where (did|does) ${thisTire} come from$`,
  `^(und )?(wo|woher|von wo) (hab|habe|hob|han) (ich |i )?(\\w+ )?${thisTire} (\\w+ )?(her|gekauft|kauft|bestellt|bekommen|gekriegt|kriegt)$`,
  `^(und )?woher (hab|habe|hob|han) (ich |i )?${thisTire}$`,
  `^(a |i )?skad (ja )?(${thisTire} )?(mam|wzial[ea]m|wytrzasnal[ea]m|wytrzasnelam)( ${thisTire})?$`,
  `^(a |i )?gdzie (ja )?(${thisTire} )?(kupil[ea]m|zamowil[ea]m|dorwal[ea]m)( ${thisTire})?$`,
  `^(y )?(de )?donde (${thisTire} )?(compre|saque|consegui|pille|pedi|he sacado|he comprado)( ${thisTire})?$`,
])
/** Polish "skąd" is no question word that every page knows. */
export const asksWhereFrom = (text: string) => boughtFrom.test(plain(text))

/**
 * Fills both sides of "or" in whichCompound: "is this the soft or the medium one" splits into "the
 * soft" and "the medium one". German and Spanish list stems with optional endings, so "weicher"
 * and "blanda" fit too.
 */
const compound = {
  en: '(the |a )?(soft|medium|hard)( one| compound)?',
  de: '((der|die|ein|eine|a) )?(weich|soft|medium|mittler|mittel|hart|hard)e?[rns]?',
  pl: '(ta )?(miekka|soft|medium|srednia|twarda|hard)',
  es: '((el|la|un|una) )?(bland|soft|medi|medium|dur|hard)[oa]?',
}
/** "Is this the soft or the medium one?" */
const whichCompound = anyOf([
  `^(is|s) (it|this|that)( one)? ${compound.en} or ${compound.en}$`,
  `^(ist|is|isch) (das|des|er|der|dieser|es|dies) (\\w+ )?${compound.de} oder ${compound.de}$`,
  `^(czy )?(to |ona |ta )*(jest )?(ta )?${compound.pl} czy ${compound.pl}$`,
  `^(este |esta )?(es|sera) (este |esta )?${compound.es} o ${compound.es}$`,
  // "is this the soft one?", but not "is it hard?"
  '^(is|s) (it|this|that)( one)? the (soft|medium|hard)( one| compound| tire| tyre)?$',
  '^(ist|is|isch) (das|des|er|dieser|es|dies) (der|die) (weich|soft|medium|mittler|hart|hard)e?[rns]?( reifen)?$',
  '^(czy )?(to|ona) (jest )?(ta )?(miekka|soft|medium|srednia|twarda|hard)( opona| mieszanka)?$',
  '^(este |esta )?es (el|la) (bland|soft|medi|medium|dur|hard)[oa]?$',
])
/** "Since when have I had it on?" */
const mountedSince = anyOf([
  `^(since when|how long) (is|s|has|have|ve|do|did) (i (have |had |got )?)?${thisTire} (been )?(sitting )?(on|mounted|fitted)( (the|my|that|its) (rim|wheel|bike))?$`,
  `^(und )?seit wann (ist|is|isch|sitzt|steckt|hangt|lauft|hab ich|habe ich|hob i) ${thisTire} (\\w+ )?(drauf|drobn|montiert|aufgezogen|oben|(auf|an|am) ((der|da|dem) )?(felge|felgn|rad|motorrad))$`,
  `^(a |i )?od kiedy (${thisTire} )?(juz )?(jest|lata|siedzi|jezdzi|kreci sie) (${thisTire} )?(juz )?(na (kole|feldze|obreczy|moto\\w*)|zalozona|zamontowana)$`,
  `^(y )?desde cuando (${thisTire} )?(llevo|tengo|esta|lleva) (${thisTire} )?(montad[oa]|puest[oa]|en la (llanta|rueda|moto))( en la (llanta|rueda|moto))?$`,
])
/** "Since when do I own it, do you remember?" */
const asidesOfMemory =
  / (do you (remember|know)|pamietasz|wiesz|weisst du( das)?( noch)?|te acuerdas|lo sabes)( \w+)?$/

/** "Is it still mounted, or is it on the shelf?" */
const stillOn = anyOf([
  '^(is|s) (it|this|that|the (\\w+ )?(tire|tyre|rear|front))( one)? still (on|mounted|fitted)( (the|my|a|any) (bike|\\w+))?( or .*)?$',
  '^(did i|have i) (bin|binned|scrap|scrapped|retired?|chuck|chucked|throw|thrown) (it|this|this one|that)( away| out)? or .*$',
  '^hab ich (den|ihn|die|diesen) (schon )?(entsorgt|weggeschmissen|weggeworfen|ausgemustert) oder .*$',
  '^(czy )?(ja |juz )*wyrzucil[ea]m (ja |te opone )?czy .*$',
  '^(lo|la) (he tirado|tire) o .*$',
  '^ist (er|der|dieser|das|der \\w*reifen|dieser \\w*reifen) (noch|gerade|aktuell) (montiert|drauf|aufgezogen|am motorrad)( oder .*)?$',
  '^(ist|is|isch) (er|der|da|dieser|das|der \\w*reifen) (noch|no|nu|immer no|immer noch) (auf|uf|am|an|aufm|ufm|ufem) ((der|dem|em|m|mein\\w*) )?(motorrad|toff|mopp?ed|bike|maschine|felge|karre|kiste)( (drauf|montiert))?( oder .*)?$',
  '^(czy )?((ona|ta opona|ta|opona) )?(jest )?(jeszcze|nadal|wciaz) (jest )?(zalozona|zamontowana|na motocyklu|na kole)( czy .*)?$',
  '^(este|esta|el neumatico|este neumatico|la goma)? ?(sigue|esta (aun|todavia)|(aun|todavia) esta) (montad[oa]|puest[oa]|en la moto)( o .*)?$',
])
/** "How often has it been warmed up?" */
const howOftenHeated =
  /\b(how (often|many times)|wie ?(oft|viele? ?mal)|wia oft|ile razy|cuantas veces)\b.*\b((hot|warm) and (\w+ ){0,2}(cold|cool)|(warm|heiss) und (\w+ ){0,2}kalt|(ciepl|gorac)\w+ i (\w+ ){0,2}zimn\w+|calient\w+ y (\w+ ){0,3}fri[oa]|warmed|heated|cooked|cooled|(auf|vor)?gewarmt|aufgeheizt|abgekuhlt|warm ?(ge?macht|gmocht|gefahren)|\w*grzewan\w*|\w*grzan[aey]|\w*grzala|\w*stygla|\w*studzon[aey]|(re)?calentad[oa]|enfriad[oa])\b/

/** "How often was it hot?" */
const howOftenHot = anyOf([
  'how (often|many times) (has|was|s|did) (\\w+ ){1,4}(hot|warm|up to temperature)( already| yet| so far)?$',
  '(wie ?(oft|viele? ?mal)|wia oft) (war|wurde|ist|is) (\\w+ ){1,4}(heiss|warm)( geworden| gewesen)?$',
  'ile razy (\\w+ ){0,4}(rozgrzan|goracy|goraca|ciepl|nagrzan)[aey]?( juz)?$',
  'cuantas veces (\\w+ ){1,4}caliente( ya)?$',
])

/** Whether a message asks for the heat cycles of a tire. */
export const asksHeatCycles = (text: string) =>
  nuancesIn(text).has('heatCycles') ||
  howOftenHeated.test(plain(text)) ||
  howOftenHot.test(plain(text).trim())

/** "What do I have as a spare?", but not "which spare parts?" */
const asSpare = anyOf([
  '(as|for) (a )?spares?|(any|a|got|my) spares?( (one|tires?|tyres?|rear|front)s?)?$',
  '(als|zum|auf|in|im) (ersatz|reserve)|ersatzreifen|reservereifen',
  '(na|w) zapas(ie)?|zapasow(a|e|ej|ych)( opon\\w*)?$',
  'de (repuesto|recambio|reserva)$',
])

/** "What's entered here?" */
const whatIsEntered = anyOf([
  '^(and |so )?(whats?|what is|what s) (been )?(entered|recorded|noted|written|saved)( down)?( here| there| for (it|this( one)?))?$',
  '^(und |also )?was (steht (da|hier|dort)( denn| so)?( drin)?|(ist|is|steht|hab ich) (da |hier |dort )?(eingetragen|notiert|erfasst|gespeichert))$',
  '^(a |i )?co (tu |tam |tutaj )?(jest |mam )?(wpisane|zapisane|zanotowane)( tu| tam| tutaj| o niej)?$',
  '^(y )?que (pone (aqui|ahi)|(hay|tengo|esta) (aqui |ahi )?(apuntado|anotado|registrado)( aqui| ahi)?)$',
])

/**
 * Wider than thisTire, since it also takes "my" and everyday words such as "rubber" or
 * "schlappen". Only holdingUp uses it, where the words around it already make the sense clear.
 */
const tireSpoken =
  '((this|that|the|my) (\\w+ )?(tire|tyre|rear|front|hoop|rubber|one)|it|this|that|(der|dieser|mein|die|das) (\\w*reifen|vordere|hintere|gummi|schlappen)|er|der|dieser|(ta |moja )?(opona|guma)|ona|ta|(este|esta|el|la|mi) (neumatico|goma|rueda|cubierta|traser[oa]|delanter[oa])|este|esta)'
/** "How's this one holding up?" */
const holdingUp = anyOf([
  `^(and |so )?how( is| s|s|re| are| has| does)? ${tireSpoken} (been )?(hold|hang|bear)(ing?)? (up|on|out|in there)?\\b(?! (in|on|for|when|with|at) )`,
  `^(und |also )?wie (halt|macht) sich ${tireSpoken}( (so|denn|eigentlich|bisher|bis jetzt))*$`,
  `^(a |i )?jak (sie )?(${tireSpoken} )?(sie )?(trzyma|sprawuje|spisuje|miewa)( sie)?( ${tireSpoken})?$`,
  `^(y )?(como|que tal) (se )?(va|aguanta|anda|porta|conserva|lleva)( aguantando)? ${tireSpoken}$`,
])

/** "What's my quickest with this front?", but not "is this my quickest front?" */
const ownBest = anyOf([
  'what( is| was| s|s)? my (quickest|fastest|best)( lap| time)*(?! (tire|tyre|front|rear))',
  '(was|wos|wie) (ist|war|is|woa) (\\w+ )?(meine?|mei) (schnellste|beste)[rns]?( runde| zeit| rundenzeit)?(?! (\\w*reifen|gummi))',
  'jaki\\w* (to |jest |byl\\w* |mam |mialem |mialam )*(moj\\w* )?(najszybsz|najleps)\\w+( \\w+)?',
  'cual (es|fue|ha sido) mi (vuelta mas rapida|mejor (vuelta|tiempo))',
])
/**
 * Wants the verb close to "new", as in "is this one brand new". A request for a new tire has the
 * word too but does not ask whether this one is new, so the check in ofTirePage needs both the
 * topic "fresh" and this pattern.
 */
const isNew =
  /\b((is|s) (this|it|that)( one)?( still| brand| really)? new|ist (er|der|das|dieser|es)( \w+)? neu|(jest|czy|ta|to|ona)( \w+)? now[ay]|(es|esta|sigue)( \w+)? nuev[oa])\b/
/** Words of days that are over, as in "how many days did it last?", but not "will it last?" */
const wasRidden =
  /\b(did|done|lasted|rode|ridden|(durch|aus)?gehalten|gefahren|gemacht|geschafft|\w{3,}(l[ea]m|[aiy]la)|dur(o|ado)|aguant(o|ado)|alcanz(o|ado)|hecho|hice|hizo|hicieron|dio|dado|rodado|sacado|saque|used|in use|einsatz|im gebrauch|[bg]enutzt|uzywan[ay]|uzyta|w uzyciu|za soba|uso|usad[oa]|lleva)\b/
/** "How long did it last?", "what did I get out of it?" */
const lifeBehind = anyOf([
  'how (long|far|much) (did|has) (\\w+ ){1,3}(last|lasted|do|done|go|gone)|what (did|have|ve) i (get|got|gotten) (out of|from) (it|this|that)',
  '(wie|wia) ?(lang\\w*|weit) (hat|hot|hod|is|ist) (\\w+ ){1,3}(durch)?(ge?halten|gelaufen|gangen)|(aus|mit) (dem|ihm|diesem|den) (\\w+ ){0,2}(he)?raus ?ge?holt',
  '(ile|jak dlugo) (\\w+ ){0,2}(wytrzymala|posluzyla|pociagnela|sluzyla)|(wycisnel[ae]m|wyciagnel[ae]m) z (niej|tej)',
  'cuanto (\\w+ ){0,3}(duro|aguanto)|(saque|he sacado|sacado) (\\w+ )?(de|a) (est\\w+|el|ella)|le (saque|he sacado)',
])
/** "How many outings has it got on it already?" */
const onItSoFar = anyOf([
  '(has|s|have) (\\w+ ){1,3}(got|had|seen|on it)|on it (already|so far|now|by now)',
  '(hat|hot|hod) (\\w+ ){1,4}(drauf|runter|hinter sich|buckel|buckl)',
  'ma (\\w+ ){0,3}(na liczniku|na koncie|przejechane|zaliczone|w nogach|za soba)',
  'tiene (\\w+ ){0,3}(encima|ya)',
])
/** "How many outings?" */
const outings = /\b(outings?|stints?|wyjazd\w*|ausfahrt\w*|ausritt\w*|salidas?)\b/
/** "The old one", but not "the old rag", which is this tire. */
const ofOther =
  /\b(old|other|last) one\b|\b(alten?(?! (fetzen|lappen|schlappen|gummi|socken))|stara|stary|viej[oa])\b/
/** "Is it still worth it for Tuesday?", but not "is it worth selling?" */
const stillWorthIt = anyOf([
  '(still )?worth (it|using|fitting|riding|taking|keeping)( still)?',
  '(lohnt|rentiert) (\\w+ ){0,4}(noch|no|nu)|taugt (\\w+ ){0,2}(noch|no|nu)',
  '(warto|oplaca sie|nadaje sie) (\\w+ ){0,2}jeszcze|jeszcze (\\w+ )?(warto|oplaca sie|nadaje sie)',
  '(merece|vale) la pena|(aun|todavia) (vale|sirve)|(vale|sirve) (aun|todavia)',
])
/**
 * Open-ended stems, so one entry covers many forms. A match keeps "is it still worth it to sell"
 * away from the verdict on riding the tire.
 */
const tradingIn = /\b(buy\w*|sell\w*|(ver)?kauf\w*|kupi\w*|kupowa\w*|sprzeda\w*|compr\w*|vend\w*)\b/
/**
 * Shared by the lap count and the "is it new" answer as the third argument of special. These names
 * also stand in the "of" lists of tireQuestions.ts, so a renamed kind has to change in both
 * places.
 */
const ofVerdict = ['tire_ok', 'tire_replace', 'tire_life', 'tire_inventory', 'tire_usage']

/**
 * A message with one of these topics wants a figure or a reason even without a question mark, so
 * isTold does not count it as a mere statement.
 */
const ofFigures: Topic[] = [
  ...(['when', 'count', 'howMuch', 'where', 'why', 'long', 'far'] as const),
  ...(['best', 'record', 'lap', 'fee'] as const),
]
/** What a message tells that asks nothing, like "this one is in the bin". */
export const tireGone = 'tire_gone'

/** "Did I bin it or is it still on the bike?" is one question. */
export const tireStillThere = 'tire_still_there'

/** "Where is it mounted?" asks for more than whether it is. */
const ofOtherPlace: Topic[] = ['which', 'where', 'when', 'tires', 'bikes', 'count']

/** "On which days did I use it?" */
const ofRides: Topic[] = [
  ...(['session', 'day', 'ride', 'rode', 'event', 'use'] as const),
  ...(['tire', 'front', 'rear', 'bike'] as const),
]

/**
 * A ranking or a count picks or sums up days instead of listing them. "Which was my last day on
 * it" has "last", so it gets no list of rides.
 */
const isRanked = ({ said, nuances }: Pick<Scope, 'said' | 'nuances'>) =>
  nuances.has('least') || (['most', 'last', 'first', 'count'] as const).some((one) => said.has(one))

/** What a message asks or tells of the tire on whose page it is written. */
export function ofTirePage({ said, nuances, past }: Scope, text: string): Special | undefined {
  // Trimmed because the pattern is anchored at both ends, where a stray space would be enough to
  // break the match.
  if (whatIsEntered.test(text.trim())) return special('tire_sheet', tireEntered)
  // This check and the next run ahead of ofTireItself, which returns at its first match and has a
  // warmers check of its own. Placed after it, a question about the times on warmers could get the
  // general warmers answer.
  if (asksWhyTakenOff(text)) return special('tire_taken_off', whyTakenOff)
  if (asksTimesOnWarmers(text)) return special('tire_times_warmed', timesOnWarmers)
  // Gets only the topics; nuances and past are not passed on. Whatever it recognizes wins over all
  // the checks below, so a pattern widened there can silence one here.
  const beside = ofTireItself({ said }, text)
  if (beside) return beside
  if (asksWhatCameOfIt(text)) return special('ridden_result', whatCameOfIt)
  // The aside is cut off first because ownedSince ends in $. "Since when do i own it do you
  // remember" becomes "since when do i own it", which matches.
  if (ownedSince.test(text.replace(asidesOfMemory, ''))) return special('tire_owned', tireOwned)
  // Kept apart from owning: "since when is it on" asks for the day of mounting, which may differ
  // from the day of purchase.
  if (mountedSince.test(text)) return special('tire_fitted', tireFitted)
  // True for the general word "part" as well as for a particular kind of part. It keeps spares and
  // past life about tires when the message is really about something else on the bike.
  const isOfParts = said.has('part') || partKindsOf({ said, nuances }).length > 0
  // "any new one as a spare?" asks for those without a lap
  if (asSpare.test(text) && !isOfParts && !said.has('fresh'))
    return special('tire_spares', spareTires, ['stock', 'stock_low', 'tire_inventory'])
  // Asks about its state in general, so it needs no topic beside the pattern.
  if (holdingUp.test(text.trim())) return special('tire_state', tireHoldingUp)
  // A fee, a new tire or a resale value turns "is it worth it" into a question of money, which the
  // verdict on riding would not answer.
  const isOfMoney = said.has('fee') || said.has('fresh') || nuances.has('resale')
  if (stillWorthIt.test(text) && !isOfMoney && !tradingIn.test(text))
    return special('tire_ok', goneOrGood)
  // Uses the same answer as the question of since when it is owned, under a kind of its own.
  if (boughtFrom.test(text)) return special('tire_bought_from', tireOwned)
  if (whichCompound.test(text)) return special('tire_compound', tireCompound)
  // Tried before the list of tracks, so that a message fitting both gets the one track that wore
  // it most and not the whole list.
  if (asksWornMost(text)) return special('tire_most_track', mostAtTrack)
  if (asksTracks({ said, nuances }, text)) return special('tire_tracks', tracksOfTire)
  // Marks planning, such as laps left or whether something must be done. The checks below that
  // look back at what the tire has done refuse it, so "how many more" is not answered with a past
  // total.
  const isAhead = said.has('left') || said.has('next') || nuances.has('mustI')
  // Slang such as "chuck" serves for mounting and for throwing away alike, so a slang match counts
  // only when isGone finds no sign of the bin. The plain verbs need no such check.
  const isFitting = fitted.test(text) || (fittedInSlang.test(text) && !isGone.test(text))
  // The kinds of part are asked again because isOfParts would also refuse a message with nothing
  // but the general topic "part". When a word like "last" or "zuletzt" is found, tireFittedLast
  // answers in place of tireFitted: "when did i last fit it" against "when did i fit it".
  if (said.has('when') && isFitting && !isAhead && !partKindsOf({ said, nuances }).length)
    return special('tire_fitted', lastTime.test(text) ? tireFittedLast : tireFitted)
  // Marks questions about speed. They go to the best lap below and are kept out of the checks for
  // the bike and for how long the tire lasted.
  const isOfPace = nuances.has('quicker') || said.has('best') || said.has('fast')
  // "where was I quickest on this one?"
  if (said.has('where') && isOfPace && !said.has('which') && !nuances.has('than'))
    return special('best_lap', bestLap, ['tire_compare', 'tire_usage', 'tracks_compare'])
  // Needs no "where", unlike the check above, but the wording must ask for the rider's own best. A
  // comparison with "than" is left to others.
  if (isOfPace && ownBest.test(text) && !nuances.has('than'))
    return special('best_lap', bestLap, ['tire_compare', 'tire_usage'])
  // Left alone when speed or a date is asked, since the bike is then only a detail of the
  // question. The kind ridden_with joins the list only while past is not set.
  if (onWhichBike.test(text) && !isOfPace && !said.has('when'))
    return special('tire_bike', tireOnBike, [
      'tire_bought',
      'tire_inventory',
      ...(past ? [] : ['ridden_with']),
    ])
  // Evidence that the riding has already happened, from a past verb or from words like "on it
  // already". "How many days did it last" has "did"; "how many days will it last" has nothing of
  // the kind.
  const isOver = wasRidden.test(text) || onItSoFar.test(text)
  // All four conditions are needed: a count, days, something past and nothing ahead. Without the
  // last two a forecast would be answered with the days already ridden.
  if (said.has('count') && said.has('day') && isOver && !isAhead)
    return special('tire_days', daysOnTire)
  // Same patterns as in asksHeatCycles, but without plain(), so the caller must pass text that is
  // already folded. Only howOftenHot is anchored at its end and needs the trim.
  if (howOftenHeated.test(text) || howOftenHot.test(text.trim()))
    return special('tire_heat', heatCycles)
  // Takes the whole either-or question, including one that opens with "did i bin it or". The kind
  // comes from the exported constant, so code comparing against it stays in step.
  if (stillOn.test(text)) return special(tireStillThere, tireStillOn)
  // For messages where only the nuance tells that the present mounting is meant. A "where", "when"
  // or "which" among the topics wants more than yes or no and passes on.
  if (nuances.has('fittedNow') && !ofOtherPlace.some((topic) => said.has(topic)))
    return special('tire_on_now', tireOnNow)
  // A lone "q" is chat Spanish for "que" and is accepted as a question word beside the topic
  // "which".
  const isWhich = said.has('which') || /\bq\b/.test(text)
  // A topic outside ofRides is tolerated unless partsOf lists it as a thing, so question words do
  // no harm while a foreign thing blocks the list. An empty set passes here, but isOfDays below
  // still demands one topic.
  const isOfRides = [...said].every(
    (topic) => ofRides.includes(topic) || !partsOf([topic]).includes('thing'),
  )
  const isOfDays = (['session', 'day', 'ride', 'event'] as const).some((topic) => said.has(topic))
  // "On which days did i use it" gets through: it has "which", a day and nothing but riding beside
  // it. A count or a superlative is stopped by isRanked, a plan by isAhead.
  if (isWhich && isOfDays && isOfRides && !isAhead && !isRanked({ said, nuances }))
    return special('tire_rides', tireRidesListed, [
      'tire_usage',
      'tire_bought',
      'ridden_with',
      'ridden_total',
      'ridden_last',
      'setup_usage',
    ])
  // A bare "how many outings" fails here, as isOver needs a past form or words like "so far" to
  // tie the count to this tire.
  if (said.has('count') && outings.test(text) && isOver && !isAhead)
    return special('tire_outings', tireOutings)
  // Laps, kilometres and sessions share one answer. The next check asks for wasRidden alone, so
  // "on it already" without a past verb is not enough there, though it was for days and outings.
  const isOfLaps =
    said.has('count') && (['lap', 'km', 'session'] as const).some((one) => said.has(one))
  if (isOfLaps && wasRidden.test(text) && !isAhead)
    return special('tire_usage', tireLaps, ofVerdict)
  // Catches "how long did it last", which has no count. A question about the usual life is
  // excluded because its words can look the same, and the next line answers it.
  if (lifeBehind.test(text) && !isAhead && !isOfParts && !isOfPace && !asksUsualLife(text, said))
    return special('tire_usage', tireLaps)
  if (asksUsualLife(text, said)) return special('tire_usual', usualLife)
  if (asksWhyItWears(text)) return special('tire_wears', whyItWears)
  if (said.has('fresh') && isNew.test(text)) return special('tire_new', tireFreshness, ofVerdict)
  // Separates telling from asking: the message must not open like a question, contain one or want
  // a figure. Only then may "this one is in the bin" count as news about the tire.
  const isTold =
    !opensQuestion(text) && !questionsIn(text) && !ofFigures.some((topic) => said.has(topic))
  // The last filter. Undefined leaves the message unclaimed, also when it speaks of "the old one",
  // since that tire need not be the one on this page.
  if (!isTold || !isGone.test(text) || ofOther.test(text)) return undefined
  // "will it still go, or is it for the bin?"
  return asksWhichOfTwo.test(text)
    ? special('tire_state', goneOrGood)
    : special(tireGone, thrownAway)
}
