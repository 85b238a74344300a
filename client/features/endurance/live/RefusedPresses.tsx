import { Alert, Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { type KeptPress, noPitStop, noStint } from './presses'
import { EndPitStop, EndStint } from './TimelinePanel'
import { useActionWords } from './useActionWords'
import type { usePresses } from './usePresses'

type Props = { race: EnduranceRace; presses: ReturnType<typeof usePresses> }

/**
 * What was pressed without a line and then refused, as when another device had noted the same. What was
 * typed for it can still be looked at, and added with other times.
 */
export function RefusedPresses({ race, presses }: Props) {
  const { t } = useTranslation('common')
  const words = useActionWords()
  const [opened, setOpened] = useState<KeptPress>()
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
  press: KeptPress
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
