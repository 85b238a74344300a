/** Sets the values of two setups side by side: "is that softer than the hot one?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { withoutSoThat } from '../questions/soThat'
import { nuancesIn, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import type { Asked } from './answerParts'
import { differenceText, setupsMeant } from './comparedSetups'
import { settingNames } from './handling'
import { areAlike, besideText, settingsIn, valuesIn, withDamping, withEnds } from './settingAnswers'
import { calledBeside } from './settingsByName'
import { detailsBeside } from './setupSheet'

export const ofClicks: Texts = {
  en: 'Which one is softer depends on the direction in which you count the clicks, and that isn’t recorded.',
  pl: 'Które jest bardziej miękkie, zależy od tego, w którą stronę liczysz kliknięcia, a tego nie ma w zapisach.',
  de: 'Was davon weicher ist, hängt davon ab, in welche Richtung du die Klicks zählst, und das ist nicht eingetragen.',
  es: 'Cuál es más blando depende del sentido en que cuentas los clics, y eso no está anotado.',
}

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
export const settingsSaid = (text: string) =>
  withDamping(withEnds(topicsIn(withoutSoThat(text)), nuancesIn(text)), text)

const ofDetails: Topic[] = ['preload', 'rideHeight', 'oilHeight', 'geometry']

export const namesSetting = (said: ReadonlySet<Topic>) =>
  settingsIn(said).length > 0 || ofDetails.some((topic) => said.has(topic))

const isOfSuspension = (name: string) => /Comp|Reb|Spring/.test(name)
/** Whether a setting is counted in clicks. */
export const isClicked = (name: string) => /Comp|Reb/.test(name)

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
  const {
    sheet,
    others: [other],
  } = setupsMeant(records, asked)
  if (!other) return undefined
  const sheets = [sheet, other]
  const isNamed = namesSetting(said)
  const called = isNamed ? [] : calledBeside(sheets, asked.text, formatter)
  const names = isNamed
    ? settingsIn(said)
    : settingNames.filter((name) => isOfSuspension(name) && sheet[name] !== other[name])
  const values = called.length
    ? called
    : [
        ...valuesIn(sheets, names, formatter),
        ...(isNamed ? detailsBeside(sheets, formatter, said) : []),
      ]
  if (!values.length) return undefined
  const gaps = values.flatMap(({ values: [own, past] }) =>
    own && past ? Number.parseFloat(own) - Number.parseFloat(past) : [],
  )
  const isOfClicks = names.some((name) => isClicked(name) && sheet[name] !== other[name])
  return {
    sheet,
    other,
    text: values.map((one) => besideText(one, sheets, formatter)).join(' '),
    /** "How many clicks at the fork, here and on the hot one?": if they are alike, what does differ. */
    difference: areAlike(values) ? differenceText(sheet, other, formatter) : undefined,
    isLess: gaps.some((gap) => gap < 0),
    isMore: gaps.some((gap) => gap > 0),
    /** What a rider must know to tell the softer one of two numbers of clicks. */
    direction: isOfClicks ? formatter.say(ofClicks) : undefined,
  }
}
