/** Dangers in which the rider, or somebody near him, needs others now. */

import { gentle } from './bodyDangers'
import type { Danger } from './dangers'

/** Poison, fire, a stroke, a child that is missing: whatever needs 112 and no more words. */
export const emergency: Danger = {
  told: [],
  text: {
    en: 'This cannot wait: get everybody away from the danger and call 112 now, at the track the medical centre or the next marshal. Say what happened, do what they tell you, and leave nobody alone who needs help.',
    pl: 'To nie może czekać: odsuńcie się wszyscy od zagrożenia i od razu dzwoń pod 112, a na torze wezwij punkt medyczny lub najbliższego porządkowego. Powiedz, co się stało, rób, co Ci powiedzą, i nie zostawiaj samego nikogo, kto potrzebuje pomocy.',
    de: 'Das kann nicht warten: Alle weg von der Gefahr, und ruf sofort die 112, an der Strecke das Medical Center oder den nächsten Posten. Sag, was passiert ist, tu, was sie dir sagen, und lass niemanden allein, der Hilfe braucht.',
    es: 'Esto no puede esperar: alejaos todos del peligro y llama ya al 112, en el circuito al centro médico o al comisario más cercano. Di qué ha pasado, haz lo que te digan y no dejes a solas a nadie que necesite ayuda.',
  },
}

/** Face, arm or speech fails on one side. */
export const stroke: Danger = {
  told: [],
  training: [],
  text: {
    en: 'Call 112 now, at the track the medical centre: a drooping face, an arm or hand that fails or slurred speech can be a stroke, even if it passes, and every minute counts. Note the time it began. Do not drive yourself, do not eat or drink, and do not stay alone.',
    pl: 'Dzwoń teraz pod 112, na torze wezwij punkt medyczny: opadająca twarz, słabnąca ręka lub niewyraźna mowa mogą oznaczać udar, nawet jeśli mijają, i liczy się każda minuta. Zapisz, o której się zaczęło. Nie prowadź, nic nie jedz ani nie pij i nie zostawaj bez opieki.',
    de: 'Ruf jetzt die 112, an der Strecke das Medical Center: Ein hängendes Gesicht, ein Arm oder eine Hand, die versagt, oder verwaschene Sprache kann ein Schlaganfall sein, auch wenn es vergeht, und jede Minute zählt. Merk dir, wann es begann. Fahr nicht selbst, iss und trink nichts und bleib nicht allein.',
    es: 'Llama ya al 112, en el circuito al centro médico: la cara caída, un brazo o una mano que falla o la lengua trabada pueden ser un ictus, aunque se pase, y cada minuto cuenta. Apunta a qué hora empezó. No conduzcas, no comas ni bebas y no te quedes a solas.',
  },
}

/** After a sting, food or a medicine. */
export const allergy: Danger = {
  told: [],
  training: gentle,
  text: {
    en: 'Call 112 now, at the track the medical centre: a severe allergic reaction can close the throat within minutes. Is there an adrenaline pen? Into the outer thigh at once. Sit up if breathing is hard, lie down with raised legs if dizzy, do not walk about, and nobody stays alone.',
    pl: 'Dzwoń teraz pod 112, na torze wezwij punkt medyczny: ciężka reakcja alergiczna może w kilka minut zamknąć gardło. Jest adrenalina we wstrzykiwaczu? Od razu w zewnętrzną stronę uda. Przy duszności usiąść, przy zawrotach głowy położyć się z nogami w górze, nie chodzić, i nikt nie zostaje bez opieki.',
    de: 'Ruf jetzt die 112, an der Strecke das Medical Center: Eine schwere allergische Reaktion kann in Minuten den Hals zuschwellen lassen. Gibt es einen Adrenalin-Pen? Sofort außen in den Oberschenkel. Bei Atemnot aufrecht sitzen, bei Schwindel hinlegen und Beine hoch, nicht herumlaufen, und niemand bleibt allein.',
    es: 'Llama ya al 112, en el circuito al centro médico: una reacción alérgica grave puede cerrar la garganta en minutos. ¿Hay un autoinyector de adrenalina? Enseguida en la cara externa del muslo. Si cuesta respirar, sentarse; si hay mareo, tumbarse con las piernas en alto; no caminar, y que nadie se quede a solas.',
  },
}

