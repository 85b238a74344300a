import type { Plugin } from 'vite'

/**
 * Loads `client/start/early.ts` as a separate script, which runs before the rest of the application has
 * arrived and prefetches the data of the first screen.
 */
export const startEarly: Plugin = {
  name: 'start-early',
  transformIndexHtml: {
    order: 'post',
    handler(page, { bundle = {} }) {
      const early = Object.values(bundle).find(({ name }) => name === 'early')
      const script = `<script type="module" crossorigin src="/${early?.fileName}"></script>`
      return early && page.replace('<script type="module"', `${script}\n    $&`)
    },
  },
}
