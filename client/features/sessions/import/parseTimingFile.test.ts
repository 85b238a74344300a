/*
 * Runs `parseUploadedTimingFile` on files built in memory, so that text decoding, format
 * detection, reading and splitting into sessions are tested as one path. Small helpers turn rows
 * of text into CSV files or PDF pages. Two tables hold the bulk of the cases: accepted files with
 * their lap times by session, and refused files with their exact errors. The tests between them
 * look at details that a list of times can't show, such as speeds, riders, warnings and rows left
 * out.
 */
import { expect, test } from 'vitest'
import { type PdfText, pdfFile } from '@/test/pdfFile'
import { parseUploadedTimingFile } from './parseTimingFile'

/**
 * The name counts for detection: rows that are accepted as `laps.csv` are refused as `laps.txt`
 * unless a parser is chosen. No line end follows the last row, so cases that need one end with an
 * empty string.
 */
const csv = (rows: string[], { name = 'laps.csv', lineEnd = '\n' } = {}) =>
  new File([rows.join(lineEnd)], name)

/** Creates a PDF page with a table: one row for each line, each cell at its column's position. */
const page = (rows: string[][], columns = [40, 110, 160, 290, 420]): PdfText[] =>
  rows.flatMap((cells, row) =>
    cells.map((text, column) => ({ text, x: columns[column]!, y: 800 - 14 * row })),
  )

/**
 * Its cells follow the default columns of `page`, from x = 40 to x = 420. One case repeats it on
 * both pages, where it must neither become a lap nor end the session.
 */
const heading = ['Laptime', 'Lap', 'Race/Quali', 'Bike', 'Time']

/** Only the lap times, by session. */
const laps = async (file: File, parser?: string) => {
  const { sessions, errors } = await parseUploadedTimingFile(file, parser)
  // Checked before the times, so that a refused file fails with its messages instead of an empty
  // list. It also proves that a file with nothing but pit stops is accepted, although no session
  // comes of it.
  expect(errors).toEqual([])
  return sessions.map((session) => session.laps.map(({ time }) => time))
}

/**
 * Title, file and expected times in milliseconds, one inner list for each session: `1:45,120` is
 * 105 s and 120 ms, so 105_120. Breaks are missing from the lists, and neither two in a row nor
 * one at the end may leave an empty session. In the Italian case, `1,1:45,120,131,4` has five
 * cells for three headings; `rejoined` first joins `1:45` with `120`, and only then accepts `131`
 * and `4` as a speed. Lists counted along the rows are read as laps 1, 3, 2, 4 and must come out
 * sorted.
 */
