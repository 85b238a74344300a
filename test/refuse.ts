import { intercept } from './intercept'

type Method = 'get' | 'post' | 'put' | 'delete'

/**
 * Answers requests of this method with a refusal instead of sending them, until the test is over or the
 * returned function is called. `ending`: only for paths that end with it.
 */
export const refuse = (method: Method, message: string, ending = '') =>
  intercept((asked) => {
    if (asked.method === method.toUpperCase() && asked.path.endsWith(ending))
      return Response.json({ success: false, message }, { status: 409 })
  })
