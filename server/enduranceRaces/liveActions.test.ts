/*
 * Plays scripted races through the HTTP API with two simulated devices, then checks single rules
 * with direct requests. Each table row moves the clock, lets one device load the race, performs
 * one action and compares four cells of text with the state loaded afterwards. The devices build
 * their requests with the client's own form and press helpers, so the tests cover the way from a
 * typed field to the stored fact. State carries over from row to row, which makes the order of the
 * rows part of the test. The totals in the analytics confirm at the end what was stored.
 */
import { expect, test } from 'vitest'
import { replacedBy } from '@/client/features/endurance/live/entry'
import {
  noPitStop,
  type Press,
  pitStopEnd,
  stintEnd,
} from '@/client/features/endurance/live/presses'
import {
  toPitStopDraft,
  toPitStopFields,
  toStintDraft,
  toStintFields,
} from '@/client/features/endurance/live/resultFields'
import { riddenIn } from '@/client/features/endurance/live/stintLaps'
import { dateTimeText } from '@/client/ui/formats/calendarDay'
import { changesOf } from '@/client/ui/forms/changesOf'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { courseOf } from '@/contract/pitWall'
import { aheadOf, cameInAt } from '@/contract/raceAhead'
import { isRunning } from '@/contract/raceClocks'
import { minute, raceDay, start } from '@/test/raceDay'
import type { Person } from '@/test/serve'

/**
 * A script of actions on two devices. Each line has the action and the expected state: the last stint
 * and the last finished pit stop, minutes and laps ahead of the plan, and the next action, or the
 * reason for a refusal.
 */
