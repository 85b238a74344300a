import { retryImport } from '@/client/api/retryImport'

/** Code that is fetched when it is first needed, or ahead of that by `preload`. */
export type OnDemand<Code> = ReturnType<typeof onDemand<Code>>

/** The first page waits for this file: how a part shows that it is on its way stands in `latePart`. */
export function onDemand<Code>(load: () => Promise<Code>) {
  let fetched: Code | undefined
  const take = async () => (fetched ??= await load())
  return {
    get: () => fetched,
    isFetched: () => !!fetched,
    fetch: () => retryImport(take),
    preload: () =>
      take().then(
        () => {},
        () => {}, // it is asked for again once it is needed
      ),
  }
}
