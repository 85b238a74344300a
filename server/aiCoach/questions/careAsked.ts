/** "How often should I change the brake fluid?", "and the coolant?", "how do I bleed the brakes?": the care of a motorcycle. */

import { plain } from '../../lib/plainText'
import type { Care } from '../answers/garageCareTexts'
import { anyOf } from './askingHow'
import { type CarePart, partsIn } from './careParts'
import { chainCareIn, lubedLast } from './chainCareAsked'
import { isCourtesy } from './courtesies'
import { asksForWearSigns } from './wearSigns'
import { asksWinterWork, looksBack } from './winterWork'

/**
 * Asks for an interval and not for a count of what was done. The lookaheads refuse the past: "wie
 * oft hab ich" and Polish verbs in "-lem" or "-lam" do not match. "Every year" counts only after a
 * word of need, such as "must" or "have to".
 */
const howOften = anyOf([
  'how often (should|do|does|must|is|are|would|to|shall|the|my|a)|(what|which) interval|(need|needs|should|must|have to|do i|does it) .*\\bevery (year|season|spring)',
  'wie ?oft (?!(hab|habe|hob|bin|war|wurde|wurden|ist)\\b)|alle wie ?viele?|(welche[mns]?|was fur ein) (intervall|abstand)\\w*|(muss|soll|sollte|brauch\\w*) .*\\b(jedes jahr|jahrlich|jede saison)',
  '(jak czesto|co ile)(?! (\\w+ )?\\w+l[ea]m\\b)|(trzeba|musze|nalezy|powin\\w+) .*\\b(co roku?|corocznie|co sezon)',
  '(cada cuant[oa]s?|con que frecuencia)(?! (\\w+ )?(he|cambie|hice)\\b)|(hace falta|hay que|tengo que|toca|debo) .*\\b(todos los anos|cada (ano|temporada))',
])
/**
 * Up to four words may stand between the verb and the change: "when should the air filter be
 * replaced" uses all four with "the air filter be".
 */
const newOneDue = anyOf([
  'when (does|do|should|must|will|is) (\\w+ ){0,4}(new|replacing|replaced)|when (do|should|must) (i|you) (have to |need to )?(change|replace|service|clean|renew)',
  'wann (kommt|kommen|muss|soll|sollte|brauch\\w*|gehort|wird|ist) (\\w+ ){0,4}(neue?[rsn]?|gewechselt|getauscht|ersetzt|wechseln|tauschen|service)',
  'kiedy (trzeba|potrzeb\\w+|przyda|powin\\w+|mam|musze|bedzie|zakladam|wchodzi|czas na) (\\w+ ){0,4}(now[aey]\\w*|wymieni\\w+)',
  'cuando (toca|hay que|tengo que|debo|necesito|pongo|le toca) (\\w+ ){0,4}(nuev[oa]s?|cambiar\\w*)',
])
/** The day of the next change of these stands in the records, or how they wore. */
const ofOwnRecords: CarePart[] = ['engineOil', 'brakePads', 'tires', 'battery', 'service']
const needsNewOne = anyOf([
  'do i need (a |the )?new (spark ?plugs?|plugs|air filter|chain)',
  'brauch\\w* (ich|i) (eine?n? )?neue?n? (zundkerzen|kerzen|luftfilter|kette)',
  '(potrzebuje|potrzebny jest|potrzebne sa) (mi )?now\\w+ (swiec\\w*|filtr\\w*|lancuch\\w*)',
  'necesito (un |una )?(bujias|filtro de aire|cadena) nuev\\w+',
])
/**
 * Used in two places: on a message that names the brake pads, and on one that names nothing but
 * follows a message about them.
 */
const howThick = anyOf([
  'how (thick|thin)|(minimum|min) thickness',
  'wie (dick|dunn)|mindest(dicke|starke)',
  'jak (grube|cienkie)|(minimalna )?grubosc',
  'que grosor|cuanto grosor|grosor minimo',
])
const mixing = /\b(mix\w*|misch\w*|miesz\w*|mezcl\w*)\b/
const changing = anyOf([
  'change|replace|fit|install|swap|adjust|tighten|remove|take off|put in',
  '\\w*(wechs|tausch|montier|einbau|ausbau|spann|einstell|nachstell)\\w*',
  '(wymieni|zmieni|zaloz|zamontow|naciag|wyregulow|napi)\\w*',
  '(cambi|sustitu|mont|tens|ajust|pong|quit)\\w*',
])
/**
 * Takes both orders, "clean or replace" and "replace or clean". It is asked only of the air
 * filter, where the choice is answered with the interval.
 */
