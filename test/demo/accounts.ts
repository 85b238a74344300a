// Creates accounts over a year and a half, as data for the administrator's statistics.
import { dayMs } from './days'
import { type Insert, writeRows } from './rows'

const ago = (days: number) => new Date(Date.now() - days * dayMs).toISOString()

/**
 * Nine first names and seven surnames share no divisor, so indexes 0 to 62 give 63 different
 * pairs, and so 63 different emails. If the length of a list here changes, the matching modulus in
 * `addPerson` has to change too.
 */
const firstNames = ['Anna', 'Marek', 'Jonas', 'Lucia', 'Petr', 'Sofie', 'Diego', 'Ewa', 'Nils']
const surnames = ['Wolf', 'Kral', 'Ortega', 'Zielinska', 'Brandt', 'Horak', 'Lund']
const countries = ['PL', 'DE', 'CZ', 'PL', 'ES', 'DE', 'PL', 'AT', 'PL', 'SK', 'NL']
const motorcycles: [make: string, model: string][] = [
  ['Yamaha', 'YZF-R6'],
  ['Honda', 'CBR600RR'],
  ['KTM', 'RC 390'],
  ['yamaha', 'R7'],
  ['Ducati', 'Panigale V2'],
  ['Suzuki', 'GSX-R750'],
  ['Aprilia', 'RS 660'],
]
const circuits: [name: string, location: string, country: string][] = [
  ['Brno', 'Brno', 'Czechia'],
  ['Poznań', 'Przeźmierowo', 'Polska'],
  ['Schleiz', 'Schleiz', 'Germany'],
  ['Slovakia Ring', 'Orechová Potôň', 'Slovakia'],
]
/**
 * The position decides the members: team 13 would start at person 65, get nobody, and make
 * `addTeam` throw on an invalid date.
 */
const teams: [name: string, description: string | null][] = [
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

export function fillAccounts() {
  writeRows((insert) => {
    const people = Array.from({ length: 63 }, (_, index) => addPerson(insert, index))
    for (const [index, [name, description]] of teams.entries()) {
      // Each team takes two to five people from its own block of five, so nobody is in two teams.
      // Teams 0, 4 and 8 get just the first two of their block, such as 20 and 21, and `index % 20
      // < 2` marks exactly those as gone.
      const members = people.slice(index * 5, index * 5 + 2 + (index % 4))
      addTeam(insert, { name, description, members })
    }
  })
}

/**
 * `joined` counts days before now, so a larger number means an older account.
 */
type Member = { id: string; joined: number }

/** The number of new users grows each month. Some are inactive, and so are one or two teams. */
function addPerson(insert: Insert, index: number): Member {
  const isGone = index % 6 === 0 || index % 20 < 2
  const name = `${firstNames[index % 9]} ${surnames[index % 7]}`
  // Falls from 541 days for index 0 through 184 for index 31 to 2 for index 62. The added 1 keeps
  // it above zero, so the loop in `addSeason` runs at least once.
  const joined = Math.round(540 * (1 - index / 63) ** 1.6) + 1
  const person = { id: crypto.randomUUID(), joined }
  insert('user', {
    id: person.id,
    name,
    email: `${name.toLowerCase().replace(' ', '.')}@example.com`,
    role: index % 5 === 4 ? 'MECHANIC' : 'RIDER',
    country: countries[index % 11]!,
    createdAt: ago(joined),
    lastActiveAt: ago(isGone ? joined : Math.min(joined, index % 40)),
  })
  if (index % 5 !== 4) addSeason(insert, person, index)
  return person
}

function addSeason(insert: Insert, { id: ownerId, joined }: Member, index: number) {
  const own = { ownerId, createdAt: ago(joined), updatedAt: ago(joined) }
  const [bikeMake, bikeModel] = motorcycles[index % 7]!
  const interval = { oil_change_interval: 5000, oil_change_unit: 'km' }
  insert('motorcycle', { id: crypto.randomUUID(), ...own, bikeMake, bikeModel, ...interval })
  const [name, location, country] = circuits[(index * 3) % 4]!
  const trackId = crypto.randomUUID()
  insert('track', { id: trackId, ...own, name, location, country })
  // Counts down from the day of joining towards today in steps of 9 to 16 days, so no session is
  // older than its account.
  for (let day = joined; day > 0; day -= 9 + (index % 8)) {
    const date = ago(day)
    // Two-digit months compare correctly as text: '04' to '10' pass, which is April to October.
    const isSeason = date.slice(5, 7) > '03' && date.slice(5, 7) < '11'
    if (isSeason)
      insert('session', { id: crypto.randomUUID(), ...own, trackId, date, type: 'practice' })
  }
}

type NewTeam = { name: string; description: string | null; members: Member[] }

function addTeam(insert: Insert, { name, description, members }: NewTeam) {
  const id = crypto.randomUUID()
  // The smallest number of days belongs to the newest member, so the team is no older than any of
  // its members' accounts.
  const joinedAt = ago(Math.min(...members.map(({ joined }) => joined)))
  insert('team', { id, name, description, createdAt: joinedAt })
  for (const [index, { id: userId }] of members.entries()) {
    const role = ['MANAGER', 'RIDER', 'MECHANIC', 'RIDER', 'OBSERVER'][index]!
    insert('teamMember', { id: crypto.randomUUID(), teamId: id, userId, role, joinedAt })
  }
}
