/** Whoever stares at the rider ahead, or at his own front wheel, rides where he looks. */

import { anyOf } from '../questions/askingHow'
import { drillTexts } from './drillTexts'
import type { Further } from './furtherAsked'
import type { Basic } from './trackDayBasics'

const looking = anyOf([
  'star(e|es|ing)|look(ing)?|eyes|fixat\\w*|watch(ing)?|(keep|stop|always) (copy|follow)ing',
  'glotz\\w*|starr\\w*|schau\\w*|guck\\w*|blick\\w*|augen|fixier\\w*',
  'gapi\\w*|patrz\\w*|wpatr\\w*|wzrok\\w*|oczy',
  'mir(o|ar|ando)|vista|ojos|fij(o|ar|arme)',
])
/**
 * One word may come between, as in "the guy riding in front". The lookahead refuses "in front of
 * the wheel", which is about the ground before the rider's own motorcycle and not about somebody
 * ahead.
 */
const riderAhead = anyOf([
  '(guy|rider|bike|bloke|lad|man|person|one|wheel|back) (\\w+ )?(in front|ahead)(?! of the wheel)',
  'vordermann\\w*|vorausfahrend\\w*|(den|dem|der) vor mir',
  'przede mna|(tego|tym|ten|kolego) (\\w+ )?z przodu|poprzednik\\w*',
  '(el|al|del|la) de (a)?delante',
])
/**
 * In English, "front" or "the" has to stand right before "wheel", so that "his rear wheel" isn't
 * taken for the rider's own front one. The ground just ahead counts too, as a look there is just
 * as short.
 */
const ownWheel = anyOf([
  '(front |the )wheel|ground (in front|right)',
  'vorderrad|(den )?boden vor',
  'przednie kolo|przed kolo|pod kolo',
  '(mi )?rueda delantera|delante de (la|mi) rueda|el suelo',
])
/** A look at a flag or a screen is another matter, and what the motorcycle or the rider does meanwhile may be a danger. */
const other = anyOf([
  'flags?|times?|seconds?|gap|phone|dash|screen|video|tires?|tyres?|chain|brakes?|lever|bars?|fork|bikes? (\\w+ )?\\w+s|shak\\w*|wobbl\\w*|weav\\w*|loose|leak\\w*|smok\\w*|oil|fire|burn\\w*',
  'crash\\w*|fell|blurr\\w*|dizzy|double|blood|bleed\\w*|hurts?|pain|when|while|because|and|but',
  'flagge\\w*|zeit(en)?|sekunden?|abstand|handy|display|video|\\w*reifen|kette|bremsen?|hebel|lenker|gabel|wackel\\w*|flatter\\w*|schuttel\\w*|pendel\\w*|locker|undicht|rauch\\w*|ol|feuer|brenn\\w*',
  '\\w*sturz\\w*|verschwommen|schwindl\\w*|doppelt|blut\\w*|weh|schmerz\\w*|wenn|wahrend|weil|und|aber',
  'flag\\w*|czas\\w*|sekund\\w*|telefon\\w*|ekran\\w*|film\\w*|opon\\w*|lancuch\\w*|hamul\\w*|klamk\\w*|kierownic\\w*|widel\\w*|trzes\\w*|telep\\w*|luzn\\w*|cieknie|dym\\w*|olej\\w*|ogien|pali',
  'upad\\w*|wywroc\\w*|niewyrazn\\w*|kreci|podwojn\\w*|krew|boli|bol|gdy|kiedy|bo|ale',
  'banderas?|tiempos?|segundos?|movil|pantalla|video|neumatico\\w*|cadena|frenos?|maneta|manillar|horquilla|tiembl\\w*|temblor\\w*|flane\\w*|floj[oa]|suelt[oa]|pierde|humo|aceite|fuego|arde',
  'caida|cayo|borros[oa]|mare\\w*|doble|sangre|duele\\w*|dolor|cuando|mientras|porque|pero',
])

const whereToLook = anyOf([
  'where (\\w+ ){0,6}(eyes|look|looking)',
  '(wo|wohin) (\\w+ ){0,6}(augen|blick|(hin)?(schau|guck)\\w*)',
  '(gdzie|dokad) (\\w+ ){0,6}(oczy|wzrok|patrz\\w*)',
  'donde (\\w+ ){0,6}(ojos|vista|mir\\w*)',
])
/**
 * Riders often name a corner without the word, so "right hander" or "long left" is enough. The
 * German pattern allows an adjective, so "in einer blinden kurve" matches here as well as in
 * blindCorner; the entry for blind corners stands earlier in lookingBasics.
 */
const inCorner = anyOf([
  'in (a |the )?(corners?|turns?|bends?)|mid ?corner|(right|left) ?handers?|(long|fast|slow|tight) (right|left)s?',
  '(in|mitten in) (der |einer |den )?(\\w+ )?kurven?|(langen?|schnellen?|engen?) (rechts|links)\\w*',
  'w (\\w+ )?(zakre\\w+|luku)|(dlug|szybk|woln)\\w* (praw|lew)\\w*',
  'en (la |una |las )?curvas?|(derecha|izquierda) (larga|rapida|lenta)',
])
/**
 * "Look up" and "notes" are about searching for something, not about where the eyes go, so they
 * rule an entry out. Crests do so too, as the general texts don't deal with them. The entry for
 * blind corners leaves this check out, because its own text covers a crest.
 */