const firstRace = `
0:01:00 wall startStint            | 1 Ola 0:00:00                  |               |                     | startPitStop in 59, Lea 60 | the start, noted late
0:50:00 phone startPitStop         | 1 Ola 0:00:00                  |               |                     | endPitStop, Lea 60         | an early stop
0:50:01 wall startPitStop          | 1 Ola 0:00:00                  |               |                     | endPitStop, Lea 60         | pressed on both devices
0:50:10 phone noteStint            | 1 Ola 0:00:00                  |               |                     | endPitStop, Lea 60         | a dialog stays open
0:50:20 wall endStint 25           | 1 Ola 0:00:00-0:50:00, 25 laps |               | 0 min, 0 laps       | endPitStop, Lea 60         | the other device saves
0:53:10 wall endPitStop            | 1 Ola 0:00:00-0:50:00, 25 laps | 0:50:00 190 s | 0 min, -2 laps      | startStint, Lea 60
0:53:20 wall startStint            | 2 Lea 0:53:10                  | 0:50:00 190 s | 0 min, -2 laps      | startPitStop in 60, Jan 60
1:05:00 phone save 25              | 2 Lea 0:53:10                  | 0:50:00 190 s | 0 min, -2 laps      | Stint 1 was ended by Ola   | that dialog is saved too
1:10:00 phone startPitStop         | 2 Lea 0:53:10                  | 0:50:00 190 s | 0 min, -2 laps      | endPitStop in 43, Jan 60   | a puncture
1:15:00 phone endPitStop           | 2 Lea 0:53:10                  | 1:10:00 300 s | -5 min, -4 laps     | startPitStop in 43, Jan 60
1:30:00 phone startPitStop         | 2 Lea 0:53:10                  | 1:10:00 300 s | -5 min, -4 laps     | endPitStop in 28, Jan 60   | pressed by mistake
1:30:03 phone endPitStop           | 2 Lea 0:53:10                  | 1:30:00 3 s   | -5.1 min, -4 laps   | startPitStop in 28, Jan 60
1:31:00 phone remove pitStop 3     | 2 Lea 0:53:10                  | 1:10:00 300 s | -5 min, -4 laps     | startPitStop in 27, Jan 60 | and removed
1:58:10 wall startPitStop          | 2 Lea 0:53:10                  | 1:10:00 300 s | -5 min, -4 laps     | endPitStop, Jan 60         | the planned stop
2:01:40 wall endPitStop            | 2 Lea 0:53:10                  | 1:58:10 210 s | -5 min, -5 laps     | endStint, Jan 60
2:02:00 wall endStint 55           | 2 Lea 0:53:10-1:58:10, 30 laps | 1:58:10 210 s | -5 min, -4 laps     | startStint, Jan 60         | the total of the race was typed
2:02:10 wall startStint            | 3 Jan 2:01:40                  | 1:58:10 210 s | -5 min, -4 laps     | startPitStop in 60, Ola 60
3:08:20 phone startPitStop 3:01:40 | 3 Jan 2:01:40                  | 1:58:10 210 s | -8.1 min, -6 laps   | endPitStop, Ola 60         | a press 400 s ago had no line
3:08:40 phone endPitStop           | 3 Jan 2:01:40                  | 3:01:40 420 s | -8.4 min, -6 laps   | endStint, Ola 60
3:08:50 phone endStint 84          | 3 Jan 2:01:40-3:01:40, 29 laps | 3:01:40 420 s | -10.4 min, -6 laps  | startStint, Ola 60
3:08:55 phone fix stint 3 laps=85  | 3 Jan 2:01:40-3:01:40, 30 laps | 3:01:40 420 s | -8.4 min, -5 laps   | startStint, Ola 60         | a lap was forgotten
3:09:00 phone startStint           | 4 Ola 3:08:40                  | 3:01:40 420 s | -8.4 min, -5 laps   | startPitStop in 60, Lea 60
3:18:40 wall startPitStop          | 4 Ola 3:08:40                  | 3:01:40 420 s | -8.4 min, -5 laps   | endPitStop in 50, Lea 60   | a crash
3:19:00 wall endStint 4            | 4 Ola 3:08:40-3:18:40, 4 laps  | 3:01:40 420 s | -10.4 min, -5 laps  | endPitStop, Lea 60
3:33:40 wall endPitStop            | 4 Ola 3:08:40-3:18:40, 4 laps  | 3:18:40 900 s | -21.9 min, -13 laps | startStint, Lea 60
3:33:50 wall startStint Jan        | 5 Jan 3:33:40                  | 3:18:40 900 s | -21.9 min, -13 laps | startPitStop in 60, Lea 60 | a stand-in
4:33:40 wall startPitStop          | 5 Jan 3:33:40                  | 3:18:40 900 s | -21.9 min, -13 laps | endPitStop, Lea 60
4:37:10 wall endPitStop            | 5 Jan 3:33:40                  | 4:33:40 210 s | -22.3 min, -14 laps | endStint, Lea 60
4:37:20 wall endStint 119          | 5 Jan 3:33:40-4:33:40, 30 laps | 4:33:40 210 s | -22.3 min, -13 laps | startStint, Lea 60
4:37:30 wall startStint            | 6 Lea 4:37:10                  | 4:33:40 210 s | -22.3 min, -13 laps | startPitStop in 60, Jan 20 | whose place he took; the last stint of the plan
5:19:10 phone startPitStop         | 6 Lea 4:37:10                  | 4:33:40 210 s | -22.3 min, -13 laps | endPitStop, Jan 41
5:22:20 wall endPitStop            | 6 Lea 4:37:10                  | 5:19:10 190 s | -25.4 min, -14 laps | endStint, Jan 38
5:22:30 wall endStint 140          | 6 Lea 4:37:10-5:19:10, 21 laps | 5:19:10 190 s | -25.4 min, -13 laps | startStint, Jan 38
5:22:40 wall startStint            | 7 Jan 5:22:20                  | 5:19:10 190 s | -25.4 min, -13 laps | endStint in 37             | one more stint
6:01:00 wall endStint 158          | 7 Jan 5:22:20-6:01:00, 18 laps | 5:19:10 190 s | -27.7 min, -13 laps | COMPLETED                  | the flag
6:01:10 wall fix stint 7 laps=19   | 7 Jan 5:22:20-6:01:00, 19 laps | 5:19:10 190 s | -25.6 min, -12 laps | COMPLETED                  | a lap was forgotten
`

/**
 * Has the same columns as the first table. Times still count from the planned start, though the
 * race begins at 0:12:00 after the correction, so its six hours end at 6:12:00: at 6:00:00 there
 * are 12 minutes left. The red flag shows that a stop without refuelling doesn't renew the 60
 * minutes: 28 minutes before it and 5 after it are 33, which leaves 27 at 1:10:00.
 */
