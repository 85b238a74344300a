import type { OfficialTire } from '@/contract/tires'
import list from './officialTires.csv?raw'

const [head = '', ...lines] = list.trim().split('\n')
const names = head.split(',')
const isFigure = (name: string) => /Pressure|setting|Temperature/.test(name)

/**
 * The tire catalogue, the same for all users. All makers, tires and figures are invented: riders
 * set tire pressures by them, so no half-remembered data may appear under a real name.
 */
export const officialTires = lines.map((line) => {
  const cells = line.split(',').map((cell, index) => [names[index]!, cell] as const)
  const given = cells.filter(([, cell]) => cell !== '')
  return Object.fromEntries(
    given.map(([name, cell]) => [name, isFigure(name) ? Number(cell) : cell]),
  ) as OfficialTire // the columns of the data file have the names of the members
})