const files: [string, File, number[][]][] = [
  [
    'one ride, with an out-lap',
    csv([
      'Lap,Lap Time,Speed,Diff to best',
      '1,2:31.004,88.1 km/h,+46.104',
      '2,1:44.900,130.2 km/h,',
      '3,1:45.310,129.7 km/h,+0.410',
      '',
    ]),
    [[151_004, 104_900, 105_310]],
  ],
  [
    'a day with breaks of every shape, written on Windows',
    csv(
      [
        '\uFEFFLap,Lap Time,Speed,Diff to',
        '1,1:45.000,,',
        '2,1:02:03,,',
        '3,1:44.000,,',
        '4,125:00.000,,',
        '5,2h,,',
        '6,1:43.000,,',
        '7,75m 10s,,',
        '8,90 min,,',
        '9,1:42.000,,',
        '10,4500,,',
        '',
      ],
      { lineEnd: '\r\n' },
    ),
    [[105_000], [104_000], [103_000], [102_000]],
  ],
  [
    'semicolons and decimal commas',
    csv(['Lap;Lap Time;Speed;Diff to', '1;1:45,120;131,4;', '2;1:44,3;132,0;-0,82']),
    [[105_120, 104_300]],
  ],
  [
    'quoted cells in another order, with a rider whose name has a comma',
    csv(['"Rider","Speed"," lap time ","LAP"', '"Lang, Mira","1,2","1:45.000","1"'], {
      name: 'EXPORT.CSV',
    }),
    [[105_000]],
  ],
  [
    'a name on the laps alone, and none on the break between them',
    csv(['Name,Lap,Lap Time', 'Mira,1,1:45.000', ',2,1:02:03', 'Mira,3,1:44.000']),
    [[105_000], [104_000]],
  ],
  [
    'tabs, a lap without a time, and empty lines as spreadsheets leave them',
    csv(['Lap\tLap Time\tSpeed', '1\t1:45.000\t', '2\t\t', '\t\t', '3\t59.900\t', '\t\t']),
    [[105_000, 59_900]],
  ],
  ...(
    [
      ['German', 'Runde;Rundenzeit;Geschwindigkeit', "1;1'45,120;131,4", '2;1.44,300;132,0'],
      [
        'Polish, behind the name of the event',
        'Trening 2\n\nOkr.\tCzas okrążenia',
        '1\t1:45.12',
        '2\t104.3',
      ],
      ['Spanish', 'Vuelta,Tiempo por vuelta,Piloto', '1,"1:45,12",Mira', '2,"1:44,3",Mira'],
      [
        'Italian, with commas of two kinds',
        'Giro,Tempo giro,Velocità',
        '1,1:45,120,131,4',
        '2,1:44,300,132,0',
      ],
      ['French', 'Tour;Temps au tour', '1;01:45.120', '2;00:01:44.300'],
    ] as const
  ).map(([language, ...rows]): [string, File, number[][]] => [
    `headings in ${language}`,
    csv([...rows]),
    [[105_120, 104_300]],
  ]),
  [
    'lists side by side',
    csv(['Lap;Time;Lap;Time', '1;1:45.0;3;1:43.0', '2;1:44.0;;']),
    [[105_000, 104_000, 103_000]],
  ],
  [
    'lists side by side that are counted along the rows',
    csv(['Lap,Time,Lap,Time', '1,1:45.0,2,1:44.0', '3,1:43.0,4,1:42.0']),
    [[105_000, 104_000, 103_000, 102_000]],
  ],
  [
    'what a spreadsheet saves as Unicode text',
    new File([Buffer.from('\uFEFFLap\tLap Time\n1\t1:45.120', 'utf16le')], 'laps.csv'),
    [[105_120]],
  ],
  [
    'a table with headings, names and page numbers',
    pdfFile([
      page([
        ['Personal Laps'],
        ['Müller, Jörg'],
        heading,
        ['01:52.318', '1', 'Free Class A', 'Yamaha R6', '14.06.26 10:20:05'],
        ['01:50.004', '2', 'Free Class A', 'Yamaha R6', '14.06.26 10:21:55'],
        ['powered by RaceNova'],
        ['1/2'],
      ]),
      page([
        heading,
        ['04:10.500', '3', 'Free Class A', 'Yamaha R6', '14.06.26 10:26:05'],
        ['01:49.900', '4', 'Free Class A', 'Yamaha R6', '14.06.26 10:27:55'],
        ['01:51.000', '1', 'Qualifying', 'Yamaha R6', '14.06.26 13:02:00'],
      ]),
    ]),
    [[112_318, 110_004, 109_900], [111_000]],
  ],
  [
    'the rides of several riders, one after the other',
    pdfFile([
      page([
        ['Lang, Mira'],
        ['01:52.318', '1', 'Race', 'Ducati V2', '14.06.26 10:20:05'],
        ['01:50.004', '2', 'Race', 'Ducati V2', '14.06.26 10:21:55'],
        ['Novak, Petr'],
        ['01:49.100', '1', 'Race', 'KTM RC8', '14.06.26 10:20:04'],
      ]),
    ]),
    [[112_318, 110_004], [109_100]],
  ],
  [
    'columns so narrow that they run together',
    pdfFile([
      page(
        [
          ['01:52.318', '1', 'Over 750', 'BMW S1000', '14.06.26', '10:20:05'],
          ['01:50.004', '2', 'Over 750', 'BMW S1000', '14.06.26', '10:21:55'],
        ],
        [40, 90, 100, 150, 208, 252],
      ),
    ]),
    [[112_318, 110_004]],
  ],
  [
    'rows in two pieces, and empty columns',
    pdfFile([
      page([['01:52.318 1 Training', 'Honda CBR 14.06.26 10:20:05']], [40, 300]),
      page([
        ['01:50.004', '2', '10:21:55'],
        ['01:49.200', '3'],
      ]),
    ]),
    [[112_318, 110_004]],
  ],
  [
    'times that run into the numbers of their laps, and a session type that stands apart',
    pdfFile([
      page(
        [
          ['01:52.318', '1', 'Free Class A', 'Yamaha R6', '14.06.26 10:20:05'],
          ['01:50.004', '2', 'Free Class A', '', '14.06.26 10:21:55'],
        ],
        [40, 84, 160, 290, 420],
      ),
      page(
        [
          ['01:49.900', '11', 'Free Class A', 'Yamaha R6', '14.06.26 10:23:45'],
          ['01:49.800', '12', 'Cartagena', 'Yamaha R6', '14.06.26 10:25:35'],
        ],
        [40, 88, 160, 290, 345],
      ),
      page(
        [['01:49.700', '13 Free Class A', 'Yamaha R6', '14.06.26 10:27:25']],
        [40, 110, 290, 420],
      ),
    ]),
    [[112_318, 110_004, 109_900, 109_800, 109_700]],
  ],
  [
    'the latest lap on top',
    pdfFile([
      page([
        ['01:49.900', '2', 'Race', 'KTM', '14.06.26 13:21:55'],
        ['01:52.318', '1', 'Race', 'KTM', '14.06.26 13:20:05'],
        ['01:50.200', '3', 'Race', 'KTM', '14.06.26 10:23:45'],
        ['01:50.100', '2', 'Race', 'KTM', '14.06.26 10:21:55'],
        ['01:52.400', '1', 'Race', 'KTM', '14.06.26 10:20:05'],
      ]),
    ]),
    [
      [112_400, 110_100, 110_200],
      [112_318, 109_900],
    ],
  ],
  [
    'nothing but pit stops',
    pdfFile([page([['03:00.000', '1', 'Race', 'KTM', '14.06.26 10:20:05']])]),
    [],
  ],
]
// In the PDF cases, laps of 180_000 ms or more disappear without ending the session: `04:10.500`
// is lap 3 of its ride, and lap 4 still follows lap 2. Where the latest lap is on top, the rows
// are turned round, so the morning's ride comes before the afternoon's.
test.each(files)('reads %s', async (_, file, times) => expect(await laps(file)).toEqual(times))