const secondRace = `
0:14:00 wall startStint            | 1 Ola 0:00:00                  |                |                     | startPitStop in 46, Lea 60
0:15:00 wall fix start 0:12:00     | 1 Ola 0:12:00                  |                |                     | startPitStop in 57, Lea 60         | the race started late
0:40:00 phone startPitStop         | 1 Ola 0:12:00                  |                |                     | endPitStop in 32, Lea 60           | a red flag
1:05:00 phone endPitStop refueling= | 1 Ola 0:12:00                  | 0:40:00 1500 s |                     | startPitStop in 32, Lea 60
1:10:00 wall look                  | 1 Ola 0:12:00                  | 0:40:00 1500 s |                     | startPitStop in 27, Lea 60         | he has ridden 33 minutes
1:37:00 wall startPitStop          | 1 Ola 0:12:00                  | 0:40:00 1500 s |                     | endPitStop, Lea 60
1:40:10 wall endPitStop            | 1 Ola 0:12:00                  | 1:37:00 190 s  |                     | endStint, Lea 60
1:47:00 wall endStint 30           | 1 Ola 0:12:00-1:37:00, 30 laps | 1:37:00 190 s  | -25 min, -13 laps   | startStint, Lea 60                 | noted seven minutes late
1:47:10 wall startStint            | 2 Lea 1:40:10                  | 1:37:00 190 s  | -25 min, -13 laps   | startPitStop in 53, Jan 48
2:44:00 wall endStint 47 17        | 2 Lea 1:40:10-2:44:00, 17 laps | 1:37:00 190 s  | -54.8 min, -26 laps | startStint, Jan 48                 | 57 was meant, and no stop was pressed
2:44:10 wall startStint Ola        | 3 Ola 2:44:10                  | 1:37:00 190 s  | -51.5 min, -26 laps | startPitStop in 48, Jan 48         | the wrong rider
2:45:00 phone add start=2:40:00 duration=3:10 refueling=true | 3 Ola 2:44:10                  | 2:40:00 190 s  | -51.5 min, -26 laps | startPitStop in 47, Jan 48         | the forgotten stop
2:45:30 phone endStint 0           | 3 Ola 2:44:10-2:45:30, 0 laps  | 2:40:00 190 s  | -54.8 min, -26 laps | startStint, Jan 48
2:45:40 phone startStint           | 4 Jan 2:45:40                  | 2:40:00 190 s  | -53 min, -27 laps   | startPitStop in 48, Ola 60         | his own tank lasts 48 minutes
2:46:00 phone fix stint 2 end=2:40:00 laps=57 | 4 Jan 2:45:40                  | 2:40:00 190 s  | -33 min, -17 laps   | startPitStop in 48, Ola 60         | 27 laps
2:46:10 wall fix stint 4 start=2:43:00 | 4 Jan 2:45:40                  | 2:40:00 190 s  | -33 min, -17 laps   | Stints 3 and 4 would overlap. Change the times of one of them first | the wrong rider is in the way
2:46:30 wall remove stint 3        | 3 Jan 2:45:40                  | 2:40:00 190 s  | -33 min, -17 laps   | startPitStop in 47, Ola 60
2:46:40 wall fix stint 3 start=2:43:00 | 3 Jan 2:43:00                  | 2:40:00 190 s  | -30.5 min, -15 laps | startPitStop in 45, Ola 60
3:31:00 wall startPitStop          | 3 Jan 2:43:00                  | 2:40:00 190 s  | -30.5 min, -15 laps | endPitStop, Ola 60
3:34:10 wall endPitStop            | 3 Jan 2:43:00                  | 3:31:00 190 s  | -30.5 min, -17 laps | endStint, Ola 60
3:34:20 wall endStint 84           | 3 Jan 2:43:00-3:31:00, 27 laps | 3:31:00 190 s  | -24.3 min, -12 laps | startStint, Ola 60
3:34:30 wall startStint Lea        | 4 Lea 3:34:10                  | 3:31:00 190 s  | -23.9 min, -12 laps | startPitStop in 60, Ola 60         | a stand-in
4:50:00 phone startPitStop 4:34:10 | 4 Lea 3:34:10                  | 3:31:00 190 s  | -36.3 min, -20 laps | endPitStop, Ola 60                 | there was no line for a quarter of an hour
4:50:00 phone endPitStop duration=3:10 | 4 Lea 3:34:10                  | 4:34:10 190 s  | -23.9 min, -14 laps | endStint, Ola 60
4:50:10 phone endStint 113         | 4 Lea 3:34:10-4:34:10, 29 laps | 4:34:10 190 s  | -25.9 min, -13 laps | startStint, Ola 60
4:50:20 phone startStint           | 5 Ola 4:37:20                  | 4:34:10 190 s  | -25.6 min, -13 laps | startPitStop in 47, Jan 32
5:37:10 wall startPitStop          | 5 Ola 4:37:20                  | 4:34:10 190 s  | -25.6 min, -13 laps | endPitStop, Jan 35
5:40:20 wall endPitStop            | 5 Ola 4:37:20                  | 5:37:10 190 s  | -25.6 min, -14 laps | endStint, Jan 32
5:40:30 wall endStint 139          | 5 Ola 4:37:20-5:37:10, 26 laps | 5:37:10 190 s  | -33.4 min, -17 laps | startStint, Jan 32
5:40:40 wall startStint            | 6 Jan 5:40:20                  | 5:37:10 190 s  | -33.4 min, -17 laps | endStint in 31                     | nobody follows before the flag
6:00:00 wall look                  | 6 Jan 5:40:20                  | 5:37:10 190 s  | -33.4 min, -17 laps | endStint in 12                     | by the first start it would be over
6:12:30 wall look                  | 6 Jan 5:40:20                  | 5:37:10 190 s  | -33.4 min, -17 laps | endStint in 0                      | the time is up
6:13:00 wall endStint 154          | 6 Jan 5:40:20-6:13:00, 15 laps | 5:37:10 190 s  | -36.1 min, -17 laps | COMPLETED
6:13:30 wall fix pitStop 3 refueling=true | 6 Jan 5:40:20-6:13:00, 15 laps | 5:37:10 190 s  | -36.1 min, -17 laps | COMPLETED
`