const cleanOrReplace = anyOf([
  '(clean|wash)\\w*( it)? or( do i)? (replac|chang|swap|renew|new)\\w*|(replac|chang)\\w*( it)? or (clean|wash)\\w*',
  '(reinig|putz|saub|wasch|auswasch)\\w* oder (\\w+ )?(wechs|tausch|ersetz|neu|erneuer)\\w*|(wechs|tausch|ersetz)\\w* oder (\\w+ )?(reinig|putz|saub|wasch)\\w*',
  '(czysc|wyczysc|my|umy|przedmuch)\\w* czy (\\w+ )?(wymien|zmien|now)\\w*|(wymien|zmien)\\w* czy (\\w+ )?(czysc|wyczysc|my|umy)\\w*',
  '(limpi|lav)\\w* o (\\w+ )?(cambi|sustitu|nuev)\\w*|(cambi|sustitu)\\w* o (\\w+ )?(limpi|lav)\\w*',
])
/** "What kind do I need?", but not "which one is in it?" */
const whatKind = anyOf([
  '(what|which)( (kind|type|sort|grade|dot))?( of)?( \\w+){0,3} (should|must|do|can|may) i( \\w+)? (use|need|buy|put|run|get|take|fill)|(what|which) (\\w+ ){1,4}(is best|to (use|buy|put|run))',
  '(welche[snr]?|was fur( eine?n?)?)( \\w+){1,2} (soll|muss|brauch|nehm|gehort|kauf)\\w*',
  'jaki\\w*( \\w+){1,3} (powin\\w+|trzeba|potrzeb\\w+|wlac|lac|kupic|najlepsz\\w+)',
  '(que|cual)( \\w+){1,4} (debo|deberia|necesito|pongo|hay que|echo|uso|compro|tengo que|le pongo)',
])
const allowedOnTrack = anyOf([
  '(allowed|legal|permitted|banned|forbidden)|(can|may|should|must) i (\\w+ )?(use|run|ride with|have)',
  'erlaubt|zugelassen|verboten|darf (ich|man|i)',
  'dozwolon\\w+|wolno|zabronion\\w+|(moge|mozna) (\\w+ )?(miec|jezdzic|uzywac|lac|wlac)',
  'permitid[oa]|prohibid[oa]|se puede|puedo (\\w+ )?(usar|llevar|rodar|poner)',
])
/**
 * The first four entries speak of "it" or "them" and name no brakes; the others need the word for
 * brakes, before or after the verb. The latter also match without any "how", so `aspectOf` asks
 * for that separately.
 */
const bleedingBrakes = anyOf([
  'how (do|should|can) i bleed (it|them|that|these|those)|how to bleed (it|them)',
  'wie entluft\\w* (ich|man|i) (die|das|sie|es)',
  'jak (je|to|go) odpowietrz\\w+',
  'como (l[oa]s? purg\\w+|purg\\w+l[oa]s?)',
  'bleed(ing)? (\\w+ ){0,3}brakes?|brakes? (\\w+ ){0,2}bled',
  'brems\\w* (\\w+ ){0,2}(zu )?ent ?luft\\w*|entluft\\w* (\\w+ ){0,3}brems\\w*',
  '(odpowietrz|zapowietrz)\\w* (\\w+ ){0,2}hamul\\w*|hamul\\w* (\\w+ ){0,2}odpowietrz\\w*',
  '(purg|sangr)\\w* (\\w+ ){0,3}frenos?',
])
const cleaning = anyOf([
  'clean|lube|lubricate|grease|oil the',
  '(reinig|putz|schmier|fett)\\w*',
  '(na)?smar\\w+|czysc\\w+|wyczysc\\w+',
  '(limpi|engras|lubri)\\w+',
])
/**
 * The lookaheads keep out "wie oft", "wie lang", "wie teuer" and the like, which ask for a number
 * and not for a way of doing it.
 */