// Laps 4 and 5 of the file become 1 and 2. `10:30.000` is 630_000 ms: long enough for a warning,
// but too short for a break, so it remains a lap. `1:02:03` is 3600 + 120 + 3 = 3723 s, which
// exceeds 60 minutes; it starts a new session and is kept there as `separatorDuration`.
test('numbers the laps of each session from 1 and says what lay between', async () => {
  const file = csv([
    'Lap,Lap Time,Speed,Diff to',
    '4,1:45.000,130.5 km/h,',
    '5,10:30.000,,',
    '6,1:02:03,,',
    '7,1:44.000,,',
  ])
  // Compares the whole result, so any additional field with a defined value fails here. An empty
  // speed cell must give null, not 0.
  expect(await parseUploadedTimingFile(file)).toEqual({
    success: true,
    format: 'speedhive',
    confidence: 95,
    sessions: [
      {
        sessionNumber: 1,
        bestLapTime: 105_000,
        laps: [
          { lapNumber: 1, time: 105_000, averageSpeed: 130.5 },
          { lapNumber: 2, time: 630_000, averageSpeed: null },
        ],
      },
      {
        sessionNumber: 2,
        bestLapTime: 104_000,
        separatorDuration: 3_723_000,
        laps: [{ lapNumber: 1, time: 104_000, averageSpeed: null }],
      },
    ],
    warnings: [
      'Detected 2 sessions (breaks > 60 minutes)',
      'Found 1 unusually long lap(s) (>10 min) - may be pit stops or outliers',
    ],
    errors: [],
    metadata: { rawHeaders: ['Lap', 'Lap Time', 'Speed', 'Diff to'] },
  })
})

test.each([
  [
    'a race export, where laps behind fill more cells than there are',
    'Speed',
    '1", lap,17", laps,59.134 km/h',
    59.134,
  ],
  ['miles, as the cell says', 'Speed', ',,100 mph', 160.934],
  ['miles, as the heading says', 'Speed (mph)', ',,100', 160.934],
  ['what is no speed', 'Speed', ',,17"', null],
  ['a row whose cells nobody can tell apart', 'Speed', '1,2,3,4,5', null],
])('reads the speed in %s', async (_, heading, cells, speed) => {
  // `cells` fills the columns from `Diff to` onwards. Lap and time are valid in every case, so a
  // speed that can't be read must not cost the lap.
  const file = csv([`Lap,Lap Time,Diff to,Gap,${heading}`, `1,1:45.000,${cells}`])
  const { sessions } = await parseUploadedTimingFile(file)
  expect(sessions[0]?.laps).toEqual([{ lapNumber: 1, time: 105_000, averageSpeed: speed }])
})

