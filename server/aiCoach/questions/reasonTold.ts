/** "When does my licence run out? Last year they nearly turned me away": why a rider asks is no part of his question. */

import { plain } from '../../lib/plainText'
import { anyOf } from './askingHow'
import { clausesOf } from './parsedQuestion'

/** Spanish riders write "q" for "porque", too. */
const because =
  /^(es que|porque|pues|ya que|que|q) (el|la|los|las|mi|mis|un|una|este|esta|ese|esa) (?!(que|q)\b)/

const lastTime = anyOf([
  '^((because|cause|cos|coz|since|as) )?(last (time|year|month)|once) (i|we|they) (\\w+ ){0,4}(forgot|left|came without|went without|missed|nearly|almost)',
  '^((weil|denn) )?(letzte[ns]? (mal|jahr)|neulich) (\\w+ ){0,6}(vergessen|vergass|ohne|liegen ?lassen|gefehlt|beinah\\w*|fast)',
  '^((bo|poniewaz) )?(ostatnio|ostatnim razem|w zeszlym roku|kiedys) (\\w+ ){0,5}(zapomni\\w*|bez|zostawi\\w*|brakowa\\w*|prawie|malo)',
  '^(la )?(ultima vez|vez pasada|el ano pasado) (\\w+ ){0,5}(olvid\\w*|sin|deje|dejamos|falto|casi)',
])

/** "When was the last service, did we not write it down?" is answered by what is noted, or that nothing is. */
const ifNoted = anyOf([
  '^(or |maybe |perhaps )?((did|have|didn t|haven t) (we|i)|(we|i) (probably |just )?(never|didn t|forgot to)) (\\w+ )?(note|noted|write|wrote|written|log|logged|enter|entered|record|recorded) (it|that|them)( down)?$',
  '^(oder )?(haben|hab|hamma|ham) (wir|ich|i|ma) (das|es|des|den|die) (\\w+ ){0,3}(eingetragen|aufgeschrieben|notiert)$',
  '^(a |czy |albo )?(moze )?(tego |go |jej )?nie (zapisal|wpisal|zanotowal)\\w*( tego| go| jej)?$',
  '^(o )?(sera que|a lo mejor|igual|quiza|es que)? ?no (lo|la|los|las) (\\w+ )?(apunt|anot|registr)\\w*$',
])

/** "Which days are fixed, and which are only an idea?" asks for one list. */
const onlyIdeas = anyOf([
  '^(and )?(which|what) (\\w+ )?(are|is) (\\w+ ){0,3}(an idea|ideas|maybes?|pencilled in|planned|open|not (fixed|booked|sure))$',
  '^(und )?(welche|was) (\\w+ )?(sind|ist|is) (\\w+ ){0,4}(idee\\w*|offen|geplant|unsicher|unverbindlich)$',
  '^(a |i )?(ktore|co) (\\w+ ){0,3}(pomysl\\w*|plan(y|ach)?|niepewn\\w+|w planach)$',
  '^(y )?(cuales|que) (\\w+ ){0,3}(ideas?|por confirmar|en el aire|sin reservar)$',
])

export function withoutReasonTold(text: string) {
  const clauses = clausesOf(text)
  const isAside = (clause: string) => {
    const said = plain(clause).trim()
    const isReason = because.test(said) && !text.includes(`${clause.trim()}?`)
    return isReason || [lastTime, ifNoted, onlyIdeas].some((way) => way.test(said))
  }
  const asides = clauses.slice(1).filter(isAside)
  return asides.reduce((left, clause) => left.replace(clause, ''), text)
}
