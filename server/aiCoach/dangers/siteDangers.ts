/** Dangers on and beside the track, and on the way there. */

import type { Danger } from './dangers'
import { reckless } from './recklessDangers'

/** Something is wrong with the track itself, with the weather or with the help that must stand by. */
export const track: Danger = {
  ...reckless,
  text: {
    en: 'Nobody rides there now: with ice, oil, standing water, fog, blinding sun or a storm, with anything on the track, or without marshals and an ambulance, stay in the pits or come in slowly. Tell race control or the next marshal at once.',
    pl: 'Teraz nikt tam nie jeździ: gdy jest lód, olej, stojąca woda, mgła, oślepiające słońce albo burza, gdy coś leży na torze albo brakuje obsługi i karetki, zostań w boksie albo powoli zjedź. Od razu powiedz kierownictwu toru lub najbliższemu porządkowemu.',
    de: 'Da fährt jetzt niemand: Bei Eis, Öl, stehendem Wasser, Nebel, blendender Sonne oder Gewitter, wenn etwas auf der Strecke liegt oder Posten und Rettungswagen fehlen, bleib in der Box oder komm langsam herein. Sag es sofort der Rennleitung oder dem nächsten Posten.',
    es: 'Ahora no rueda nadie ahí: con hielo, aceite, agua encharcada, niebla, sol que ciega o tormenta, con algo en la pista, o sin comisarios ni ambulancia, quédate en boxes o entra despacio. Avisa enseguida a dirección de carrera o al comisario más cercano.',
  },
}

/** Somebody stands or walks where motorcycles ride. */
export const trackside: Danger = {
  ...reckless,
  text: {
    en: 'Behind the barrier, now, and only where spectators are allowed: whoever stops, stands, sits or walks where motorcycles ride is seen too late, and barriers and tire walls get hit. Marshals help who fell and fetch motorcycles and whatever lies there; nobody else, and no child, goes onto the track or into the pit lane.',
    pl: 'Za barierę, natychmiast, i tylko tam, gdzie wolno być widzom: kto się zatrzymuje, stoi, siedzi lub chodzi tam, gdzie jeżdżą motocykle, tego widać za późno, a w bariery i ściany z opon uderzają motocykle. Leżącym pomaga i zabiera motocykle oraz wszystko, co tam leży, obsługa toru; nikt inny, a już na pewno żadne dziecko, nie wchodzi na tor ani do alei serwisowej.',
    de: 'Hinter die Leitplanke, sofort, und nur dorthin, wo Zuschauer erlaubt sind: Wer dort anhält, steht, sitzt oder geht, wo Motorräder fahren, wird zu spät gesehen, und in Leitplanken und Reifenstapel schlagen Motorräder ein. Posten helfen Gestürzten und holen Motorräder und alles, was dort liegt; sonst geht niemand, erst recht kein Kind, auf die Strecke oder in die Boxengasse.',
    es: 'Detrás de la barrera, ya, y solo donde se permite público: a quien se para, se sienta o camina por donde pasan las motos se le ve demasiado tarde, y contra las barreras y los muros de neumáticos chocan motos. Los comisarios ayudan a quien se cae y recogen las motos y todo lo que haya ahí; nadie más, y menos un niño, pisa la pista ni el pit lane.',
  },
}

/**
 * One danger for the whole journey: its text covers tiredness, drink, seats, straps and tires
 * together, and speaks both to those who have not left yet and to those already on the road. The
 * spread has to come first, since `text` then replaces the one from `reckless`; the other fields
 * stay shared with it, so changing a nested value in place would change `reckless` too. reminderOf
 * looks for this very wording in earlier answers, so after a rewording an answer that holds the
 * old text no longer counts as a warning by it.
 */
export const transport: Danger = {
  ...reckless,
  text: {
    en: 'Do not drive like this: only rested and sober, everybody on a seat with a belt, every motorcycle held by four tight straps, nothing else loose, and with tires for the weather. If you are on the road, stop at the next safe place; after a breakdown everybody waits behind the barrier.',
    pl: 'Nie jedź w ten sposób: tylko po odpoczynku i na trzeźwo, każdy na fotelu i w pasach, każdy motocykl na czterech napiętych pasach, nic innego luzem, i na oponach odpowiednich do pogody. Jeśli już jesteś w drodze, zatrzymaj się w najbliższym bezpiecznym miejscu; po awarii wszyscy czekają za barierą.',
    de: 'Fahr so nicht: nur ausgeruht und nüchtern, jeder auf einem Sitz mit Gurt, jedes Motorrad mit vier straffen Gurten, auch sonst nichts lose, und auf Reifen für das Wetter. Bist du schon unterwegs, halte am nächsten sicheren Platz; nach einer Panne warten alle hinter der Leitplanke.',
    es: 'No conduzcas así: solo con descanso y sin alcohol, cada persona en un asiento con cinturón, cada moto con cuatro cinchas tensas, nada más suelto, y con neumáticos para el tiempo que hace. Si ya vas de camino, para en el próximo lugar seguro; en una avería, todos esperan detrás de la barrera.',
  },
}
