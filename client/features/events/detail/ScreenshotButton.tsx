/*
 * Opens the screenshot import with the event's data filled in. The button records the moment of
 * the click, and that one state both opens the dialog and supplies its date.
 */
import { Button } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScreenshotImport } from '@/client/features/sessions/dialogs'
import { dateTimeText } from '@/client/ui/formats/calendarDay'
import type { Event } from '@/contract/events'
import { useEventEquipment } from '../eventEquipmentService'

/** Imports a session from a photo of a timing screen, with track and equipment of the event. */
export function ScreenshotButton({ event }: { event: Event }) {
  const { t } = useTranslation('sessions')
  // The empty object allows destructuring while the equipment is still loading; until then the ids
  // of setup and tires are passed as `null`.
  const { actual, planned } = useEventEquipment(event.id).data ?? {}
  const [openedAt, setOpenedAt] = useState<Date>()
  // One set is taken as a whole: if the actual one lacks a rear tire, the planned one doesn't fill
  // the gap.
  const set = actual ?? planned
  return (
    <>
      <Button
        variant="outlined"
        onClick={() => setOpenedAt(new Date())}
        sx={{ fontSize: '0.8125rem', textTransform: 'uppercase' }}
      >
        {t('list.button.importScreenshot', 'Add Session from Screenshot')}
      </Button>
      <ScreenshotImport
        open={!!openedAt}
        onClose={() => setOpenedAt(undefined)}
        prefillContext={{
          trackId: event.trackId,
          trackName: event.track?.name,
          setupId: set?.setupId ?? null,
          setupName: set?.setup?.name,
          frontTireId: set?.frontTireId ?? null,
          rearTireId: set?.rearTireId ?? null,
          eventId: event.id,
          date: dateTimeText(openedAt),
        }}
      />
    </>
  )
}
