/*
 * Checks what the migrations do to data that is already there. A helper applies the SQL files up
 * to a chosen one, adds rows and lets `openDatabase` do the rest; the tests then read the outcome
 * by SQL or through a store. The functions that write INSERT statements fit the earlier schema, so
 * they must keep its columns when later migrations change them. One test needs no earlier rows and
 * searches the finished schema.
 */
import Sqlite from 'better-sqlite3'
import { expect, test } from 'vitest'
import { ownFile } from '@/test/ownFile'
import { drivenStore } from '../enduranceRaces/drivenStore'
import { openDatabase } from './database'

const migrations = import.meta.glob<string>('./migrations/*.sql', {
  query: '?raw',
  import: 'default',
  eager: true,
})

/** Creates a database as it was before a migration, with `rows`, and opens it with this release. */
function openedAfter(migration: string, rows: string) {
  // A file, since a database in memory would vanish when the first connection closes.
  const file = ownFile()
  const earlier = new Sqlite(file)
  earlier.unsafeMode() // like `openDatabase` does for migrations
  earlier.exec('CREATE TABLE migration (name TEXT PRIMARY KEY) STRICT')
  for (const name of Object.keys(migrations).sort()) {
    // The named migration itself is left to `openDatabase`: `0060` sorts before any longer name
    // that begins with it, but after every name that begins with `0059`.
    if (name >= `./migrations/${migration}`) break
    earlier.exec(migrations[name]!)
    // Noted as done, or `openDatabase` would have no record of what this loop has applied.
    earlier.prepare('INSERT INTO migration VALUES (?)').run(name)
  }
  earlier.exec(rows)
  earlier.close()
  return openDatabase(file)
}

/**
 * The quotes belong to the value, as it goes into the SQL bare. `joinedAt` and `nextTryAt` below
 * work the same way, so the latter can also be `NULL`.
 */
const at = "'2026-05-02T08:00:00.000Z'"
const user = (id: string, isGuest = 0) =>
  `INSERT INTO user (id, name, email, role, country, createdAt, isGuest)
   VALUES ('${id}', '${id}', '${id}@example.com', 'RIDER', 'PL', ${at}, ${isGuest});`
/**
 * The default date lies after `at`, so a member who is given `at` has joined first. The id of the
 * user is also the id of the membership: one for each user.
 */
const member = (userId: string, role: string, joinedAt = "'2026-06-01'") =>
  `INSERT INTO teamMember (id, teamId, userId, role, joinedAt, permissions)
   VALUES ('${userId}', 'team', '${userId}', '${role}', ${joinedAt}, '{"canManageResources":true}');`
const tire = (ownerId: string) =>
  `INSERT INTO tire (id, ownerId, uniqueID, make, model, createdAt, updatedAt)
   VALUES ('${ownerId}', '${ownerId}', 'F1', 'Torvik', 'Slick', ${at}, ${at});`
const bike = (ownerId: string) =>
  `INSERT INTO motorcycle (id, ownerId, bikeMake, bikeModel, brakeCalipers, brakePads, chain, ecu,
     exhaustSystem, throttle, frontSuspensionMake, frontSuspensionModel, rearSuspensionMake,
     rearSuspensionModel, oil_change_interval, oil_change_unit, createdAt, updatedAt)
   VALUES ('${ownerId}', '${ownerId}', 'Yamaha', 'R6', '', '', '', '', '', '', '', '', '', '', 5000, 'km',
     ${at}, ${at});`
/**
 * A maintenance record and the use of a part for it, under one id. The owner need not be the owner
 * of the motorcycle, which is how a stray is made.
 */
