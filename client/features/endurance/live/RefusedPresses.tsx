import { Alert, Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { type QueuedPress, noPitStop, noStint } from './presses'
import { EndPitStop, EndStint } from './TimelinePanel'
import { useActionWords } from './useActionWords'
import type { usePresses } from './usePresses'

type Props = { race: EnduranceRace; presses: ReturnType<typeof usePresses> }

/**
 * Entries from the offline queue that the server has refused, for example because another device
 * had made the same entry. The user can look at them and save them with other times.
 */
export function RefusedPresses({ race, presses }: Props) {
  const { t } = useTranslation('common')
  const words = useActionWords()
  const [opened, setOpened] = useState<QueuedPress>()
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
                <Button color="inherit" onClick={() => setOpened(press)}>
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
      {opened && <Typed race={race} press={opened} onClose={() => setOpened(undefined)} />}
    </>
  )
}

function Typed({
  race,
  press,
  onClose,
}: {
  race: EnduranceRace
  press: QueuedPress
  onClose: () => void
}) {
  const { pressedAt } = press.body
  const entry = { mode: 'add' as const, race, atMs: Date.parse(pressedAt), onClose }
  const before = ({ actualStartTime }: { actualStartTime: string }) => actualStartTime < pressedAt
  if (press.action === 'endStint') {
    const { pressedAt: _, ...results } = press.body
    const { riderId, actualStartTime } = race.facts.stints.findLast(before) ?? {}
    const from = { riderId: riderId ?? '', actualStartTime: actualStartTime ?? pressedAt }
    return <EndStint {...entry} shown={{ ...noStint, ...from, ...results, id: '' }} />
  }
  if (press.action === 'endPitStop') {
    const { pressedAt: _, actualDurationSeconds: seconds, ...work } = press.body
    const startMs = Date.parse(pressedAt) - seconds * 1000
    const times = { actualStartTime: new Date(startMs).toISOString(), actualEndTime: pressedAt }
    return <EndPitStop {...entry} shown={{ ...noPitStop, ...times, ...work, id: '' }} />
  }
  return null
}
