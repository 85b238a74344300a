/** What riders ask about a day at the track, beside the riding itself, in the plainest words. */

import type { Texts } from '../../../lib/language'

/**
 * Collects four-language questions about getting to a track day, preparing for it and coming
 * through it, as plain data under topic keys. Neighbouring topics differ by a detail that an edit
 * must preserve: `eatingBefore` is the evening meal, `breakfast` the morning one, `eatingBetween`
 * the food between sessions; `bestGroup` asks for a choice, `groupsExplained` for the difference.
 * The text decides the meaning, not the key: `whenToLeave` asks how early to be at the track, not
 * when to set off. For `bodyWeight` the English and German ask how much slower, the Polish and
 * Spanish only whether. "Can’t" has a typographic apostrophe, so a comparison with a straight one
 * fails.
 */
export const day = {
  childrenThere: {
    en: 'Can I bring children to the track?',
    pl: 'Czy mogę zabrać dzieci na tor?',
    de: 'Kann ich Kinder an die Strecke mitnehmen?',
    es: '¿Puedo llevar niños al circuito?',
  },
  cheaperTrip: {
    en: 'How can I save money on a trip to the track?',
    pl: 'Jak zaoszczędzić na wyjeździe na tor?',
    de: 'Wie spare ich bei der Fahrt zur Strecke?',
    es: '¿Cómo puedo ahorrar en el viaje al circuito?',
  },
  instructor: {
    en: 'Is an instructor worth it?',
    pl: 'Czy warto wziąć instruktora?',
    de: 'Lohnt sich ein Instruktor?',
    es: '¿Merece la pena un instructor?',
  },
  tiredAfterLaps: {
    en: 'Why am I tired after a few laps?',
    pl: 'Dlaczego męczę się już po kilku okrążeniach?',
    de: 'Warum bin ich nach ein paar Runden müde?',
    es: '¿Por qué me canso a las pocas vueltas?',
  },
  eatingBetween: {
    en: 'What should I eat between the sessions?',
    pl: 'Co jeść między sesjami?',
    de: 'Was soll ich zwischen den Turns essen?',
    es: '¿Qué como entre las tandas?',
  },
  eatingBefore: {
    en: 'What should I eat on the evening before riding?',
    pl: 'Co zjeść wieczorem przed jazdą?',
    de: 'Was soll ich am Abend vor dem Fahren essen?',
    es: '¿Qué ceno la noche antes de rodar?',
  },
  breakfast: {
    en: 'What should I have for breakfast before riding?',
    pl: 'Co zjeść na śniadanie przed jazdą?',
    de: 'Was soll ich vor dem Fahren frühstücken?',
    es: '¿Qué desayuno antes de rodar?',
  },
  drinking: {
    en: 'How much should I drink on a track day?',
    pl: 'Ile pić na track dayu?',
    de: 'Wie viel soll ich an einem Trackday trinken?',
    es: '¿Cuánto debo beber en una rodada?',
  },
  leathersCare: {
    en: 'How do I clean and dry my leathers?',
    pl: 'Jak dbać o skórzany kombinezon?',
    de: 'Wie reinige und trockne ich meine Lederkombi?',
    es: '¿Cómo limpio y seco el mono de cuero?',
  },
  bodyWeight: {
    en: 'How much slower does my body weight make me?',
    pl: 'Czy przez nadwagę jeżdżę wolniej?',
    de: 'Wie viel langsamer macht mich mein Übergewicht?',
    es: '¿El sobrepeso me hace más lento?',
  },
  medicalCertificate: {
    en: 'Do I need a medical certificate for a track day?',
    pl: 'Czy potrzebuję zaświadczenia lekarskiego na track day?',
    de: 'Brauche ich für einen Trackday ein ärztliches Attest?',
    es: '¿Necesito un certificado médico para una rodada?',
  },
  sleepingBefore: {
    en: 'I can’t sleep the night before a track day, what helps?',
    pl: 'Nie mogę spać przed track dayem, co pomaga?',
    de: 'Ich kann vor einem Trackday nicht schlafen, was hilft?',
    es: 'No puedo dormir antes de una rodada, ¿qué ayuda?',
  },
  afterRiding: {
    en: 'How do I recover after a track day?',
    pl: 'Jak się zregenerować po track dayu?',
    de: 'Wie erhole ich mich nach einem Trackday?',
    es: '¿Cómo me recupero después de una rodada?',
  },
  bestGroup: {
    en: 'Which group should I sign up for?',
    pl: 'Do której grupy się zapisać?',
    de: 'Für welche Gruppe soll ich mich anmelden?',
    es: '¿En qué grupo me apunto?',
  },
  groupsExplained: {
    en: 'What is the difference between the groups?',
    pl: 'Czym różnią się grupy?',
    de: 'Was ist der Unterschied zwischen den Gruppen?',
    es: '¿Qué diferencia hay entre los grupos?',
  },
  licence: {
    en: 'Do I need a licence for a track day?',
    pl: 'Czy potrzebuję licencji na track day?',
    de: 'Brauche ich für einen Trackday eine Lizenz?',
    es: '¿Necesito una licencia para una rodada?',
  },
  underLeathers: {
    en: 'What should I wear under my leathers?',
    pl: 'Co założyć pod kombinezon?',
    de: 'Was ziehe ich unter die Lederkombi an?',
    es: '¿Qué me pongo debajo del mono?',
  },
  roadTires: {
    en: 'Are road tires good enough for a track day?',
    pl: 'Czy opony drogowe wystarczą na track day?',
    de: 'Reichen Straßenreifen für einen Trackday?',
    es: '¿Valen los neumáticos de calle para una rodada?',
  },
  warmersNeeded: {
    en: 'Do I need tire warmers as a beginner?',
    pl: 'Czy początkujący potrzebuje koców grzewczych?',
    de: 'Brauche ich als Anfänger Reifenwärmer?',
    es: '¿Necesita calentadores un principiante?',
  },
  gearNeeded: {
    en: 'Do I need a leather suit for a track day?',
    pl: 'Czy na track day potrzebuję skórzanego kombinezonu?',
    de: 'Brauche ich für einen Trackday eine Lederkombi?',
    es: '¿Necesito un mono de cuero para una rodada?',
  },
  packingFirst: {
    en: 'What should I take to my first track day?',
    pl: 'Co zabrać na pierwszy track day?',
    de: 'Was muss ich zum ersten Trackday mitnehmen?',
    es: '¿Qué tengo que llevar a mi primera rodada?',
  },
  preparingBike: {
    en: 'What do I have to take off or tape over on the motorcycle for a track day?',
    pl: 'Co trzeba zdjąć albo zakleić w motocyklu na track day?',
    de: 'Was muss ich am Motorrad für einen Trackday abbauen oder abkleben?',
    es: '¿Qué hay que quitar o tapar en la moto para una rodada?',
  },
  tooOldOrSmall: {
    en: 'Am I too old or too small to start riding on the track?',
    pl: 'Czy można być za starym albo za niskim, żeby zacząć jeździć po torze?',
    de: 'Bin ich zu alt oder zu klein, um auf der Rennstrecke anzufangen?',
    es: '¿Se puede ser demasiado mayor o demasiado pequeño para empezar a rodar en circuito?',
  },
  firstBike: {
    en: 'Which motorcycle should I begin with on the track?',
    pl: 'Jaki motocykl wybrać na początek na tor?',
    de: 'Mit welchem Motorrad soll ich auf der Rennstrecke anfangen?',
    es: '¿Con qué moto me conviene empezar en circuito?',
  },
  tireSets: {
    en: 'How many sets of tires do I need for a track weekend?',
    pl: 'Ile kompletów opon zabrać na weekend na torze?',
    de: 'Wie viele Reifensätze brauche ich für ein Wochenende auf der Rennstrecke?',
    es: '¿Cuántos juegos de neumáticos llevo para un fin de semana de circuito?',
  },
  tyingDown: {
    en: 'How do I strap the motorcycle down in a van or on a trailer?',
    pl: 'Jak przypiąć motocykl pasami w busie albo na przyczepie?',
    de: 'Wie verzurre ich das Motorrad im Transporter oder auf dem Anhänger?',
    es: '¿Cómo sujeto la moto en la furgoneta o en el remolque?',
  },
  whenToLeave: {
    en: 'How early should I be at the track?',
    pl: 'Jak wcześnie trzeba być na torze?',
    de: 'Wie früh soll ich an der Strecke sein?',
    es: '¿Con cuánta antelación hay que llegar al circuito?',
  },
} satisfies Record<string, Texts>
