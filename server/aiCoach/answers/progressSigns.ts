/** How a rider sees in his records that what he practises works. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import { type Topic, topicsIn } from '../questions/topics'
import type { Answering } from './answerParts'
import { evenLaps } from './evenLaps'
import { skillIn } from './ridingSkills'

/**
 * Both signs rest on the average lap and on how even the laps are, because one quick lap proves
 * little. `note` goes with the braking text only, as it asks the rider to write down a braking
 * point. A new text needs all the languages that `Texts` asks for.
 */
const texts = {
  braking: {
    en: 'You see it when your braking point moves closer to the corner and you still hit the apex on every lap. In your records, the average lap gets quicker while your laps stay as even as before.',
    pl: 'Poznasz to po tym, że punkt hamowania przesuwa się bliżej zakrętu, a na każdym okrążeniu nadal trafiasz w apeks. W zapisach średnie okrążenie robi się szybsze, a okrążenia są tak równe jak wcześniej.',
    de: 'Du siehst es daran, dass dein Bremspunkt näher an die Kurve rückt und du trotzdem in jeder Runde den Scheitel triffst. In deinen Aufzeichnungen wird die Durchschnittsrunde schneller, und deine Runden bleiben so gleichmäßig wie vorher.',
    es: 'Lo ves cuando tu punto de frenada se acerca a la curva y aun así llegas al vértice en todas las vueltas. En tus registros, la vuelta media baja y tus vueltas siguen igual de regulares.',
  },
  riding: {
    en: 'You feel it when it takes less thought and effort at the same pace. In your records, the average lap gets quicker and your laps lie closer together, not just a single best lap.',
    pl: 'Poczujesz, że przy tym samym tempie wymaga mniej uwagi i wysiłku. W zapisach średnie okrążenie robi się szybsze, a okrążenia leżą bliżej siebie; jedno najlepsze to za mało.',
    de: 'Du spürst es daran, dass es bei gleichem Tempo weniger Nachdenken und Kraft kostet. In deinen Aufzeichnungen wird die Durchschnittsrunde schneller, und die Runden liegen näher beieinander; eine einzelne Bestzeit reicht nicht.',
    es: 'Lo notas cuando al mismo ritmo te exige menos atención y esfuerzo. En tus registros, la vuelta media baja y las vueltas se parecen más entre sí; una sola vuelta rápida no basta.',
  },
  note: {
    en: 'Write today’s braking point into the notes on that corner, and compare it and the average lap after the next session.',
    pl: 'Wpisz dzisiejszy punkt hamowania do notatek o tym zakręcie i po następnej sesji porównaj go razem ze średnim okrążeniem.',
    de: 'Schreib den heutigen Bremspunkt in die Notizen zu dieser Kurve und vergleich ihn und die Durchschnittsrunde nach der nächsten Session.',
    es: 'Apunta el punto de frenada de hoy en las notas de esa curva y compáralo, junto con la vuelta media, después de la próxima tanda.',
  },
} satisfies Record<string, Texts>

/**
 * Asks how one can tell, in English, German, Polish and Spanish. The patterns are written without
 * accents or umlauts ("spure", "skad"), so they must be tested on text that went through `plain`,
 * never on the raw message.
 */
const signs = anyOf([
  'how (will|do|can|would|could|should) i (know|tell|see|notice|measure|check)',
  'what (tells me|do i look for)',
  '(woran|wie|wann) (merke?|sehe?|erkenne?|weiss|spure?|prufe?|messe?) ich',
  '(po czym|skad|jak|kiedy) (to )?(poznam|poznac|bede wiedzial\\w*|wiem|wiedziec|zobacze|sprawdze|sprawdzic|zauwaze)',
  '(como|en que|cuando) (lo )?(sabre|se|puedo saber|noto|notare|veo|vere|compruebo|mido)',
])

/**
 * Words for something working out, one line for each language. They are common words, so on their
 * own they say nothing about signs and count only together with a match of `signs`.
 */
const works = anyOf([
  'work(s|ing)?|help(s|ing)?|getting (there|closer)|on (target|course)|reach\\w*|better|improv\\w*|pay(s|ing)? off|doing it right|progress',
  'klappt|funktioniert|naher|schaffe?|erreiche?|packe?|hilft|besser|wirkt|was bringt|richtig mache',
  'dziala|pomaga|uda\\w*|osiag\\w*|zblizam|idzie|lepiej|poprawi\\w*|wychodzi|dobrze robie|postep\\w*',
  'funciona\\w*|sirve|consig\\w*|logr\\w*|acerc\\w*|ayuda|mejor\\w*|lo hago bien|progres\\w*',
])

/**
 * Questions on equipment can be worded the same way, but the texts here speak only of riding
 * technique, so any of these topics rules the question out.
 */
const ofOthers: Topic[] = ['tire', 'tires', 'pressure', 'setup', 'oil', 'suspension']

/** "How will I know it's working?", after advice on riding. */
export function asksForSigns(text: string) {
  const said = plain(text)
  const topics = topicsIn(text)
  return signs.test(said) && works.test(said) && !ofOthers.some((topic) => topics.has(topic))
}

/**
 * The skills answered with the braking text; any other skill, or none recognised, gets the one on
 * riding in general.
 */
const ofBraking = ['braking', 'brakingLater', 'trailBraking']

export const signsOfProgress: Answering = async (records, formatter, asked) => {
  const { say } = formatter
  const isOfBraking = ofBraking.includes(skillIn(asked.text) ?? '')
  // Only the facts are borrowed from the answer on even laps; its head and next step are dropped,
  // since this answer brings its own. It is awaited because an answer may come as a promise.
  const { facts } = await evenLaps(records, formatter, asked)
  return {
    head: say(isOfBraking ? texts.braking : texts.riding),
    facts,
    next: isOfBraking ? say(texts.note) : undefined,
  }
}
