import { serialize } from 'node:v8'
import type { Plugin } from 'vite'
import { townList, zoneList } from '../server/lib/townList.ts'

/** Prepares the lists of towns and time zones for `server/lib/towns.ts`. */
export const towns: Plugin = {
  name: 'towns',
  apply: ({ build }) => build?.ssr === 'server/main.ts',
  async generateBundle() {
    const lists = { 'towns.bin': await townList(), 'zones.bin': await zoneList() }
    for (const [fileName, list] of Object.entries(lists))
      this.emitFile({ type: 'asset', fileName, source: serialize(list) })
  },
}
