import type { Plugin } from 'vite'

/**
 * The page's first script runs on its own as soon as it is here, not with the rest of the application,
 * and asks for what the first screen needs.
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
