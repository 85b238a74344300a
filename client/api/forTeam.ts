const teams = new WeakMap<object, string>()

/** Marks what somebody is about to add for his team: it will see that, and nothing else of his. */
export function addFor<Body extends object>(teamId: string, body: Body) {
  teams.set(body, teamId)
  return body
}

export const teamOf = (body: unknown) =>
  typeof body === 'object' && body ? teams.get(body) : undefined
