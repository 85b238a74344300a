/** What no record of a rider could hold: the name of his cat, or a song from the next box. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'
import type { FigureAnswering } from './figureAnswers'
import { namesOf } from './strangers'

const notInRecords: Texts = {
  en: 'I find nothing about that in your records.',
  pl: 'Nic o tym nie ma w Twoich zapisach.',
  de: 'Darüber finde ich nichts in deinen Aufzeichnungen.',
  es: 'No encuentro nada de eso en tus registros.',
}

const pets = {
  en: 'cat|kitten|dog|puppy|hamster|parrot|horse|rabbit|goldfish|pet|budgie',
  de: 'katze|kater|katz|hund|hamster|papagei|pferd|hase|kaninchen|goldfisch|haustier|wellensittich',
  pl: 'kot|kotka|kotek|pies|piesek|chomik|papuga|kon|krolik|rybka',
  ofPl: 'kota|kotki|kotka|psa|pieska|chomika|papugi|konia|krolika|rybki',
  es: 'gat[oa]|perr[oa]|hamster|loro|caballo|conejo|pez|mascota',
}
const ofPet = namesOf(pets)

/** "What's that fat ginger cat under the bar called?" */
const ofPetDescribed = anyOf([
  `what(?: ?s| is| was) (?:the|that|this) (?:\\w+ ){0,3}(?:${pets.en}) (?:\\w+ ){0,5}called`,
  `names? of (?:the|that|this) (?:\\w+ ){2,3}(?:${pets.en})`,
  `wie (?:heisst|hiess) (?:der|die|das|diese[rs]?) (?:\\w+ ){2,3}(?:${pets.de})`,
  `(?:sie nazywa|nazywa sie|ma na imie|wabi sie) (?:\\w+ ){2,3}(?:${pets.pl})`,
  `como se llama (?:el|la|es[ea]|est[ea]) (?:\\w+ ){2,3}(?:${pets.es})`,
])

// "playing" may have been corrected to "paying"
const ofEntertainment = anyOf([
  '(what|which|name of the|what s the) (\\w+ )?(song|music|film|movie|joke|(band|tune) (\\w+ )?pl?ay\\w*)',
  '(was fur|welche[rsn]?|wie (heiss|heisst|hiess)) (\\w+ )?(lied|song|musik|film|band|witz)',
  '(jak(a|i|ie)|co za|ktor(a|y)|tytul) (\\w+ )?(piosenk[aie]|muzyk[aie]|utwor|film|zespol gral|kawal)',
  '(que|cual|como se llama(ba)?) (\\w+ )?(cancion|musica|pelicula|chiste|tema sonaba)',
])

const ofWorld = anyOf([
  '(president|prime minister|capital|king|queen) of',
  '(prasident|kanzler|hauptstadt|konig)(in)? (von|der|des)',
  '(prezydentem|premierem|stolica|krolem) \\w+',
  '(presidente|capital|rey|reina) de(l)?',
])

export const asksPet = (text: string) => ofPet.test(text) || ofPetDescribed.test(text)

export const asksBesideRecords = (text: string) =>
  asksPet(text) || ofEntertainment.test(text) || ofWorld.test(text)

export const besideRecords: FigureAnswering = (_, { say }) => ({
  head: say(notInRecords),
  isGeneral: true,
})