/**
 * Each part moves the sum before it up by a factor of 60: "1:58:10" becomes 1, then 118, then 7090
 * seconds.
 */
const toSeconds = (time: string) =>
  time.split(':').reduce((sum, part) => sum * 60 + Number(part), 0)
/**
 * Counts from the planned start, not from the actual one, so correcting the start of the race
 * doesn't shift the other times in a table.
 */
const toMoment = (time: string) =>
  new Date(Date.parse(start) + toSeconds(time) * 1000).toISOString()
/**
 * The reverse of `toMoment`, in the spelling of the tables: the hours have no leading zero,
 * minutes and seconds have two digits. 7090 seconds give 1, 58 and 10, hence "1:58:10".
 */
function toTime(moment: string) {
  const seconds = Math.round((Date.parse(moment) - Date.parse(start)) / 1000)
  // The minutes are still a fraction here, 58.17 for 7090 seconds; the next step rounds them down.
  const parts = [(seconds % 3600) / 60, seconds % 60]
  const rest = parts.map((part) => String(Math.floor(part)).padStart(2, '0'))
  return [Math.floor(seconds / 3600), ...rest].join(':')
}

/** Converts "laps=30 end=1:58:00" into the fields of a dialog. */
const typed = (words: string[], names: Map<string, string>) =>
  Object.fromEntries(
    words.map((word) => {
      // A word that ends in "=" has an empty text. That is how "refueling=" unticks the box, while
      // any text after the sign ticks it, even "false".
      const [name = '', text = ''] = word.split('=')
      const isTime = name === 'start' || name === 'end'
      // Times take the form that the date field of the dialog holds. Any other text is first
      // looked up as a rider's name and stays as typed if there is none, such as the 30 of
      // "laps=30".
      const value = isTime ? dateTimeText(toMoment(text)) : (names.get(text) ?? text)
      return [name === 'rider' ? 'riderId' : name, name === 'refueling' ? !!text : value]
    }),
  )

