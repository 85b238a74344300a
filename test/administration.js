// A year and a half of other people for the demo, so that the administrator's figures have a shape.
import Sqlite from 'better-sqlite3'
import { randomUUID } from 'node:crypto'

const dayMs = 86_400_000
/**
 * Days may be fractions or whole numbers; the result is an ISO text in UTC, which sorts by time.
 */
const ago = (days) => new Date(Date.now() - days * dayMs).toISOString()

const firstNames = ['Anna', 'Marek', 'Jonas', 'Lucia', 'Petr', 'Sofie', 'Diego', 'Ewa', 'Nils']
const surnames = ['Wolf', 'Kral', 'Ortega', 'Zielinska', 'Brandt', 'Horak', 'Lund']
/**
 * PL stands here four times among eleven, so about a third of the people come from there.
 */
const countries = ['PL', 'DE', 'CZ', 'PL', 'ES', 'DE', 'PL', 'AT', 'PL', 'SK', 'NL']
const motorcycles = [
  ['Yamaha', 'YZF-R6'],
  ['Honda', 'CBR600RR'],
  ['KTM', 'RC 390'],
  ['yamaha', 'R7'],
  ['Ducati', 'Panigale V2'],
  ['Suzuki', 'GSX-R750'],
  ['Aprilia', 'RS 660'],
]
const circuits = [
  ['Brno', 'Brno', 'Czechia'],
  ['Poznań', 'Przeźmierowo', 'Polska'],
  ['Schleiz', 'Schleiz', 'Germany'],
  ['Slovakia Ring', 'Orechová Potôň', 'Slovakia'],
]
const teams = [
  ['Red Kerb Racing', 'Two riders, one van, and the national cup.'],
  ['Late Brakers', null],
  ['Box 14', 'Workshop team of the northern track days.'],
  ['Third Gear Club', null],
  ['Twin Spark Endurance', 'Six hours and more.'],
  ['Old Slicks', 'Whoever is over fifty may join.'],
  ['Paddock Sisters', 'Women on track, beginners welcome.'],
  ['Rain Dance', null],
  ['Green Flag Academy', 'Juniors with their coaches.'],
  ['Long Straight', null],
  ['Chicane Collective', 'Shared tires, shared tools.'],
]

/** `database` is the file that the server keeps: no call makes accounts of last year. */
export function fillAdministration(database) {
  const file = new Sqlite(database)
  /** Columns that a list does not need and that may not be empty stay empty texts. */
  const insert = (table, row) => {
    // Asks the table itself which columns are NOT NULL without a default, and keeps those that the
    // row does not give.
    const missing = file
      .prepare(`SELECT name FROM pragma_table_info(?) WHERE "notnull" AND dflt_value IS NULL`)
      .pluck()
      .all(table)
      .filter((name) => !(name in row))
    // The row is spread last, so its values win over the empty texts.
    const full = { ...Object.fromEntries(missing.map((name) => [name, ''])), ...row }
    const names = Object.keys(full)
    file
      .prepare(
        `INSERT INTO ${table} (${names.join()}) VALUES (${names.map((name) => `@${name}`).join()})`,
      )
      .run(full)
  }
  // One transaction for everything: a failing insert leaves no half-filled house, and many small
  // inserts share one write to disk.
  file.transaction(() => {
    const people = Array.from({ length: 63 }, (_, index) => addPerson(insert, index))
    for (const [index, [name, description]] of teams.entries()) {
      // Each team has its own block of five people and takes two to five of them: team 3 gets
      // people 15 to 19, team 4 only 20 and 21.
      const members = people.slice(index * 5, index * 5 + 2 + (index % 4))
      addTeam(insert, { name, description, members })
    }
  })()
  file.close()
}

/** More came from month to month; some have not been back, and so one or two teams sleep. */
function addPerson(insert, index) {
  // The second condition covers people 20 and 21, among others, who are the whole of team 4.
  const isGone = index % 6 === 0 || index % 20 < 2
  // Nine first names and seven surnames share no divisor, so 63 people get 63 different names, and
  // with them different addresses.
  const name = `${firstNames[index % 9]} ${surnames[index % 7]}`
  // Days since joining fall along a curve: person 0 came 541 days ago, person 31 came 184 and
  // person 62 came 2. The later half thus crowds into the last six months.
  const joined = Math.round(540 * (1 - index / 63) ** 1.6) + 1
  const person = { id: randomUUID(), joined }
  insert('user', {
    id: person.id,
    name,
    email: `${name.toLowerCase().replace(' ', '.')}@example.com`,
    role: index % 5 === 4 ? 'MECHANIC' : 'RIDER',
    country: countries[index % 11],
    createdAt: ago(joined),
    lastActiveAt: ago(isGone ? joined : Math.min(joined, index % 40)),
  })
  // Every fifth person is a mechanic and gets no motorcycle, track or sessions.
  if (index % 5 !== 4) addSeason(insert, person, index)
  return person
}

function addSeason(insert, { id: ownerId, joined }, index) {
  const own = { ownerId, createdAt: ago(joined), updatedAt: ago(joined) }
  const [bikeMake, bikeModel] = motorcycles[index % 7]
  const interval = { oil_change_interval: 5000, oil_change_unit: 'km' }
  insert('motorcycle', { id: randomUUID(), ...own, bikeMake, bikeModel, ...interval })
  const [name, location, country] = circuits[(index * 3) % 4]
  const trackId = randomUUID()
  insert('track', { id: trackId, ...own, name, location, country })
  // Goes from the day of joining towards today in steps of 9 to 16 days, depending on the person,
  // and stops before day 0.
  for (let day = joined; day > 0; day -= 9 + (index % 8)) {
    const date = ago(day)
    // The month is compared as two-digit text, which leaves April to October.
    const isSeason = date.slice(5, 7) > '03' && date.slice(5, 7) < '11'
    if (isSeason) insert('session', { id: randomUUID(), ...own, trackId, date, type: 'practice' })
  }
}

function addTeam(insert, { name, description, members }) {
  const id = randomUUID()
  // The smallest number of days belongs to whoever joined last, so no member is in the team before
  // having an account.
  const joinedAt = ago(Math.min(...members.map(({ joined }) => joined)))
  insert('team', { id, name, description, createdAt: joinedAt })
  for (const [index, { id: userId }] of members.entries()) {
    // The place in the list gives the role. Five roles suffice because a team has five members at
    // most.
    const role = ['MANAGER', 'RIDER', 'MECHANIC', 'RIDER', 'OBSERVER'][index]
    insert('teamMember', { id: randomUUID(), teamId: id, userId, role, joinedAt })
  }
}
