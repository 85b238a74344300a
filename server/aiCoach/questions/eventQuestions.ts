/*
 * Holds the questions that can be asked about an event as a plain table, with no logic of its own.
 * Each entry ties the kinds of question it serves to the function that answers it, to the wording
 * shown in four languages, and to the topics by which a typed message is recognised. The kinds are
 * the link to the questions settled by words: `eventByWords` and `ofEventPage` give names such as
 * 'event_pack' and 'event_prepare', which are listed here under `of`. The answers themselves come
 * from the imported functions, so a change here affects matching and wording, not content.
 */
import { shown } from './questionTexts'
import { detailsAsked, eventNotes } from '../answers/eventDetails'
import { equipmentUsed, eventSetup, eventTiresReady } from '../answers/eventEquipment'
import { focusNext, generateDebrief, historyThere, keyLearnings } from '../answers/eventLearnings'
import { eventMaintenance, prepareEvent, whatToPack } from '../answers/eventPreparation'
import { beside, coming, places, ways } from './topics'
import type { QuestionsOf } from './question'

/**
 * A kind may stand under several entries, so it does not identify one: 'event_equipment' is listed
 * by the setup, the tires and the equipment used. There the topics tell them apart: 'tire' alone
 * belongs to `event_tires_ready`, 'bike tire' to `equipment_used`. In `ways`, commas part the
 * alternatives and the words within one go together; `beside` lists single topics that may come
 * along. Questions that look ahead add `coming`, while the history, the notes and the debrief do
 * not. Where `shown` is used, its second argument repeats the entry's own key, so renaming an
 * entry means changing both.
 */
export const eventQuestions: QuestionsOf<'event'> = {
  prepare_event: {
    of: ['event_prepare'],
    answer: prepareEvent,
    text: shown('event', 'prepare_event'),
    means: ways('prepare, plan, plan event, check, fit, prepare event, check event'),
    more: beside('event fit', places, coming),
  },
  event_setup: {
    of: ['event_equipment', 'setup_best', 'setup_adapt'],
    answer: eventSetup,
    text: shown('event', 'event_setup'),
    means: ways('setup, setup event'),
    more: beside('good best event first fast', places, coming),
  },
  event_tires_ready: {
    of: ['event_equipment', 'tire_ok'],
    answer: eventTiresReady,
    text: shown('event', 'event_tires_ready'),
    means: ways('tire, rainTire, tire fit, tire event'),
    more: beside('event fit good prepare pack replace endure due which left', places, coming),
  },
  event_maintenance: {
    of: ['work_due', 'bike_check'],
    answer: eventMaintenance,
    text: shown('event', 'event_maintenance'),
    means: ways(
      'service, part, due, change, service event, bike fit, bike prepare, bike check, bike service, bike good',
    ),
    more: beside('due event next change replace bike part check good', coming),
  },
  event_history: {
    of: ['event_history', 'track_progress'],
    isFact: true,
    answer: historyThere,
    text: shown('event', 'event_history'),
    means: ways('history, last here, last event, fast last, analyze last'),
    more: beside('event day last next analyze', places),
  },
  what_to_pack: {
    of: ['event_pack'],
    isFact: true,
    answer: whatToPack,
    text: {
      en: 'What do I still have to pack?',
      pl: 'Co jeszcze muszę spakować?',
      de: 'Was muss ich noch einpacken?',
      es: '¿Qué me falta por llevar?',
    },
    means: ways('pack, pack left, pack next, pack luggage, luggage, luggage left'),
    more: beside('not left next event due which count luggage rode', coming),
  },
  event_notes: {
    of: ['session_notes'],
    isFact: true,
    answer: eventNotes,
    text: {
      en: 'What did I note about this event?',
      pl: 'Co mam zanotowane o tym wydarzeniu?',
      de: 'Was habe ich zu diesem Event notiert?',
      es: '¿Qué tengo anotado de este evento?',
    },
    means: ways('note, note event, event'),
    more: beside('event here today day rode', places),
  },
  event_details: {
    of: ['event_details'],
    isFact: true,
    answer: detailsAsked,
    text: {
      en: 'What do I know about this event?',
      pl: 'Co wiem o tym wydarzeniu?',
      de: 'Was weiß ich über dieses Event?',
      es: '¿Qué sé de este evento?',
    },
    means: ways('particulars, particulars event, event'),
    more: beside('event next', coming),
  },
  generate_debrief: {
    of: ['session_analysis', 'event_history'],
    isFact: true,
    answer: generateDebrief,
    text: {
      en: 'Debrief this event',
      pl: 'Podsumuj to wydarzenie',
      de: 'Fasse dieses Event zusammen',
      es: 'Analizar este evento',
    },
    means: ways('debrief, analyze, analyze here, debrief event, day'),
    more: beside('event here day when'),
  },
  equipment_used: {
    of: ['event_equipment', 'ridden_with'],
    isFact: true,
    answer: equipmentUsed,
    text: {
      en: 'Which equipment belongs to this event?',
      pl: 'Jaki sprzęt należy do tego wydarzenia?',
      de: 'Welche Ausrüstung gehört zu diesem Event?',
      es: '¿Qué equipamiento corresponde a este evento?',
    },
    means: ways(
      'use, outfit, outfit event, bike, bike use, bike event, use event, bike setup, bike tire, bike setup tire, setup tire',
    ),
    more: beside('event here last'),
  },
  key_learnings: {
    of: ['event_learnings'],
    answer: keyLearnings,
    text: {
      en: 'What did I learn?',
      pl: 'Najważniejsze wnioski?',
      de: 'Was habe ich gelernt?',
      es: '¿Qué he aprendido?',
    },
    means: ways('learn'),
    more: beside('event'),
  },
  focus_next: {
    of: ['event_learnings', 'event_prepare'],
    answer: focusNext,
    text: {
      en: 'What should I focus on next time?',
      pl: 'Na czym skupić się następnym razem?',
      de: 'Worauf soll ich nächstes Mal achten?',
      es: '¿En qué me centro la próxima vez?',
    },
    means: ways('focus, focus event, focus next, focus last, tip, progress next'),
    more: beside('event', places, coming),
  },
}
