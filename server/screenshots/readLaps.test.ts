import { expect, test } from 'vitest'
import { readLaps } from './readLaps'

/** Like "1=1:45.210". */
const laps = (lines: string[]) =>
  readLaps(lines.join('\n'))?.laps.map(({ lap, lap_time }) => `${lap}=${lap_time}`)

test('reads a timing screen with its columns, gaps and best lap', () => {
  const screen = [
    'LIVE TIMING - Brno - Practice 2',
    '#46 LANG, Mira  Best 1:44.655',
    '',
    'Lap Lap Time S1 Speed',
    '3 1:45.210 31.001 141.0 km/h',
    '4 | 1:44,655 30.790 142.4 km/h',
    '6 1:59.876 35.000',
    'Total 5:29.741',
  ]
  expect(readLaps(screen.join('\n'))).toEqual({
    laps: [
      { lap: 3, lap_time: '1:45.210', extra_columns: { S1: '31.001', Speed: '141.0' } },
      { lap: 4, lap_time: '1:44.655', extra_columns: { S1: '30.790', Speed: '142.4' } },
      { lap: 6, lap_time: '1:59.876' },
    ],
    total_laps: 3,
    missing_laps: [5],
    best_lap: { lap: 4, lap_time: '1:44.655' },
  })
})

test.each([
  ['laps without numbers', ['1:45.210', '1:44.900'], ['1=1:45.210', '2=1:44.900']],
  ['the latest lap on top', ['12 1:44.900', '11 1:45.210'], ['11=1:45.210', '12=1:44.900']],
  [
    'rows that begin with words',
    ['Runde 1 1:45.210', 'Runde 2 1:44.900'],
    ['1=1:45.210', '2=1:44.900'],
  ],
  ['times of day in between', ['Lap 1 10:20:05.100 1:45.210'], ['1=1:45.210']],
  [
    'times that are hard to read, as they were read',
    ['1 1:45.210 31.001', '2 1:4S.300 31.1', '3 144987 31.2', '4 1:44 702 31.3', '5 1:45.10 31.4'],
    ['1=1:45.210', '2=1:4S.300', '3=144987', '4=1:44 702', '5=1:45.10'],
  ],
  [
    'numbers that are hard to read, by those around them',
    [
      '1:44.900',
      'al 1:45.210',
      '2 1:45.300',
      'E 3 = 1:44.987',
      'a 1:44.900',
      '5 1:46.000',
      '6 1:46.100',
      '6:00.000',
    ],
    ['1=1:45.210', '2=1:45.300', '3=1:44.987', '4=1:44.900', '5=1:46.000', '6=1:46.100'],
  ],
  ['nothing in a bill', ['Invoice 2026 145210', '1 145210 Tires 199.00', '2 Oil 14.50'], undefined],
  ['nothing in nothing', [''], undefined],
])('reads %s', (_, lines, expected) => expect(laps(lines)).toEqual(expected))
