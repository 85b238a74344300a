/*
 * Bundles the rules `rooms` and `texts` into one lint plugin.
 */
import { rooms } from './rooms.js'
import { texts } from './texts.js'

export default { meta: { name: 'house' }, rules: { rooms, texts } }
