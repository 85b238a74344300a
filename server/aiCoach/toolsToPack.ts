/** "What tools should I pack?", "which spares?": those on the checklist of the event, and what a track day needs. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { eventTexts } from './answers/eventTexts'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import type { RiderRecords } from './riderRecords'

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

const tools = anyOf([
  'tool(s|kit|box)?|spanners?|wrench(es)?|sockets?',
  '\\w*werkzeug\\w*|\\w*schlussel',
  'narzedzi\\w*|klucz\\w*',
  'herramient\\w*|llaves?',
])
const asked = anyOf([
  '(what|which|any) (\\w+ )?tools? |tools? (\\w+ ){0,4}(pack|take|bring|need)',
  '(was|welche\\w*|was fur) (\\w+ )?\\w*werkzeug\\w*|werkzeug\\w* (\\w+ ){0,6}(mit|einpacken|mitnehmen|brauch\\w*)',
  'jaki\\w* (\\w+ )?narzedzi\\w*|narzedzi\\w* (\\w+ ){0,4}(zabrac|wziac|spakowac|potrzeb\\w+)',
  '(que|cuales|q) (\\w+ )?herramient\\w*|herramient\\w* (\\w+ ){0,4}(llevo|llevar|meto|meter|necesito)',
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

function sparesToPack(records: RiderRecords, { say, list }: Formatter): Answer {
  const parts = records.sees('spareParts')
    ? records.shelf().filter(({ quantity }) => quantity > 0)
    : []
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

export function toolsToPack(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  const said = plain(text)
  const { say } = formatter
  if (spares.test(said) && along.test(said)) return sparesToPack(records, formatter)
  if (!asked.test(said) || !taking.test(said)) return undefined
  if (category !== 'event' || !records.sees('events'))
    return { head: say(texts.tools), isGeneral: true }
  const own = records.checklistOf(id)
  const listed = (own.length ? own : records.usualChecklist()).filter(({ name }) =>
    tools.test(plain(name)),
  )
  const ofList = listed.map(({ name, isChecked }) =>
    say(isChecked ? eventTexts.isPacked : eventTexts.isOpen, { item: name }),
  )
  return { head: ofList.join(' ') || say(texts.none), facts: [say(texts.tools)] }
}