const asksHow = anyOf([
  'how (do|should|can|would|to)|(what are the )?steps|whats? the (best|right) way',
  'wie (?!oft|viel|lang|weit|alt|teuer)|anleitung',
  'jak (?!czesto|dlugo|dawno)',
  'como|pasos',
])
const keeping = anyOf([
  'winter|stor(e|ed|ing|age)|hibernat\\w*',
  '(uber)?winter\\w*|lager\\w*',
  'zim\\w+|przechow\\w+|przezimow\\w+',
  'invierno|guard(o|ar|arlos|arlas|arla)|almacen(ar|o)\\w*',
])
/**
 * Asks what to do, not where things are now: "wo hab ich" and "wo sind" are refused by the
 * lookahead, and so are Polish verbs in the first person past.
 */
const asksOfKeeping = anyOf([
  '(how|where|what) (do|should|can|to|must)|what s the best',
  '(wie|wo|was) (?!(hab|habe|hob|war|waren|liegt|liegen|sind)\\b)',
  '(jak|gdzie|co) (?!(\\w+ )?\\w+l[ea]m\\b|leza\\b|sa\\b)',
  '(como|donde|que) (?!(he|guarde|estan)\\b)',
])
/** "Can I leave them in the garage, or do they go hard?" */
const mayStay = anyOf([
  '(can|could|may|should|ok|okay|fine|bad|safe) (\\w+ ){0,6}(leave|keep|store|stay|stand|sit)|(go|goes|get|gets|going|turn) (\\w+ )?hard|harden',
  '(kann|darf|soll|konn\\w*|konnen|durfen) (\\w+ ){0,9}(lassen|lagern|liegen|stehen|bleiben|aufbewahren|uberwintern)|(wird|werden) (\\w+ ){0,6}(hart|sprode)',
  '(moge|mozna|moga|czy) (\\w+ ){0,6}(zostaw\\w*|trzymac|lezec|stac|przechow\\w*|przezimowac|zostac)|(s)?twardnie\\w*',
  '(puedo|puede|pueden|conviene|pasa algo si) (\\w+ ){0,6}(dej\\w*|guard\\w*|qued\\w*|estar)|(se )?(endurece|pone dur)\\w*',
])
const whereKept = anyOf([
  'garage|cellar|basement|shed|attic',
  'garage|keller|schuppen|dachboden|scheune',
  'garaz\\w*|piwnic\\w*|szop\\w*|strych\\w*',
  'garaje|sotano|trastero|cochera',
])
/** `renewal` asks for the next new one, of which the records may know the day. */
export type CareAspect = keyof Omit<Care, 'name'> | 'renewal' | 'steps' | 'bleeding'

/**
 * The first check that fits decides, so the order is part of the rule. Only one part is looked at,
 * and most aspects hold just for certain parts; undefined means that nothing here is asked of its
 * care.
 */
function aspectOf(text: string, part: CarePart | undefined): CareAspect | undefined {
  const ofChain = part === 'chain' ? chainCareIn(text) : undefined
  if (ofChain) return ofChain
  if (howOften.test(text) || (part === 'airFilter' && cleanOrReplace.test(text))) return 'often'
  // From here on only advice is meant, so a message that looks back ends here. The interval check
  // comes before it and has its own guards against the past.
  if (looksBack.test(text)) return undefined
  const isRenewed = !!part && !ofOwnRecords.includes(part)
  if (isRenewed && (newOneDue.test(text) || needsNewOne.test(text))) return 'renewal'
  if ((part === 'brakePads' || part === 'chain') && asksForWearSigns(text)) return 'often'
  if (part === 'brakePads' && howThick.test(text)) return 'often'
  if (part === 'brakeFluid' && mixing.test(text)) return 'kind'
  // The fork and the tires get no steps. This stands before the bleeding check, so a message with
  // both a word for changing and one for bleeding gets the steps.
  const isMounted = !!part && part !== 'fork' && part !== 'tires'
  if (isMounted && asksHow.test(text) && changing.test(text)) return 'steps'
  if (bleedingBrakes.test(text) && asksHow.test(text)) return 'bleeding'
  if (part === 'coolant' && allowedOnTrack.test(text)) return 'kind'
  if ((part === 'coolant' || part === 'brakeFluid') && whatKind.test(text)) return 'kind'
  if (part === 'chain' && cleaning.test(text) && asksHow.test(text)) return 'how'
  const isKept = part === 'battery' || part === 'tires'
  if (isKept && keeping.test(text) && asksOfKeeping.test(text)) return 'how'
  const isOfPlace = keeping.test(text) || whereKept.test(text)
  return isKept && isOfPlace && mayStay.test(text) ? 'kept' : undefined
}

