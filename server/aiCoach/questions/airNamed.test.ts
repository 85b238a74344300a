/*
 * Pins when a question gives airNamed a number, only "cold", or nothing.
 */
import { expect, test } from 'vitest'
import { airNamed } from './airNamed'

// In "menos de 10 grados" the "de" parts "menos" from the number, so it stays 10, while "minus
// funf grad" becomes -5.
test.each([
  // the pressure of a cold tire says nothing of the air
  ['what s its cold pressure', undefined],
  ['la presion es en frio o en caliente', undefined],
  ['luftdruck wenn der reifen kalt ist', undefined],
  ['to cisnienie jest na zimno', undefined],
  ['what pressure if its cold tomorrow', 'cold'],
  ['welcher druck wenn es kalt ist', 'cold'],
  ['hace frio que presion pongo en frio', 'cold'],
  ['jakie cisnienie jak jest zimno', 'cold'],
  ['what pressure at 35 degrees', 35],
  ['welcher druck bei minus funf grad', -5],
  ['que presion con menos de 10 grados', 10],
])('"%s" names the air %s', (text, air) => expect(airNamed(text)).toBe(air))
