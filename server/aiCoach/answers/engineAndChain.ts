/** What to check when the chain is loud, or when the engine bogs as the throttle opens: no setting cures these. */

import { anyOf } from '../questions/askingHow'
import type { Basic } from './trackDayBasics'

/**
 * Holds two checklists as data, one for a noisy chain and one for an engine that stumbles as the
 * gas opens. In each entry, `told` pairs a pattern for one half of the complaint with one for the
 * other: in "the chain rattles", "chain" fits the first and "rattles" the second. `not` names
 * look-alikes such as a timing chain, or bogging on a climb, which gearing explains better. Within
 * `anyOf` the strings run English, German, Polish, Spanish, unlike the `text` keys, and are
 * spelled without accents ("lancuch", "pinon"), so new words must keep that order and spelling.
 */
export const engineAndChain: Basic[] = [
  {
    told: [
      anyOf(['chain', '(antriebs)?kette', 'lancuch\\w*', 'cadena']),
      anyOf([
        'nois(e|es|y)|rattl\\w*|clatter\\w*|slapping|clunk\\w*|grind(s|ing)|creak\\w*|squeak\\w*|loud|clack\\w*',
        '\\w*gerausch\\w*|klapper\\w*|rassel\\w*|ratter\\w*|knack\\w*|knirsch\\w*|quietsch\\w*|laut|krach|larm',
        'halas\\w*|stuka\\w*|klekocz\\w*|klekot\\w*|grzechocz\\w*|brzeczy|trzeszczy|piszczy|skrzypi|glosn\\w*|chrobocz\\w*',
        'ruidos?|ruidosa|suena|traquete\\w*|chirria|cruje|rechina|chilla',
      ]),
    ],
    not: anyOf(['timing|cam ?chain', 'steuerkette\\w*', 'rozrzad\\w*', 'distribucion']),
    text: {
      en: 'Measure the slack first, at several points of a turn of the wheel. If it is the same everywhere, set it to what the manual gives and lube the chain. With tight spots, or if you can pull it off the rear sprocket by half a tooth, it is finished: replace it together with both sprockets.',
      pl: 'Najpierw zmierz luz w kilku miejscach, obracając koło. Jeśli wszędzie jest taki sam, ustaw go według instrukcji i nasmaruj łańcuch. Gdy miejscami się napina albo da się go odciągnąć od tylnej zębatki o pół zęba, jest do wymiany, razem z obiema zębatkami.',
      de: 'Miss zuerst den Durchhang, an mehreren Stellen einer Radumdrehung. Ist er überall gleich, stell ihn nach Handbuch ein und schmier die Kette. Spannt sie stellenweise oder lässt sie sich hinten einen halben Zahn vom Kettenrad abheben, ist sie fertig: Tausch sie mit Ritzel und Kettenrad.',
      es: 'Mide primero la holgura en varios puntos de una vuelta de rueda. Si es igual en todos, ajústala a lo que dice el manual y engrasa la cadena. Si hay puntos tensos, o se separa medio diente de la corona al tirar de ella, está acabada: cámbiala junto con piñón y corona.',
    },
  },
  {
    told: [
      anyOf([
        'bog(s|ged|ging)?( down)?|hesitat\\w*|stumbl\\w*|stutter\\w*|splutter\\w*|sputter\\w*|flat spot|(chokes|coughs)',
        'verschluck\\w*|stotter\\w*|ruckel\\w*|(nimmt|nimmts) (\\w+ ){0,3}gas (\\w+ )?(nicht|schlecht|verzogert|ned|net)|(nimmt|nimmts) (\\w+ ){0,3}(kein|schlecht|verzogert) (\\w+ )?gas|sauft (\\w+ )?ab',
        '(dlawi|dusi|zacina|krztusi|zalewa) sie|(sie) (dlawi|dusi|zacina|krztusi)|przerywa|szarpie',
        'se (\\w+ )?(ahoga|atraganta|viene abajo|queda)|tose|titubea|(da|pega) tirones|ratea|vacio',
      ]),
      anyOf([
        'throttle|gas|open (it|up)|accelerat\\w*|on the power',
        'gas(geben|griff|annahme)?|aufdreh\\w*|aufmach\\w*|beschleunig\\w*|aufziehen?',
        'gaz\\w*|odkrec\\w*|przyspiesz\\w*|manetk\\w*',
        'gas|aceler\\w*|abr(o|ir)',
      ]),
    ],
    not: anyOf([
      'hill|uphill|climb|sprockets?|teeth|gearing|i (hesitate|stumble|choke)|rear|front',
      'berg\\w*|bergauf|steigung|ritzel|kettenrad|ubersetzung|hinterrad|heck|hinten|vorne?',
      'gor(e|ke)|podjazd\\w*|zebat\\w*|przelozen\\w*|tyl\\w*|przod\\w*|kierownic\\w*',
      'cuesta|subida|pinon|corona|desarrollo|trasera|detras|delante\\w*',
    ]),
    text: {
      en: 'Check in this order: enough fresh fuel and a clear tank breather, the free play of the throttle, a clean air filter, then the mapping, above all with another exhaust. If it only bogs from low revs, take that corner one gear lower. If it stays, have the engine looked at.',
      pl: 'Sprawdź po kolei: czy jest dość świeżego paliwa i drożne odpowietrzenie zbiornika, luz manetki gazu, czysty filtr powietrza, a potem mapę zapłonu i wtrysku, zwłaszcza przy innym wydechu. Jeśli dzieje się to tylko z niskich obrotów, jedź ten zakręt o bieg niżej. Jeśli nie minie, niech ktoś obejrzy silnik.',
      de: 'Prüf der Reihe nach: genug frischer Sprit und freie Tankentlüftung, das Spiel am Gasgriff, ein sauberer Luftfilter, dann das Mapping, vor allem mit anderem Auspuff. Passiert es nur aus niedrigen Drehzahlen, fahr die Kurve einen Gang niedriger. Bleibt es, lass den Motor ansehen.',
      es: 'Revisa por orden: gasolina suficiente y reciente y el respiradero del depósito libre, el juego del puño del gas, el filtro de aire limpio y luego el mapa de inyección, sobre todo con otro escape. Si solo pasa desde pocas vueltas, haz esa curva con una marcha menos. Si sigue, que miren el motor.',
    },
  },
]
