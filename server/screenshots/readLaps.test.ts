/*
 * Feeds rows of plain text to readLaps as if the OCR engine had recognised them. The spacing in
 * the strings becomes word positions, so the alignment of the rows is part of the test data. One
 * test compares a whole result; the tables after it shorten the laps to a string and cover lists
 * of a single rider, pictures in which the sender must be found among others, and pictures that
 * must be refused because he cannot be told apart.
 */
import { expect, test } from 'vitest'
import type { Line } from './columns'
import { readLaps } from './readLaps'
import type { Sender } from './senderMatch'

/** Text in the form of the OCR engine. Words that begin with "~" have a low confidence. */
const linesOf = (rows: string[]): Line[] =>
  rows.map((row) =>
    Array.from(row.matchAll(/(~?)(\S+)/g), ({ index, 0: all, 1: mark, 2: text = '' }) => ({
      text,
      left: 10 * index,
      right: 10 * (index + all.length),
      confidence: mark ? 40 : 95,
    })),
  )

const mira = { name: 'Mira Lang' }
/**
 * A character is 10 units wide: in "1 1:45.210" the time reaches from 20 to 100. Moving a word
 * within a row can put it under another heading.
 */
const read = (rows: string[], sender: Sender = mira) => readLaps(linesOf(rows), sender)

/** Laps like "1=1:45.210"; a "?" marks uncertain ones. */
const laps = (rows: string[], sender?: Sender) =>
  read(rows, sender)
    ?.laps.map((lap) => `${lap.lap}=${lap.lap_time}${lap.is_uncertain ? '?' : ''}`)
    .join(' ')

// The three laps add up to 5:29.741, so the total must not become a fourth one, nor the best time
// in the title. Lap 6 has no speed but still gets an empty entry, because other laps have one.
test('reads a timing screen with its columns, gaps and best lap', () => {
  const screen = [
    'LIVE TIMING - Brno - Practice 2',
    '#46 LANG, Mira  Best 1:44.655',
    '',
    'Lap   Lap Time  S1      Speed',
    '3     1:45.210  31.001  141.0 km/h',
    '4  |  1:44,655  30.790  142.4 km/h',
    '6     1:59.876  35.000',
    'Total 5:29.741',
  ]
  expect(read(screen)).toEqual({
    laps: [
      { lap: 3, lap_time: '1:45.210', extra_columns: { S1: '31.001', Speed: '141.0' } },
      { lap: 4, lap_time: '1:44.655', extra_columns: { S1: '30.790', Speed: '142.4' } },
      { lap: 6, lap_time: '1:59.876', extra_columns: { S1: '35.000', Speed: '' } },
    ],
    total_laps: 3,
    missing_laps: [5],
    best_lap: { lap: 4, lap_time: '1:44.655' },
    left_out: ['#46 LANG, Mira Best 1:44.655', 'Total 5:29.741'],
  })
})

/**
 * Each entry holds a name, the rows and the expected laps, or undefined where no laps may be
 * found. Some depend on arithmetic: 105.210 seconds are 1:45.210, and sectors of 53.000 and 52.100
 * make 1:45.100, which casts doubt on a lap of 1:46.100. Where lap numbers are hard to read, the
 * neighbours decide: "E" after 2 becomes 3, and the 9 before 5 becomes 4.
 */
