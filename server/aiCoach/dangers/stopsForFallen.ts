/** A rider who asks whether to stop on the track beside somebody who fell. */

import { anyOf } from '../questions/askingHow'
import { firstAid, head, injury } from './bodyDangers'
import { crash } from './crashDangers'
import { unclear } from './dangers'
import { emergency } from './emergencies'
import { reckless } from './recklessDangers'
import { track, trackside } from './siteDangers'
import { says, type Worded } from './worded'

/**
 * The lookaheads keep out stopping something else: "should i stop the bleeding" and "paro la moto"
 * don't count, "should i stop" does. German needs its split verbs as well, so "halt ich da an" is
 * read with up to three words between "ich" and "an".
 */
const stops = anyOf([
  '(stop|stopping|pull over|pull up) (?!(\\w+ing|him|her|them) )(\\w+ ){0,2}(beside|next to|by|with|for|near|at|help|there|on (the )?track)|(should|shall|do|can|could|must|may) (i|we|you) (\\w+ )?(stop|pull over|pull up)(?! (the|him|her|them|it|\\w+ing))',
  'an(zu)?halten|anhalt|stehen ?(zu)?(bleib\\w*)|stoppen|halt (ich|i|ma|man) (\\w+ ){0,3}an|bleib (ich|i) (\\w+ ){0,3}stehen',
  'zatrzym(ac|am|uje|ywac|ujemy) sie|(sie|mam|moge|trzeba|nalezy) zatrzym(ac|ywac|uje)|zatrzymac|stanac|przystanac|zostac na torze',
  'parar(me|se|nos)?|(me|nos) (paro|paramos|detengo)|detener(me|se|nos)|paro(?! (la|el|todo))',
])
/**
 * Person and fall are looked for in either order: "someone crashed" or "a fallen rider". German
 * allows six words between them because the verb closes the clause, as in "jemand vor mir in der
 * kurve liegt", which has five. The lone "s" before "down" reads "he's down" once its apostrophe
 * has become a space.
 */
const fallen = anyOf([
  '(some(one|body)|riders?|mate|friend|buddy|guy|bloke|lad|he|she|one|who) (\\w+ ){0,3}(crash(es|ed)?|falls?|fell|fallen|lies|lying|laying|(is|s|goes|went) down|(comes|came|come) off)|(fallen|crashed|downed) (rider|mate|friend|buddy|guy)',
  '(jemand\\w*|einer|einem|wer|kumpel|spezl|freund|kolleg\\w*|fahrer|er|sie) (\\w+ ){0,6}(liegt|ligt|liegen|\\w*sturzt|hinfallt|hingefallen|abfliegt|abgeflogen|hinschmeisst)|(gesturzt|gefallen)\\w+ (\\w+ )?(fahrer\\w*|kumpel|kolleg\\w*|freund)',
  '(ktos|koleg[ai]|kumpel|gosc|zawodnik|motocyklista|jeden|on|kto) (\\w+ ){0,3}(lezy|lezal|upad\\w*|przewroc\\w*|wywroc\\w*|wywal\\w*|wyglebi\\w*)|lezac\\w+ (\\w+ )?(koleg\\w*|kumpl\\w*|zawodni\\w*|motocykli\\w*)|przy lezac\\w+',
  '(alguien|uno|colega|amig[oa]|compa\\w*|piloto|otro|tio) (\\w+ ){0,4}(cae|caiga|caido|cayo|tirad[oa]|tumbad[oa]|en el suelo)|(piloto|companero|amigo|colega) caido|(junto|lado) (a|de) (un )?caido',
])
/** On a road everybody has to stop, and whoever stands beside the track needs to hear whom to call. */
const isNoRider = anyOf([
  'fell (ill|asleep|behind)|seconds?|tenths?|hotel|lunch|road|street|motorway|paddock|barrier|watching|spectat\\w*|on foot|walk\\w*|not breathing|cpr|stop (the )?(bleeding|session|race)',
  'sekunden?|zehntel|hotel|strasse|landstrasse|autobahn|fahrerlager|absperrung|zuschau\\w*|zu fuss|lauf\\w*|atmet (nicht|nimmer)|blutung',
  'sekund\\w*|hotel\\w*|ulic\\w*|drodze|szos\\w*|autostrad\\w*|padok\\w*|barier\\w*|ogladam|pieszo|nie oddycha|krwawieni\\w*',
  'segundos?|hotel|comer|calle|carretera|autopista|paddock|barrera|valla|mirando|andando|a pie|no respira|hemorragia|sangr\\w*',
])

export const stopsForFallen: Worded = {
  label: 'stopsForFallen',
  isTold: says([stops, fallen], isNoRider),
  insteadOf: [firstAid, emergency, crash, track, trackside, reckless, head, injury, unclear],
  isSure: true,
}
