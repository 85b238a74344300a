/** The end of an address that asks for something; what has no value is not asked for. */
export function queryText(members: object) {
  const given = Object.entries(members).filter(([, value]) => value !== undefined && value !== null)
  return given.length > 0 ? `?${new URLSearchParams(given).toString()}` : ''
}
