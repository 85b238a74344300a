/** What riders ask next, once a word or a technique has been explained. */

import type { Texts } from '../../lib/language'
import { anyOf } from '../questions/askingHow'

/** It gets a text, or means the question `ask`; the apexes that the rider noted may follow. */
export type Further = { said: RegExp; text?: Texts; ask?: Texts; hasApexes?: true }

/** "Does that matter to me?", "is it for my level?" */
export const forMe = anyOf([
  '(affect|matter|concern)\\w*|(do|should|would) i (\\w+ )?(need|use|learn|try|worry)|(for|at) my level|(too early|yet) for me|for (beginners|me)',
  '(betrifft|bringt|juckt|heisst) (\\w+ )*(mich|mir)|(brauch\\w*|soll|muss|lern\\w*) ich (\\w+ )?(das|es|sowas|so was)|(mein|meinem) (niveau|level)|(fur|was) (mich|anfanger)',
  '(dla mnie|mnie (to )?dotyczy|na moim poziomie|mi (to )?potrzebn\\w*|dla poczatkujac\\w*|wplywa na mnie|co mi to)',
  '(me|mi) (en que )?(afecta|sirve|importa|influye)|a mi|(mi|para mi) nivel|lo (necesito|dejo|aprendo|uso)|para (mi|principiantes)',
])
export const howToFind = anyOf([
  'how (do|can|would|will) i (know|tell|find|see|spot)|where (is it|it is|are they|they are)',
  '(wie|woran) (\\w+ )?(weiss|find\\w*|erkenn\\w*|seh\\w*) ich|wo (er|der|die|sie|das) (\\w+ )*(ist|liegt|sind)',
  'jak (\\w+ )?(znalezc|poznac|rozpoznac|wiedziec|znajde)|skad (\\w+ )?(wiem|wiedziec)|gdzie (\\w+ )?(on|ona|to|one)? ?(jest|lezy|sa)',
  'como (\\w+ )?(se|encuentro|reconozco|veo|encontrar\\w*|saber)( donde)?|donde (esta|queda|estan)',
])
export const tooTight = anyOf([
  'tight|narrow',
  'eng\\w*',
  'ciasn\\w*|wask\\w*',
  'cerrad[oa]s?|estrech[oa]s?',
])
export const closeThrottle = anyOf([
  '(close|shut|lift|roll off|let off|clutch|throttle)',
  '(gas (\\w+ )?(weg|zu)|kupp(el|l)\\w*|gas)',
  '(gaz\\w*|sprzegl\\w*|odpu\\w+)',
  '(cerrar|cortar|soltar|gas|embrague)',
])
export const amISo = anyOf([
  '(am|are|do|was) (i|mine|my laps)',
  '(bin|fahr\\w*|war) ich',
  'czy ja|(a )?ja (\\w+ )?(jestem|jezdze|tak|taki|taka)|jestem',
  '(yo|lo) (\\w+ )?soy|soy (yo|constante|regular)|y yo',
])
export const losing = anyOf([
  '(los(e|ing)|slow\\w*)',
  '(verlier\\w*|langsam\\w*)',
  '(trac\\w*|woln\\w*)',
  '(pierd\\w*|lent[oa])',
])
export const otherFlag = anyOf([
  'red|yellow|blue|green|black|white|orange|striped?|chequered|other (one|flag|colou?r)s?',
  'rote?n?|gelbe?n?|blaue?n?|grune?n?|schwarze?n?|weisse?n?|orange\\w*|karierte?n?|andere\\w*',
  'czerwon\\w+|zolt\\w+|niebiesk\\w+|zielon\\w+|czarn\\w+|bial\\w+|pomaranczow\\w+|inn(e|ych|a)',
  'roja|amarilla|azul|verde|negra|blanca|naranja|cuadros|(las )?(otras|demas)',
])
/** "How do I do that exactly?" */
export const howExactly = anyOf([
  'how (\\w+ )?(do|can|should|would) (i|you|we) (\\w+ )?(do|start|practi[cs]e|go about) (that|this|it)',
  'wie (\\w+ )?(mache?|geht|ube?|fange?) (ich )?(das|es|damit)',
  'jak (\\w+ ){0,2}(zrobic|robic|cwiczyc|zaczac)',
  'como (\\w+ )?(lo|eso|se) (hago|hace|practico)|como hago eso',
])
