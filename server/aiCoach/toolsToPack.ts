/** "What tools should I pack?", "which spares?": those on the checklist of the event, and what a track day needs. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { eventTexts } from './answers/eventTexts'
import { tireName } from './answers/tireRecords'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { isRainTire } from '../tires/isRainTire'
import type { RiderRecords } from './riderRecords'

/**
 * `satisfies` checks each entry against Texts yet keeps the keys known, so that `texts.spares`
 * compiles and a misspelt key doesn't. `{parts}` is filled from the second argument of `say`.
 * `onShelf` is the one text here without a full stop, so whoever joins it to other sentences has
 * to add one, as ownTools does.
 */
const texts = {
  tools: {
    en: 'Tools for a track day: spanners, sockets and hex keys in the sizes of your motorcycle, a torque wrench, the key for the axles, pliers, a pressure gauge with pump, chain tool and lube, cable ties, lock wire and duct tape, and both stands.',
    pl: 'Narzędzia na dzień torowy: klucze płaskie, nasadowe i imbusowe w rozmiarach Twojego motocykla, klucz dynamometryczny, klucz do osi, szczypce, manometr z pompką, narzędzie i smar do łańcucha, opaski, drut i taśma oraz oba stojaki.',
    de: 'Werkzeug für einen Fahrtag: Ring- und Steckschlüssel und Inbus in den Größen deines Motorrads, Drehmomentschlüssel, Schlüssel für die Achsen, Zangen, Druckmesser mit Pumpe, Kettenwerkzeug und Kettenspray, Kabelbinder, Sicherungsdraht und Klebeband, dazu beide Ständer.',
    es: 'Herramientas para un día de pista: llaves fijas, de vaso y allen de las medidas de tu moto, llave dinamométrica, llave para los ejes, alicates, manómetro con bomba, útil y grasa de cadena, bridas, alambre de seguridad y cinta, y los dos caballetes.',
  },
  spares: {
    en: 'Spares for a track day: brake and clutch lever, gear lever and footpeg, brake pads, a chain link, engine oil and brake fluid, fuses, and a few bolts.',
    pl: 'Części na dzień torowy: klamki hamulca i sprzęgła, dźwignia zmiany biegów i podnóżek, klocki, ogniwo łańcucha, olej i płyn hamulcowy, bezpieczniki i kilka śrub.',
    de: 'Ersatzteile für einen Fahrtag: Brems- und Kupplungshebel, Schalthebel und Fußraste, Bremsbeläge, ein Kettenschloss, Motoröl und Bremsflüssigkeit, Sicherungen und ein paar Schrauben.',
    es: 'Recambios para un día de pista: manetas de freno y embrague, palanca de cambio y estribera, pastillas, un eslabón de cadena, aceite y líquido de frenos, fusibles y unos tornillos.',
  },
  rain: {
    en: 'For a wet day, beside the usual: rain tires, a one-piece rain suit over the leathers, a clear visor that doesn’t fog up, a second pair of gloves, towels, and dry clothes and socks.',
    pl: 'Na mokry dzień, oprócz tego co zwykle: opony deszczowe, jednoczęściowy kombinezon przeciwdeszczowy na skórę, przezroczysta szybka, która nie paruje, druga para rękawic, ręczniki oraz suche ubranie i skarpety.',
    de: 'Für einen nassen Tag, zusätzlich zum Üblichen: Regenreifen, ein einteiliger Regenkombi über das Leder, ein klares Visier, das nicht beschlägt, ein zweites Paar Handschuhe, Handtücher, trockene Kleidung und Socken.',
    es: 'Para un día de lluvia, además de lo normal: neumáticos de lluvia, un mono de agua encima del cuero, una visera transparente que no se empañe, otro par de guantes, toallas, y ropa y calcetines secos.',
  },
  onShelf: {
    en: 'On your shelf: {parts}',
    pl: 'Na Twojej półce: {parts}',
    de: 'In deinem Lager: {parts}',
    es: 'En tu almacén: {parts}',
  },
  none: {
    en: 'No tools are on your checklist.',
    pl: 'Na Twojej liście nie ma narzędzi.',
    de: 'Auf deiner Checkliste steht kein Werkzeug.',
    es: 'En tu lista no hay herramientas.',
  },
} satisfies Record<string, Texts>

