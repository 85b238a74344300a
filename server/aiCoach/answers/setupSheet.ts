/** The values of a setup that riders enter as free text, such as the preload or the ride height. */

import de from '@/client/i18n/de/setups.json'
import en from '@/client/i18n/en/setups.json'
import es from '@/client/i18n/es/setups.json'
import pl from '@/client/i18n/pl/setups.json'
import type { Setup, SetupExtendedData } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { type Formatter, plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import type { Topic } from '../questions/topics'

type Label = keyof typeof en.form.label

/** A name as the form shows it. */
const label = (name: Label): Texts => ({
  en: en.form.label[name],
  pl: pl.form.label[name],
  de: de.form.label[name],
  es: es.form.label[name],
})

type Detail = {
  topic: Topic
  name: Texts
  end?: 'front' | 'rear'
  read: (data: SetupExtendedData) => string | undefined
}

/** A setting and its value in each of several setups. */
export type SettingBeside = { name: string; values: string[] }

const geometry = [
  'wheelbase',
  'forkPosition',
  'swingarmPivot',
  'rake',
  'trail',
  'tripleClampOffset',
] as const

const details: Detail[] = [
  {
    topic: 'preload',
    name: label('preload'),
    end: 'front',
    read: ({ suspension }) => suspension?.front?.preload,
  },
  {
    topic: 'preload',
    name: label('preload'),
    end: 'rear',
    read: ({ suspension }) => suspension?.rear?.preload,
  },
  {
    topic: 'rideHeight',
    name: label('rideHeight'),
    end: 'rear',
    read: ({ suspension }) => suspension?.rear?.rideHeight,
  },
  {
    topic: 'oilHeight',
    name: label('oilHeight'),
    end: 'front',
    read: ({ suspension }) => suspension?.front?.oilHeight,
  },
  {
    topic: 'oilHeight',
    name: label('oilType'),
    end: 'front',
    read: ({ suspension }) => suspension?.front?.oilType,
  },
  ...geometry.map((name): Detail => ({
    topic: 'geometry',
    name: label(name),
    read: (data) => data.geometry?.[name],
  })),
  { topic: 'chainSlack', name: label('chainSlack'), read: ({ misc }) => misc?.chainSlack },
  { topic: 'fuel', name: label('fuelAmount'), read: ({ misc }) => misc?.fuelAmount },
  { topic: 'fuel', name: label('fuelMap'), read: ({ misc }) => misc?.fuelMap },
]

const nameOf = ({ name, end }: Detail, { say }: Formatter) =>
  end ? `${say(name)} (${say(garageTexts[end])})` : say(name)

const valueOf = ({ extendedData }: Setup, { read }: Detail) =>
  String(read(extendedData ?? {}) ?? '').trim()

/** The details that a question names: "preload at the front". */
const isAsked = ({ topic, end }: Detail, said: ReadonlySet<Topic>) =>
  said.has(topic) && (!end || said.has('front') === said.has('rear') || said.has(end))

/** Each detail of a setup that was entered, as "Preload (front): 6". */
export const detailTexts = (setup: Setup, formatter: Formatter, said?: ReadonlySet<Topic>) =>
  details
    .filter((detail) => valueOf(setup, detail) && (!said || isAsked(detail, said)))
    .map((detail) => `${nameOf(detail, formatter)}: ${plainly(valueOf(setup, detail))}`)

/** "What's the ride height at the front?": no setup has one there. */
const ofNoSheet = (said: ReadonlySet<Topic>) =>
  details.flatMap((detail) => {
    const isElsewhere = said.has(detail.topic) && !isAsked(detail, said)
    const isThere = details.some((one) => one.topic === detail.topic && isAsked(one, said))
    return isElsewhere && !isThere && detail.end
      ? { ...detail, end: detail.end === 'front' ? ('rear' as const) : ('front' as const) }
      : []
  })

/** The names of the details that a question asks for but the setup doesn't have. */
export const missingDetails = (setup: Setup, formatter: Formatter, said: ReadonlySet<Topic>) =>
  [
    ...details.filter((detail) => isAsked(detail, said) && !valueOf(setup, detail)),
    ...ofNoSheet(said),
  ].map((detail) => nameOf(detail, formatter))

/** The details that a question names, with the value in each setup; it is empty where none was entered. */
export const detailsBeside = (
  setups: Setup[],
  formatter: Formatter,
  said: ReadonlySet<Topic>,
): SettingBeside[] =>
  details
    .filter((detail) => isAsked(detail, said))
    .map((detail) => ({
      name: nameOf(detail, formatter),
      values: setups.map((setup) => valueOf(setup, detail)),
    }))
    // the many kinds of geometry aren't all told to be missing
    .filter(({ values }, _, all) => all.length < 3 || values.some(Boolean))

/** The details in which two setups differ, or those at one end, as "Preload (front): 6 → 7". */
export const changedDetails = (from: Setup, to: Setup, formatter: Formatter, end?: Detail['end']) =>
  details
    .filter((detail) => !end || detail.end === end)
    .filter((detail) => valueOf(from, detail) !== valueOf(to, detail))
    .map(
      (detail) =>
        `${nameOf(detail, formatter)}: ${plainly(valueOf(from, detail) || '–')} → ${plainly(valueOf(to, detail) || '–')}`,
    )
