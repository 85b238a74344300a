/** What a failure says. The rest of it holds the request, with its token and what was typed. */
const textOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure))

const line = (text: string, failure?: unknown) => (failure ? [text, textOf(failure)] : [text])

export const complain = (text: string, failure?: unknown) => console.error(...line(text, failure))

/** The console's lines of one piece of work. They never hold a token or anybody's data. */
export const logger = (tag: string) => ({
  info: (text: string) => console.log(`[${tag}] ${text}`),
  warn: (text: string, failure?: unknown) => console.warn(...line(`[${tag}] ${text}`, failure)),
  error: (text: string, failure?: unknown) => complain(`[${tag}] ${text}`, failure),
})

export const since = (start: number) => `${(performance.now() - start).toFixed(2)}ms`

/** A line for every request would drown the rest: only developers get to see these. */
export function trace(text: string, failure?: unknown) {
  if (['localhost', '127.0.0.1'].includes(globalThis.location?.hostname))
    console.log(...line(text, failure))
}
