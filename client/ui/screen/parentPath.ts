const parents: Partial<Record<string, string>> = {
  '/events/calendar': '/events',
  '/events/available': '/events',
  '/tire-comparison': '/tires',
  '/tire-temp-chart': '/tires',
  '/tire-wizard': '/tires',
  '/gear-analysis': '/gearing',
  '/checklist': '/events',
  '/shared/motorcycles': '/shared/garage',
  '/shared/setups': '/shared/garage',
  '/shared/sessions': '/shared/garage',
  '/shared/events': '/shared/garage',
  // one level above these there is no page
  '/shared/garage': '/dashboard',
  '/shared/checklists': '/dashboard',
  '/shared/gearing-support': '/dashboard',
  '/mechanic/riders': '/dashboard',
  '/telemetry/sessions': '/dashboard',
}

const isNumber = (segment: string) => !Number.isNaN(Number(segment))

/** Where the back button leads if the page was opened without `returnTo`. */
export function parentPath(path: string) {
  const page = path.replace(/\/$/, '')
  if (parents[page]) return parents[page]

  const segments = page.split('/').filter(Boolean)
  const [first = '', second = ''] = segments
  const last = segments.at(-1) ?? ''
  if (segments.length <= 1) return '/dashboard'
  const isBranch = first === 'shared' || first === 'telemetry'
  if (isBranch && segments.length >= 3) return `/${first}/${second}`
  if (last === 'new' || last === 'edit' || isNumber(last)) return `/${first}`
  // the second segment is an id: skips the record's page and returns to the list
  if (second.length > 10 || second.includes('-')) return `/${first}`
  return `/${segments.slice(0, -1).join('/')}`
}