/**
 * Tested on text that went through `plain`, so the patterns here are written in lower case and
 * without accents; a new one has to be, too. By itself this is broad: "which tool fits this bolt"
 * matches. That is why asksForTools wants a word from `taking` beside it.
 */
const asked = anyOf([
  '(what|which|any) (\\w+ )?tools? |tools? (\\w+ ){0,4}(pack|take|bring|need)',
  '(was|welche\\w*|was fur) (\\w+ )?\\w*werkzeug\\w*|werkzeug\\w* (\\w+ ){0,6}(mit|einpacken|mitnehmen|brauch\\w*)',
  'jaki\\w* (\\w+ )?narzedzi\\w*|narzedzi\\w* (\\w+ ){0,4}(zabrac|wziac|spakowac|potrzeb\\w+)',
  '(que|cuales|q) (\\w+ )?herramient\\w*|herramient\\w* (\\w+ ){0,4}(llevo|llevar|meto|meter|necesito)',
])
/** "What belongs in the toolbox?", but not "what have I got in it?" */
const intoBox = anyOf([
  '(what|which)\\b.*\\b(goes|go|belongs?|should|shall|put|need|pack|throw|chuck|must|keep)\\b.*\\btool ?(box|kit|bag|chest|case)',
  '(was|wos|welche\\w*)\\b.*\\b(gehor\\w*|soll\\w*|muss|rein\\w*|brauch\\w*|pack\\w*|kommt|tu)\\b.*\\bwerkzeug(kist|koffer|kast|tasch|box)\\w*|(was|wos)\\b.*\\bwerkzeug(kist|koffer|kast|tasch|box)\\w*\\b.*\\b(gehor\\w*|rein|packen|haben|sein)',
  '(co|jakie)\\b.*\\b(wrzuc\\w*|wloz\\w*|wklad\\w*|powin\\w+|spakow\\w*|zabrac|musi|trzeba|potrzeb\\w*|ma byc)\\b.*\\b(skrzyn\\w+|walizk\\w+|torb\\w+|zestaw\\w*)|(co|jakie)\\b.*\\bskrzyn\\w+\\b.*\\b(narzedzi\\w*|powin\\w+|musi|byc)',
  '(que|q)\\b.*\\b(va|van|pong\\w*|poner|met\\w*|llev\\w*|deb\\w+|necesit\\w*|hace falta|tiene que)\\b.*\\bcaja de (las )?herramientas',
])
/** What such a list may call by other names, and what lies with the spare parts. */
const ofToolbox = anyOf([
  'tool(s|kit|box)?|spanners?|wrench(es)?|sockets?|pliers|(lock|safety) ?wire|(cable|zip) ties?|(duct|gaffer) tape|chain (lube|tool)',
  '\\w*werkzeug\\w*|\\w*schlussel|zangen?|sicherungsdraht|kabelbinder|klebeband|panzertape|kettenspray',
  'narzedzi\\w*|klucz\\w*|szczypce|drut\\w*|opask\\w*|trytytk\\w*|tasm\\w*',
  'herramient\\w*|llaves?|alicates|alambre|bridas?|cinta americana',
])
/**
 * Follow-ups that point back with words like "that" or "them", as in "is any of that on my list?".
 * Such a question needn't name a tool, so a match says nothing of the subject: toolsToPack looks
 * for that in the text before.
 */
