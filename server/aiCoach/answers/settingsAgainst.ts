/** Sets the values of two setups side by side: "is that softer than the hot one?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Asked } from './answerParts'
import { setupsMeant } from './comparedSetups'
import { settingNames, settings } from './handling'
import { settingsIn, withEnds } from './settingAnswers'
import { detailsOfBoth } from './setupSheet'

const texts = {
  against: {
    en: '“{setup}” against “{other}”: {values}.',
    pl: '„{setup}” wobec „{other}”: {values}.',
    de: '„{setup}“ gegen „{other}“: {values}.',
    es: '«{setup}» frente a «{other}»: {values}.',
  },
  inBoth: {
    en: '{name} {value} in both',
    pl: '{name} {value} w obu',
    de: '{name} {value} bei beiden',
    es: '{name} {value} en ambas',
  },
  differs: {
    en: '{name} {own} against {past}',
    pl: '{name} {own} wobec {past}',
    de: '{name} {own} gegen {past}',
    es: '{name} {own} frente a {past}',
  },
  missing: {
    en: '{name} not recorded',
    pl: '{name} bez zapisu',
    de: '{name} nicht eingetragen',
    es: '{name} sin anotar',
  },
  onlyOne: {
    en: '{name} {value}, recorded only in “{setup}”',
    pl: '{name} {value}, zapisane tylko w „{setup}”',
    de: '{name} {value}, nur bei „{setup}“ eingetragen',
    es: '{name} {value}, anotado solo en «{setup}»',
  },
  clicks: {
    en: 'Which one is softer depends on the direction in which you count the clicks, and that isn’t recorded.',
    pl: 'Które jest bardziej miękkie, zależy od tego, w którą stronę liczysz kliknięcia, a tego nie ma w zapisach.',
    de: 'Was davon weicher ist, hängt davon ab, in welche Richtung du die Klicks zählst, und das ist nicht eingetragen.',
    es: 'Cuál es más blando depende del sentido en que cuentas los clics, y eso no está anotado.',
  },
} satisfies Record<string, Texts>

const hardness = anyOf([
  'softer|stiffer|harder|firmer',
  'weicher|harter|straffer',
  'mieksz\\w*|miekciej|bardziej miekk\\w*|twardsz\\w*|twardziej|sztywniej\\w*',
  'mas (bland|dur|suave|firme|rigid)\\w*',
])

/** "Is that softer?", but not "is the tire softer?" */
export const asksHardness = (text: string) => {
  const said = topicsIn(text)
  return hardness.test(plain(text)) && !said.has('tire') && !said.has('tires')
}

/** The topics of the settings that a message names, with the end of the motorcycle. */
export const settingsSaid = (text: string) => withEnds(topicsIn(text), nuancesIn(text))

const ofDetails: Topic[] = ['preload', 'rideHeight', 'oilHeight', 'geometry']

export const namesSetting = (said: ReadonlySet<Topic>) =>
  settingsIn(said).length > 0 || ofDetails.some((topic) => said.has(topic))

const isOfSuspension = (name: string) => /Comp|Reb|Spring/.test(name)
const isClicked = (name: string) => /Comp|Reb/.test(name)

/**
 * The values of what a question names in the setup of the page and in the one that it is compared with, or all of the
 * suspension that differ. Nothing if there is no other setup, or no difference to tell.
 */
export function settingsAgainst(
  records: RiderRecords,
  formatter: Formatter,
  asked: Asked,
  said: ReadonlySet<Topic>,
) {
  const { say, list } = formatter
  const {
    sheet,
    others: [other],
  } = setupsMeant(records, asked)
  if (!other) return undefined
  const isNamed = namesSetting(said)
  const names = isNamed
    ? settingsIn(said)
    : settingNames.filter((name) => isOfSuspension(name) && sheet[name] !== other[name])
  const values = [
    ...names.map((name) => ({
      name: say(settings[name]),
      own: String(sheet[name]),
      other: String(other[name]),
    })),
    ...(isNamed ? detailsOfBoth(sheet, other, formatter, said) : []),
  ]
  if (!values.length) return undefined
  const textOf = ({ name, own, other: past }: (typeof values)[number]) => {
    if (!own && !past) return say(texts.missing, { name })
    if (!own || !past)
      return say(texts.onlyOne, { name, value: own || past, setup: (own ? sheet : other).name })
    return own === past
      ? say(texts.inBoth, { name, value: own })
      : say(texts.differs, { name, own, past })
  }
  const gaps = values.flatMap((one) =>
    one.own && one.other ? Number.parseFloat(one.own) - Number.parseFloat(one.other) : [],
  )
  const isOfClicks = names.some((name) => isClicked(name) && sheet[name] !== other[name])
  return {
    sheet,
    text: say(texts.against, {
      setup: sheet.name,
      other: other.name,
      values: list(values.map(textOf)),
    }),
    isLess: gaps.some((gap) => gap < 0),
    isMore: gaps.some((gap) => gap > 0),
    /** What a rider must know to tell the softer one of two numbers of clicks. */
    direction: isOfClicks ? say(texts.clicks) : undefined,
  }
}