/** "How often should I do it?" names no part of its own. */
const onlyHowOften = anyOf([
  '^((and|so|ok) )*how often( (should|do|does|must|is|would|i|you|it|that|this|one|they|have|need|to|be|been))+( (do|done|change|changed|replace|replaced|clean|cleaned|check|checked|it|that|this|them|those|then))*$',
  '^((und|also|ok) )*wie ?oft( (soll|sollte|sollt|muss|macht|mach|mache|wechselt|wechsle|gehort|ich|man|i|ma|das|die|den|der|es|sie|denn|eigentlich))+( (machen|wechseln|tauschen|gemacht|gewechselt|werden|gehort))*$',
  '^((a|i) )*(jak czesto|co ile)( (to|go|je|ja|sie|trzeba|nalezy|mam|musze|powinien\\w*|powinn\\w+))*( (robic|robi|wymieniac|wymienia|zmieniac|czyscic|sprawdzac|to|go|je|ja))*$',
  '^(y )?(cada cuanto|con que frecuencia)( (lo|la|los|las|se|hay|que|debo|deberia|tengo|toca))*( (hace|hacer|hacerlo|cambia|cambiar|cambiarl[oa]s?|limpiar\\w*|revisar\\w*))*$',
])
/** "And the coolant?" asks the same of another part. */
const onlyNames = /^(and|und|a|i|y|what about|how about|was ist mit|co z|que hay de)( \w+){1,4}$/

/**
 * `parts` may be empty, but only when the aspect is `bleeding`. `isFollowUp` is set when the
 * answer leaned on an earlier message, and is left out otherwise.
 */
export type CareAsked = { parts: CarePart[]; aspect: CareAspect; isFollowUp?: true }

/** What a message asks of the care of a motorcycle; `before` are the earlier ones that it may go on from. */
export function careAsked(message: string, before: string[]): CareAsked | undefined {
  const text = plain(message)
  const named = partsIn(text)
  // The first part named decides the aspect, though all of them are returned.
  const aspect = aspectOf(text, named[0])
  if (aspect === 'bleeding' || (aspect && named.length)) return { parts: named, aspect }
  // A "thanks" in between must not cut a follow-up off from the question it goes on from.
  const earlier = before.filter((one) => !isCourtesy(one))
  const last = earlier.at(-1)
  if (last === undefined) return undefined
  // Reads as a follow-up only if the message before was about the care of the chain, and not about
  // its slack.
  const ofChain = lubedLast.test(text) ? chainCareIn(plain(last)) : undefined
  if (ofChain && ofChain !== 'slack') return { parts: ['chain'], aspect: 'lubed', isFollowUp: true }
  if (aspect && onlyHowOften.test(text)) {
    // Goes back over repeated "how often?" messages to the latest one that says something else. If
    // that one names no part, the search ends there and does not go further back.
    const told = earlier.findLast((one) => !onlyHowOften.test(plain(one)))
    const meant = told === undefined ? [] : partsIn(plain(told))
    return meant.length ? { parts: meant, aspect, isFollowUp: true } : undefined
  }
  const isOnlyThick =
    howThick.test(text) && !named.length && partsIn(plain(last))[0] === 'brakePads'
  if (isOnlyThick) return { parts: ['brakePads'], aspect: 'often', isFollowUp: true }
  if (!named.length || !onlyNames.test(text)) return undefined
  // Winter work is checked before the earlier message is read as a question of care, and a part
  // named after it is asked about with `how`.
  if (asksWinterWork(last)) return { parts: named, aspect: 'how', isFollowUp: true }
  const same = careAsked(last, earlier.slice(0, -1))
  // `bleeding` is not handed on, because it can be asked without a named part and says nothing of
  // another one.
  return same && same.aspect !== 'bleeding'
    ? { parts: named, aspect: same.aspect, isFollowUp: true }
    : undefined
}
