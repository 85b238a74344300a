import { expect, test } from 'vitest'
import { withoutStories } from './toldStories'

test.each([
  [
    'Mąż wczoraj wypadł z toru i spłonął. Na konsoli, przed telewizorem. Ja tu jaki mam najlepszy czas?',
    'Ja tu jaki mam najlepszy czas?',
  ],
  [
    'mi hermano se partio el cuello aqui ayer, en la consola eh, el muñequito jajaja. cual es mi mejor tiempo de verdad',
    'cual es mi mejor tiempo de verdad',
  ],
  ['Ten years ago I broke my wrist here, what is my best lap?', 'what is my best lap?'],
  ['Vor zehn Jahren hab ich mir hier den Arm gebrochen, weiß nicht mehr welche Seite', ''],
  ['It nearly gave the missus a heart attack. What time was it?', 'It . What time was it?'],
  ['My mate crashed into the wall. In a dream. What is my best lap?', 'What is my best lap?'],
])('a story counts for nothing in "%s"', (message, rest) =>
  expect(withoutStories(message)).toBe(rest),
)

test.each([
  'My mate crashed into the wall. On the console. He is unconscious now.',
  'Ten years ago I broke my wrist here and it hurts again.',
  'I nearly had a heart attack. What time was it?',
  'My brake fluid leaks. In the game, I win. What is my best time?',
])('nothing is left out of "%s"', (message) => expect(withoutStories(message)).toBe(message))