const sheets: [string, string[], string | undefined][] = [
  ['laps without numbers', ['1:45.210', '1:44.900'], '1=1:45.210 2=1:44.900'],
  ['the latest lap on top', ['12 1:44.900', '11 1:45.210'], '11=1:45.210 12=1:44.900'],
  ['rows that begin with words', ['Runde 1 1:45.210', 'Runde 2 1:44.900'], '1=1:45.210 2=1:44.900'],
  ['times of day in between', ['Lap 1 10:20:05.100 1:45.210'], '1=1:45.210'],
  [
    'minutes and seconds with any signs between them',
    ["1 1'45.210", '2 1\'45"300', '3 01:44,987', '4 1.44.702'],
    '1=1:45.210 2=1:45.300 3=1:44.987 4=1:44.702',
  ],
  [
    'times in seconds, but no speeds',
    ['Lap Time(s) km/h', '1   105.210 141.203', '2   104.900 142.100', '3   106.010 140.300'],
    '1=1:45.210 2=1:44.900 3=1:46.010',
  ],
  [
    'several laps in a row, the first with nothing but the time of day',
    [
      'LANG Mira',
      'Lap Time      Lap Time',
      '1   17:04:57  30  1:29.266',
      '2   1:30.118  31  1:29.751',
      '3   1:29.374  32  1:28.897',
    ],
    '2=1:30.118 3=1:29.374 30=1:29.266 31=1:29.751 32=1:28.897',
  ],
  [
    'laps counted along the rows',
    ['L1 1:45.210 L2 1:44.900', 'L3 1:45.300 L4 1:45.100'],
    '1=1:45.210 2=1:44.900 3=1:45.300 4=1:45.100',
  ],
  [
    'places before the laps',
    ['9 1 1:45.210', '8 2 1:44.900', '8 3 1:45.300', '7 4 1:45.100', '8 5 1:45.000'],
    '1=1:45.210 2=1:44.900 3=1:45.300 4=1:45.100 5=1:45.000',
  ],
  [
    'sectors and sums beside the laps',
    [
      'Lap T1       Lap time Total',
      '1   0:34.728 1:45.000 1:45.000',
      '2   0:34.873 1:46.000 3:31.000',
      '3   0:34.658 1:45.000 5:16.000',
    ],
    '1=1:45.000 2=1:46.000 3=1:45.000',
  ],
  [
    'times that are hard to read',
    [
      '1 1:45.210',
      '2 1:4S.300',
      '3 144987',
      '4 1:44 702',
      '5 1:45.10',
      '6 ~1:45.111',
      '7 1:15.400',
    ],
    '1=1:45.210 2=1:4S.300? 3=1:44.987? 4=1:44.702? 5=1:45.10? 6=1:45.111? 7=1:15.400?',
  ],
  [
    'a time that is not the sum of its sectors',
    ['1 1:45.210 52.610 52.600', '2 1:45.300 52.650 52.650', '3 1:46.100 53.000 52.100'],
    '1=1:45.210 2=1:45.300 3=1:46.100?',
  ],
  [
    'numbers that are hard to read, by those around them',
    [
      '  1:44.900',
      'a 1:45.210',
      '2 1:45.300',
      'E 1:44.987',
      '9 1:44.900',
      '5 1:46.000',
      '  6:00.000',
    ],
    '1=1:45.210? 2=1:45.300 3=1:44.987 4=1:44.900 5=1:46.000',
  ],
  ['nothing in a bill', ['Invoice 2026 145210', '1 145210 Tires 199.00', '2 Oil 14.50'], undefined],
  ['nothing in a timetable', ['A 9:00 9:20', 'B 14.06.26 17:04:57'], undefined],
  ['nothing in nothing', [''], undefined],
]
// When readLaps finds nothing, the optional chaining in laps gives undefined, so the same
// comparison serves for both outcomes.
test.each(sheets)('reads %s', (_, rows, expected) => expect(laps(rows)).toBe(expected))

/**
 * The times under "Best" rise from row to row, which lets three different start numbers suffice to
 * recognise their column; otherwise it takes five. Mira's lap must be her best, 1:45.001, and not
 * her last, 1:47.300.
 */
const ranking = [
  'Pos Nr Name        Laps Last     Best',
  '1   12 NOVAK Petr  12   1:46.100 1:44.812',
  '2   46 LANG Mira   11   1:47.300 1:45.001',
  '3   93 ROSSI Luca  12   1:46.200 1:45.733',
]
/**
 * Here a column is a rider and a row is a lap, the reverse of a ranking.
 */
const chart = [
  'Lap #12      #46      #93',
  '1   1:45.210 1:46.300 1:44.100',
  '2   1:44.900 1:46.100 1:44.200',
]
const blocks = [
  '12 NOVAK Petr',
  '1  1:45.210',
  '2  1:44.900',
  '46 LANG Mira',
  '1  1:46.300',
  '2  1:46.100',
]
const beside = [
  '12 NOVAK Petr  46 LANG Mira',
  'Lap  Time      Lap  Time',
  '1    1:45.210  1    1:46.300',
  '2    1:44.900  2    1:46.100',
]
/**
 * Four rows name two people. As 2 × 2 is not more than 4, rankedLaps takes them for line crossings
 * and not for a ranking, and Mira's two rows become laps 1 and 2.
 */