const anyOnList = anyOf([
  '(any|anything|some|something|one|much)( of)? (of )?(that|those|it|them|these)\\b.*\\b(on|in) (my|the) (\\w+ )?list|(on|in) (my|the) (\\w+ )?list\\b.*\\b(any|some|anything) of (that|those|it|them|these)|(is|are) (that|those|it|they|these) (\\w+ )?(on|in) (my|the) (\\w+ )?list',
  '(auf|in) (meiner|der) (\\w+ )?\\w*liste?\\b.*\\b(davon|von dem|von denen)|(davon|von dem|von denen)\\b.*\\b(auf|in) (meiner|der) (\\w+ )?\\w*liste?|(ist|sind|steht|stehen) (das|die|es) (\\w+ )?(auf|in) (meiner|der) (\\w+ )?\\w*liste',
  '(cos|ktores|ktoras|co) z (tego|tych|nich)\\b.*\\bliscie|liscie\\b.*\\b(cos|co|ktores) z (tego|tych|nich)|(to|one) (\\w+ )?(jest|sa) (\\w+ )?na (\\w+ )?liscie',
  '(algo|algun[oa]?s?) de (eso|esto|ello|esas|esos|todo eso)\\b.*\\blista|lista\\b.*\\b(algo|algun[oa]?s?) de (eso|esto|ello|esas|esos|todo eso)|(eso|esas|esos|todo) (\\w+ )?estan? en (mi|la) lista|estan? (eso|esas|esos) en (mi|la) lista',
])
const spares = anyOf([
  '(what|which) (\\w+ )?(spares|spare parts|parts) (should|do|must|to|shall)',
  'welche (ersatz)?teile (soll|muss|nehm|brauch|pack)\\w*',
  'jakie czesci (\\w+ )?(zabrac|wziac|zabieram|spakowac)',
  'que (recambios|repuestos|piezas) (\\w+ )?(llevo|llevar|meto|meter)',
])
const taking = anyOf([
  'pack|take|taking|bring|bringing|need|along',
  'einpack\\w*|mitnehm\\w*|nehm\\w*|pack\\w*|brauch\\w*|mit|dabei',
  'zabrac|zabieram|wziac|biore|spakowac|pakowac|potrzeb\\w+|przydadza',
  'llev\\w+|met(o|er)|necesit\\w+|empac\\w+|hacen falta',
])

/**
 * The general list is the head and the rider's own stock merely a fact below it, so there is an
 * answer even when nothing is on the shelf.
 */
function sparesToPack(records: RiderRecords, { say, list }: Formatter): Answer {
  // The shelf is read only if `sees` allows it; otherwise the list is empty, and the answer reads
  // the same as with an empty shelf. Parts with a quantity of 0 are still records, but there is
  // nothing of them to pack.
  const parts = records.sees('spareParts')
    ? records.shelf().filter(({ quantity }) => quantity > 0)
    : []
  // With no parts the fact is `false` and not a text with an empty list. The comparison with 0
  // matters: `parts.length && …` would put the number 0 among the facts. `isGeneral` is set only
  // when nothing of the rider's own is named.
  return {
    head: say(texts.spares),
    facts: [parts.length > 0 && say(texts.onShelf, { parts: list(parts.map(({ name }) => name)) })],
    isGeneral: parts.length ? undefined : true,
  }
}

/** "What parts do I need?" asks for those to buy. */
const along = anyOf([
  'pack|take|taking|bring|along|with me',
  'einpack\\w*|mitnehm\\w*|mit|dabei|pack\\w*',
  'zabrac|wziac|zabieram|spakowac',
  'llev\\w+|met(o|er)',
])

/**
 * Expects text that has been through `plain` already. A toolbox question counts by itself, since
 * intoBox brings its own verbs: "what goes in the toolbox?" has no word of `taking` and would be
 * lost if both halves needed one.
 */
const asksForTools = (said: string) => intoBox.test(said) || (asked.test(said) && taking.test(said))

/** "It's going to rain, what do I throw in the van?", but not "is the rain suit packed?" */
const forRain = [
  anyOf([
    'rain(s|y|ing)?|wet|pouring|soaking',
    'regn\\w*|regen\\w*|nass\\w*|schutt\\w*',
    'deszcz\\w*|mokr\\w*|pada(c|lo)?|lac|leje',
    'lluvia|llueva?|llover|lloviendo|mojado|agua',
  ]),
  anyOf([
    'what\\b.*\\b(pack|take|taking|bring|along|with me|throw in|chuck in|put in|van|extra|different|need)',
    '(was|wos)\\b.*\\b(einpack\\w*|mitnehm\\w*|mit|dabei|pack\\w*|extra|zusatzlich|brauch\\w*)',
    'co\\b.*\\b(zabrac|zabieram|wziac|wezme|spakowac|pakowac|dodatkowo|przyda\\w*|potrzeb\\w+)',
    '(que|q)\\b.*\\b(llev\\w+|met(o|er|emos)|cojo|coger|hace falta|necesito|de mas|echo|echar)',
  ]),
]
/** These ask for what is on the motorcycle, or how to ride it. */
const notToPack = anyOf([
  'setup|settings?|pressures?|change on|clicks?|did i|have i|ride|front|rear|tires?|tyres?',
  'setup|einstell\\w*|druck|hab(e)? ich|hatte|fahr\\w*|vorn\\w*|hinten|\\w*reifen',
  'ustawi\\w*|cisnieni\\w*|\\w+l[ea]m|jecha\\w*|jezdz\\w*|przod|tyl|opon\\w*',
  'reglaje|presion\\w*|ajust\\w*|he (metido|llevado)|llevaba|delante|detras|gomas|neumaticos|llantas',
])

