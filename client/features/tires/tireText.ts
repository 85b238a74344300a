import type { Tire } from '@/contract/tires'

type Named = Pick<Tire, 'make' | 'model'> & Partial<Pick<Tire, 'compound' | 'uniqueID'>>

/** "Torvik Apex GP (Soft)". */
export const tireName = ({ make, model, compound }: Named) =>
  `${make} ${model}${compound ? ` (${compound})` : ''}`

/** "Torvik Apex GP (F12)": the name with the label that the rider gave the tire. */
export const labelledTire = ({ make, model, uniqueID }: Named) =>
  `${make} ${model}${uniqueID ? ` (${uniqueID})` : ''}`
