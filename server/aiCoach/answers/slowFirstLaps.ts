/** "Why are my first two laps always so slow?" is so for everybody; on the page of a session, the first one may lead out of the pit lane. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { learning } from '../knowledge/learning'
import type { Reply } from '../meanings'
import { anyOf } from '../questions/askingHow'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { readLaps } from './sessionFigures'

const outOfPits: Texts = {
  en: 'Here, lap 1 led out of the pit lane: {first}. Lap 2 was {second}, your best {best}.',
  pl: 'Tutaj okrążenie nr 1 to wyjazd z alei serwisowej: {first}. Nr 2 to {second}, a najlepsze {best}.',
  de: 'Hier führte Runde 1 aus der Boxengasse heraus: {first}. Runde 2 war {second}, deine beste {best}.',
  es: 'Aquí, la vuelta 1 fue la de salida de boxes: {first}. La 2 fue {second} y la mejor, {best}.',
}

const firstLaps = anyOf([
  '(first|opening) (\\w+ ){0,3}laps',
  'ersten (\\w+ ){0,2}runden|anfangsrunden',
  'pierwsz\\w+ (\\w+ ){0,2}(okrazen(ia|iach)?|kolk(a|ach)|kolek)',
  'primer[ao]?s? (\\w+ ){0,2}vueltas',
])
const slow = anyOf([
  'slow\\w*|off the pace',
  'langsam\\w*|lahm\\w*',
  'woln\\w+|wolniej\\w*|slab\\w+',
  'lent[oa]s?|despacio|floj[oa]s?',
])
const why = anyOf([
  'why|how come|(is|s) (it|that|this) normal|reason',
  'warum|wieso|weshalb|woran|woher|ist (das|es) normal',
  'dlaczego|czemu|skad|(czy )?to normaln\\w+',
  'por ?que|x ?q|a que se debe|es normal',
])

function lapOutOfPits(records: RiderRecords, { lap }: Formatter, sessionId: string) {
  const [first, second, ...others] = records.lapsOf(sessionId)
  const read = first && second && readLaps([first, second, ...others])
  const isRace = records.session(sessionId)?.type === 'race'
  return read && !isRace && first.time > read.slowFrom
    ? { first: lap(first.time), second: lap(second.time), best: lap(read.best.time) }
    : undefined
}

export function slowFirstLaps(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Reply | undefined {
  if (![firstLaps, slow, why].every((way) => way.test(plain(text)))) return undefined
  return {
    kind: 'advice',
    answer() {
      const out = category === 'session' ? lapOutOfPits(records, formatter, id) : undefined
      return {
        head: formatter.say(learning.firstLapsSlow!), // it stands there
        facts: [out && formatter.say(outOfPits, out)],
        isGeneral: out ? undefined : true,
      }
    },
  }
}