// 46, 12, 46 are taken as start numbers because they don't count the rows. A column with 1, 2, 3
// would be ignored by `startNumbersIn`, and the laps would have no rider.
test('keeps riders apart by their numbers, where no names are', async () => {
  const file = csv(['#,Lap,Lap Time', '46,1,1:45.000', '12,1,1:44.000', '46,2,1:46.000'])
  const { sessions } = await parseUploadedTimingFile(file)
  // The lap of #12 lies between those of #46, so this order shows that laps are gathered by rider,
  // in order of first appearance.
  expect(sessions.map(({ rider, laps: { length } }) => [rider, length])).toEqual([
    ['#46', 2],
    ['#12', 1],
  ])
})

// `04:10.500` is left out as a pit stop and the other row because `?` is no lap number. Pit stops
// are listed before unreadable rows, wherever they stand in the file. In the table, empty cells
// are dropped from the text, so `1,,out` is shown as `1 · out`.
test.each([
  [
    'a PDF file',
    pdfFile([
      page([
        ['01:52.318', '1', 'Race', 'KTM', '14.06.26 10:20:05'],
        ['04:10.500', '2', 'Race', 'KTM', '14.06.26 10:24:15'],
        ['01:50.004', '?', 'Race', 'KTM', '14.06.26 10:26:05'],
      ]),
    ]),
    [
      '04:10.500 · 2 · Race · KTM · 14.06.26 10:24:15',
      '01:50.004 · ? · Race · KTM · 14.06.26 10:26:05',
    ],
  ],
  ['a table', csv(['Lap,Lap Time,Info', '1,,out', '2,1:45.000,']), ['1 · out']],
])('names what it leaves out of %s', async (_, file, rows) =>
  expect((await parseUploadedTimingFile(file)).leftOut).toEqual(rows),
)

// Lap 1 is a pit stop, yet it opens the session and gives it type and time. The `Race` of lap 2 is
// ignored because only a row that starts a session sets these details. Lap 2 is then the first one
// counted and gets number 1.
test('takes kind and time of a session from its first lap, and leaves pit stops out', async () => {
  const file = pdfFile([
    page([
      ['04:10.500', '1', 'Warm Up', 'Yamaha R6', '14.06.26 09:00:00'],
      ['01:50.000', '2', 'Race', 'Yamaha R6', '14.06.26 09:02:00'],
    ]),
  ])
  const { sessions, warnings } = await parseUploadedTimingFile(file)
  // Months count from 0 in JavaScript, so 5 is June. The date is in local time, as the sheet names
  // no time zone.
  expect(sessions).toEqual([
    {
      sessionNumber: 1,
      bestLapTime: 110_000,
      sessionType: 'Warm Up',
      sessionDate: new Date(2026, 5, 14, 9),
      laps: [{ lapNumber: 1, time: 110_000 }],
    },
  ])
  // 250.5 s is rounded down.
  expect(warnings).toEqual(['Skipped long lap (250s) - likely pit stop'])
})

// `Brno, Czechia` has the shape of a name, but lap 3 continues the count after lap 2, so it stays
// with the rider before. The next name comes with lap 2, which is not above 3, and therefore
// starts a session even without a lap 1. In the table the riders alternate, so their laps must be
// gathered by name.
test.each([
  [
    'a sheet, also where a name stands on each of its pages',
    pdfFile([
      page([
        ['Lang, Mira'],
        ['01:52.318', '1', 'Race', 'Ducati V2', '14.06.26 10:20:05'],
        ['01:50.004', '2', 'Race', 'Ducati V2', '14.06.26 10:21:55'],
      ]),
      page([
        ['Brno, Czechia'],
        ['01:50.100', '3', 'Race', 'Ducati V2', '14.06.26 10:23:45'],
        ['van der Berg, Jan-Erik'],
        ['01:49.100', '2', 'Race', 'KTM RC8', '14.06.26 10:20:04'],
      ]),
    ]),
  ],
  [
    'a table, where they follow one another by the clock',
    csv([
      'Rider,Lap,Lap Time',
      '"Lang, Mira",1,1:52.318',
      '"van der Berg, Jan-Erik",1,1:49.100',
      '"Lang, Mira",2,1:50.004',
      '"Lang, Mira",3,1:50.100',
    ]),
  ],
])('keeps the riders apart in %s', async (_, file) => {
  const { sessions } = await parseUploadedTimingFile(file)
  expect(sessions.map(({ rider, laps: { length } }) => [rider, length])).toEqual([
    ['Lang, Mira', 3],
    ['van der Berg, Jan-Erik', 1],
  ])
})

