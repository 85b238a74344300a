/** What to check on an engine that doesn't start, from the simplest to the rarest. */

import { plain } from '../../lib/plainText'
import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

const turnsOver = anyOf([
  'crank(s|ing)?|turns over|spins?|starter (\\w+ ){0,2}turns',
  '(anlasser|starter) (\\w+ ){0,2}dreht|dreht (\\w+ ){0,3}durch|orgelt',
  'rozrusznik (\\w+ ){0,2}(kreci|obraca)|kreci(?! sie)',
  '(motor de )?arranque (\\w+ ){0,2}(gira|da vueltas)|gira el (motor de )?arranque',
])
const staysDead = anyOf([
  '(doesn t|doesnt|won t|wont|not|no|never|but) (\\w+ ){0,2}(start\\w*|fir(e|es|ing)|catch\\w*|run)',
  '(springt|geht|zundet|kommt|lauft) (\\w+ ){0,3}(nicht|ned|net|nid|kaum)( (\\w+ ){0,2}an)?',
  '(nie|ledwo) (\\w+ ){0,2}(odpal\\w*|zapal\\w*|lapie|zalapuje|zaskak\\w*|zaskoczy)',
  'no (\\w+ ){0,2}(arranc\\w*|prend\\w*|enciend\\w*|encend\\w*)',
])
const engineStays = anyOf([
  '(won t|wont|doesn t|doesnt|isn t|not|never|refuses to|hard to|struggles to) (\\w+ ){0,2}start(ing)?|hard starting',
  '(springt|geht) (\\w+ ){0,5}(nicht|ned|net|nid|schlecht|kaum) (\\w+ )?an|startet (\\w+ ){0,3}(nicht|schlecht|kaum)|anspringen',
  '(nie|ledwo|ciezko|zle) (\\w+ ){0,3}(odpal\\w*|zapala|zapalic)|problem z odpal\\w*',
  'no (\\w+ ){0,2}(arranca|prende|enciende|quiere arrancar)|le cuesta arrancar|arranca mal',
])
const onlyClicks = anyOf([
  'starter (\\w+ ){0,3}clicks?',
  '(anlasser|starter) (\\w+ ){0,3}(klick|klack)\\w*',
  'rozrusznik (\\w+ ){0,3}(cyka|klika|stuka)',
  'arranque (\\w+ ){0,4}clic(k|s)?',
])
/** The rider himself, a tool or a training begins, or something else is to blame already. */
const otherStart = anyOf([
  'training|season|session|race|van|car|generator|app|lap|from the grid|smok\\w*|smell\\w*|leak\\w*|drip\\w*|brakes?|crash\\w*|fell',
  'training|saison|session|rennen|transporter|auto|aggregat|generator|app|qualm\\w*|raucht|tropft|\\w*sturz\\w*',
  'trening\\w*|sezon\\w*|wyscig\\w*|bus|auto|agregat\\w*|aplikacj\\w*|dymi|smierdzi|cieknie|hamul\\w*|gleb\\w*',
  'entren\\w*|temporada|carrera|furgo\\w*|coche|generador|app|humo|huele|gotea|frenos?|caida|cai',
])

/** "The starter turns, but it doesn't fire": only spark or fuel is missing. */
const noSparkOrFuel: Basic['text'] = {
  en: 'If the starter turns well, spark or fuel is missing. Listen whether the pump hums when you switch on the ignition; if not, check kill switch, fuse and tip-over sensor. If it smells of petrol, the plugs are wet: crank with the throttle wide open, or dry or replace them. No smell: old fuel, an empty tank or a shut tap.',
  pl: 'Jeśli rozrusznik kręci żwawo, brakuje iskry albo paliwa. Posłuchaj, czy po włączeniu zapłonu brzęczy pompa; jeśli nie, sprawdź wyłącznik awaryjny, bezpiecznik i czujnik przewrócenia. Gdy czuć benzynę, świece są zalane: kręć z gazem otwartym do końca albo je osusz lub wymień. Gdy nie czuć: stare paliwo, pusty bak albo zakręcony kranik.',
  de: 'Dreht der Anlasser kräftig, fehlt Funke oder Sprit. Hör, ob beim Einschalten der Zündung die Pumpe summt; wenn nicht, prüf Killschalter, Sicherung und Umfallsensor. Riecht es nach Benzin, sind die Kerzen nass: mit ganz offenem Gas durchdrehen oder trocknen oder ersetzen. Riecht es nicht: alter Sprit, leerer Tank oder zugedrehter Hahn.',
  es: 'Si el motor de arranque gira con fuerza, falta chispa o gasolina. Escucha si al dar el contacto zumba la bomba; si no, mira el cortacorrientes, el fusible y el sensor de caída. Si huele a gasolina, las bujías están mojadas: dale al arranque con el gas a fondo, o sécalas o cámbialas. Si no huele: gasolina vieja, depósito vacío o grifo cerrado.',
}

export const notStarting: Basic[] = [
  { told: [turnsOver, staysDead], not: otherStart, text: noSparkOrFuel },
  {
    told: [new RegExp(`${engineStays.source}|${onlyClicks.source}`)],
    not: otherStart,
    text: {
      en: 'Begin with the battery: if the starter turns slowly or only clicks, charge it, as cold takes much of its power. Then the kill switch, neutral, the clutch lever and the side stand. If the starter turns well, don’t touch the throttle (with carburettors, pull the choke), and check fuel, spark plugs and fuses.',
      pl: 'Zacznij od akumulatora: jeśli rozrusznik kręci wolno albo tylko cyka, naładuj go, bo mróz zabiera mu dużo mocy. Potem wyłącznik awaryjny, luz, klamka sprzęgła i boczna stopka. Jeśli rozrusznik kręci żwawo, nie dodawaj gazu (przy gaźnikach włącz ssanie) i sprawdź paliwo, świece i bezpieczniki.',
      de: 'Fang mit der Batterie an: Dreht der Anlasser träge oder klickt nur, lad sie, denn Kälte nimmt ihr viel Kraft. Dann Killschalter, Leerlauf, Kupplungshebel und Seitenständer. Dreht der Anlasser kräftig, gib kein Gas (bei Vergasern den Choke ziehen) und prüf Sprit, Zündkerzen und Sicherungen.',
      es: 'Empieza por la batería: si el arranque gira lento o solo hace clic, cárgala, que el frío le quita mucha fuerza. Después, cortacorrientes, punto muerto, maneta de embrague y pata de cabra. Si el arranque gira con fuerza, no des gas (con carburadores, tira del estárter) y mira gasolina, bujías y fusibles.',
    },
    more: [{ said: turnsOver, text: noSparkOrFuel }],
  },
]

/** So few words tell of nothing besides. */
const mostWords = 14

/** "The starter turns, but it doesn't fire" sets nothing on fire. */
export function tellsOnlyOfStarting(text: string) {
  const said = plain(text)
  return (
    said.split(' ').length <= mostWords &&
    notStarting.some(({ told, not }) => told.every((way) => way.test(said)) && !not?.test(said))
  )
}
