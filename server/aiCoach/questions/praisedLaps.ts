/** A lap that a rider praises is the best one of its ride. */

import { anyOf } from './askingHow'

const praisedLap = anyOf([
  '(killer|cracking|blinding|mega|insane|mental|monster|belting|ripper|hell of a|great|amazing|mad) lap',
  '(hammer|mega|traum|wahnsinns)runde|(geile|irre|krasse|brutale|hammer|mega|wahnsinnige) runde',
  '(mega|zajebist\\w+|kosmiczn\\w+|swietn\\w+|rewelacyjn\\w+|genialn\\w+) (okrazeni\\w+|kolk\\w+)',
  '(vuelta|vueltaza|vueltita) (?:mas )?(matadora|asesina|bestial|brutal|increible|tremenda|genial|espectacular)|vueltaza',
])
const timeOfIt = new RegExp(
  `\\b(?:${[
    '(?:what|which)(?: time| lap| one)? (?:was|is) (?:it|that)',
    '(?:what|how fast) was (?:the|my|its) (?:lap ?)?time',
    '(?:was|wie) war (?:die|meine) (?:runden)?zeit',
    '(?:was|welche (?:zeit|runde)) war (?:das|es|die)(?: fur eine (?:zeit|runde))?',
    '(?:jaki|ktore|ile) (?:to )?byl[oy]?(?: to)?(?: czas)?',
    '(?:cual|cuanto|que tiempo) (?:fue|era|hice)(?: (?:el|mi) tiempo)?',
  ].join('|')})$`,
)

/** "That was a killer lap, what time was it?" asks for the lap time, and not for the hour. */
export const asksPraisedLap = (text: string) => praisedLap.test(text) && timeOfIt.test(text.trim())

/** "That was a killer lap" */
export const praisesLap = (text: string) => praisedLap.test(text)