const head = 'Lap,Lap Time,Speed,Diff to'
/**
 * Title, file, chosen parser (undefined to detect it) and the exact errors. Rows are counted from
 * the heading as row 1, without empty lines: `PIT` is in row 3 although a blank line precedes it.
 * Six bad lap numbers give five messages and a count of the rest; bad times are cut after three.
 * Headings in brackets are equal once `plain` has removed the names, and a lap number that occurs
 * twice side by side also points to two riders.
 */
const refused: [string, File, string | undefined, string[]][] = [
  ['an unknown reader', csv([head]), 'stopwatch', ['Unknown parser: stopwatch']],
  [
    'a file that fits none',
    csv([head, '1,1:45.000,,'], { name: 'laps.txt' }),
    undefined,
    ['Could not detect file format. Please select the timing system manually.'],
  ],
  [
    'missing columns',
    csv(['Rider,Speed', 'Mira,5']),
    'speedhive',
    ['Missing required columns: Lap, Lap Time'],
  ],
  ...[
    'Lap,Lap Time (Lang),Lap Time (Novak)\n1,1:45.0,1:44.0',
    'Lap,Time,Lap,Time\n1,1:45.0,1,1:44.0',
  ].map((text): (typeof refused)[number] => [
    'lap times of two riders beside one another',
    csv([text]),
    undefined,
    ['The file has several columns of lap times'],
  ]),
  ['no laps', csv([head, '1,,,']), undefined, ['No valid lap data found in file']],
  [
    'laps without numbers',
    csv([head, ...Array<string>(6).fill('x,1:45.000,,')]),
    undefined,
    [2, 3, 4, 5, 6]
      .map((row) => `Row ${row}: Invalid Lap number "x"`)
      .concat('... and 1 more errors'),
  ],
  [
    'odd times, counting only lines that hold something',
    csv([head, '1,1:45.000,,', '', '2,PIT,,', '3,75:00.000,,', '4,1:75.000,,', '5,?,,']),
    undefined,
    [
      'Invalid time formats:',
      'Row 3: "PIT" - invalid format',
      'Row 4: "75:00.000" - invalid format',
      'Row 5: "1:75.000" - invalid format',
      '... and 1 more',
    ],
  ],
  [
    'a quotation mark without an end, which would swallow laps',
    csv([head, '1,"1:45.000,,', '2,1:44.000,,']),
    undefined,
    ['CSV parse error: Quoted field unterminated'],
  ],
  [
    'a ranking that begins with the times',
    pdfFile([
      page([
        ['01:46.449', '46', 'Lang Mira', 'KTM'],
        ['01:46.900', '12', 'Novak Petr', 'BMW'],
      ]),
    ]),
    undefined,
    ['The rows in this PDF are not the counted laps of one rider'],
  ],
  [
    'a PDF file without laps',
    pdfFile([page([['Menu of the day']])]),
    undefined,
    ['No valid lap times found in PDF'],
  ],
]
test.each(refused)('refuses %s', async (_, file, parser, errors) => {
  const result = await parseUploadedTimingFile(file, parser)
  // Other fields, such as format and confidence, may have any value, but the errors must be
  // complete and in this order.
  expect(result).toMatchObject({ success: false, sessions: [], errors })
})

// The same file is refused above when no parser is given. With an id, `detect` isn't called at
// all.
test('reads a file of any name when its timing system was chosen', async () => {
  const file = csv([head, '1,1:45.000,,'], { name: 'laps.txt' })
  expect(await laps(file, 'speedhive')).toEqual([[105_000]])
})

// The ending `.pdf` alone gives enough confidence to choose the PDF parser, which must catch the
// exception from PDF.js and return it as an error.
test('says of a file that only claims to be a PDF that it cannot be read', async () => {
  const { success, errors } = await parseUploadedTimingFile(new File(['Lap'], 'laps.pdf'))
  // Only the beginning is compared, since the rest is the wording of PDF.js.
  expect([success, errors[0]]).toEqual([false, expect.stringContaining('PDF parsing failed: ')])
})
