/** An error in the set-up, such as a wrong setting. Its message is printed without a stack trace. */
export class StartError extends Error {}

const reasons: [code: RegExp, reason: string][] = [
  [/^(ENOSPC|SQLITE_(FULL|IOERR_(WRITE|TRUNCATE|FSYNC|SHMSIZE)))/, 'The disk is full.'],
  [
    /^(EACCES|EPERM|EROFS|SQLITE_(CANTOPEN|READONLY|PERM))/,
    'The files of DATABASE cannot be written. They must belong to the user who runs the server.',
  ],
]

/** The message for errors that the operator can fix; undefined for all others. */
export function whyNoStart(error: unknown) {
  if (error instanceof StartError) return error.message
  const { code, path } = error as { code?: unknown; path?: unknown }
  const [, reason] = reasons.find(([codes]) => codes.test(String(code))) ?? []
  return reason && (typeof path === 'string' ? `${reason} (${path})` : reason)
}
