import type { OfficialTire } from '@/contract/tires'
import list from './officialTires.csv?raw'

const [head = '', ...lines] = list.trim().split('\n')
const names = head.split(',')
const isFigure = (name: string) => /Pressure|setting|Temperature/.test(name)

/**
 * The catalogue, the same for everybody. Makers, tires and figures are made up: riders set pressures by
 * what they read, so nothing half remembered may stand here under a real name.
 */
export const officialTires = lines.map((line) => {
  const cells = line.split(',').map((cell, index) => [names[index]!, cell] as const)
  const given = cells.filter(([, cell]) => cell !== '')
  return Object.fromEntries(
    given.map(([name, cell]) => [name, isFigure(name) ? Number(cell) : cell]),
  ) as OfficialTire // its columns are named after the members
})
