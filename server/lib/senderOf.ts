import { isIPv6 } from 'node:net'

/**
 * The IP address by which rate limits tell clients apart. A household has a whole IPv6 network, so the
 * first 64 bits count.
 */
export function senderOf(ip: string) {
  if (!isIPv6(ip)) return ip
  const [, ofFour] = /^::ffff:(\d+\.\d+\.\d+\.\d+)$/i.exec(ip) ?? []
  if (ofFour) return ofFour
  const [head = '', tail] = ip.toLowerCase().split('%')[0]!.split('::')
  const [before, after] = [head, tail ?? ''].map((part) => part.split(':').filter(Boolean))
  const zeros = Array.from({ length: 8 - before!.length - after!.length }, () => '0')
  const groups = tail === undefined ? before! : [...before!, ...zeros, ...after!]
  return `${groups
    .slice(0, 4)
    .map((group) => parseInt(group, 16).toString(16))
    .join(':')}::/64`
}
