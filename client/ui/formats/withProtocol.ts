/** Adds `https://` to a web address without a protocol, like "speedweek.example/brno". */
export function withProtocol(typed: string) {
  const address = typed.trim()
  return !address || /^[a-z][a-z\d+.-]*:/i.test(address) ? address : `https://${address}`
}
