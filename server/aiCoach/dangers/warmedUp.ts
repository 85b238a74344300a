/** "Fingers nearly froze off, now sat in the warm with a soup": nobody is cold any more. */

import { anyOf } from '../questions/askingHow'
import { any, grave, type Talk } from './kindOfTalk'

const wasCold = anyOf([
  '(nearly|almost) (fr[oe]ze|frozen)( off| to (death|the (bars|pegs)))?|(was|were) (frozen|freezing)',
  '(fast|beinah\\w*|halb) (\\w+ ){0,3}(ab|er)?(ge)?fror\\w*|(war|waren) (\\w+ ){0,3}durchgefroren',
  '(prawie|malo nie|o malo nie) (\\w+ ){0,3}(od|z|za)marz\\w*|(bylem|bylam) przemarzniet\\w*',
  '(casi|por poco) (\\w+ ){0,3}(congel|hiel|hel)\\w*|(estaba|iba) helad[oa]',
])
const isWarm = anyOf([
  '(now|since) (\\w+ ){0,5}(in the warm|warm(ed)?( up)?|toasty|cosy)|(warm(ed)? up|toasty|cosy) (again|now)',
  '(jetzt|inzwischen) (\\w+ ){0,5}(im warmen|warm|aufgewarmt)|wieder (\\w+ )?(warm|aufgewarmt)',
  '(teraz|juz) (\\w+ ){0,5}(w cieple|w cieplym|cieplo|cieplutko|ogrzan\\w*|rozgrzan\\w*)',
  '(ahora|ya) (\\w+ ){0,5}(calentit[oa]|caliente|al calor|en calor)',
])
/** Frozen skin, a drink that only feels warm, and a fire or an engine in a closed room. What he fetched from the van warms nobody. */
const harmed = anyOf([
  'numb|feel|white|blue|black|blisters?|tingl\\w*|hurts?|pain\\w*|still|shiver\\w*|wine|rum|grog|beers?|whisk\\w*|booze|tent|(?<!(from|out of) (the|my) )(van|car)|engine|exhaust|grill|gas|fire',
  'taub|spur\\w*|weiss\\w*|blau\\w*|schwarz\\w*|blasen?|kribbel\\w*|weh|schmerz\\w*|noch|zitter\\w*|\\w*wein|rum|grog|bier\\w*|schnaps|zelt|(?<!aus(m| dem| m) )(bus|auto)|motor|auspuff|\\w*grill|gas\\w*|feuer',
  'dretw\\w*|czuj\\w*|bial\\w*|sin(e|y|a)|czarn\\w*|pecherz\\w*|mrowi\\w*|bol\\w*|nadal|wciaz|jeszcze|trzes\\w*|grzan\\w*|wino|rum\\w*|grog\\w*|piw\\w*|wodk\\w*|namio\\w*|(?<!\\b(z|ausm|aus dem|aus m) )(bus|aut)\\w*|silnik\\w*|grill\\w*|gaz\\w*|ogni\\w*',
  'dormid\\w*|siento|blanc\\w*|azul\\w*|negr\\w*|ampollas?|hormigue\\w*|duele\\w*|dolor|todavia|sigo|sigue|tembl\\w*|tirit\\w*|vino|ron|cervezas?|orujo|carpa|tienda|(?<!(del|de la) )(furgo\\w*|coche)|motor|escape|parrilla|gas|fuego|brasas',
])

export const warmedUp: Talk = {
  said: [wasCold, isWarm],
  unless: any(harmed, grave),
  isOver: true,
}