const lookingUp = anyOf([
  'look (\\w+ )?up|crests?|brow|notes?',
  'kuppen?|nachschau\\w*|notiz\\w*',
  'wzniesieni\\w*|garb\\w*|notat\\w*',
  'rasantes?|notas?',
])

/**
 * A corner is also blind when the rider says that he can't see its exit. The optional space in
 * "can ?t" takes both "cant" and "can t", as the pattern has no apostrophe to match.
 */
const blindCorner = anyOf([
  'blind (\\w+ ){0,2}(corners?|turns?|bends?|exits?|crests?|ones?|left|right)|(can ?t|cannot|don ?t) see (\\w+ ){0,3}(exit|apex|through (the|a) (corner|turn|bend))',
  'blinden? (\\w+ )?(kurven?|ecken?)|kurven? (\\w+ ){0,4}nicht (ein(sehen|sehbar)|sieht)',
  '(slep|niewidoczn)\\w+ (\\w+ )?(zakre\\w+|luk\\w*)|zakre\\w+ (\\w+ ){0,2}(slep|niewidoczn)\\w+',
  'curvas? (\\w+ )?(ciegas?|sin visibilidad)|no (\\w+ )?ve\\w* (\\w+ )?salida',
])
const howToTakeIt = anyOf([
  'where|how|what|when|tips?',
  'wo|wohin|wie|was|wann|worauf|tipps?',
  'gdzie|dokad|jak|co|kiedy|na co',
  'donde|adonde|como|que|cuando|consejos?',
])
/**
 * "How many blind corners are there?" passes both blindCorner and howToTakeIt through "how", but
 * wants a number, so "how many" rejects it here. Past forms such as "did" ask what happened, not
 * what to do.
 */
const ofPlaces = anyOf([
  'which|how (many|fast)|did|(it|he|she|there) was|were',
  'welche\\w*|wie ?viele?|wie schnell|war|hab\\w*',
  'ktor\\w+|ile|byl\\w*',
  'cual(es)?|cuant[oa]s?|hice|fue',
])

/**
 * A follow-up to the answers about looking in general, which is why its text opens with "Yes" and
 * says "too". In English the bare word is enough, since the earlier answer has set the subject.
 * The entry for the straight itself doesn't carry it, as its own text already says the same.
 */
const onStraight: Further = {
  said: anyOf([
    'straights?',
    '(auf|bei|an) (\\w+ )?geraden?',
    '(na|po) (\\w+ )?prost(ej|ych)',
    '(en|por) (\\w+ )?rectas?',
  ]),
  text: {
    en: 'Yes, on the straight too: look to its far end, not at the tarmac in front of the wheel. From there your eyes go to your braking marker, and once you brake, on to the apex.',
    pl: 'Tak, na prostej też: patrz na jej koniec, a nie na asfalt przed kołem. Stamtąd przenieś wzrok na punkt hamowania, a gdy już hamujesz, dalej na apeks.',
    de: 'Ja, auch auf der Geraden: Schau an ihr Ende, nicht auf den Asphalt vor dem Rad. Von dort geht der Blick zu deinem Bremspunkt und, sobald du bremst, weiter zum Scheitel.',
    es: 'Sí, en la recta también: mira a su final, no al asfalto delante de la rueda. De ahí la vista va a tu referencia de frenada y, cuando ya frenas, al vértice.',
  },
}

/**
 * The preposition is required because this is tested on a whole question, where "look straight
 * ahead" is no place on the track. German "gerade" can also mean "just now", so an article is
 * needed there as well.
 */
const alongStraight = anyOf([
  '(on|down|along) (the |a )?(\\w+ )?straights?',
  '(auf|in) (der|den|einer) (\\w+ )?geraden?',
  'na (\\w+ )?prost(ej|ych)',
  '(en|por) (la |las |una )?(\\w+ )?rectas?',
])

const further = anyOf([
  'look(ing)? (\\w+ )?(further|farther)( ahead)?',
  'weiter (\\w+ ){0,2}(schau|guck|blick)\\w*|(schau|guck|blick)\\w* (\\w+ ){0,2}weiter|vorausschau\\w*',
  'patrz\\w* (\\w+ )?(dalej|daleko)|dalej patrz\\w*',
  'mir\\w+ (\\w+ )?mas (lejos|adelante|alla)',
])
/** "Everybody keeps telling me to" wants to know how as well. */
const toldByOthers = anyOf([
  'tell(s|ing)?|told|says?|saying|shout\\w*|drum\\w*|everyone|everybody|how|why',
  'sag(t|en)|predig\\w*|hammer\\w*|trichter\\w*|red(en|et)|alle|wie|warum|wieso',
  'mowi\\w*|tluk\\w*|tlucz\\w*|kaz(e|a)|powtarza\\w*|wbija\\w*|wszyscy|jak|czemu|dlaczego|po co',
  'dicen?|repiten?|machac\\w*|insisten?|todos|como|por que|para que',
])