const job = (id: string, ownerId: string, motorcycleId: string) =>
  `INSERT INTO maintenanceRecord (id, ownerId, motorcycleId, type, date, isRecurring, createdAt, updatedAt)
   VALUES ('${id}', '${ownerId}', '${motorcycleId}', 'OIL_CHANGE', '9999-01-01', 0, ${at}, ${at});
   INSERT INTO sparePartUsage (id, ownerId, partName, partCategory, motorcycleId, maintenanceRecordId,
     quantity, usedAt, createdAt)
   VALUES ('${id}', '${ownerId}', 'Oil', 'FLUIDS', '${motorcycleId}', '${id}', 1, ${at}, ${at});`

test('of earlier records a team keeps those of its founder; strays and guests who lead are gone', () => {
  const database = openedAfter(
    '0060',
    [
      `INSERT INTO team (id, name, createdAt) VALUES ('team', 'Night Shift', ${at});`,
      ...['founder', 'second', 'mechanic'].map((id) => user(id) + tire(id)),
      user('guest', 1),
      member('founder', 'MANAGER', at),
      member('second', 'MANAGER'),
      member('mechanic', 'MECHANIC'),
      member('guest', 'MANAGER'),
      bike('founder') + bike('second'),
      job('own', 'founder', 'founder') + job('stray', 'second', 'founder'),
    ].join('\n'),
  )
  const read = (query: string) => database.prepare(query).raw().all()
  // Both are managers, but `founder` joined on May 2 and `second` on June 1.
  expect(read('SELECT userId FROM teamMember WHERE isFounder')).toEqual([['founder']])
  expect(read('SELECT count(*) FROM tire WHERE forTeamId IS NULL')).toEqual([[3]])
  expect(read(`SELECT role FROM teamMember WHERE userId = 'guest'`)).toEqual([['RIDER']])
  // `stray` belongs to `second` but concerns the motorcycle of `founder`, so it goes.
  expect(read('SELECT id FROM maintenanceRecord')).toEqual([['own']])
  // the uses of parts stay with the owner of the parts
  expect(read('SELECT id, maintenanceRecordId, motorcycleId FROM sparePartUsage')).toEqual([
    ['own', 'own', 'founder'],
    ['stray', null, null],
  ])
  // Returns a row for each broken reference among the stored rows, even those written while
  // foreign keys were not enforced.
  expect(database.pragma('foreign_key_check')).toEqual([])
  database.close()
})

test('what was noted of a race stays, in its order', () => {
  const race = `INSERT INTO enduranceRace (id, teamId, raceName, raceDate, raceDurationMinutes, trackLengthKm,
      phase, actualStartTime, createdAt, updatedAt)
    VALUES ('race', 'team', 'Six hours', ${at}, 360, 4, 'IN_PROGRESS', ${at}, ${at}, ${at});`
  // The second stint is inserted before the first, so the expected order cannot come from the
  // order of insertion.
  const database = openedAfter(
    '0110',
    `INSERT INTO team (id, name, createdAt) VALUES ('team', 'Night Shift', ${at});
     ${user('ola')} ${race}
     INSERT INTO drivenStint (id, raceId, stintNumber, riderId, startTime, endTime, laps, endedById)
     VALUES ('second', 'race', 2, 'ola', ${at}, NULL, NULL, NULL),
       ('first', 'race', 1, 'ola', ${at}, ${at}, 30, 'ola');
     INSERT INTO drivenPitStop (id, raceId, pitStopNumber, afterStintNumber, startTime, endTime,
       wasRefueling, refuelAmountLiters, actualTasks)
     VALUES ('stop', 'race', 1, 1, ${at}, ${at}, 1, 17.5, '["Chain"]');`,
  )
  const { stints, pitStops } = drivenStore(database).facts('race')
  // The arrays must agree in length, but fields that are not listed here are ignored.
  expect(stints).toMatchObject([
    { id: 'first', riderId: 'ola', actualLaps: 30, actualEndTime: '2026-05-02T08:00:00.000Z' },
    { id: 'second', actualLaps: null, actualEndTime: null },
  ])
  expect(pitStops).toMatchObject([
    { wasRefueling: true, refuelAmountLiters: 17.5, actualTasks: ['Chain'] },
  ])
  database.close()
})

