/** An address as people say it, "speedweek.example/brno", gets its beginning. */
export function fullAddress(typed: string) {
  const address = typed.trim()
  return !address || /^[a-z][a-z\d+.-]*:/i.test(address) ? address : `https://${address}`
}