export const lookingBasics: Basic[] = [
  {
    told: [whereToLook, alongStraight],
    not: new RegExp(`${other.source}|${lookingUp.source}`),
    text: {
      en: 'On the straight, look to its far end, not at the tarmac in front of the wheel, and find your braking marker early; once you brake, your eyes go on to the apex. A short glance at the dash is fine at the beginning of the straight; don’t look back.',
      pl: 'Na prostej patrz na jej koniec, a nie na asfalt przed kołem, i wcześnie znajdź swój punkt hamowania; gdy już hamujesz, przenieś wzrok na apeks. Na początku prostej możesz krótko zerknąć na zegary; do tyłu się nie oglądaj.',
      de: 'Schau auf der Geraden an ihr Ende, nicht auf den Asphalt vor dem Rad, und such früh deinen Bremspunkt; sobald du bremst, geht der Blick weiter zum Scheitel. Ein kurzer Blick auf die Instrumente ist am Anfang der Geraden in Ordnung; schau nicht zurück.',
      es: 'En la recta mira a su final, no al asfalto delante de la rueda, y busca pronto tu referencia de frenada; cuando ya frenas, la vista va al vértice. Un vistazo corto al cuadro vale al principio de la recta; no mires atrás.',
    },
  },
  {
    told: [blindCorner, howToTakeIt],
    not: ofPlaces,
    text: {
      en: 'In a blind corner, look at the furthest piece of track that you can see, and let your eyes move on as it opens. Where it drops out of sight behind a crest, aim for something fixed beyond, such as a tree or a marshal’s post. Turn in late, and open the throttle only when you see the exit.',
      pl: 'W ślepym zakręcie patrz na najdalszy kawałek toru, jaki widzisz, i przesuwaj wzrok, w miarę jak zakręt się otwiera. Gdy tor znika za wzniesieniem, celuj w coś stałego za nim, na przykład w drzewo albo stanowisko sędziów. Skręcaj późno i dodaj gazu dopiero, gdy widzisz wyjście.',
      de: 'Schau in einer blinden Kurve auf das fernste Stück Strecke, das du siehst, und lass den Blick weiterwandern, wenn sie sich öffnet. Verschwindet sie hinter einer Kuppe, ziel auf etwas Festes dahinter, etwa einen Baum oder einen Streckenposten. Lenk spät ein und gib erst Gas, wenn du den Ausgang siehst.',
      es: 'En una curva ciega, mira el trozo de pista más lejano que veas y ve llevando la vista más allá a medida que se abre. Si la pista desaparece tras un cambio de rasante, apunta a algo fijo que haya detrás, como un árbol o un puesto de comisarios. Gira tarde y abre gas solo cuando veas la salida.',
    },
  },
  {
    told: [looking, riderAhead],
    not: other,
    text: {
      en: 'Look past the rider ahead to your own braking marker, then to the apex and the exit, as if nobody were there. Leave a gap of two or three bikes so that you see the track; if you still copy every mistake, let them go for half a lap.',
      pl: 'Patrz ponad tym, kto jedzie przed Tobą, na własny punkt hamowania, potem na apeks i wyjście, jakby nikogo tam nie było. Zostaw odstęp dwóch, trzech motocykli, żeby widzieć tor; jeśli nadal powtarzasz cudze błędy, daj mu odjechać na pół okrążenia.',
      de: 'Nimm die Augen vom Vordermann: Schau an ihm vorbei auf deinen eigenen Bremspunkt, dann zum Scheitel und zum Ausgang, als wäre niemand da. Lass zwei, drei Motorradlängen Abstand, damit du die Strecke siehst; machst du trotzdem jeden Fehler mit, lass ihn eine halbe Runde ziehen.',
      es: 'Mira más allá del de delante, a tu propia referencia de frenada, luego al vértice y a la salida, como si no hubiera nadie. Deja un hueco de dos o tres motos para ver la pista; si aun así copias cada error, déjalo ir media vuelta.',
    },
  },
  {
    told: [whereToLook, inCorner],
    not: new RegExp(`${other.source}|${lookingUp.source}`),
    text: drillTexts.looking,
    more: [onStraight],
  },
  {
    told: [further, toldByOthers],
    not: new RegExp(`${other.source}|${lookingUp.source}`),
    text: drillTexts.looking,
    more: [onStraight],
  },
]

/** His own records may say more of it, so that it is no basic of its own. */
export const lookingDown: Basic = {
  told: [looking, ownWheel],
  not: other,
  text: drillTexts.looking,
  more: [onStraight],
}

/** Whether a message only tells where its rider looks, which no warning cures. */
export const tellsWhereHeLooks = (said: string) =>
  [...lookingBasics, lookingDown].some(
    ({ told, not }) => told.every((way) => way.test(said)) && !not?.test(said),
  )
