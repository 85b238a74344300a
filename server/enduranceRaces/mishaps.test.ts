/*
 * Plays a table of button presses on two devices against one race and compares, row by row, what
 * the pressing device shows afterwards. For each row the test sets the clock, lets the device
 * read, presses, reads again and turns the race into text. A device keeps its last reading and its
 * open dialog in a closure, so a read has to come before a press, and a dialog before its save.
 * The rows build on one another: what one stores is where the next begins, so their order matters.
 */
import { expect, test } from 'vitest'
import { nextAction, nextStintOf } from '@/client/features/endurance/live/nextAction'
import {
  noStintFields,
  plannedFields,
  toPitStopResults,
  toStintResults,
} from '@/client/features/endurance/live/resultFields'
import { momentOfStint, stintEnd, stintStart } from '@/client/features/endurance/live/riderMoments'
import { riddenSoFar } from '@/client/features/endurance/live/stintLaps'
import type { EnduranceRace, PlannedPitStop, TimerStatus } from '@/contract/enduranceRaces'
import { runningStint } from '@/contract/pitWall'
import { raceDay, start } from '@/test/raceDay'
import type { Person } from '@/test/serve'

/**
 * What two devices press: the stint and the finished stop that are stored last then, the minutes ahead
 * of the plan, and the button that comes next, or why the press was refused.
 */
const sixHours = `
0:01:00 wall startStint            | 1 Ola 0:00:00                  |               |       | startPitStop             | the start, noted late
0:50:00 phone startPitStop         | 1 Ola 0:00:00                  |               |       | endPitStop               | an early stop
0:50:01 wall startPitStop          | 1 Ola 0:00:00                  |               |       | endPitStop               | pressed on both devices
0:50:10 phone noteStint            | 1 Ola 0:00:00                  |               |       | endPitStop               | a dialog stays open
0:50:20 wall endStint 25           | 1 Ola 0:00:00-0:50:00, 25 laps |               | 0     | endPitStop               | the other device saves
0:53:10 wall endPitStop 190        | 1 Ola 0:00:00-0:50:00, 25 laps | 0:50:00 190 s | 0     | startStint
0:53:20 wall startStint            | 2 Lea 0:53:10                  | 0:50:00 190 s | 0     | startPitStop
1:05:00 phone save 25              | 2 Lea 0:53:10                  | 0:50:00 190 s | 0     | Stint 1 was ended by Ola | that dialog is saved too
1:10:00 phone startPitStop         | 2 Lea 0:53:10                  | 0:50:00 190 s | 0     | endPitStop               | a puncture
1:15:00 phone endPitStop 300       | 2 Lea 0:53:10                  | 1:10:00 300 s | -5    | endStint
1:21:00 wall look                  | 2 Lea 0:53:10                  | 1:10:00 300 s | -5    | startPitStop             | the planned stop is due again
1:30:00 phone startPitStop         | 2 Lea 0:53:10                  | 1:10:00 300 s | -5    | endPitStop               | a slip
1:30:03 phone endPitStop 3         | 2 Lea 0:53:10                  | 1:30:00 3 s   | -5    | startPitStop
1:58:10 wall startPitStop          | 2 Lea 0:53:10                  | 1:30:00 3 s   | -5    | endPitStop               | the planned stop
2:01:40 wall endPitStop 210        | 2 Lea 0:53:10                  | 1:58:10 210 s | -8.5  | endStint
2:02:00 wall endStint 55           | 2 Lea 0:53:10-1:58:10, 30 laps | 1:58:10 210 s | -5    | startStint               | the total of the race was typed
2:02:10 wall startStint            | 3 Jan 2:01:40                  | 1:58:10 210 s | -5    | startPitStop
3:08:20 phone startPitStop 3:01:40 | 3 Jan 2:01:40                  | 1:58:10 210 s | -5    | endPitStop               | a press 400 s ago had no line
3:08:40 phone endPitStop 420       | 3 Jan 2:01:40                  | 3:01:40 420 s | -12   | endStint
3:08:50 phone endStint 84          | 3 Jan 2:01:40-3:01:40, 29 laps | 3:01:40 420 s | -10.4 | startStint
3:08:55 phone save 85              | 3 Jan 2:01:40-3:01:40, 30 laps | 3:01:40 420 s | -8.4  | startStint               | the reply was lost, and a lap forgotten
3:09:00 phone startStint           | 4 Ola 3:08:40                  | 3:01:40 420 s | -8.4  | startPitStop
3:18:40 wall startPitStop          | 4 Ola 3:08:40                  | 3:01:40 420 s | -8.4  | endPitStop               | a crash
3:19:00 wall endStint 4            | 4 Ola 3:08:40-3:18:40, 4 laps  | 3:01:40 420 s | -10.4 | endPitStop
3:33:40 wall endPitStop 900        | 4 Ola 3:08:40-3:18:40, 4 laps  | 3:18:40 900 s | -21.9 | startStint
3:33:50 wall startStint Jan        | 5 Jan 3:33:40                  | 3:18:40 900 s | -21.9 | startPitStop             | a stand-in
4:33:40 wall startPitStop          | 5 Jan 3:33:40                  | 3:18:40 900 s | -21.9 | endPitStop
4:37:10 wall endPitStop 210        | 5 Jan 3:33:40                  | 4:33:40 210 s | -25.4 | endStint
4:37:20 wall endStint 119          | 5 Jan 3:33:40-4:33:40, 30 laps | 4:33:40 210 s | -22.2 | startStint
4:37:30 wall startStint            | 6 Jan 4:37:10                  | 4:33:40 210 s | -22.2 | startPitStop             | the last stint of the plan
5:19:10 phone startPitStop         | 6 Jan 4:37:10                  | 4:33:40 210 s | -22.2 | endPitStop               | the plan ends 40 minutes early
5:22:20 wall endPitStop 190        | 6 Jan 4:37:10                  | 5:19:10 190 s | -25.4 | endStint
5:22:30 wall endStint 140          | 6 Jan 4:37:10-5:19:10, 21 laps | 5:19:10 190 s | -24.3 | startStint
5:22:40 wall startStint            | 7 Ola 5:22:20                  | 5:19:10 190 s | -24.3 | endStint                 | one more stint
6:01:00 wall endStint 158          | 7 Ola 5:22:20-6:01:00, 18 laps | 5:19:10 190 s | -25.5 | COMPLETED                | the flag
6:01:10 wall save 159              | 7 Ola 5:22:20-6:01:00, 19 laps | 5:19:10 190 s | -23.4 | COMPLETED                | a lap was forgotten
`