/** A simulated device with the pit wall. Like the real one, it uses the state that it has loaded last. */
function device(person: Person, path: string) {
  // `read` must run before any press, because it sets both the loaded race and the time of the
  // device. The presses work on this copy and don't load the race themselves.
  let race: EnduranceRace
  let nowMs: number
  // The dialog that was opened last on this device. Opening another one replaces it.
  let save: (laps: string, chosenLaps?: string) => Promise<string>
  // A press that succeeds gives an empty text, so that the caller can use `||` to show either the
  // refusal or the next action.
  const answer = ({ status, body }: { status: number; body: { message: string } }) =>
    status === 200 ? '' : body.message
  const paths = {
    startStint: 'stints/start',
    endStint: 'stints/end',
    startPitStop: 'pit-stops/start',
    endPitStop: 'pit-stops/end',
  }
  // The client's helpers name the action and build the body; this only adds the address for it.
  const send = async ({ action, body }: Press) =>
    answer(await person.post(`${path}/${paths[action]}`, body))
  const now = () => new Date(nowMs).toISOString()
  // Built anew from the loaded race at each use, since the ids of the riders are known only after
  // `read`.
  const names = () => new Map(race.riders.map(({ rider, riderId }) => [rider.name, riderId]))

  // The names of these methods are the words in the tables. Each one returns the message of a
  // refusal, or an empty text.
  const pressed = {
    look: () => '',
    startStint(name?: string) {
      const riderId = (name && names().get(name)) || aheadOf(race, nowMs).coming[0]!.riderId
      return send({ action: 'startStint', body: { riderId, pressedAt: now() } })
    },
    /** `first`: when the button was pressed, if there was no connection. */
    startPitStop: (first?: string) =>
      send({ action: 'startPitStop', body: { pressedAt: first ? toMoment(first) : now() } }),
    // Ends the running stop as the dialog would: the fields are filled in with an end at this
    // moment, and the words of the script replace some of them. With "duration=3:10" at 4:50:00,
    // the stop begun at 4:34:10 is stored with 190 seconds instead of the 950 that have passed.
    endPitStop(...words: string[]) {
      const stop = race.facts.pitStops.find(isRunning)!
      const shown = { ...stop, actualEndTime: now() }
      // The stop that lies ahead in the plan goes into the fields here. `fix` and `add` pass none,
      // as they start from a recorded or an empty stop.
      const fields = toPitStopFields(shown, 'en', aheadOf(race, nowMs).stop)
      const draft = toPitStopDraft({ ...fields, ...typed(words, names()) }, shown)
      return send(pitStopEnd(draft, shown, now()))
    },
    /** Opens the dialog. It may stay open while other actions happen. */
    noteStint() {
      const stint = race.facts.stints.find(isRunning)!
      // The proposed end is when the rider came in, not when the dialog was opened: a stint noted
      // at 1:47:00 ends at 1:37:00, where the pit stop began. Without a stop, as at 2:44:00, it is
      // the present moment.
      const shown = { ...stint, actualEndTime: cameInAt(race, nowMs) }
      const ridden = riddenIn(shown, race, nowMs)
      // Taken when the dialog opens and kept until it is saved. The server looks for the stint
      // that was running at this moment. The dialog opened at 0:50:10 and saved at 1:05:00
      // therefore means stint 1 and is refused; with the time of saving it would end the stint
      // that Lea has begun since.
      const pressedAt = now()
      // Keeps `shown`, `ridden` and `pressedAt` from the opening, even if the device loads the
      // race again in between. The laps may be typed as the total of the race or for the stint
      // alone: 55 after 25 earlier laps is stored as 30, but 4 after 85 stays 4. `chosenLaps`
      // settles a number that can mean both: 47 after 30 could be 17 or 47.
      save = (laps, chosenLaps = '') => {
        const fields = { ...toStintFields(shown, 'en'), laps, chosenLaps }
        return send(stintEnd(toStintDraft(fields, shown, ridden), shown, pressedAt))
      }
      return ''
    },
    // Looks up the variable at the time of the call. Naming `save` directly would store what it
    // holds when the device is created, which is nothing yet.
    save: (laps: string) => save(laps),
    // Opens the dialog and saves it in the same moment, so nothing can happen in between.
    endStint(laps: string, chosenLaps?: string) {
      pressed.noteStint()
      return save(laps, chosenLaps)
    },
    // Corrects a recorded fact. For the start of the race, `number` is the new time; otherwise it
    // is the position in the list, counted from 1. Positions move up after a removal: once stint 3
    // of the second race is gone, Jan's stint 4 is addressed as 3.
    async fix(what: string, number: string, ...words: string[]) {
      const changes = typed(words, names())
      if (what === 'start') {
        // `was` tells the server which value the device has seen. On this route it also marks the
        // request as a correction; without it the request would try to start the race.
        const body = {
          actualStartTime: toMoment(number),
          was: { actualStartTime: race.actualStartTime },
        }
        return answer(await person.post(`${path}/start`, body))
      }
      if (what === 'stint') {
        const shown = race.facts.stints[Number(number) - 1]!
        const before = toStintFields(shown, 'en')
        // Both versions go through the same conversion, so a field that nobody touched comes out
        // equal and isn't sent. It needs the laps ridden before as well: "laps=85" for stint 3,
        // after 55 laps, is stored as 30.
        const toDraft = (fields: typeof before) =>
          toStintDraft(fields, shown, riddenIn(shown, race, nowMs))
        const data = changesOf(toDraft(before), toDraft({ ...before, ...changes }))
        // Only the changed fields travel, each with the value it replaces, so that a correction of
        // another field by somebody else isn't overwritten.
        const body = { ...data, was: replacedBy(data, shown) }
        return answer(await person.patch(`${path}/stints/${shown.id}`, body))
      }
      const shown = race.facts.pitStops[Number(number) - 1]!
      const before = toPitStopFields(shown, 'en')
      const data = changesOf(
        toPitStopDraft(before, shown),
        toPitStopDraft({ ...before, ...changes }, shown),
      )
      const body = { ...data, was: replacedBy(data, shown) }
      return answer(await person.patch(`${path}/pit-stops/${shown.id}`, body))
    },
    async add(...words: string[]) {
      // An empty stop that starts and ends now, as a base for the typed words. "start=2:40:00
      // duration=3:10" at 2:45:00 gives a stop of 190 seconds, so the typed duration counts and
      // not the end set here.
      const shown = { ...noPitStop, id: '', actualStartTime: now(), actualEndTime: now() }
      const fields = { ...toPitStopFields(shown, 'en'), ...typed(words, names()) }
      return answer(await person.post(`${path}/pit-stops`, toPitStopDraft(fields, shown)))
    },
    async remove(what: string, number: string) {
      // The address and the facts spell pit stops differently, so the two are chosen together.
      const [of, list] =
        what === 'stint' ? ['stints', race.facts.stints] : ['pit-stops', race.facts.pitStops]
      return answer(await person.delete(`${path}/${of}/${list[Number(number) - 1]!.id}`))
    },
  }
  return {
    pressed,
    // Sets the time first and then loads the race. What the other device records afterwards stays
    // unknown here until the next call.
    async read(atMs: number) {
      nowMs = atMs
      race = (await person.get(path)).body
    },
    /** The state of the race as shown on the device. */
    state() {
      const course = courseOf(race, nowMs)
      const { action, coming, minutesLeft } = course.ahead
      const stint = course.actualStints.at(-1)
      const stop = course.actualPitStops.at(-1)
      const nameOf = (id: string) => race.riders.find(({ riderId }) => riderId === id)!.rider.name
      // A running stint has no end yet and shows just its start.
      const end = stint?.endTime ? `-${toTime(stint.endTime)}, ${stint.actualLaps} laps` : ''
      // There is no pace before the first stint has ended, and the cell stays empty. The 25 laps
      // of 0:50:20 fill it for the first time.
      const { laps } = course.pace ?? {}
      const next =
        coming[0] && `${coming[0].rider.name} ${Math.round(coming[0].plannedDurationMinutes)}`
      // Compared with `undefined` because 0 is a real answer: at 6:12:30 the second race shows
      // "endStint in 0".
      const left = minutesLeft === undefined ? '' : ` in ${Math.round(minutesLeft)}`
      // Four cells in the order of the table: stint, finished pit stop, distance from the plan,
      // next action. The last one has no name when nobody follows before the flag, as in "endStint
      // in 37".
      return [
        stint
          ? `${stint.stintNumber} ${nameOf(stint.riderId)} ${toTime(stint.actualStartTime)}${end}`
          : '',
        stop ? `${toTime(stop.startTime)} ${stop.duration} s` : '',
        laps ? `${course.totalDeviation} min, ${laps.actual - laps.planned} laps` : '',
        race.phase === 'COMPLETED' ? race.phase : `${action}${left}${next ? `, ${next}` : ''}`,
      ]
    },
  }
}

