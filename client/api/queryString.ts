/** The query string of a URL. Members that are null or undefined are left out. */
export function queryString(members: object) {
  const given = Object.entries(members).filter(([, value]) => value !== undefined && value !== null)
  return given.length > 0 ? `?${new URLSearchParams(given).toString()}` : ''
}
