import { intercept } from './intercept'

type Method = 'get' | 'post' | 'put' | 'delete'

/**
 * Requests of this method, or those of them whose address ends so, are refused before they reach the
 * server: until the screen's test is over, or the function that comes back is called.
 */
export const refuse = (method: Method, message: string, ending = '') =>
  intercept((asked) => {
    if (asked.method === method.toUpperCase() && asked.path.endsWith(ending))
      return Response.json({ success: false, message }, { status: 409 })
  })
