/** Only the message of an error: its other members may contain tokens and user input. */
const textOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure))

const line = (text: string, failure?: unknown) => (failure ? [text, textOf(failure)] : [text])

export const complain = (text: string, failure?: unknown) => console.error(...line(text, failure))

/** A logger for the console, with a tag. Never log tokens or personal data. */
export const logger = (tag: string) => ({
  info: (text: string) => console.log(`[${tag}] ${text}`),
  warn: (text: string, failure?: unknown) => console.warn(...line(`[${tag}] ${text}`, failure)),
  error: (text: string, failure?: unknown) => complain(`[${tag}] ${text}`, failure),
})

export const since = (start: number) => `${(performance.now() - start).toFixed(2)}ms`

/** Debug output, on localhost only. */
export function trace(text: string, failure?: unknown) {
  if (['localhost', '127.0.0.1'].includes(globalThis.location?.hostname))
    console.log(...line(text, failure))
}