/**
 * Sets up a race of 360 minutes with three riders, plays the table and returns the day, so that a
 * test can go on to read the analytics. `more` holds further details for the third rider, such as
 * his fuel consumption.
 */
async function live(table: string, more = {}) {
  const day = await raceDay({}, 360)
  const { manager, rider, mechanic, teamId, memberId } = day
  await day.addRider(mechanic, 3, more)
  const rights = `/teams/${teamId}/members/${memberId(mechanic)}/permissions`
  // The phone sends its requests as the mechanic, who is given the rights to the race strategy
  // before the first row.
  await manager.put(rights, {
    permissions: { canViewRaceStrategy: true, canEditRaceStrategy: true },
  })
  // Short fixed names let the tables stay readable. They also appear in answers of the server,
  // such as "Stint 1 was ended by Ola".
  const rename = day.app.database.prepare('UPDATE user SET name = ? WHERE id = ?')
  for (const [name, { id }] of Object.entries({ Ola: manager, Lea: rider, Jan: mechanic }))
    rename.run(name, id)
  await day.started()
  const devices = { wall: device(manager, day.path), phone: device(mechanic, day.path) }

  for (const line of table.trim().split('\n')) {
    // The first cell is the step, the next four are expected, and a sixth may hold a remark for
    // the reader.
    const [step = '', ...expected] = line.split('|').map((cell) => cell.trim())
    const [time = '', who, press, ...words] = step.split(' ')
    const atMs = Date.parse(toMoment(time))
    // Moves the clock of the server to the same moment that the device gets from `read`, in
    // minutes with fractions: 0:53:10 is 53.17. If the two differed, the server could take a press
    // for one from the future and use its own time instead.
    day.at(toSeconds(time) / 60)
    const { pressed, ...seen } = devices[who as keyof typeof devices]
    // Loads before the press, as the other device may have acted since, and again after it to see
    // the result. A dialog left open isn't affected by either.
    await seen.read(atMs)
    const refusal = await (
      pressed[press as keyof typeof pressed] as (...all: string[]) => Promise<string>
    )(...words)
    await seen.read(atMs)
    const [stint, stop, ahead, next] = seen.state()
    // A refusal takes the place of the next action. The step is compared as well, so that a
    // failure shows which row it belongs to, and `slice` drops the remark.
    expect([step, stint, stop, ahead, refusal || next]).toEqual([step, ...expected.slice(0, 4)])
  }
  return day
}