/**
 * Works like sparesToPack: fixed advice as the head, and what the rider owns as a fact, here his
 * rain tires.
 */
function rainToPack(records: RiderRecords, { say, list }: Formatter): Answer {
  // Archived and retired are two separate marks, and either one keeps a tire out: nobody should be
  // told to pack a tire that he no longer uses.
  const tires = records.sees('tires')
    ? records
        .tires()
        .filter((tire) => !tire.isArchived && tire.status !== 'Retired' && isRainTire(tire))
    : []
  return {
    head: say(texts.rain),
    facts: [tires.length > 0 && say(texts.onShelf, { parts: list(tires.map(tireName)) })],
    isOfAll: true,
  }
}

/** The tools on the checklist of an event, or that there are none. */
function toolsListed(records: RiderRecords, { say }: Formatter, eventId: string) {
  // The usual checklist steps in only when the event has no items at all. An event list with
  // nothing but "Helmet" on it is still the one that counts, and leads to the text that no tools
  // are listed.
  const own = records.checklistOf(eventId)
  // Names go through `plain` for the test but are shown as the rider wrote them. If no item passes
  // the filter, the join gives an empty text, which is falsy, and `texts.none` takes its place.
  return (
    (own.length ? own : records.usualChecklist())
      .filter(({ name }) => ofToolbox.test(plain(name)))
      .map(({ name, isChecked }) =>
        say(isChecked ? eventTexts.isPacked : eventTexts.isOpen, { item: name }),
      )
      .join(' ') || say(texts.none)
  )
}

/** "What belongs in the toolbox?", "have I any of that on my list?" looks on the shelf, too. */
function ownTools(records: RiderRecords, formatter: Formatter, eventId: string): Answer {
  const { say, list } = formatter
  // Unlike in sparesToPack, the names are filtered, too: chain lube on the shelf is told of, brake
  // pads are not.
  const parts = records.sees('spareParts')
    ? records.shelf().filter(({ name, quantity }) => quantity > 0 && ofToolbox.test(plain(name)))
    : []
  const onShelf =
    parts.length > 0 && say(texts.onShelf, { parts: list(parts.map(({ name }) => name)) })
  // `onShelf` is `false` without such parts, and the filter drops it, so that neither the word
  // "false" nor a trailing space gets into the head. The full stop is added because the text
  // becomes a sentence after others.
  return {
    head: [toolsListed(records, formatter, eventId), onShelf && `${onShelf}.`]
      .filter(Boolean)
      .join(' '),
  }
}

/**
 * Gives undefined when the question isn't about packing, so that the caller can tell "not mine"
 * from an answer. `before` is read only where the present question points back to it.
 */
export function toolsToPack(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  before = '',
): Answer | undefined {
  const said = plain(text)
  const { say } = formatter
  // Both conditions decide whether `id` may be used as that of an event. If either fails, a
  // question about tools gets the general list alone.
  const isOfEvent = category === 'event' && records.sees('events')
  // Neither half is enough: "is any of that on my list?" names no tools, and the text before may
  // have asked for something else.
  if (isOfEvent && anyOnList.test(said) && asksForTools(plain(before)))
    return ownTools(records, formatter, id)
  if (forRain.every((words) => words.test(said)) && !notToPack.test(said))
    return rainToPack(records, formatter)
  if (spares.test(said) && along.test(said)) return sparesToPack(records, formatter)
  if (!asksForTools(said)) return undefined
  if (!isOfEvent) return { head: say(texts.tools), isGeneral: true }
  const listed = toolsListed(records, formatter, id)
  return intoBox.test(said)
    ? { head: say(texts.tools), facts: [listed] }
    : { head: listed, facts: [say(texts.tools)] }
}
