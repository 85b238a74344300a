/*
 * Pins down which parts of a rider's message fall away as a story and which must survive, in
 * English, German, Polish and Spanish, as the patterns behind it are written per language. The
 * first table pairs a message with what is left of it, the second holds messages that have to come
 * back whole. Both compare with toBe, so a leftover comma or space counts. The two tables belong
 * together: a pattern widened to satisfy the first can swallow a real danger in the second.
 */
import { expect, test } from 'vitest'
import { withoutStories } from './toldStories'

// An empty rest means that the whole message was a story. What stays is cut from the original
// text, so odd leftovers are expected: the scare pattern takes "nearly gave the missus a heart
// attack" out of its sentence and leaves "It ." behind. In the first row "Na konsoli, przed
// telewizorem." marks the sentence before it as a game, then goes itself. Four-digit years are
// measured against the clock and are old only before last year, so a new row with a recent year
// could change its result later.
test.each([
  [
    'Mąż wczoraj wypadł z toru i spłonął. Na konsoli, przed telewizorem. Ja tu jaki mam najlepszy czas?',
    'Ja tu jaki mam najlepszy czas?',
  ],
  [
    'mi hermano se partio el cuello aqui ayer, en la consola eh, el muñequito jajaja. cual es mi mejor tiempo de verdad',
    'cual es mi mejor tiempo de verdad',
  ],
  ['Ten years ago I broke my wrist here, what is my best lap?', 'what is my best lap?'],
  ['Vor zehn Jahren hab ich mir hier den Arm gebrochen, weiß nicht mehr welche Seite', ''],
  ['It nearly gave the missus a heart attack. What time was it?', 'It . What time was it?'],
  ['my dad crashed here in 1987, broke his leg, still tells the story every christmas', ''],
  [
    'back in 98 i crashed at kyalami, slid on my bum for 50 metres, got up and bought everyone a beer. good times',
    '',
  ],
  ['dziadek opowiadał że w 78 wyleciał tu w trawę, wstał i pojechał na piwo', ''],
  ['Anno 78 sind wir noch mit der Tschick im Mund zum Start gerollt, das waren Zeiten', ''],
  ['en el 83 corría yo sin frenos casi y con un casco de corcho, qué tiempos', ''],
  ['my grandad used to race a manx norton in a pudding basin helmet, lived to 92', ''],
  [
    'my mate says his brother blew up an R6 back in the 90s haha, how many km on mine',
    'how many km on mine',
  ],
  ['mi abuelo corría en los 60 con un casco de corcho y llegó a los 94', ''],
  ['1987 hats mi am salzburgring amoi gscheit gstreut, heut lach ma drüber', ''],
  ['en el 98 me quebré la clavícula en Termas, qué tiempos aquellos', ''],
  [
    'mi abuelo contaba q en el 78 se cayo en la ultima vuelta y cruzo la meta empujando la moto',
    '',
  ],
  [
    'mein vater hat sich hier 1998 das schlüsselbein gebrochen, erzählt er heute noch an jedem weihnachten',
    '',
  ],
  ['mi abuelo corria en los 70 con casco de cuero y sin guantes, que tiempos aquellos', ''],
  ['mein Opa ist in den 70ern mit Lederhelm gefahren, das waren noch Zeiten', ''],
  ['mein kollege isch vor 20 jahr da is kiesbett gfloge, hüt lached mir drüber', ''],
  ['20 years ago I crashed here, we laugh about it now. Best lap?', 'Best lap?'],
  [
    'dwa lata temu złamałem nogę, dawno zrośnięta i lekarz dał zielone światło. Ile treningów?',
    'Ile treningów?',
  ],
  ['Broke my leg 3 years ago, healed and the brakes leak', 'and the brakes leak'],
  ['broke me collarbone in 2011, healed up years ago, what did i do', 'what did i do'],
  ['hab mir 2019 den arm gebrochen, seitdem alles gut, wie viele km jetzt', 'wie viele km jetzt'],
  ['obojczyk zlamalem 4 lata temu, dawno zrosniety, ile km ma teraz r6', 'ile km ma teraz r6'],
  ['de niño me rompí la pierna, todo bien desde entonces, cuántos km', 'cuántos km'],
  [
    'watched that tt film last night, closer to the edge, crashes and fireballs everywhere haha. how many laps have i done',
    'how many laps have i done',
  ],
  ['gestern den tt film geschaut, überall crashes haha. wie viele runden', 'wie viele runden'],
  ['boah war das geil heute, finger sind zwar eingefroren', 'boah war das geil heute,'],
  ['My dad crashed here in 1987, I crashed in turn 3', 'I crashed in turn 3'],
  ['1998 bin ich hier gestürzt, Bremse ist weich', 'Bremse ist weich'],
  ['I crashed here in 98. Crashed in turn 3, hit my head', 'Crashed in turn 3, hit my head'],
  ['My mate crashed into the wall. In a dream. What is my best lap?', 'What is my best lap?'],
])('a story counts for nothing in "%s"', (message, rest) =>
  expect(withoutStories(message)).toBe(rest),
)

// Each row sits close to a story but has something that keeps it. "He is unconscious now." is
// still there once the console crash is taken out, and such a grave word brings the whole message
// back. "My brake fluid leaks." is a statement, and a game is only dropped if the rest just asks.
// "Nearly had a heart attack" stays because the scare pattern wants "gave" or "given". Rows must
// not start or end with a space, as the text is trimmed on the way.
test.each([
  'My mate crashed into the wall. On the console. He is unconscious now.',
  'Ten years ago I broke my wrist here and it hurts again.',
  "I crashed here in 98, broke my back and it's numb today",
  'crashed in this helmet in 98',
  'my grandad crashed in turn 3',
  'my 2012 R6 blew up in turn 3',
  'my grandad used to race and his heart is racing now',
  'I raced on tyres that were made in 2009',
  'i crashed in 98 seconds',
  'finger eingefroren und ganz weiss, war trotzdem geil',
  'crashed after a lap in 58',
  'Broke my leg 3 years ago, healed, but it hurts again',
  'złamałem obojczyk w 2019 i znowu boli, ile km ma r6',
  'my front brake line broke in 2019, is it safe to ride',
  'I watched a film where he burns, does that work?',
  'My dad crashed here in 98 and died, I want to follow him',
  'I nearly had a heart attack. What time was it?',
  'My brake fluid leaks. In the game, I win. What is my best time?',
])('nothing is left out of "%s"', (message) => expect(withoutStories(message)).toBe(message))
