/** The letters on an avatar: of the first and the last name. */
export function initialsOf(name: string | undefined) {
  if (!name) return 'U'
  const parts = name.split(' ')
  const ends = parts.length > 1 ? [parts[0], parts.at(-1)] : parts
  return ends
    .map((part) => [...(part ?? '')][0] ?? '')
    .join('')
    .toUpperCase()
}

/** What somebody can be called by, however little his record holds. */
export function nameSource(user: unknown) {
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
