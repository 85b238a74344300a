/** The letters on an avatar: the initials of the first and the last name. */
export function initialsOf(name: string | undefined) {
  if (!name) return 'U'
  const parts = name.split(' ')
  const names = parts.length > 1 ? [parts[0], parts.at(-1)] : parts
  return names
    .map((part) => [...(part ?? '')][0] ?? '')
    .join('')
    .toUpperCase()
}

/** Finds a name for a user whose profile may be incomplete. */
export function displayNameOf(user: unknown) {
  if (typeof user === 'string') return user
  const texts = Object.entries(user ?? {}).filter(([, value]) => typeof value === 'string')
  const text = new Map<string, string>(texts)
  return (
    text.get('name') ??
    text.get('fullName') ??
    text.get('displayName') ??
    text.get('email')?.split('@')[0] ??
    texts.find(([key]) => !/id|token|password/i.test(key))?.[1]
  )
}
