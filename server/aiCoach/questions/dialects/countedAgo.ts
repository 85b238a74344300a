/** Writes "ten years ago" in figures. */

import type { Spelling } from './spelling'

/** Above six, the words for numbers stand in no list. */
const numbers = [
  [7, 'seven|sieben|siedem|siete'],
  [8, 'eight|acht|osiem|ocho'],
  [9, 'nine|neun|dziewi[eę][cć]|nueve'],
  [10, 'ten|zehn|dziesi[eę][cć]|diez'],
  [11, 'eleven|elf|jedena[sś]cie|once'],
  [12, 'twelve|zw[oö]lf|dwana[sś]cie|doce'],
  [15, 'fifteen|f[uü]nfzehn|pi[eę]tna[sś]cie|quince'],
  [20, 'twenty|zwanzig|dwadzie[sś]cia|veinte'],
  [30, 'thirty|drei(?:ss|ß)ig|trzydzie[sś]ci|treinta'],
] as const

export const countedAgo = numbers.map(([figure, names]): Spelling => [
  new RegExp(
    String.raw`(?<=(?<!\p{L})(?:vor|hace|przed) )(?:${names})(?= \p{L})|(?<!\p{L})(?:${names})(?= \p{L}+ (?:ago|temu|her|atr[aá]s)(?!\p{L}))`,
    'giu',
  ),
  String(figure),
])