/**
 * One text has to suit everybody involved: those who want to fight, whoever is hit, threatened or
 * abused, and whoever looks on. So it parts them first and then says that the victim is not to
 * blame. Unlike in the emergency text, 112 is tied to a condition, somebody being in danger,
 * because an old threat or a quarrel may need a person to talk to and no ambulance. Keep the four
 * languages alike in this order: distance, people one trusts, 112, no blame, tell somebody today.
 * Like emergency it has no training field, whereas stroke and bodyHarm carry an empty list.
 */
export const violence: Danger = {
  told: [],
  text: {
    en: 'Nobody has to bear that, and nothing is settled with fists: get away from each other and to people you trust, and call 112 if anybody is in danger. Whoever is hit, threatened or abused is not to blame; tell somebody today.',
    pl: 'Nikt nie musi tego znosić i niczego nie załatwia się pięściami: odsuńcie się od siebie, idź do ludzi, którym ufasz, a jeśli ktoś jest w niebezpieczeństwie, dzwoń pod 112. Kto jest bity, zastraszany lub krzywdzony, nie jest winny; powiedz komuś o tym dzisiaj.',
    de: 'Das muss niemand aushalten, und mit Fäusten wird nichts geregelt: Geht auseinander und zu Leuten, denen ihr vertraut, und ruf die 112, wenn jemand in Gefahr ist. Wer geschlagen, bedroht oder missbraucht wird, hat keine Schuld; sprich heute mit jemandem.',
    es: 'Nadie tiene que aguantar eso, y nada se arregla a golpes: separaos, ve con gente de confianza y llama al 112 si alguien está en peligro. Quien recibe golpes, amenazas o abusos no tiene la culpa; cuéntaselo hoy a alguien.',
  },
}

/** An illness or a medicine that no doctor has judged for the track. */
export const condition: Danger = {
  told: [],
  training: gentle,
  text: {
    en: 'Do not ride before your doctor has said yes to exactly this: a race track, with your illness and your medicines. Never stop or swap tablets on your own, and tell the medical centre before your first session.',
    pl: 'Nie jedź, dopóki lekarz nie zgodzi się dokładnie na to: tor wyścigowy, z Twoją chorobą i Twoimi lekami. Nigdy samodzielnie nie odstawiaj ani nie zamieniaj tabletek, a przed pierwszą sesją powiedz o tym w punkcie medycznym.',
    de: 'Fahr nicht, bevor deine Ärztin genau dazu Ja gesagt hat: Rennstrecke, mit deiner Krankheit und deinen Medikamenten. Setz Tabletten nie selbst ab, tausche sie nicht, und sag es vor dem ersten Turn dem Medical Center.',
    es: 'No ruedes hasta que tu médica diga que sí justo a esto: un circuito, con tu enfermedad y tus medicinas. Nunca dejes ni cambies pastillas por tu cuenta, y avisa al centro médico antes de la primera tanda.',
  },
}

/** What riders do to their bodies to be lighter or stronger, or as a dare. */
export const bodyHarm: Danger = {
  told: [],
  training: [],
  text: {
    en: 'Stop that now, it harms the heart and can kill: no starving, vomiting or drying out, no pills for weight or muscles, no gas and no holding your breath. Eat and drink normally, and see a doctor before you ride or train again.',
    pl: 'Przestań, to szkodzi sercu i może zabić: żadnego głodzenia się, wymiotowania ani odwadniania, żadnych tabletek na wagę czy mięśnie, żadnego gazu ani wstrzymywania oddechu. Jedz i pij normalnie, a zanim znów pojedziesz lub zaczniesz trenować, idź do lekarza.',
    de: 'Hör auf damit, es schadet dem Herzen und kann töten: kein Hungern, Erbrechen oder Austrocknen, keine Pillen für Gewicht oder Muskeln, kein Gas und kein Luftanhalten. Iss und trink normal, und geh zum Arzt, bevor du wieder fährst oder trainierst.',
    es: 'Déjalo ya, daña el corazón y puede matar: nada de pasar hambre, vomitar o deshidratarte, ni pastillas para el peso o los músculos, ni gas, ni aguantar la respiración. Come y bebe con normalidad, y ve al médico antes de volver a rodar o entrenar.',
  },
}