/**
 * Works from the left, each part adding to sixty times the sum so far: 0:53:10 gives 0, then 53,
 * then 53 * 60 + 10 = 3190.
 */
const toSeconds = (time: string) =>
  time.split(':').reduce((sum, part) => sum * 60 + Number(part), 0)
/**
 * The way back from a stored moment to the notation of the table, counted from the start of the
 * race. A moment 3190 s after the start becomes 0:53:10; minutes and seconds are padded to two
 * digits, hours are not.
 */
function toTime(moment: string) {
  // Rounding to whole seconds keeps stray milliseconds in a stored time from changing the text.
  const seconds = Math.round((Date.parse(moment) - Date.parse(start)) / 1000)
  const parts = [(seconds % 3600) / 60, seconds % 60]
  // The minutes still carry a fraction here, 53.17 for 3190 s, which the floor takes off before
  // padding.
  const rest = parts.map((part) => String(Math.floor(part)).padStart(2, '0'))
  return [Math.floor(seconds / 3600), ...rest].join(':')
}

/** A screen with the pit wall: it acts on what it read last, as the real one does. */
function device(person: Person, path: string) {
  // These are unset until the first read, and `save` until the first dialog. Nothing refreshes
  // them but a read, so a device can act on a race that the other one has changed since.
  let race: EnduranceRace
  let pitStops: PlannedPitStop[]
  let timer: TimerStatus
  let save: (laps: string) => Promise<string>
  // Counts the dialogs opened on this device, so that each gets a form id of its own.
  let forms = 0
  const read = async (what = '') => (await person.get(path + what)).body
  // Gives an empty string on success and the server's message otherwise. The test relies on this:
  // an empty refusal lets the next button be compared instead.
  async function send(what: string, body: object): Promise<string> {
    const reply = await person.post(`${path}/${what}`, body)
    return reply.status === 200 ? '' : reply.body.message
  }

  const pressed = {
    look: () => '',
    // Without a name in the row the argument is an empty string, which matches no rider, and the
    // planned one rides. With a name, as in `startStint Jan`, that rider takes over, but the id of
    // the planned stint is still sent.
    startStint(name?: string) {
      const planned = nextStintOf(race)
      const standIn = race.riders.find(({ rider }) => rider.name === name)
      return send('stints/start', {
        riderId: standIn?.riderId ?? planned?.riderId,
        plannedStintId: planned?.id,
        actualStartTime: stintStart(race),
      })
    },
    startPitStop(first?: string) {
      const stint = runningStint(race)!
      // Turns a time of the race into seconds since the stint began: 3:01:40 in a stint from
      // 2:01:40 is 10900 - 7300 = 3600. Without a time it stays empty, and no start time is sent.
      const elapsed = first && toSeconds(first) - toSeconds(toTime(stint.actualStartTime))
      return send('pit-stops/start', {
        stintNumber: stint.stintNumber,
        actualStartTime: elapsed ? momentOfStint(race, elapsed) : undefined,
      })
    },
    endPitStop(seconds: string) {
      // The list holds finished stops only, so the running stop has the number after them.
      const pitStopNumber = race.actualPitStops.length + 1
      const toDraft = toPitStopResults({ pitStopNumber, actualDurationSeconds: Number(seconds) })
      return send('pit-stops/end', toDraft(plannedFields()))
    },
    /** Opens the dialog, which may stay open for long. */
    noteStint() {
      // The lap count and the end time are worked out from the reading at the moment of opening. A
      // save much later still sends these, which is how the phone's dialog of 0:50:10 comes to be
      // about stint 1 at 1:05:00.
      const { currentStintElapsed, currentPitStopElapsed } = timer
      const toDraft = toStintResults({
        stintNumber: runningStint(race)!.stintNumber,
        ridden: riddenSoFar(race, currentStintElapsed, currentPitStopElapsed),
        endTime: stintEnd(race, currentStintElapsed, currentPitStopElapsed),
      })
      // The id is fixed when the dialog opens, so repeated saves from one dialog carry the same
      // form. At 3:08:55 the second save of such a form corrects stint 3 from 29 to 30 laps,
      // whereas the phone's save at 1:05:00, for a stint ended from the other device, is refused.
      const form = `${person.id} ${++forms}`
      save = (laps) => send('stints/end', { ...toDraft({ ...noStintFields, laps }), form })
      return ''
    },
    save: (laps: string) => save(laps),
    // Opens a fresh dialog and saves it at once, replacing any that was open on this device. The
    // number typed may be the total of the race: 55 after the 25 laps of stint 1 is stored as 30
    // laps.
    endStint(laps: string) {
      pressed.noteStint()
      return save(laps)
    },
  }
  return {
    pressed,
    async read() {
      // The inner `read` is the helper above, not this method, since a shorthand method does not
      // bind its own name.
      race = await read()
      timer = await read('/timer-status')
      pitStops = (await read('/pit-stops/planned')).pitStops
    },
    /** All that it shows of the race. */
    state(atMs: number) {
      // Needs at least one stint, which the first row of the table provides.
      const stint = race.actualStints.at(-1)!
      const stop = race.actualPitStops.at(-1)
      const rider = race.riders.find(({ riderId }) => riderId === stint.riderId)!.rider.name
      const end = stint.endTime ? `-${toTime(stint.endTime)}, ${stint.actualLaps} laps` : ''
      // A stint counts as running until it has an end time, and a stop while its timer is above
      // zero. Both can be true at once, as after a stop has begun and before the stint is noted.
      const running = { stint: !stint.endTime, pitStop: timer.currentPitStopElapsed > 0 }
      return [
        `${stint.stintNumber} ${rider} ${toTime(stint.actualStartTime)}${end}`,
        stop ? `${toTime(stop.startTime)} ${stop.duration} s` : '',
        String(race.totalDeviation ?? ''),
        race.phase === 'COMPLETED' ? race.phase : nextAction(race, pitStops, running, atMs),
      ]
    },
  }
}

