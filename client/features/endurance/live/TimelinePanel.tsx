/*
 * Shows the entries of a race in order of time and opens the dialog that fits the one selected.
 * `open` handles existing entries and the start, `add` prepares a blank one; both store a
 * description in `opened`, which decides the single dialog on screen. That description keeps the
 * race and time of the click, so later updates do not change the basis of a correction. Users
 * without edit rights get neither buttons nor a way to open entries.
 */
import Add from '@mui/icons-material/Add'
import { Button, Stack, type SxProps, type Theme } from '@mui/material'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import { Panel } from '@/client/ui/screen/Panel'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import type { PitStopFact, StintFact } from '@/contract/raceFacts'
import type { courseOf } from '@/contract/pitWall'
import { LiveRaceTimeline } from './LiveRaceTimeline'
import { noPitStop, noStint } from './presses'
import { type TimelineItem, timelineOf } from './timeline'

/** Lazy-loaded: their forms need more code than the live screen itself. */
export const EndStint = lazyDialog(async () => (await import('./EndStintDialog')).EndStintDialog)
export const EndPitStop = lazyDialog(
  async () => (await import('./EndPitStopDialog')).EndPitStopDialog,
)
const RaceTimes = lazyDialog(async () => (await import('./RaceTimesDialog')).RaceTimesDialog)

/**
 * `what` tells which dialog is meant and thereby which kind of fact `shown` holds, so the checks
 * on it when rendering also settle the types.
 */
type Opened = { race: EnduranceRace; atMs: number } & (
  | { what: 'stint'; mode: 'correct' | 'add'; shown: StintFact }
  | { what: 'pitStop'; mode: 'correct' | 'add'; shown: PitStopFact }
  | { what: 'start' }
)

type Props = {
  race: EnduranceRace
  course: ReturnType<typeof courseOf>
  /** The current time by the server's clock. */
  nowMs: number
  mayEdit: boolean
  sx?: SxProps<Theme>
}

/** All entries of a race. Each can be corrected, and missing ones can be added. */
export function TimelinePanel({ race, course, nowMs, mayEdit, sx }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const [opened, setOpened] = useState<Opened>()
  const close = () => setOpened(undefined)

  // preloads the dialogs, since the connection may be lost by the time they are opened
  useEffect(() => {
    // Users who may not edit cannot open the dialogs, so their code is not fetched. When the right
    // arrives later, the effect runs again.
    if (!mayEdit) return
    for (const Dialog of [EndStint, EndPitStop, RaceTimes]) void Dialog.preload()
  }, [mayEdit])

  function open(item: TimelineItem | 'start') {
    const now = { race, atMs: nowMs }
    if (item === 'start') {
      setOpened({ ...now, what: 'start' })
      return
    }
    // An upcoming item is only planned; there is no recorded fact to correct yet.
    if (item.status === 'upcoming') return
    const { id } = item.data
    // The item is looked up by its id in both lists to get the full fact. If the entry has been
    // deleted meanwhile, neither matches and no dialog opens.
    const stint = race.facts.stints.find((fact) => fact.id === id)
    const pitStop = race.facts.pitStops.find((fact) => fact.id === id)
    if (stint) setOpened({ ...now, what: 'stint', mode: 'correct', shown: stint })
    if (pitStop) setOpened({ ...now, what: 'pitStop', mode: 'correct', shown: pitStop })
  }
  function add(what: 'stint' | 'pitStop') {
    // A new entry starts and ends at the current moment, so its length is zero until the user sets
    // the times. The empty id marks it as not yet recorded.
    const at = new Date(nowMs).toISOString()
    const times = { id: '', actualStartTime: at, actualEndTime: at }
    const now = { race, atMs: nowMs, mode: 'add' as const }
    // Suggests the rider of the last recorded stint, then the first rider of the race, and an
    // empty id if there are no riders.
    const riderId = race.facts.stints.at(-1)?.riderId ?? race.riders[0]?.riderId ?? ''
    if (what === 'stint') setOpened({ ...now, what, shown: { ...noStint, ...times, riderId } })
    else setOpened({ ...now, what, shown: { ...noPitStop, ...times } })
  }
  return (
    <Panel
      title={t('live.timeline', 'Timeline')}
      action={
        mayEdit && (
          <Stack direction="row">
            <Button size="small" startIcon={<Add />} onClick={() => add('pitStop')}>
              {t('stintPlanning.pitStop', 'Pit Stop')}
            </Button>
            <Button size="small" startIcon={<Add />} onClick={() => add('stint')}>
              {t('stintPlanning.stint', 'Stint')}
            </Button>
          </Stack>
        )
      }
      sx={sx}
    >
      <LiveRaceTimeline
        race={race}
        items={timelineOf(race, course)}
        onOpen={mayEdit ? open : undefined}
      />
      {opened?.what === 'stint' && <EndStint {...opened} onClose={close} />}
      {opened?.what === 'pitStop' && <EndPitStop {...opened} onClose={close} />}
      {opened?.what === 'start' && <RaceTimes race={opened.race} onClose={close} />}
    </Panel>
  )
}
