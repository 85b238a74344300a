import Papa from 'papaparse'

/** One CSV row by the meaning of its columns; missing columns are empty strings. */
export type LapCells = {
  /** Row number, from 1, without empty lines. */
  place: number
  number: string
  time: string
  speed: string
  rider: string
  /** The whole row, for error messages. */
  text: string
}

const withoutMark = (text: string) => text.replace(/^\uFEFF/, '')

/** Normalises headings: "Prędkość (km/h)" becomes "predkosc". */
const plain = (name: string) =>
  name
    .toLowerCase()
    .replace(/\(.*?\)/g, '')
    .replace(/ł/g, 'l')
    .normalize('NFD')
    .replace(/[^a-z0-9#/ ]/g, '')
    .trim()

/** Headings used by timing systems, the most specific first. */
const columnNames = {
  number: [
    /^lap$/,
    /^(lap|runde|runden|rnd|okrazenie|okr|vuelta|giro|tour)( ?(no|nr|number|nummer|numer|n|#))?$/,
    /^(no|nr|n|numer|numero|number)( de| di| du| of)? ?(lap|runde|okrazenia|vuelta|giro|tour)$/,
  ],
  time: [
    /^lap time$/,
    /^(lap ?time|rundenzeit|czas okrazenia|tiempo( de| por)? vuelta|tempo( sul| di)? giro|temps( au| du| de)? tour)$/,
    /^(time|zeit|czas|tiempo|tempo|temps)$/,
  ],
  speed: [
    /^speed$/,
    /^(avg|average|mittl|sr|srednia)? ?(speed|geschwindigkeit|predkosc|velocidad|velocita|vitesse|vel|km\/h|kmh|kph|mph)( media| moyenne)?$/,
  ],
  rider: [/^(rider|driver|competitor|name|fahrer|zawodnik|kierowca|piloto|pilota|pilote)$/],
  startNumber: [/^(#|start ?(no|nr|number|nummer)|startnummer|numer startowy|dorsal|bike no)$/],
}

/** Finds the index of each column by its heading. */
function columnsIn(heading: string[]) {
  const names = heading.map(plain)
  const find = (forms: RegExp[]) =>
    forms.map((form) => names.findIndex((name) => form.test(name))).find((index) => index >= 0)
  return {
    number: find(columnNames.number),
    time: find(columnNames.time),
    speed: find(columnNames.speed),
    rider: find(columnNames.rider),
    startNumber: find(columnNames.startNumber),
  }
}

/** The table may start below the name of the event and other lines. */
const mostLinesAbove = 20

function headingIn(rows: string[][]) {
  const found = rows.slice(0, mostLinesAbove).findIndex((row) => {
    const { number, time } = columnsIn(row)
    return number !== undefined && time !== undefined
  })
  return found < 0 ? undefined : found
}

const parse = (content: string, delimiter = '') =>
  Papa.parse<string[]>(content, {
    delimiter,
    skipEmptyLines: 'greedy', // also skips lines that contain only commas, as spreadsheets export them
  })

/**
 * Finds the table first: Papa Parse detects the separator from the first lines, which may not
 * belong to it.
 */
function tableIn(content: string) {
  const top = content.split('\n', mostLinesAbove).join('\n')
  const hasLaps = (delimiter: string) => headingIn(parse(top, delimiter).data) !== undefined
  return parse(content, ['', ';', '\t', ','].find(hasLaps))
}

export const hasLapColumns = (content: string) => headingIn(tableIn(content).data) !== undefined

/**
 * Joins cells that were split at an unquoted separator: a gap in laps (`1", lap`), or a decimal
 * comma. They are recognised by their format.
 */
function rejoined(row: string[], width: number) {
  const cells: string[] = []
  let hasDecimalCommas = false
  for (const [index, cell] of row.entries()) {
    const last = cells.at(-1) ?? ''
    const isTooLong = cells.length + row.length - index > width
    const isLapsBehind = /^\d+"?$/.test(last) && /^ *laps?"?$/i.test(cell)
    const isLapTime = isTooLong && /:\d\d$/.test(last) && /^\d{1,3}$/.test(cell)
    hasDecimalCommas ||= isLapTime
    const isFraction =
      isTooLong &&
      hasDecimalCommas &&
      /^[+-]?\d+$/.test(last) &&
      /^\d{1,3}( *(km\/h|kph|mph))?$/i.test(cell)
    if (isLapsBehind || isLapTime || isFraction) cells[cells.length - 1] = `${last},${cell}`
    else cells.push(cell)
  }
  return cells
}

const milesToKilometres = 1.609344

/** Speed in km/h; null if invalid. */
export function readSpeed(text: string, heading = '') {
  const [, number, unit = ''] = /^(\d+(?:[.,]\d+)?) *(km\/h|kmh|kph|mph)?$/i.exec(text) ?? []
  if (!number) return null
  const speed = Number(number.replace(',', '.'))
  const isMiles = /mph/i.test(unit || heading)
  return isMiles ? Number((speed * milesToKilometres).toFixed(3)) : speed
}

/** Start numbers of the riders. A column that only counts the rows is ignored. */
function startNumbersIn(numbers: string[]) {
  const isCount = numbers.every((number, index) => Number(number) === index + 1)
  return numbers.map((number) => (isCount || !number ? '' : `#${number.replace('#', '')}`))
}

/** Some files repeat the columns side by side to save space; the laps continue there. */
function partsOf(heading: string[]) {
  const names = heading.map(plain)
  const { number } = columnsIn(heading)
  const starts = names.flatMap((name, index) =>
    number !== undefined && name === names[number] ? index : [],
  )
  const parts = starts.map((start, part) => ({
    from: part && start,
    to: starts[part + 1] ?? heading.length,
  }))
  const areLists = parts.every(
    ({ from, to }) => columnsIn(heading.slice(from, to)).time !== undefined,
  )
  return parts.length > 1 && areLists ? parts : [{ from: 0, to: heading.length }]
}

/** Parses the rows of a CSV file with single laps. */
export function readLapCsv(content: string) {
  const { data, errors } = tableIn(withoutMark(content))
  const top = headingIn(data) ?? 0
  const heading = (data[top] ?? []).map((name) => withoutMark(name).trim())
  const columns = columnsIn(heading)
  const parts = partsOf(heading)
  const table = data.slice(top + 1).map((row) => rejoined(row, heading.length))
  const rows = parts
    .flatMap(({ from, to }) =>
      cellsOf(
        table.map((row) => row.slice(from, to === heading.length ? undefined : to)),
        heading.slice(from, to),
      ),
    )
    .map((cells, index) => ({ ...cells, place: top + 2 + (index % table.length) }))
    .filter(({ text }) => text) // the last of the tables side by side can be shorter
  return {
    rawHeaders: heading,
    missing: [
      columns.number === undefined && 'Lap',
      columns.time === undefined && 'Lap Time',
    ].filter(Boolean),
    // an unclosed quotation mark would swallow all following rows
    broken: errors.find(({ type }) => type === 'Quotes')?.message,
    speedHeading: heading[columns.speed ?? -1],
    hasSeveralTimes:
      parts.some(({ from, to }) => repeatsTimes(heading.slice(from, to))) ||
      (parts.length > 1 && new Set(rows.map(({ number }) => number)).size < rows.length),
    rows: parts.length > 1 ? rows.toSorted(byNumber) : rows,
  }
}

/** Several lap times in a row belong to different riders. */
function repeatsTimes(heading: string[]) {
  const names = heading.map(plain)
  return names.filter((name) => name === names[columnsIn(heading).time ?? -1]).length > 1
}

/** tables side by side can be numbered by column or by row */
const byNumber = (a: LapCells, b: LapCells) => Number.parseInt(a.number) - Number.parseInt(b.number)

function cellsOf(rows: string[][], heading: string[]): Omit<LapCells, 'place'>[] {
  const columns = columnsIn(heading)
  const cell = (row: string[], index = -1) => row[index]?.trim() ?? ''
  const startNumbers = startNumbersIn(rows.map((row) => cell(row, columns.startNumber)))
  return rows.map((row, index) => ({
    number: cell(row, columns.number),
    time: cell(row, columns.time),
    // if a row still has too many cells, its columns can't be assigned
    speed: row.slice(heading.length).some((more) => more.trim()) ? '' : cell(row, columns.speed),
    rider: cell(row, columns.rider) || startNumbers[index]!,
    text: row.filter((part) => part.trim()).join(' · '),
  }))
}