// The closing totals follow from the rows: 25 + 30 + 30 + 4 + 30 + 21 + 19 = 159 laps, counted
// with the corrected numbers of stints 3 and 7.
test('six hours with every mishap are stored as they happened', async () => {
  const day = await raceDay({}, 360)
  const { manager, rider, mechanic, teamId, memberId } = day
  await day.addRider(mechanic, 3)
  const rights = `/teams/${teamId}/members/${memberId(mechanic)}/permissions`
  // The mechanic holds the phone and presses buttons there, so he is given these rights before the
  // race starts.
  await manager.put(rights, {
    permissions: { canViewRaceStrategy: true, canEditRaceStrategy: true },
  })
  // The names are written straight into the database, because the table names riders and one
  // refusal names the person who ended the stint.
  const rename = day.app.database.prepare('UPDATE user SET name = ? WHERE id = ?')
  for (const [name, { id }] of Object.entries({ Ola: manager, Lea: rider, Jan: mechanic }))
    rename.run(name, id)
  await day.started()
  const devices = { wall: device(manager, day.path), phone: device(mechanic, day.path) }

  for (const line of sixHours.trim().split('\n')) {
    // The first cell is the press and the next four are the expectation. A sixth cell, if there is
    // one, is a remark that the comparison leaves out.
    const [step = '', ...expected] = line.split('|').map((cell) => cell.trim())
    const [time = '', who, press, value = ''] = step.split(' ')
    day.at(toSeconds(time) / 60)
    const { pressed, ...seen } = devices[who as keyof typeof devices]
    // Reads first because the other device may have pressed since. A dialog left open is not
    // touched by this and keeps its old draft.
    await seen.read()
    const refusal = await pressed[press as keyof typeof pressed](value)
    await seen.read()
    const state = seen.state(Date.parse(start) + toSeconds(time) * 1000)
    // The step is put on both sides only so that a failure shows which row it belongs to. A
    // refusal takes the place of the next button, and the other three cells must then show an
    // unchanged race.
    expect([step, ...state.slice(0, 3), refusal || state[3]]).toEqual([
      step,
      ...expected.slice(0, 4),
    ])
  }
  // the slip was no stop
  expect(await day.read('/analytics')).toMatchObject({
    totalLaps: 159,
    totalPitStops: 7,
    totalPitTime: 190 + 300 + 210 + 420 + 900 + 210 + 190,
  })
})
