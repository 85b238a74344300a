import { plain } from '../lib/plainText'
import { vocabulary } from '../lib/vocabulary'
import { type BodyPart, bodyText, partsIn } from './bodyParts'

const { topicsIn: signsIn } = vocabulary({
  /** These words always mean pain. */
  hurts: {
    en: 'hurts, hurt, hurting, ache, aches, aching, sore, painful, swollen, sprain*, dislocat*, fractur*',
    pl: 'boli, bola, bolal*, bolec, bolesn*, obolal*, spuchn*, skrecil*, skrecon*, zwichn*',
    de: 'schmerzt, schmerzen in, schmerzend*, weh, wehtut, wehtun, wehgetan, geschwollen*, verstaucht*, verletzt, gezerrt',
    es: 'duele, duelen, dolia, doler, doliendo, dolorid*, hinchad*, torcedura*, esguince*, lesionad*, me lesion*, me hice dano',
  },
  /** Nouns, which may also be part of a question about prevention. */
  pain: {
    en: 'pain, pains, bad back, stiff back, back problem*, back trouble, back issue*, back surgery, injury, injuries, injured',
    pl: 'bol, bolu, bole, kontuzj*, uraz, urazu, urazy',
    de: 'schmerz, schmerzen, *schmerzen, verletzung*',
    es: 'dolor, dolores, lesion, lesiones',
  },
  /** These words mean an injury only together with a part of the body. */
  trouble: {
    en: 'bad, problem, problems, trouble, issue, issues, killing me, broke, broken, surgery, operat*, torn, tore, twisted, pulled, stiff, bruis*, strained, strain, crashed, numb, tingl*, pinched, inflam*, tendinitis, tendonitis, arthritis, dodgy, wrecked, busted',
    pl: 'problem, problemy, chory, chora, chore, chorego, zlaman*, zlamal*, operac*, operow*, naciagn*, naderw*, zerwan*, sztywn*, dretwi*, stluczon*, stluk*, zapalen*, uszkodz*',
    de: 'problem, *probleme, kaputt*, steif*, gebrochen, operiert, op, gerissen, verdreht, geprellt, taub, eingeklemmt, entzund*, kribbel*, beschwerden',
    es: 'mala, malo, esta mal, estan mal, va mal, van mal, ando mal, anda mal, muy mal, rodilla mal, espalda mal, hombro mal, muneca mal, cuello mal, codo mal, tobillo mal, mano mal, pierna mal, cadera mal, brazo mal, mal de, fatal, problema*, molestia*, molesta*, roto, rota, rotura*, fractura*, operad*, operacion, torcid*, rigid*, contractura*, inflamad*, dormid*, golpe*, tocada, tocado, fastidiad*',
  },
  /** Questions about prevention: nothing hurts yet. */
  prevention: {
    en: 'prevent*, avoid*',
    pl: 'zapobieg*, unika*, uniknac',
    de: 'vorbeug*, beuge, vermeid*, verhinder*',
    es: 'prevenir, prevengo, prevencion, evit*',
  },
  own: { en: 'my', pl: 'moj*, moich, mnie', de: 'mein*, mir', es: 'mi' },
  /** Words that `vocabulary` would otherwise correct to one of the words above. */
  harmless: {
    en: 'lesson, lessons, session, sessions, paint, brake*, braking, break, stuff, stolen, woollen',
    pl: 'sesja',
    de: 'vorletzt*, letzt*, stollen*, sollen',
    es: 'sesion, sesiones',
  },
})

/** Phrases without pain: "Does rain hurt my lap times?", "nobody got hurt", "no pain any more". */
const noPain =
  /\b(nothing (\w+ )?(hurts?|aches?)|(tut|tat) (\w+ ){0,2}(nichts|nix) weh|(nichts|nix) (tut|tat) (\w+ )?weh|nic (\w+ ){0,2}nie boli|no me (duele|dolio) nada)\b(?! (except|but|apart|other|ausser|bis auf|nur|oprocz|poza|tylko|excepto|salvo|menos|solo))|\b(no|no more|keine?|ohne|bez|sin) (pains?|schmerzen|bolu|dolor(es)?)\b|\b(nobody|no one|noone|niemand|nikt|nadie) (\w+ ){0,2}(hurt|verletzt|wehgetan|boli|lesionad\w|dano)\b|\b(painful to watch|schmerzhaft anzusehen|bolalo patrzec|dolia verlo)\b|\b(hurts?|tat weh|dolio|duele|zabolalo|boli)( \w+){0,2} (pride|ego|wallet|orgullo|bolsillo|stolz|geldbeutel|portfel)\b|\bhurt(s|ing)? (\w+ )?(lap|time|pace|speed|performance|grip|tire|tyre|engine|bike)\w*/g

/** "With my knee like this I can't run", "my wrists niggle": no word of pain, but of what to spare. */
const limits = new RegExp(
  [
    '(can t|cant|cannot|can not|shouldn t|shouldnt|not supposed to|not allowed to) (\\w+ )?(run|jog|jump|squat)|niggl\\w*|twing\\w*|play(s|ing) up',
    '(kann|darf|soll) (\\w+ ){0,3}(nicht|ned|net|nid|nimmer) (\\w+ )?(laufen|joggen|rennen|springen)|zwick\\w*|zickt|muckt',
    'nie (moge|moze|powinn\\w*|wolno) (\\w+ )?(biegac|skakac)|cisn(a|ie)|strzyka\\w*|szwankuj\\w*|dokucza\\w*',
    'no (puedo|puede|debo|debe) (\\w+ )?(correr|saltar|trotar)|(por|con) lo de (la|el|mi|su) \\w+',
  ]
    .map((way) => `\\b(?:${way})\\b`)
    .join('|'),
)

/** The parts that a question about training asks to spare. */
export function limitedIn(text: string) {
  const parts = partsIn(text)
  return painIn(text) ?? (parts.length && limits.test(plain(text)) ? parts : undefined)
}

const bothArms =
  /\b(arms|forearms|hands|rece|przedramiona|dlonie|arme|unterarme|hande|brazos|antebrazos|manos)\b/
const fromBraking = /\b(brakes?|braking|hamowani\w+|bremsen|frenar|frenadas?|frenando)\b/
/** Both arms ache from braking: they are tired, which exercises cure. */
const isTired = (text: string, parts: BodyPart[]) =>
  parts.every((part) => part === 'wrist') &&
  bothArms.test(plain(text)) &&
  fromBraking.test(plain(text))

/**
 * Detects in a text that something hurts. Returns the parts to spare, an empty list if the text
 * does not say where, or undefined without pain. In doubt it assumes pain.
 */
export function painIn(text: string): BodyPart[] | undefined {
  const signs = signsIn(bodyText(text).replace(noPain, ' '))
  const parts = partsIn(text)
  if (isTired(text, parts)) return undefined
  const isOwn = signs.has('own')
  const isPain = signs.has('pain') && (!signs.has('prevention') || (isOwn && parts.length > 0))
  // "stiff back" alone may be about the motorcycle
  const isTrouble = signs.has('trouble') && parts.some((part) => isOwn || part !== 'back')
  return signs.has('hurts') || isPain || isTrouble ? parts : undefined
}
