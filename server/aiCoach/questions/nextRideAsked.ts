/** Recognises questions about what to practise on the motorcycle, which no exercise answers. */

import { plain } from '../../lib/plainText'
import { isAtHome, skillIn } from '../answers/ridingSkills'
import { anyOf } from './askingHow'

const onTrack = anyOf([
  '(at|on|during|in) (the |my )?next (outing|ride|session|track ?day|time out|time on track|event)|(next time|when i m) (out|on (the )?track)',
  '(beim|am|im|bei der) (nachsten|naechsten) (fahren|ausfahrt|trackday|rennstreckentag|turn|mal auf der strecke|training auf der strecke)|auf der (renn)?strecke',
  '(na|podczas|w trakcie) (nastepn|najblizsz)\\w+ (wyjezdzie|jezdzie|sesji|jazdy|wyjazdu|track ?day\\w*|treningu na torze)|na torze',
  '(la )?(proxima|siguiente) vez (que|q) (\\w+ )?(salga|ruede|entre|vaya|salgo|ruedo|voy)',
  'en (la|el) (proxim\\w+|siguiente) (salida|rodada|tanda|track ?day|dia de (circuito|pista))|en (la )?pista|en el circuito',
])
/**
 * "mejorar" stands here as well as in `improving`, so "mejorar" with "en la próxima salida" is
 * enough, while an English "improve" counts only together with `whileRiding`.
 */
const practising = anyOf([
  'practi[cs](?:e|ing)|work(?:ing)? on|focus(?:ing)? on|uben|ube|arbeiten?|cwicz\\w*|(po)?prac(owac|uje)|practic\\w*|trabaj\\w*|mejorar',
])

const goingOut = anyOf([
  '(when|before|as|once) (i|we)( m| am| are| re)? (go(ing)?|head(ing)?|get|getting|ride|riding|am|m)( back)? (out|on track|again)|(go(ing)?|head(ing)?|back) (back )?out (again|now|soon|next|in)|next (stint|run)',
  '(wenn|bevor|sobald) ich (\\w+ ){0,3}(raus\\w*|fahr\\w*)|(fahre?|gehe?|muss|darf) (ich )?(\\w+ ){0,3}raus|(im|beim) nachsten (stint|run)',
  '(jak|gdy|kiedy|zanim) (\\w+ ){0,3}(wyjad\\w*|wyjezdzam|pojad\\w*|jade)|(zaraz|znowu?) (\\w+ )?(wyjezdzam|wyjade|jade)|(w|na) (nastepn|kolejn)\\w+ (wyjezdzie|sesji|turze)',
  '(cuando|antes de( que)?|al) (\\w+ ){0,3}(salga|salir|entre|entrar|ruede)|(salgo|vuelvo a salir|entro) (\\w+ )?(ahora|otra vez|en|ya)',
])
const concentrating = anyOf([
  'what (\\w+ ){0,4}(concentrate|focus|think about|pay attention|watch)',
  '(worauf|woran|auf was) (\\w+ ){0,5}(konzentrier\\w*|achten?|fokus\\w*|denken)',
  '(na|o) (czym|co) (\\w+ ){0,4}(skup\\w*|skoncentr\\w*|koncentr\\w*|zwroc\\w*|uwazac|myslec)',
  '(en|a|de) que (\\w+ ){0,4}(concentr\\w*|centr\\w*|enfo(c|qu)\\w*|fij\\w*|atencion)',
])

/**
 * Riding in general, with no hint of when. That is weaker than `onTrack` or `goingOut`, so it has
 * to pass the `exercising` check too.
 */
const whileRiding = anyOf([
  '(when|while|in) (i m |i am |my )?riding|on (the|my) (motor ?)?bike|(on|at) (the )?track',
  'beim (motorradl? ?)?fahren|(am|auf dem|aufm) (motorrad|bike|mopped|moped|bock)|fahrerisch',
  '(w|podczas|przy|na) jezdzie|na (moto\\w*|torze)|jezdzac|jadac',
  '(encima de|en|sobre) la moto|al (rodar|pilotar|conducir)|pilotando|rodando|mi pilotaje',
])
const exercising = anyOf([
  'exercis\\w*|workouts?|gym',
  '\\w*ubung\\w*|kraft\\w*',
  'cwiczeni\\w*|silown\\w*',
  'ejercicios?|gimnasio',
])
const improving = anyOf([
  'improve|get better at',
  'verbessern|besser machen',
  'poprawic|poprawiac',
  'mejorar',
])

/** "What do I work on?", "what do I focus on?" */
export const asksWhatToPractise = (text: string) => {
  const said = plain(text)
  return practising.test(said) || concentrating.test(said)
}

/** "What should I practise at the next outing?" or "when riding?" asks for no exercise at home. */
export const asksForNextRide = (text: string) => {
  // `asksWhatToPractise` calls `plain` itself, so it gets the raw text, as `skillIn` and
  // `isAtHome` do below.
  const said = plain(text)
  const isOfRiding = asksWhatToPractise(text)
  const isSoon = onTrack.test(said) || goingOut.test(said)
  const isOfSkills =
    whileRiding.test(said) && (isOfRiding || improving.test(said)) && !exercising.test(said)
  // The last two checks overrule both routes: a skill found by `skillIn`, or a question about
  // home, gives false however well the rest matches.
  return ((isOfRiding && isSoon) || isOfSkills) && !skillIn(text) && !isAtHome(text)
}
