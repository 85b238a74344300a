const samplesAtOnce = 20_000

/**
 * Serialises a record to a `Blob` in chunks. As one string, an hour of samples would freeze the
 * page and fill a phone's memory.
 */
export async function jsonFile(record: object) {
  const pieces: (string | Blob)[] = []
  for (const [name, value] of Object.entries(record)) {
    if (value === undefined) continue
    pieces.push(`${pieces.length > 0 ? ',' : '{'}${JSON.stringify(name)}:`)
    if (Array.isArray(value)) pieces.push('[', ...(await piecesOf(value)), ']')
    else pieces.push(JSON.stringify(value))
  }
  return new Blob([...pieces, '}'], { type: 'application/json' })
}

async function piecesOf(samples: unknown[]) {
  const pieces: Blob[] = []
  for (let at = 0; at < samples.length; at += samplesAtOnce) {
    const text = JSON.stringify(samples.slice(at, at + samplesAtOnce)).slice(1, -1)
    pieces.push(new Blob([at > 0 ? ',' : '', text])) // the browser can move a `Blob` out of the page's memory
    await new Promise((resume) => setTimeout(resume))
  }
  return pieces
}