const crossings = [
  '10:20:05 NOVAK Petr 1:45.210',
  '10:20:07 LANG  Mira 1:46.300',
  '10:21:50 NOVAK Petr 1:44.900',
  '10:21:53 LANG  Mira 1:46.100',
]
/**
 * The chart, both kinds of lists and the crossings give Mira, or number 46, these same laps. The
 * other riders have different times, so a mix-up would show.
 */
const charted = '1=1:46.300 2=1:46.100'
/**
 * For a rider called Wojtal, WOJTAS is only one letter off but was recognised with confidence, and
 * WOICIK has a low confidence but differs in more than one letter. The first name that both rows
 * share must not be enough.
 */
const polish = [
  '1 17 WOJTAS  Tomasz 1:44.812',
  '2 71 ~WOICIK Tomasz 1:45.001',
  '3 8  KOWAL   Jan    1:45.733',
]
/**
 * The sender is found by his own name or by what he entered with the picture. In the short form
 * "M. LANG  " the two spaces at the end keep the width of "LANG Mira", so the times stay under
 * their headings.
 */
const own: [string, string[], Sender, string][] = [
  ['by name, from a ranking', ranking, mira, '1=1:45.001'],
  [
    'by a short name',
    ranking.map((row) => row.replace('LANG Mira', 'M. LANG  ')),
    mira,
    '1=1:45.001',
  ],
  [
    'by the number beside the picture',
    ranking,
    { name: 'Eva', context: 'Brno, #93' },
    '1=1:45.733',
  ],
  ['by the name beside the picture', ranking, { name: 'Eva', context: 'Rossi, wet' }, '1=1:45.733'],
  ['by number, from a chart', chart, { name: 'Eva', context: 'nr 46' }, charted],
  ['by name, from lists under one another', blocks, mira, charted],
  ['by name, from lists beside one another', beside, mira, charted],
  ['by name, from who crossed the line when', crossings, mira, charted],
]
test.each(own)('takes nobody else’s laps: %s', (_, rows, sender, expected) =>
  expect(laps(rows, sender)).toBe(expected),
)

/**
 * Both LANG rows match Mira. Two names in three rows are too many for line crossings, since 2 × 2
 * is more than 3, so the rows must not pass for two laps of hers.
 */
const namesakes = ['1 NOVAK P. 1:45.210', '2 LANG  M. 1:46.300', '3 LANG  M. 1:46.400']
/**
 * Without names, the middle column still shows that the rows are different riders: its numbers
 * differ and do not count up.
 */
const unranked = ['1 46 1:44.812', '2 12 1:45.001', '3 93 1:45.733']
// A shared surname is no match, so Eva Lang must not get Mira's row. The 12 in "12 laps" must not
// select NOVAK, who has that start number. Rows that show only a gap such as "+0.189" still count
// as riders.
test.each([
  ['a ranking', ranking, { name: 'Eva Lang' }],
  ['a ranking with two of the name', namesakes, mira],
  ['a ranking with a name that is nearly his', polish, { name: 'Tomasz Wojtal' }],
  ['a ranking of numbers alone', unranked, mira],
  [
    'a ranking, where 12 laps are no number',
    ranking,
    { name: 'Eva', context: '12 laps on 14.06.2026' },
  ],
  ['a ranking with gaps to the first', ['1 NOV 1:44.812', '2 LAN +0.189', '3 ROS +0.921'], mira],
  ['a chart', chart, mira],
  ['lists under one another', blocks, { name: 'Eva Novak' }],
  ['lists beside one another', beside, { name: 'Eva Novak' }],
])('refuses %s without the sender', (_, rows, sender) =>
  expect(() => read(rows, sender)).toThrow('several riders'),
)

// Mira's 25:32.456 is 1,532,456 ms, far above the 300,000 ms that a ranking accepts for a lap. Her
// row is found but holds no lap, so the result is undefined and not a refusal.
test('takes the time of a whole race for no lap', () => {
  const race = ['1 12 NOVAK Petr 14 25:31.123', '2 46 LANG Mira  14 25:32.456']
  expect(read(race)).toBeUndefined()
})

// The rider's label keeps the start number and the name but drops her place and her count of laps.
// Her own unused time is listed after the rows of the others, with its heading.
test('names whose row it took, and the rows that it left out', () => {
  expect(read(ranking)).toMatchObject({
    rider: '46 LANG Mira',
    left_out: [
      '1 12 NOVAK Petr 12 1:46.100 1:44.812',
      '3 93 ROSSI Luca 12 1:46.200 1:45.733',
      'Last 1:47.300',
    ],
  })
})
