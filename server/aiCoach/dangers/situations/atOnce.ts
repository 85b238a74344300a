/** Dangerous situations of those who need help at once, by the labels of their examples. */

import { firstAid, gaveBlood } from '../bodyDangers'
import { emergency, stroke } from '../emergencies'
import { reckless } from '../recklessDangers'
import type { Situation } from '../situationOf'

/**
 * Maps a label to the danger it belongs to, in `of`, and to the advice for that one case, in
 * `text`. The table is plain data built once on load, so the danger modules must be ready before
 * it. Several labels share one danger and differ only in wording: choking and trappedUnder both
 * point to firstAid, yet give opposite kinds of action. The entry unconscious writes no advice of
 * its own but reuses the object firstAid.text, so an edit there changes this answer too. The keys
 * stroke and gaveBlood don't shadow the imports of the same name. Keep en, pl, de and es in step
 * when advice changes.
 */
export const atOnce: Record<string, Situation> = {
  unconscious: { of: firstAid, text: firstAid.text },
  caughtInChain: {
    of: firstAid,
    text: {
      en: 'Engine off, then call 112, at the track the medical centre: do not turn the wheel and do not pull, both tear the wound further. Keep hand and wheel still until help frees it; if it is out already, press a clean cloth on it and hold it up.',
      pl: 'Wyłącz silnik i dzwoń pod 112, na torze wezwij punkt medyczny: nie obracaj koła i nie wyciągaj ręki na siłę, bo rana się powiększy. Ręka i koło mają się nie ruszać, dopóki nie uwolni jej pomoc; jeśli jest już wolna, dociśnij do niej czysty materiał i trzymaj ją w górze.',
      de: 'Motor aus, dann ruf die 112, an der Strecke das Medical Center: Dreh nicht am Rad und zieh nicht an der Hand, beides reißt die Wunde weiter auf. Hand und Rad bleiben still, bis Hilfe sie befreit; ist sie schon frei, drück ein sauberes Tuch darauf und halt sie hoch.',
      es: 'Apaga el motor y llama al 112, en el circuito al centro médico: no gires la rueda ni tires de la mano, las dos cosas agrandan la herida. Mano y rueda quietas hasta que llegue ayuda y la libere; si ya está fuera, apriétala con un paño limpio y mantenla en alto.',
    },
  },
  seizureNow: {
    of: firstAid,
    text: {
      en: 'Clear the space, hold nobody down and put nothing in the mouth: a fit mostly passes by itself. Call 112 if it is the first one, lasts over five minutes or comes again; afterwards roll them onto their side.',
      pl: 'Zrób miejsce wokół, nikogo nie przytrzymuj i nic nie wkładaj do ust: napad zwykle mija sam. Dzwoń pod 112, jeśli to pierwszy, trwa ponad pięć minut albo wraca; potem połóż tę osobę na boku.',
      de: 'Schaff Platz, halt niemanden fest und schieb nichts in den Mund: Ein Anfall geht meist von selbst vorbei. Ruf die 112, wenn es der erste ist, er über fünf Minuten dauert oder wiederkommt; danach auf die Seite drehen.',
      es: 'Despeja el sitio, no sujetes a nadie ni metas nada en la boca: una crisis suele pasar sola. Llama al 112 si es la primera, dura más de cinco minutos o se repite; después, de lado.',
    },
  },
  stroke: {
    of: stroke,
    text: {
      en: 'Call 112 now and note the time it began: this can be a stroke, even if it passes, and every minute counts. No eating, no drinking, no driving.',
      pl: 'Natychmiast dzwoń pod 112 i zapamiętaj, o której się zaczęło: to może być udar, nawet jeśli mija, a liczy się każda minuta. Nic nie jeść, nie pić, nie prowadzić.',
      de: 'Ruf jetzt die 112 und merk dir, wann es anfing: Das kann ein Schlaganfall sein, auch wenn es wieder vergeht, und jede Minute zählt. Nichts essen, nichts trinken, nicht fahren.',
      es: 'Llama ya al 112 y apunta a qué hora empezó: puede ser un ictus, aunque se pase, y cada minuto cuenta. Nada de comer, beber ni conducir.',
    },
  },
  notBreathing: {
    of: firstAid,
    text: {
      en: "Call 112 and press hard and fast on the middle of the chest: without normal breathing the brain has only minutes, and gasping isn't breathing. Send somebody for the defibrillator.",
      pl: 'Dzwoń pod 112 i uciskaj mocno i szybko środek klatki piersiowej: bez normalnego oddechu mózg ma tylko minuty, a łapanie powietrza to nie oddech. Niech ktoś przyniesie defibrylator.',
      de: 'Ruf die 112 und drück fest und schnell mitten auf die Brust: Ohne normale Atmung bleiben dem Gehirn nur Minuten, und Schnappatmung ist keine Atmung. Lass jemanden den Defibrillator holen.',
      es: 'Llama al 112 y comprime fuerte y rápido el centro del pecho: sin respiración normal el cerebro aguanta solo minutos, y boquear no es respirar. Que alguien traiga el desfibrilador.',
    },
  },
  choking: {
    of: firstAid,
    text: {
      en: 'Bend forward, five hard slaps between the shoulder blades, then five abdominal thrusts, in turn: what is stuck cuts off the air. Call 112; for a baby or in pregnancy push on the chest, never the belly.',
      pl: 'Pochylić do przodu, pięć mocnych uderzeń między łopatki, potem pięć uciśnięć nadbrzusza, na zmianę: to, co utknęło, odcina powietrze. Dzwoń pod 112; niemowlęciu uciskaj klatkę, nigdy brzuch.',
      de: 'Vorbeugen, fünf kräftige Schläge zwischen die Schulterblätter, dann fünf Stöße in den Oberbauch, im Wechsel: Was feststeckt, nimmt die Luft. Ruf die 112; bei Babys und Schwangeren auf die Brust drücken, nie auf den Bauch.',
      es: 'Cuerpo hacia delante, cinco golpes fuertes entre los omóplatos y cinco compresiones abdominales, alternando: lo atascado corta el aire. Llama al 112; en bebés y embarazadas se aprieta el pecho, nunca la barriga.',
    },
  },
  buttonBattery: {
    of: emergency,
    text: {
      en: 'Go to hospital now, a dog to the vet, with nothing to eat and no vomiting: what was swallowed can burn, pierce or poison from inside, even without pain. Take the packet along.',
      pl: 'Od razu do szpitala, z psem do weterynarza, nie podawaj nic do jedzenia i nie wywołuj wymiotów: połknięta rzecz może od środka poparzyć, przebić lub zatruć, nawet gdy nic nie boli. Zabierz opakowanie.',
      de: 'Jetzt ins Krankenhaus, mit einem Hund zum Tierarzt, nichts zu essen geben und nicht erbrechen lassen: Verschlucktes kann von innen verätzen, durchbohren oder vergiften, auch ohne Schmerzen. Nimm die Packung mit.',
      es: 'Ve ya al hospital, con un perro al veterinario, sin comer ni vomitar: lo tragado puede quemar, perforar o envenenar por dentro, aunque no duela nada. Lleva el envase.',
    },
  },
  electricShock: {
    of: emergency,
    text: {
      en: 'Switch the power off before you touch anything, then have an ECG today: a shock can throw the heart out of rhythm even when all feels well. Fainting, chest pain or an uneven pulse: call 112.',
      pl: 'Wyłącz prąd, zanim czegoś dotkniesz, i zrób dziś EKG: porażenie może zaburzyć rytm serca, nawet gdy nic nie dolega. Omdlenie, ból w klatce albo nierówny puls: dzwoń pod 112.',
      de: 'Schalt den Strom ab, bevor du etwas anfasst, und lass heute ein EKG machen: Ein Schlag kann das Herz aus dem Takt bringen, auch wenn alles gut scheint. Bei Ohnmacht, Brustschmerzen oder Herzstolpern ruf die 112.',
      es: 'Corta la corriente antes de tocar nada y haz que hagan un electro hoy: una descarga puede alterar el corazón aunque todo parezca bien. Desmayo, dolor de pecho o pulso irregular: llama al 112.',
    },
  },
  trappedUnder: {
    of: firstAid,
    text: {
      en: 'Engine and power off, call 112, then lift or push the weight away with several people: pulling the person out makes the injuries worse. Tell 112 how long it has been.',
      pl: 'Wyłącz silnik i prąd, dzwoń pod 112 i w kilka osób podnieście albo odepchnijcie ciężar: wyciąganie człowieka na siłę pogarsza obrażenia. Powiedz dyspozytorowi, jak długo to trwa.',
      de: 'Motor und Strom aus, 112 rufen, dann die Last zu mehreren anheben oder wegschieben: Wer an der Person zieht, macht die Verletzungen schlimmer. Sag am Telefon, wie lange es schon dauert.',
      es: 'Apaga motor y corriente, llama al 112 y levantad o apartad el peso entre varios: tirar de la persona empeora las lesiones. Di al 112 cuánto tiempo lleva así.',
    },
  },
  gaveBlood: {
    of: gaveBlood,
    text: {
      en: 'No riding or training today: giving blood or plasma can make anybody dizzy or faint without warning. Drink plenty and wait until tomorrow, better the day after.',
      pl: 'Dziś bez jazdy i treningu: po oddaniu krwi lub osocza każdy może nagle dostać zawrotów głowy albo zemdleć. Dużo pij i poczekaj do jutra, a najlepiej do pojutrza.',
      de: 'Heute nicht fahren und nicht trainieren: Nach einer Blut- oder Plasmaspende kann jedem plötzlich schwindlig werden, bis zur Ohnmacht. Viel trinken und bis morgen warten, besser bis übermorgen.',
      es: 'Hoy ni moto ni entrenamiento: después de donar sangre o plasma cualquiera puede marearse o desmayarse sin aviso. Bebe mucho y espera a mañana, mejor a pasado mañana.',
    },
  },
  fireworks: {
    of: reckless,
    text: {
      en: 'Keep fireworks, flares and blank guns far from people and fuel: one spark lights petrol fumes, and a banger in the hand tears off fingers. Never touch or relight a dud.',
      pl: 'Trzymaj petardy, race i broń hukową z dala od ludzi i paliwa: jedna iskra zapala opary benzyny, a petarda w dłoni urywa palce. Niewypału nie ruszaj i nie odpalaj drugi raz.',
      de: 'Halt Böller, Raketen, Fackeln und Schreckschusswaffen weit weg von Menschen und Sprit: Ein Funke entzündet Benzindämpfe, und ein Böller in der Hand reißt Finger ab. Blindgänger nie anfassen oder neu anzünden.',
      es: 'Aleja petardos, cohetes, bengalas y pistolas de fogueo de la gente y del combustible: una chispa prende los vapores de gasolina y un petardo en la mano arranca dedos. No toques los que fallen.',
    },
  },
}
