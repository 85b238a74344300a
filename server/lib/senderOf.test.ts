/*
 * Checks that IPv4 addresses, mapped ones too, stay whole, while IPv6 ones shrink to four groups
 * without leading zeros.
 */
import { expect, test } from 'vitest'
import { senderOf } from './senderOf'

test.each([
  ['203.0.113.7', '203.0.113.7'],
  ['::ffff:203.0.113.7', '203.0.113.7'],
  ['2001:db8:1:2:aaaa::1', '2001:db8:1:2::/64'],
  ['2001:0DB8:0001:0002:bbbb:cccc:dddd:eeee', '2001:db8:1:2::/64'],
  ['2001:db8::5', '2001:db8:0:0::/64'],
  ['::1', '0:0:0:0::/64'],
])('%s counts as %s', (ip, sender) => expect(senderOf(ip)).toBe(sender))