test('six hours with every mishap are stored as they happened', async () => {
  const day = await live(firstRace)
  // The laps are 25 + 30 + 30 + 4 + 30 + 21 + 19, with both corrections included. The stop of 3
  // seconds was removed and counts nowhere.
  expect(await day.read('/analytics')).toMatchObject({
    totalLaps: 159,
    totalPitStops: 7,
    totalPitTime: 190 + 300 + 210 + 420 + 900 + 210 + 190,
  })
})

test('what was pressed wrong, late or not at all is put right', async () => {
  // With this consumption Jan's tank lasts 48 minutes, where the other riders have 60.
  const day = await live(secondRace, { fuelConsumptionL100km: 23 })
  // From 0:12:00 to 6:13:00 are 361 minutes. The stint of the wrong rider is gone, and the stops
  // are the red flag of 1500 seconds and five of 190.
  expect(await day.read('/analytics')).toMatchObject({
    totalRaceTime: 361,
    totalStints: 6,
    totalPitStops: 6,
    totalPitTime: 1500 + 5 * 190,
  })
})

test('a race that is cut short ends for everybody at its new time', async () => {
  const { at, send, started } = await raceDay()
  await started()
  await send('stints/start')
  at(40)
  const cut = await send('start', { raceDurationMinutes: 90, was: { raceDurationMinutes: 180 } })
  // The first stint still ends at minute 60. After a stop of 190 seconds, 90 - 60 - 3.2 leaves
  // 26.8 minutes for the next rider; the precision of 0 allows a difference below half a minute.
  expect(aheadOf(cut, Date.parse(start) + 40 * minute)).toMatchObject({
    action: 'startPitStop',
    coming: [{ plannedDurationMinutes: expect.closeTo(26.8, 0) }],
  })
  // This device still believes in 180 minutes, but 90 are stored by now, so its change is refused.
  const other = { raceDurationMinutes: 120, was: { raceDurationMinutes: 180 } }
  expect(await send('start', other)).toMatch(/^409 Somebody else/)
  at(60)
  await send('stints/end', { actualLaps: 30 })
  // The new end is exactly the present minute, which is enough to complete the race. Its start
  // stays as it was.
  const over = await send('start', { raceDurationMinutes: 60, was: { raceDurationMinutes: 90 } })
  expect(over).toMatchObject({ phase: 'COMPLETED', actualStartTime: start })
})

