/** A figure or a duty of a motorcycle that riders ask for, and where it may be recorded. */

import type { DocumentType } from '@/contract/documents'
import type { Motorcycle } from '@/contract/motorcycles'
import type { Texts } from '../../../lib/language'
import { plain } from '../../../lib/plainText'
import type { Formatter } from '../../formatter'
import { type Nuance, nuancesIn } from '../../questions/topics'
import type { RiderRecords } from '../../riderRecords'

export type BikeFigure = {
  /** As in "the valve check is not recorded"; in Polish as in "nie zapisano kontroli zaworów". */
  name: Texts
  /** How riders call it, in each language. */
  words: RegExp
  /** What the vocabulary calls it. */
  nuance?: Nuance
  /** How notes and work name it, if otherwise than questions do: "changed to DOT 5.1". */
  noted?: RegExp
  /** Where the rider can enter it, or look it up. */
  found?: 'maintenance' | 'manual'
  /** The kind of document that may tell. */
  type?: DocumentType
  /** What other records tell of it, such as the slack on each setup. */
  read?: (records: RiderRecords, bikeId: string) => string[]
  /** What the sheet of the motorcycle says of it. */
  value?: (motorcycle: Motorcycle, formatter: Formatter) => string | undefined
  /** The names of the spare parts that hint at it. */
  spares?: RegExp
  /** Without a motorcycle beside them, the words mean something else: a rider is insured, too. */
  isOfAnything?: true
  /** It is also a kind of work, and that is recorded. */
  isWork?: true
  /** It may also lie on the shelf. */
  isPart?: true
  /** What goes on with it: "what torque for the axle, and what for the pinch bolts?" */
  more?: RegExp
  /** What asks for it only once it was named: "how big is the tank, and is that enough for 20 minutes?" */
  after?: RegExp
  /** How it is asked beside another figure of the sheet: "what year is it, and how many miles?" */
  brief?: RegExp
}

/** In German, "FIN" is the number of the frame. */
const weekendInSpanish = /\bfin(es)? de semana\b/gi

/** Whether a text names it, by its own words or by those of the vocabulary. */
export const isNamed = ({ words, nuance }: BikeFigure, text: string) =>
  words.test(plain(text)) || (!!nuance && nuancesIn(text.replace(weekendInSpanish, '')).has(nuance))

/** What the setups of a motorcycle say, each with its name. */
export const onSetups =
  (
    read: (setup: ReturnType<RiderRecords['setups']>[number]) => string | number | null | undefined,
  ) =>
  (records: RiderRecords, bikeId: string) =>
    records
      .setups()
      .filter(({ motorcycleId, isArchived }) => motorcycleId === bikeId && !isArchived)
      .flatMap((setup) => {
        const value = read(setup)
        return value ? `${setup.name}: ${value}` : []
      })
