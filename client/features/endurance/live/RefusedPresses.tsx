/*
 * Lists the entries the server has refused, each with its reason and a button to drop it. Ends of
 * stints and pit stops can also be opened in a dialog, where `Typed` looks for the recorded stint
 * or stop they belong to. If it finds one, the dialog corrects that record with the noted values
 * laid over it; otherwise it adds a new one. Opening a dialog does not take the entry off the
 * list.
 */
import { Alert, Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { type QueuedPress, noPitStop, noStint } from './presses'
import { EndPitStop, EndStint } from './TimelinePanel'
import { useActionWords } from './useActionWords'
import type { usePresses } from './usePresses'

type Props = { race: EnduranceRace; presses: ReturnType<typeof usePresses> }

/** What was typed, but for empty fields and boxes: they take nothing away from what others noted. */
const given = <Results extends object>(results: Results) =>
  Object.fromEntries(
    Object.entries(results).filter(
      ([, value]) => value === 0 || (Array.isArray(value) ? value.length : value),
    ),
  ) as Partial<Results> // members of it

/**
 * Entries from the offline queue that the server has refused, for example because another device
 * had made the same entry. The user can look at them and save them with other times.
 */
export function RefusedPresses({ race, presses }: Props) {
  const { t } = useTranslation('common')
  const words = useActionWords()
  const [opened, setOpened] = useState<TypedProps>()
  return (
    <>
      {presses.refused.map((press) => (
        <Alert
          key={press.key}
          severity="error"
          sx={{ mb: 1.5 }}
          action={
            <>
              {(press.action === 'endStint' || press.action === 'endPitStop') && (
                <Button color="inherit" onClick={() => setOpened({ race, press })}>
                  {t('edit', 'Edit')}
                </Button>
              )}
              <Button color="inherit" onClick={() => presses.drop(press)}>
                {t('delete', 'Delete')}
              </Button>
            </>
          }
        >
          {words[press.action].text}: {press.refusal}
        </Alert>
      ))}
      {opened && <Typed {...opened} onClose={() => setOpened(undefined)} />}
    </>
  )
}

/** The race as it stood when this was opened. */
type TypedProps = { race: EnduranceRace; press: QueuedPress }

function Typed({ race, press, onClose }: TypedProps & { onClose: () => void }) {
  const { pressedAt } = press.body
  const entry = { race, atMs: Date.parse(pressedAt), onClose }
  // Compares the times as text, which follows their order in time only while both are ISO texts in
  // the same format and time zone.
  const begun = ({ actualStartTime }: { actualStartTime: string }) => actualStartTime <= pressedAt
  if (press.action === 'endStint') {
    // `pressedAt` is split off because it is no member of a stint. It serves as the end when no
    // other end was noted.
    const { pressedAt: _, actualEndTime = pressedAt, ...results } = press.body
    // The last stint in the list that had begun by the time of the press, whether or not it has
    // ended.
    const stint = race.facts.stints.findLast(begun)
    if (stint) {
      // Noted values replace the recorded ones, but an empty text, `false` or an empty list does
      // not. A noted 0 does replace, as it is a real count.
      const typed = { ...stint, ...given(results) }
      // An end already on record wins over the one from this device.
      typed.actualEndTime = stint.actualEndTime ?? actualEndTime
      return <EndStint {...entry} mode="correct" shown={stint} typed={typed} />
    }
    // With no stint begun by then, only the press is known. It serves as the start, and the rider
    // stays empty for the user to choose.
    const times = { actualStartTime: pressedAt, actualEndTime }
    const shown = { ...noStint, id: '', riderId: '', ...times, ...results }
    return <EndStint {...entry} mode="add" shown={shown} />
  }
  if (press.action === 'endPitStop') {
    const { pressedAt: _, actualDurationSeconds: seconds, ...work } = press.body
    const stop = race.facts.pitStops.findLast(begun)
    if (stop) {
      const typed = { ...stop, ...given(work) }
      typed.actualEndTime = stop.actualEndTime ?? pressedAt
      return <EndPitStop {...entry} mode="correct" shown={stop} typed={typed} />
    }
    // Works the start out from the end: a press at 12:10:00 with 270 seconds gives 12:05:30.
    const startMs = Date.parse(pressedAt) - seconds * 1000
    const times = { actualStartTime: new Date(startMs).toISOString(), actualEndTime: pressedAt }
    return <EndPitStop {...entry} mode="add" shown={{ ...noPitStop, id: '', ...times, ...work }} />
  }
  return null
}