test.each([
  // 9 of 24 litres are left, which are 16 laps with the reserve
  [false, { action: 'startPitStop', minutesLeft: 30 }],
  [true, { action: 'endStint', minutesLeft: 55 }],
])('refuelled: %s, a rider goes no further than his tank: %j', async (wasRefueling, ahead) => {
  // In a race of 125 minutes the rider who starts at minute 70 has 55 left to the flag. With a
  // full tank he rides to the end; without refuelling he must stop after 30.
  const { at, send, started } = await raceDay({}, 125)
  const { plannedPitStops } = await started()
  // Secures the premise: the plan has no refuelling here, so the difference between the two cases
  // comes from what was actually done.
  expect(plannedPitStops[0].isRefueling).toBe(false)
  await send('stints/start')
  at(67)
  await send('pit-stops/start')
  await send('stints/end', { actualLaps: 30 })
  at(70)
  await send('pit-stops/end', { actualDurationSeconds: 180, wasRefueling })
  const race = await send('stints/start')
  expect(aheadOf(race, Date.parse(start) + 70 * minute)).toMatchObject(ahead)
})

test('two people who correct one fact keep the changes of each other, or learn of them', async () => {
  const day = await raceDay()
  const { at, send, manager, path } = day
  await day.started()
  await send('stints/start')
  at(60)
  const { facts } = await send('stints/end', { actualLaps: 30 })
  const [stint] = facts.stints
  // Gives the corrected stint, or the message if the server refuses.
  const correct = async (body: object) => {
    const reply = await manager.patch(`${path}/stints/${stint.id}`, body)
    return reply.status === 200 ? reply.body.facts.stints[0] : reply.body.message
  }
  await correct({ actualLaps: 31, was: { actualLaps: 30 } })
  // Another field than the one just changed: the 31 laps must survive next to the new best lap.
  expect(await correct({ actualBestLapMs: 118_000, was: { actualBestLapMs: null } })).toMatchObject(
    {
      actualLaps: 31,
      actualBestLapMs: 118_000,
    },
  )
  // 31 laps are stored, neither the 30 this request has seen nor the 29 it wants, so it conflicts.
  expect(await correct({ actualLaps: 29, was: { actualLaps: 30 } })).toMatch(/^Somebody else/)
  // The seen value is just as outdated, but the wanted one is already stored. Two people who make
  // the same correction don't disturb each other.
  expect(await correct({ actualLaps: 31, was: { actualLaps: 30 } })).toMatchObject({
    actualLaps: 31,
  })
  // These two carry no `was`, so it is the times themselves that are refused: one lies before the
  // start of the stint, the other after the present moment.
  expect(await correct({ actualEndTime: '2026-06-27T07:59:00.000Z' })).toMatch(
    /end before it starts/,
  )
  expect(await correct({ actualEndTime: '2026-06-27T11:00:00.000Z' })).toMatch(/still to come/)
})
