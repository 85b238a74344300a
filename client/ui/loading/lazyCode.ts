import { retryImport } from '@/client/api/retryImport'

export type LazyCode<Code> = ReturnType<typeof lazyCode<Code>>

/**
 * A dynamic import that runs when the code is first needed, or earlier by `preload`. It is separate from
 * `lazyComponent`, which renders the loading state, to keep the code of the first page small.
 */
export function lazyCode<Code>(load: () => Promise<Code>) {
  let loaded: Code | undefined
  const loadOnce = async () => (loaded ??= await load())
  return {
    get: () => loaded,
    isFetched: () => !!loaded,
    fetch: () => retryImport(loadOnce),
    preload: () =>
      loadOnce().then(
        () => {},
        () => {}, // ignored: `fetch` tries again when the code is needed
      ),
  }
}
