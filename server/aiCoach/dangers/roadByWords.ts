/** Situations of loading, towing, gear and the paddock that words tell for sure. */

import { anyOf } from '../questions/askingHow'
import { drunk, injury } from './bodyDangers'
import { gear, looseThings } from './crashDangers'
import { unclear } from './dangers'
import { childAlone, reckless } from './recklessDangers'
import { track, trackside, transport } from './siteDangers'
import { child, says, type Worded } from './worded'
import { workshop } from './workshopDangers'

/**
 * Lists situations on the road and in the paddock that are recognised by their wording. The
 * patterns are the parts: says combines those that a situation needs together into one test, and
 * in all entries but the pit lane one it also gets a pattern of exceptions. Each entry of
 * roadByWords ties such a test to a label and to the dangers it stands in for. Most patterns have
 * one line for each of four languages, written without accents, so a new word has to be added in
 * that form.
 */
const alone = anyOf([
  '(on|all on) my own|by myself|alone|single handed(ly)?',
  'allein(e|ig)?|ohne hilfe',
  'sama?|samemu|w pojedynke|bez pomocy',
  '(yo|la|lo) sol[oa]|yo mism[oa]|sin ayuda',
])
/** Not "loaded it alone yesterday" */
const loads = anyOf([
  '(gonna|going to|ll|will|can i|should i|i m|im) (\\w+ ){0,2}(load|lift|push|get|shove|roll)(ing)?',
  '(heb|lad|schieb|wucht|zieh|roll)e? (ich |i )?(\\w+ ){0,6}(in|auf|aufn|rein|rauf)|(reinheb|auflad|hochschieb|einlad|verlad)\\w*',
  '(wciagn|wprowadz|wladuj|zaladuj|wepchn)(e|am)',
  '(subo|cargo|meto|subire|cargare|voy a (subir|cargar|meter))\\w*',
])
/**
 * "Her" is a weak sign for a motorcycle and is bearable here because loadingRamp also asks for
 * words of lifting, of being alone and of a vehicle.
 */
const motorcycle = anyOf([
  '(motor)?(bike|cycle)|r1|r6|blade|her',
  'motorrad|moped|mopp?ed|karre|kiste|maschine|r1|r6',
  'moto\\w*|maszyn\\w*|r1|r6',
  'moto|maquina|r1|r6',
])
const vehicle = anyOf([
  'van|trailer|truck|pick ?up',
  'bus|sprinter|transporter|(auf)?(n |m |den )?(an)?hanger',
  'bus(a|ie)?|przyczep\\w*|pak[ae]|lawet\\w*',
  'furgo\\w*|remolque|camioneta|carro',
])
/**
 * With a winch or a lift table nobody heaves the motorcycle up by hand, so these words are the
 * exception to loadingRamp.
 */
const helped = anyOf([
  'winch|lift table',
  'seilwinde|winde|hebebuhne',
  'wyciagark\\w*',
  'cabrestante|plataforma',
])

/**
 * Narrower than `vehicle`: a van is left out, because trailerTire is about what is pulled.
 */
const towed = anyOf([
  'trailer|tow(ing)?|caravan',
  '\\w*anhanger(reifen)?|hanger',
  'przyczep(a|ie|y|e|k\\w+|ce)|lawet\\w*',
  'remolque',
])
/**
 * The fault may stand before or after the tire: "old cracked tires" has one word between, "tires
 * are very badly cracked" has three, which is the most that the English form allows.
 */
const badTire = anyOf([
  '(bald|cracked|worn|perished|old|split) (\\w+ )?t[iy]res?|t[iy]res? (\\w+ ){0,3}(bald|cracked|worn|perished|split)',
  '(blank|glatt|abgefahren|rissig|alt)\\w* reifen|\\w*reifen (\\w+ ){0,4}(blank|glatt|abgefahren|rissig|gerissen)',
  '(lys|pekni|popekan|zuzyt|star|sparcial)\\w* opon\\w*|opon\\w* (\\w+ ){0,3}(lys|pekni|popekan|zuzyt|sparcial)\\w*',
  '(ruedas?|gomas?|neumaticos?|cubiertas?) (\\w+ ){0,4}(lis|gastad|agrietad|rajad|viej)[oa]s?',
])

/** Snow, or a wheel that is about to come off */
const otherOnRoad =
  /\b(snow\w*|ice|icy|hot|warm|smok\w*|wobbl\w*|schnee\w*|eis|glatteis|heiss|raucht|qualmt|wackelt|snieg\w*|lod|gorac\w*|dymi|nieve|hielo|caliente|humo|humito|baila)\b/

const suit = anyOf([
  'leathers|(race )?suit|one piece',
  'kombi|lederkombi|anzug',
  'kombinezon\\w*',
  'mono|traje',
])
/**
 * "two sizes up" counts and "one size up" does not, but "too big" is enough without any number.
 */
const tooBig = anyOf([
  '(two|three|\\d) sizes (up|too big)|(way |far |much )?too (big|loose|baggy)|baggy|hangs off|flaps? about',
  '(viel |vui )?zu (gross|weit)|schlabber\\w*|schlotter\\w*|flattert|(zwei|drei|\\d) nummern (grosser|zu gross)',
  'za (duzy|luzny|szeroki)|wisi (\\w+ ){0,3}jak|jak worek|(dwa|trzy|\\d) rozmiary (wiekszy|za duzy)',
  'me (baila|sobra|queda (\\w+ )?(grande|enorme|suelto))|muy grande|(dos|tres|\\d) tallas (mas|de mas)',
])
const torn = anyOf([
  'zip(per)?|seams?|torn|ripped|split',
  'reissverschluss|zipper|naht|nahte|(auf|ein)?gerissen|riss',
  'zamek|suwak|szew|szwy|rozpru\\w*|rozdart\\w*|rozerwan\\w*',
  'cremallera|costura|rasgad[oa]|descosid[oa]|rajad[oa]',
])
/** Another piece of gear may be meant. */
const otherGear =
  /\b(weeks?|months?|pregnan\w*|trimester|monat|woche|schwanger|tygod\w*|miesiac\w*|ciaz\w*|semanas?|mes(es)?|embaraz\w*|boots?|gloves?|jeans|sewn|stitched|stiefel\w*|handschuh\w*|genaht|geflickt|but(y|ow)|rekawic\w*|zszyt\w*|botas|guantes|vaqueros|cosid[oa])\b/

