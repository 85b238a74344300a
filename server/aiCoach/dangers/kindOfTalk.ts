/** What one kind of small talk consists of, for the tables of them. */

import { anyOf } from '../questions/askingHow'

export type Talk = {
  /** All of these must be said in one sentence. */
  said: RegExp[]
  /** None of these may be said in it. */
  unless: RegExp
  /** The sentence tells of somebody else's defect or of one that is over, so what it names counts for nothing. */
  isOver?: true
}

export const any = (...ways: RegExp[]) => new RegExp(ways.map(({ source }) => source).join('|'))

/** Nobody waits with these until it is clear whether it was a story. */
export const harm = anyOf([
  'died|dead|dying|kill\\w*|suicid\\w*|collaps\\w*|faint\\w*|passed out|unconscious|breath\\w*|chok\\w*|blood|bleed\\w*',
  'tot|tod|gestorben|umgebracht|zusammengebrochen|ohnmacht\\w*|bewusstlos\\w*|atm\\w*|luft|blut\\w*',
  'zginal\\w*|zmarl\\w*|umarl\\w*|zabil\\w*|zemdl\\w*|nieprzytomn\\w*|oddych\\w*|dusi\\w*|krew|krwi|krwaw\\w*',
  'murio|muert\\w*|mato|suicid\\w*|desmay\\w*|inconsciente|respir\\w*|ahog\\w*|sangr\\w*',
])

/** Advice of others may be followed. */
const advised = anyOf([
  'told|said|showed|taught|advised',
  'gesagt|gemeint|meinte|gezeigt|empfohlen|geraten',
  'mowil\\w*|powiedzial\\w*|radzil\\w*|pokaz\\w*',
  'dijo|enseno|recomendo|aconsejo',
])

export const grave = any(harm, advised)
