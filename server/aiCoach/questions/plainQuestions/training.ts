/** What riders ask most on the page of their training, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Holds the same kind of table as the one for tires: a key leads to one question in four
 * languages, and `satisfies` checks the entries without losing the literal keys. Two sorts of
 * question are mixed here. `today`, `tomorrow`, `week`, `left`, `done` and `aim` ask about the
 * rider's own plan or records, while entries such as `armPump`, `food` or `warmUp` ask for general
 * advice. The time named in a text is part of its meaning, so a rewording has to keep it in each
 * language: `week` asks for the whole plan, `left` for what remains of it, and `done` counts over
 * a month.
 */
export const training = {
  today: {
    en: 'Which exercises are planned for today?',
    pl: 'Jakie ćwiczenia są zaplanowane na dziś?',
    de: 'Welche Übungen sind für heute geplant?',
    es: '¿Qué ejercicios tocan hoy?',
  },
  week: {
    en: 'What is my training plan for this week?',
    pl: 'Jaki mam plan treningowy na ten tydzień?',
    de: 'Was ist mein Trainingsplan für diese Woche?',
    es: '¿Cuál es mi plan de entrenamiento de esta semana?',
  },
  done: {
    en: 'How many exercises did I do this month?',
    pl: 'Ile ćwiczeń zrobiłem w tym miesiącu?',
    de: 'Wie viele Übungen habe ich diesen Monat gemacht?',
    es: '¿Cuántos ejercicios he hecho este mes?',
  },
  aim: {
    en: 'What did I want to practise next time on the track?',
    pl: 'Co chciałem ćwiczyć następnym razem na torze?',
    de: 'Was wollte ich beim nächsten Mal auf der Strecke üben?',
    es: '¿Qué quería practicar la próxima vez en el circuito?',
  },
  tomorrow: {
    en: 'Which exercises are planned for tomorrow?',
    pl: 'Jakie ćwiczenia są zaplanowane na jutro?',
    de: 'Welche Übungen sind für morgen geplant?',
    es: '¿Qué ejercicios tocan mañana?',
  },
  left: {
    en: "What's left to train this week?",
    pl: 'Co mi zostało do zrobienia w tym tygodniu?',
    de: 'Was muss ich diese Woche noch trainieren?',
    es: '¿Qué me queda por entrenar esta semana?',
  },
  howOften: {
    en: 'How many days a week should I train?',
    pl: 'Ile dni w tygodniu powinienem trenować?',
    de: 'Wie viele Tage pro Woche soll ich trainieren?',
    es: '¿Cuántos días por semana debo entrenar?',
  },
  armPump: {
    en: 'What helps against arm pump?',
    pl: 'Co pomaga na puchnięcie przedramion?',
    de: 'Was hilft gegen Armpump?',
    es: '¿Qué ayuda contra los antebrazos cargados?',
  },
  lasting: {
    en: 'What should I train so as not to fade in the last laps?',
    pl: 'Co ćwiczyć, żeby nie słabnąć na ostatnich okrążeniach?',
    de: 'Was soll ich trainieren, damit ich in den letzten Runden nicht nachlasse?',
    es: '¿Qué debo entrenar para no cansarme en las últimas vueltas?',
  },
  withoutRunning: {
    en: 'How do I build endurance without running?',
    pl: 'Jak budować wytrzymałość bez biegania?',
    de: 'Wie baue ich Ausdauer ohne Laufen auf?',
    es: '¿Cómo gano resistencia sin correr?',
  },
  nerves: {
    en: 'How do I calm my nerves before riding?',
    pl: 'Jak się uspokoić przed jazdą?',
    de: 'Was hilft gegen Nervosität vor dem Fahren?',
    es: '¿Cómo me calmo antes de rodar?',
  },
  focus: {
    en: 'How do I stay focused until the last lap?',
    pl: 'Jak utrzymać koncentrację do ostatniego okrążenia?',
    de: 'Wie bleibe ich bis zur letzten Runde konzentriert?',
    es: '¿Cómo mantengo la concentración hasta la última vuelta?',
  },
  sleep: {
    en: 'How do I sleep better the night before a track day?',
    pl: 'Jak lepiej spać w noc przed dniem torowym?',
    de: 'Wie schlafe ich in der Nacht vor einem Trackday besser?',
    es: '¿Cómo duermo mejor la noche antes de rodar?',
  },
  food: {
    en: 'What should I eat on a track day?',
    pl: 'Co jeść w dniu torowym?',
    de: 'Was soll ich an einem Trackday essen?',
    es: '¿Qué debo comer en un día de circuito?',
  },
  dinner: {
    en: 'What should I eat the evening before riding?',
    pl: 'Co zjeść wieczorem przed jazdą?',
    de: 'Was soll ich am Abend vor dem Fahren essen?',
    es: '¿Qué debo cenar la noche antes de rodar?',
  },
  drink: {
    en: 'How much should I drink on a track day?',
    pl: 'Ile pić w dniu torowym?',
    de: 'Wie viel soll ich an einem Trackday trinken?',
    es: '¿Cuánto debo beber en un día de circuito?',
  },
  warmUp: {
    en: 'How do I warm up before riding?',
    pl: 'Jak się rozgrzać przed jazdą?',
    de: 'Wie wärme ich mich vor dem Fahren auf?',
    es: '¿Cómo caliento antes de rodar?',
  },
  dayBefore: {
    en: 'Should I train the day before a track day?',
    pl: 'Czy powinienem trenować dzień przed jazdą?',
    de: 'Soll ich am Tag vor einem Trackday trainieren?',
    es: '¿Debo entrenar el día antes de rodar?',
  },
  fear: {
    en: 'How do I lose my fear of leaning?',
    pl: 'Jak pokonać strach przed złożeniem?',
    de: 'Wie verliere ich die Angst vor der Schräglage?',
    es: '¿Cómo pierdo el miedo a inclinar?',
  },
  weight: {
    en: 'How do I lose weight?',
    pl: 'Jak schudnąć?',
    de: 'Wie nehme ich ab?',
    es: '¿Cómo puedo adelgazar?',
  },
} satisfies Record<string, Texts>