test('the schema lists no values: one that is new in the contract can be saved', () => {
  const database = openDatabase(':memory:')
  const tables = database
    .prepare<[], { name: string; sql: string }>(
      `SELECT name, sql FROM sqlite_schema WHERE type = 'table'`,
    )
    .all()
  // SQLite keeps the text of each CREATE TABLE, so this finds `CHECK (role IN` in any case and
  // spacing. Such a check would refuse a new value until a migration changed the table.
  const withList = tables.filter(({ sql }) => /\bCHECK\s*\(\s*\w+\s+IN\b/i.test(sql))
  expect(withList.map(({ name }) => name)).toEqual([])
  database.close()
})

test('work that the release before left undone becomes jobs, each mail is kept', () => {
  // Without column names, the values must follow the order of the columns just before `0105`. The
  // 3 reappears as `failures` of the job.
  const mail = (id: string, nextTryAt: string) =>
    `INSERT INTO outboxMail VALUES ('${id}', 'mira@example.com', 'Hello', 'Hello', ${at}, 3, ${nextTryAt});`
  const database = openedAfter(
    '0105',
    [
      user('mira') + user('gone', 1),
      `INSERT INTO conversation (id, createdAt) VALUES ('talk', ${at});
       INSERT INTO message (id, conversationId, content, createdAt) VALUES ('question', 'talk', '?', ${at});
       INSERT INTO coachQuestion VALUES ('question', '{"corners":[]}');
       INSERT INTO leavingUser VALUES ('gone');
       INSERT INTO telemetrySession (id, ownerId, date, endTime, totalLaps, totalDistance, maxSpeedKmh,
         maxLeanAngle, createdAt, updatedAt) VALUES ('ride', 'mira', ${at}, ${at}, 0, 0, 0, 0, ${at}, ${at});
       INSERT INTO telemetryToTime VALUES ('ride');`,
      mail('waiting', at) + mail('delivered', 'NULL'),
    ].join('\n'),
  )
  const read = (query: string) => database.prepare(query).raw().all()
  // The mail whose next try is `NULL` gets no job, though its row stays. `null` is JSON text here,
  // for work without input.
  expect(read('SELECT kind, subject, input, failures FROM job ORDER BY kind')).toEqual([
    ['accountRemoval', 'gone', 'null', 0],
    ['coachAnswer', 'question', '{"corners":[]}', 0],
    ['lapTiming', 'ride', 'null', 0],
    ['mail', 'waiting', 'null', 3],
  ])
  expect(read('SELECT id FROM outboxMail ORDER BY id')).toEqual([['delivered'], ['waiting']])
  database.close()
})

test('a stored outline keeps as many points as a map shows, and both its ends', () => {
  // The longitude is the index divided by 1000, so each point that is kept tells where it stood.
  const outline = (points: number) =>
    JSON.stringify(Array.from({ length: points }, (_, index) => [49.2, index / 1000]))
  const track = (id: string, points: number) =>
    `INSERT INTO track (id, name, location, gpsPolyline, createdAt, updatedAt)
     VALUES ('${id}', '${id}', 'Brno', '${outline(points)}', ${at}, ${at});`
  const database = openedAfter('0138', track('long', 20_000) + track('short', 500))
  // `long` sorts before `short`, which fixes their places in `kept`.
  const kept = database
    .prepare<[], string>(
      "SELECT gpsPolyline FROM track WHERE name IN ('long', 'short') ORDER BY name",
    )
    .pluck()
    .all()
  const [long] = kept.map((text) => JSON.parse(text))
  expect(long).toHaveLength(500)
  // Taking every 40th point from index 0 would also give 500, but end at index 19,960, that is
  // 19.96. The true end has to be kept as well.
  expect([long[0], long.at(-1)]).toEqual([
    [49.2, 0],
    [49.2, 19.999],
  ])
  // With exactly 500 points nothing is dropped, and even the text is unchanged.
  expect(kept[1]).toBe(outline(500))
})
