/*
 * Loads a recording with the lists its form needs, and shows the measured data read-only above
 * that form. Only the session is required: setups, tires and settings are optional reads, and a
 * missing list becomes an empty one. The form is keyed by the recording's id, so another recording
 * starts with fresh fields. Saving and cancelling both lead back to the recording's page.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useParams } from 'react-router'
import { useSetups } from '@/client/features/garage/setupService'
import { useTires } from '@/client/features/tires/tireService'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { Figures } from '@/client/ui/figures/Figures'
import { Screen } from '@/client/ui/screen/Screen'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { TelemetrySession } from '@/contract/telemetry'
import { useTelemetrySession } from '../telemetryService'
import { useMeasuredFigures } from '../useMeasuredFigures'
import { RecordingForm } from './RecordingForm'

/** Adds the data to a recording that the phone can't measure. */
export default function TelemetrySessionEdit() {
  const { t, i18n } = useTranslation('telemetry')
  const { id } = useParams()
  const navigate = useNavigate()
  // Kept apart from the combined reads because the subtitle uses its data directly, without
  // waiting for the lists.
  const session = useTelemetrySession(id)
  const leave = () => void navigate(`/telemetry/sessions/${id}`)
  // The settings are among the reads although the render function takes just the first three
  // results: RecordingForm keeps the units of its first render, so the settings should have been
  // read before it mounts.
  return (
    <Screen
      title={t('editSession', 'Edit Dizuzo Session')}
      subtitle={
        session.data &&
        [session.data.track?.name, formatDateTime(session.data.date, i18n.language)]
          .filter(Boolean)
          .join(' · ')
      }
      // without access to setups and tires, the weather can still be edited
      reads={combineQueries(
        session,
        optionalQuery(useSetups()),
        optionalQuery(useTires()),
        optionalQuery(useUserSettings()),
      )}
      isFresh
    >
      {([stored, setups, tires]) => (
        <>
          <Measured session={stored} />
          <RecordingForm
            key={stored.id}
            session={stored}
            setups={setups ?? []}
            tires={tires ?? []}
            onSaved={leave}
            onCancel={leave}
          />
        </>
      )}
    </Screen>
  )
}

/** Read-only data that identifies the recording. */
function Measured({ session }: { session: TelemetrySession }) {
  // These values are not among the form's fields. They are formatted with the same helpers as on
  // the recording's page, so both pages show them alike.
  const { t, i18n } = useTranslation('telemetry')
  const { distance, speed } = useMeasuredFigures()
  return (
    <Figures
      figures={[
        {
          label: t('sessions:detail.bestLap', 'Best Lap'),
          value: formatLapTime(session.bestLapTimeMs, i18n.language),
        },
        { label: t('sessions:list.header.laps', 'Laps'), value: session.totalLaps },
        { label: t('distance', 'Distance'), value: distance(session.totalDistance) },
        { label: t('maxSpeed', 'Max Speed'), value: speed(session.maxSpeedKmh) },
      ]}
    />
  )
}
