/** Says what isn't recorded of a motorcycle, or quotes what the rider noted of it anywhere. */

import type { Document } from '@/contract/documents'
import type { Texts } from '../../lib/language'
import type { Answer } from '../answer'
import { plain } from '../../lib/plainText'
import { capitalized, type Formatter, plainly } from '../formatter'
import { extractNames, namesOf } from '../questions/namedRecords'
import { topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { details, isStock } from './bikeDetails'
import { garageTexts } from './garageTexts'
import { motorcycleTexts } from './motorcycleTexts'
import { bikeName, jobNames } from './recordNames'
import { groupsOf } from './sessionFigures'
import type { BikeFigure } from './bikeFigures/bikeFigure'

/**
 * The sentences of the answers below. Whether `one` or `several` is used depends on how many
 * things are missing, not on how many motorcycles lack them. `noted` only opens a sentence: the
 * quotes and the full stop are added in `unrecordedOf`.
 */
const texts = {
  one: {
    en: '{bikes}: {things} is not recorded.',
    pl: '{bikes}: nie zapisano {things}.',
    de: '{bikes}: {things} ist nicht eingetragen.',
    es: '{bikes}: en tus registros no consta {things}.',
  },
  several: {
    en: '{bikes}: {things} are not recorded.',
    pl: '{bikes}: nie zapisano {things}.',
    de: '{bikes}: {things} sind nicht eingetragen.',
    es: '{bikes}: en tus registros no constan {things}.',
  },
  noNextTime: {
    en: 'No date or mileage is set for the next time either.',
    pl: 'Nie ma też terminu ani przebiegu na następny raz.',
    de: 'Auch für das nächste Mal ist weder Termin noch Kilometerstand eingetragen.',
    es: 'Tampoco hay fecha ni kilometraje para la próxima vez.',
  },
  spares: {
    en: 'On your shelf for it, not necessarily fitted: {parts}',
    pl: 'Na półce do tego motocykla, niekoniecznie założone: {parts}',
    de: 'In deinem Lager dafür, nicht unbedingt verbaut: {parts}',
    es: 'En tu almacén para esta moto, no necesariamente montado: {parts}',
  },
  noted: {
    en: '{bike}, noted:',
    pl: '{bike}, zapisano:',
    de: '{bike}, notiert:',
    es: '{bike}, anotado:',
  },
  note: { en: '“{note}”', pl: '„{note}”', de: '„{note}“', es: '«{note}»' },
  steps: {
    en: 'How to do that is in none of your records: follow the manual of your motorcycle.',
    pl: 'Żaden zapis nie mówi, jak to zrobić: trzymaj się instrukcji swojego motocykla.',
    de: 'Wie das geht, steht in keiner deiner Aufzeichnungen: Halte dich ans Handbuch deines Motorrads.',
    es: 'Ninguno de tus registros dice cómo se hace: sigue el manual de tu moto.',
  },
  why: {
    en: 'Because nothing in your records names it, neither the maintenance nor a note.',
    pl: 'Bo żaden z Twoich zapisów o tym nie mówi: ani serwis, ani notatki.',
    de: 'Weil keine deiner Aufzeichnungen es nennt, weder die Wartung noch eine Notiz.',
    es: 'Porque ninguno de tus registros lo nombra: ni el mantenimiento ni las notas.',
  },
  toMaintenance: {
    en: 'Enter it in the maintenance, with a date for the next time: then I remind you of it.',
    pl: 'Wpisz to w serwisie, z terminem następnego razu: wtedy o tym przypomnę.',
    de: 'Trag es bei der Wartung ein, mit Termin fürs nächste Mal: Dann erinnere ich dich daran.',
    es: 'Anótalo en el mantenimiento, con fecha para la próxima vez: así te lo recuerdo.',
  },
  toManual: {
    en: 'Look it up in the manual of your motorcycle.',
    pl: 'Sprawdź to w instrukcji swojego motocykla.',
    de: 'Schlag es im Handbuch deines Motorrads nach.',
    es: 'Míralo en el manual de tu moto.',
  },
  /** An insurance whose title names no motorcycle may be the rider's own. */
  ofNoBike: {
    en: 'Among your documents: {documents}; no motorcycle is named there',
    pl: 'W Twoich dokumentach: {documents}; nie ma tam nazwy motocykla',
    de: 'In deinen Dokumenten: {documents}; ein Motorrad steht nicht dabei',
    es: 'Entre tus documentos: {documents}; no se nombra ninguna moto',
  },
} satisfies Record<string, Texts>

/** "How do I check the valves?" */
export const howToDoIt = ({ say }: Formatter): Answer => ({
  head: say(texts.steps),
  isGeneral: true,
})

/** "When is the valve check due?", "why?" */
export const whyUnrecorded = ({ say }: Formatter): Answer => ({ head: say(texts.why) })

/**
 * Keyed by the values of `thing.found`, so a new place there needs its advice here as well.
 */
const next = { maintenance: texts.toMaintenance, manual: texts.toManual }

/** The sentences of a note that are about it. */
const sentencesOn = (thing: BikeFigure, note: string | null | undefined) =>
  (note ?? '')
    .split(/\n|(?<=[.;!?])\s/)
    .filter((sentence) => (thing.noted ?? thing.words).test(plain(sentence)))

/** The work in whose description it is named, the latest first. */
const jobsOn = (records: RiderRecords, bikeId: string, thing: BikeFigure) =>
  records.maintenanceOf(bikeId).flatMap((job) => {
    // The description is searched before the notes and just the first matching sentence is kept,
    // so a job is quoted once even if it names the thing in both.
    const [note] = [job.description, job.notes].flatMap((text) => sentencesOn(thing, text))
    // An empty array makes `flatMap` drop the job, so the order of the remaining ones is kept.
    return note ? { job, note } : []
  })

/**
 * A document without notes gives its title alone, with no colon left hanging.
 */
const textOf = ({ title, notes }: Document) => [title, notes].filter(Boolean).join(': ')

/** The documents about it, with the motorcycle that each of them names; "motorcycle insurance" is enough for a single one. */
function documentsOn(records: RiderRecords, thing: BikeFigure) {
  // Looked up once, then used for the text of each document.
  const known = namesOf(records)
  // `others` is empty when the rider has a single motorcycle or none. Without any, `only` is
  // undefined and so is the `bike` of the document, unless its text names one.
  const [only, ...others] = records.motorcycles()
  return records
    .documents()
    .map((one) => ({ type: one.type, text: textOf(one) }))
    .filter(
      ({ type, text }) => type === thing.type || (thing.noted ?? thing.words).test(plain(text)),
    )
    .map(({ text }) => {
      // With two motorcycles the mere word for one doesn't tell which is meant, so this shortcut
      // holds for a single one.
      const isOfOnly = !others.length && topicsIn(text).has('bike')
      const named = extractNames(known, text).named.motorcycle
      // A motorcycle named in the text wins over the guess. With neither, `bike` stays undefined:
      // `notesOn` then quotes the document for no motorcycle, and `unrecordedOf` mentions it as
      // one that names none.
      return { text, bike: named ?? (isOfOnly ? only?.id : undefined) }
    })
}

/** What the rider noted of it anywhere, each with its day. */
function notesOn(
  records: RiderRecords,
  bikeId: string,
  thing: BikeFigure,
  { say, day }: Formatter,
) {
  // The closing full stop or semicolon goes because the quotes are joined into a list that gets
  // its own full stop: "Chain oiled." is quoted as “Chain oiled”. An exclamation or question mark
  // stays. Without a date there are no brackets.
  const quoted = (note: string, date?: string) =>
    [say(texts.note, { note: note.replace(/[.;]$/, '') }), date && `(${day(date)})`]
      .filter(Boolean)
      .join(' ')
  const bike = records.motorcycle(bikeId)
  // The parts on the sheet of the motorcycle that differ from stock.
  const fitted = details
    .filter(({ isPart }) => isPart)
    .flatMap(({ name, read }) => {
      // A detail without a reader, or with nothing entered, becomes an empty string, so `isStock`
      // gets a string in any case.
      const value = String(read?.(bike) ?? '')
      // The name stays with the value because the words of the thing are tested on both: "Chain:
      // 520" is found by "chain", while "520" alone would not be.
      return isStock(value) ? [] : `${say(name)}: ${value}`
    })
  // The order is that of the quotes in the answer: sheet, notes on the motorcycle, jobs, parts
  // used, documents, then what the thing reads by itself, which is taken without testing its
  // words. An empty result is what `isNoted` and `unrecordedOf` take for "nothing noted".
  return [
    ...fitted
      .filter((one) => (thing.noted ?? thing.words).test(plain(one)))
      .map((one) => quoted(one)),
    ...sentencesOn(thing, bike.notes).map((note) => quoted(note)),
    ...jobsOn(records, bikeId, thing).map(({ note, job }) => quoted(note, job.date)),
    ...records
      .partsUsed(bikeId)
      .filter(({ sparePart }) => (thing.noted ?? thing.words).test(plain(sparePart.name)))
      .map(({ sparePart, usedAt }) => quoted(sparePart.name, usedAt)),
    ...documentsOn(records, thing)
      .filter(({ bike }) => bike === bikeId)
      .map(({ text }) => quoted(text)),
    ...(thing.read?.(records, bikeId) ?? []).map((value) => quoted(value)),
  ]
}

/** When the work is to be done again. */
function dueAgain(
  records: RiderRecords,
  bikeId: string,
  thing: BikeFigure,
  { say, day, distance }: Formatter,
) {
  // Just the latest job that names the thing counts. If it sets no next time, an older job that
  // did is not consulted.
  const [latest] = jobsOn(records, bikeId, thing)
  // Without such a job the empty object leaves all of these undefined, and the function returns
  // undefined.
  const { type, nextServiceDate: date, nextServiceMileage: odometer } = latest?.job ?? {}
  const job = type ? say(jobNames[type]) : ''
  // An odometer that isn't entered counts as 0. It is told beside the mileage that is due, so that
  // the rider sees how far off that is.
  const now = distance(records.motorcycle(bikeId).odometer ?? 0)
  // A date goes before a mileage: a job with both is told by its day alone.
  if (date) return say(motorcycleTexts.jobDay, { job, day: day(date) })
  return odometer
    ? say(motorcycleTexts.jobKm, { job, odometer: distance(odometer), now })
    : undefined
}

/** The spare parts for a motorcycle that hint at it, such as "Chain 520". */
const sparesFor = (records: RiderRecords, { bikeId, thing }: UnrecordedAsked) =>
  thing.spares && records.sees('spareParts')
    ? records
        .shelf()
        .filter(({ motorcycleId }) => !motorcycleId || motorcycleId === bikeId)
        .flatMap(({ name }) => (thing.spares!.test(plain(name)) ? name : []))
    : []

/**
 * One thing on one motorcycle. A question about two things on two motorcycles makes four of these,
 * and each is judged by itself.
 */
export type UnrecordedAsked = { thing: BikeFigure; bikeId: string }

/** That these things are not recorded: one sentence for all motorcycles of which the same is missing. */
function missingText(
  records: RiderRecords,
  { say, list, tag }: Formatter,
  missing: UnrecordedAsked[],
) {
  // First the missing things are gathered by motorcycle, then the motorcycles by what they lack.
  const ofBikes = [...groupsOf(missing, ({ bikeId }) => bikeId).values()]
  // The English names serve as the key whatever the rider's language. If A and B both lack "chain,
  // oil" and C lacks "oil", the keys are "chain,oil" twice and "oil" once, which makes two
  // sentences. The order counts: "oil,chain" would be a group of its own.
  const alike = groupsOf(ofBikes, (some) => some.map(({ thing }) => thing.name.en).join())
  return [...alike.values()].map((bikes) => {
    // All motorcycles of a group lack the same, so the first one speaks for them. A group has at
    // least one member, hence the assertions.
    const things = list(bikes[0]!.map(({ thing }) => say(thing.name)))
    // In German a full sentence after a colon begins with a capital, so the list of things gets
    // one there.
    return say(bikes[0]!.length > 1 ? texts.several : texts.one, {
      bikes: list(bikes.map(([first]) => bikeName(records.motorcycle(first!.bikeId)))),
      things: tag === 'de' ? capitalized(things) : things,
    })
  })
}

/** Why a mechanic can't know whether something is recorded. */
function hiddenText(records: RiderRecords, { say }: Formatter, { thing, bikeId }: UnrecordedAsked) {
  // Documents are checked before the maintenance, and this sentence names no motorcycle, so it can
  // come up several times. `unrecordedOf` removes the repeats.
  if (thing.type && !records.sees('documents')) return say(garageTexts.closed)
  // Undefined means that nothing is hidden, and just then may the thing be called not recorded.
  return thing.found === 'maintenance' && !records.sees('maintenance')
    ? say(motorcycleTexts.closed, { bike: bikeName(records.motorcycle(bikeId)) })
    : undefined
}

/** Whether the sheet of the motorcycle or a note tells something of it after all. */
export const isNoted = (
  records: RiderRecords,
  formatter: Formatter,
  { thing, bikeId }: UnrecordedAsked,
) =>
  !!thing.value?.(records.motorcycle(bikeId), formatter) ||
  notesOn(records, bikeId, thing, formatter).length > 0

/**
 * Takes each thing through the same steps: a value on the sheet is told, otherwise what is noted
 * is quoted, otherwise it is said that the records are closed to whoever asks, and what is left is
 * called not recorded. Spare parts, documents without a motorcycle and the advice at the end come
 * from that last group alone. `isOfNextTime` adds that no next time is set either.
 */
export function unrecordedOf(
  records: RiderRecords,
  formatter: Formatter,
  asked: UnrecordedAsked[],
  isOfNextTime = false,
): Answer {
  const { say, list } = formatter
  // Its result also serves as the test: an empty text counts as no value and sends the thing on to
  // the notes.
  const valueOf = ({ thing, bikeId }: UnrecordedAsked) =>
    thing.value?.(records.motorcycle(bikeId), formatter)
  // One sentence for each motorcycle with all its values, as in "name: first; second."
  const values = [...groupsOf(asked.filter(valueOf), ({ bikeId }) => bikeId)].map(
    ([bikeId, some]) =>
      `${plainly(bikeName(records.motorcycle(bikeId)))}: ${some.map(valueOf).join('; ')}.`,
  )
  const others = asked.filter((one) => !valueOf(one))
  // The notes are gathered once here, since both the split below and the quotes in the head need
  // them.
  const told = others.map((one) => ({
    ...one,
    bike: bikeName(records.motorcycle(one.bikeId)),
    notes: notesOn(records, one.bikeId, one.thing, formatter),
  }))
  const silent = told.filter(({ notes }) => !notes.length)
  // `?? []` drops the things that are not hidden, which the next line keeps as missing. Both lines
  // must ask the same function, or a thing could be told twice or not at all.
  const hidden = silent.flatMap((one) => hiddenText(records, formatter, one) ?? [])
  const missing = silent.filter((one) => !hiddenText(records, formatter, one))
  // A part on the shelf that belongs to no motorcycle turns up for each one asked about, so the
  // names are made unique before they are listed.
  const spares = missing.flatMap((one) => sparesFor(records, one))
  // Advice is given if all missing things are found in the same place. One for the maintenance and
  // one for the manual make two places, and then there is none.
  const places = [...new Set(missing.map(({ thing }) => thing.found))]
  // `documentsOn` doesn't depend on the motorcycle, so the same document comes up again for each
  // one. The set below removes these repeats.
  const ofNoBike = missing
    .flatMap(({ thing }) => documentsOn(records, thing))
    .flatMap(({ text, bike }) => (bike ? [] : text))
  // The head goes from what is known to what is missing. Its empty entries are filtered out, while
  // the facts may still hold undefined or false.
  return {
    head: [
      ...values,
      ...told
        .filter(({ notes }) => notes.length)
        .map(({ bike, notes }) => `${say(texts.noted, { bike })} ${list(notes)}.`),
      ...new Set(hidden),
      ...missingText(records, formatter, missing),
      isOfNextTime && missing.some(({ thing }) => thing.found === 'maintenance')
        ? say(texts.noNextTime)
        : '',
    ]
      .filter(Boolean)
      .join(' '),
    facts: [
      ...told.map(({ bikeId, thing }) => dueAgain(records, bikeId, thing, formatter)),
      spares.length > 0 && say(texts.spares, { parts: list([...new Set(spares)]) }),
      ofNoBike.length > 0 && say(texts.ofNoBike, { documents: list([...new Set(ofNoBike)]) }),
    ],
    next: places.length === 1 && places[0] ? say(next[places[0]]) : undefined,
  }
}
