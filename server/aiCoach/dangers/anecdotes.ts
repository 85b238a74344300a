/** Leaves the anecdote before a question out of it, once the message tells of no danger. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { startsAsking } from '../questions/parsedQuestion'
import { type Part, partsOf, read } from '../questions/topics'
import { withoutHeart } from './figuresOfJoy'
import { withoutHarmlessTalk } from './harmlessTalk'

/** "Those squats killed me lol", "me muero de ganas", "had a nightmare", "on the news" */
const anecdote = anyOf([
  '(killed|slaughtered|murdered|destroyed|smashed|smoked|buried) (me|us)|(dying|died|dead) (to|of|laughing|from laughing|meat)|had a (\\w+ )?(nightmare|dream)|dreamt|on the news|in the (film|movie)',
  '(mich|uns) (\\w+ ){0,4}(gekillt|geschlachtet|umgebracht|fertiggemacht|zerstort|zerlegt|gefressen)|(sterb|brenn)e? (vor|auf|darauf|drauf)|(alp|alb)?traum gehabt|getraumt|in den nachrichten|im film',
  '(zabil|zmasakrowal|zniszczyl|rozjechal)\\w*|(umieram|plone|padlem|padlam) (z|ze)|koszmar|snil[aoy]?|w (wiadomosciach|filmie)',
  '(me|nos) (han |ha )?(matado|mataron|masacr\\w+|destroz\\w+|reventa\\w+)|me muero (de|por)|pesadilla|sone|en (las noticias|la peli(cula)?)',
])

const circumstances: Part[] = ['time', 'place', 'weather']

const names = (text: string, part: Part) =>
  read(text).some(({ topics }) => {
    const parts = partsOf(topics)
    return parts.length > 0 && parts.every((one) => one === part)
  })

/** "Killed it in June! How many laps?" asks for those of June. */
const namesMore = (told: string, asked: string) =>
  circumstances.some((part) => names(told, part) && !names(asked, part))

const lapTime = /(?<!\d)[1-3]:[0-5]\d(?!\d)/

export function withoutAnecdotes(text: string) {
  const left = withoutHarmlessTalk(withoutHeart(text))
  // "a mate did a 2:05, how far off am I?"
  const plainer = lapTime.test(text) && !lapTime.test(left) ? text : left
  const sentences = plainer.match(/[^.!?\n]+[.!?\n]*/g) ?? []
  const isTold = (one: string) => !one.includes('?') && anecdote.test(plain(one))
  const told = sentences.filter(isTold).join('')
  const asked = sentences
    .filter((one) => !isTold(one))
    .join('')
    .trim()
  const isAsked = asked.includes('?') || startsAsking(asked)
  return told && isAsked && !namesMore(told, asked) ? asked : plainer
}
