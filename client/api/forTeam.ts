const teams = new WeakMap<object, string>()

/**
 * Marks the body of a create: `call` sends the team as `forTeam`, and the new record is shared with the
 * team.
 */
export function addFor<Body extends object>(teamId: string, body: Body) {
  teams.set(body, teamId)
  return body
}

export const teamOf = (body: unknown) =>
  typeof body === 'object' && body ? teams.get(body) : undefined
