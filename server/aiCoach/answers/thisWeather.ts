/** "What pressure in this weather?" names no rain: whether it is wet is told by today's rides. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Topic } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { type Asked, saidIn } from './answerParts'

const thisWeather = anyOf([
  '(in|with|for) (this|such|todays?|today s) weather',
  '(bei|fur) (dem|diesem|so einem|heutigem|des) wetter',
  '(przy|w|na) (tej|taka|takiej|dzisiejszej|ta) pogod\\w+',
  '(con|para) (este|el|tal) (clima|tiempo)( de hoy)?',
])
const rain = anyOf([
  'rain\\w*|wets?|pour\\w*|drizzl\\w*|showers?|storm\\w*|snow\\w*',
  '\\w*regen\\w*|regn\\w*|nass\\w*|gewitter|schnee\\w*|niesel\\w*',
  'deszcz\\w*|pada|leje|mokr\\w*|burz\\w*|snieg\\w*|mzy',
  'lluvia|lluev\\w*|lluvios[oa]|mojad[oa]|tormenta\\w*|nieve',
])

/** What a question says, without a weather that may be dry. */
export function saidOfSky(records: RiderRecords, asked: Asked): ReadonlySet<Topic> {
  const said = saidIn(asked)
  const text = plain(asked.message ?? asked.text)
  if (!said.has('weather') || !thisWeather.test(text) || rain.test(text)) return said
  const isWet = records.sessions().find(({ day }) => day === records.today)?.isWet
  return isWet ? said : new Set([...said].filter((topic) => topic !== 'weather'))
}
