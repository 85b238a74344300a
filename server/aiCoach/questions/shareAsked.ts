/** "And in percent?" asks for a share of what was told, and tells of no drink. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'

const onlyShare = anyOf([
  '^(and |so )?((how much|what) is (that|it) )?(in|as a) percent(age)?s?$',
  '^(und |also )?((wie ?viel|was) (ist|sind|war|waren) (das|es) )?in prozent$',
  '^(a |i )?(ile to (jest )?)?w procentach$',
  '^(y )?(cuanto es (eso )?)?en (porcentaje|por ?ciento|tanto por ciento)$',
])
const spelled = /^(\w+ )*(anteilig|jako czesc|como parte)$/

const inPercent: [RegExp, string][] = [
  [/in prozent/i, 'anteilig'],
  [/w procentach/i, 'jako część'],
  [/en (porcentaje|por ?ciento|tanto por ciento)/i, 'como parte'],
]

export const spellShare = (text: string) =>
  onlyShare.test(plain(text).trim())
    ? inPercent.reduce((said, [words, share]) => said.replace(words, share), text)
    : text

/** Also once it has been spelled so. */
export const asksShare = (text: string) =>
  [onlyShare, spelled].some((way) => way.test(plain(text).trim()))