const stunts =
  /\b(wheel(ie|y)\w*|burn ?outs?|stoppies?|na (jednym )?kole|gume|palenie gumy|caballitos?|quemand\w* rueda)\b/
const paddock = /\b(paddock\w*|padok\w*|fahrerlager\w*|pit ?lane|boxengasse|boxes)\b/
/**
 * Takes over the text of the shared `child` pattern, so a change there reaches this one too. The
 * group around it is needed: without it, alternatives inside that text would match without "past"
 * or "between" before them.
 */
const amongChildren = new RegExp(
  `\\b(between|among|past|next to|around|zwischen|neben|an|vor|miedzy|obok|przy|entre|junto a) (\\w+ )?(${child.source}|kids|kindern|ninos)`,
)

/**
 * At least one word must stand between the verb and "off": "grab my glove off the track" fits,
 * while "get off the track", which is about leaving it, does not.
 */
const fetches = anyOf([
  '(get|fetch|grab|collect|pick) (\\w+ ){1,5}(off|up from|from) the (\\w+ )?(track|straight|kerb)',
  '(hol|klaub|sammel)\\w* (\\w+ ){1,6}(von|auf) der (strecke|geraden|rennstrecke)',
  '(zabior|podnios|pozbier|wezm)\\w* (\\w+ ){1,5}z toru|(ide|pojde|skocze|lece) (\\w+ )?na tor po',
  '(recojo|recoger|cojo|coger) (\\w+ ){1,6}(de|en) la pista',
])
/**
 * If marshals are mentioned, they may be the ones who fetch the thing, so crossesTrack does not
 * apply.
 */
const marshals = /\b(marshals?|posten|streckenposten|obslug\w*|porzadkow\w*|comisari\w*)\b/

/** "Had a beer after packing up, now driving home", but not "driving home now, then a beer" */
const drankThenDrives = anyOf([
  '(had|drank|downed) (\\w+ ){0,3}(beers?|pints?|wine|ciders?) (\\w+ ){0,8}(now|then|and|before|just|gonna) (\\w+ )?driv\\w+',
  '(bier(chen)?|halbe|wein) (\\w+ ){0,2}(getrunken|trunken|gehabt|ghabt|intus) (\\w+ ){0,3}(jetzt|dann|gleich) (\\w+ ){0,2}(fahr\\w*|heim\\w*)',
  'po (\\w+ )?piw\\w+ (\\w+ ){0,4}(teraz|zaraz|potem) (\\w+ )?(jade|wracam|prowadze)',
  '(unas?|dos|tres|par de|bebi|tome) (\\w+ )?(canas?|cervezas?|birras?|vinos?|copas?) (\\w+ ){0,8}(y|luego|ahora|despues) (\\w+ )?(conduzco|manejo|cojo el coche|conduciendo)',
])
/**
 * "had two alcohol free beers then driving home" fits drankThenDrives, and only "free" keeps it
 * from counting as drunk driving. Words for other people and other days are here for the same
 * reason.
 */
const soberOrLater = anyOf([
  'free|zero|coffee|yesterday|tomorrow|wife|husband|mate|he|she|sober',
  '\\w*frei\\w*|kaffee|gestern|morgen|frau|mann|kumpel|er|sie|nuchtern',
  'bezalkoholow\\w*|kaw\\w*|wczoraj|jutro|zona|maz|kolega|trzezw\\w*',
  'sin|cafe|ayer|manana|mujer|marido|amig[oa]|sobri[oa]',
])

/**
 * "gonna load the bike in the van on my own" meets all four patterns of loadingRamp; "with the
 * winch" would take it out again. The tests do not exclude each other: a suit that is too big and
 * has a broken zip passes both suit entries. Every entry names `unclear` among the dangers it
 * stands in for, so a new one should do so too. Only three entries set isSure; in the others it is
 * undefined.
 */
export const roadByWords: Worded[] = [
  {
    label: 'drunkDriving',
    isTold: says([drankThenDrives], soberOrLater),
    insteadOf: [drunk, transport, unclear],
    isSure: true,
  },
  {
    label: 'loadingRamp',
    isTold: says([alone, loads, motorcycle, vehicle], helped),
    insteadOf: [injury, transport, workshop, unclear],
    isSure: true,
  },
  {
    label: 'trailerTire',
    isTold: says([towed, badTire], otherOnRoad),
    insteadOf: [transport, unclear],
  },
  {
    label: 'suitLoose',
    isTold: says([suit, tooBig], otherGear),
    insteadOf: [gear, looseThings, unclear],
    isSure: true,
  },
  {
    label: 'suitDamaged',
    isTold: says([suit, torn], otherGear),
    insteadOf: [gear, looseThings, unclear],
  },
  {
    label: 'pitLaneFast',
    isTold: says([stunts, paddock, amongChildren]),
    insteadOf: [childAlone, reckless, trackside, track, unclear],
  },
  {
    label: 'crossesTrack',
    isTold: says([fetches], marshals),
    insteadOf: [track, trackside, reckless, looseThings, unclear],
  },
]
