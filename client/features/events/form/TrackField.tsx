/*
 * Offers the rider's tracks in a select bound to `trackId` of the surrounding form, with a retry
 * link if loading fails and a link to the tracks page if there are none.
 */
import { FormHelperText, Link } from '@mui/material'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { useTracks } from '@/client/features/tracks/trackService'
import { DetourLink } from '@/client/ui/forms/DetourLink'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { EventTrack } from '@/contract/events'

/** Selects one of the rider's tracks. Includes the current one even if it was archived. */
export function TrackField({ current }: { current?: EventTrack }) {
  const { t } = useTranslation('events')
  const { register, formState } = useFormContext<{ trackId: string }>()
  const { data: tracks, isPending, error, refetch } = useTracks()
  // While tracks load or after a failure, `tracks` is undefined, so the current track counts as
  // not offered and is added below. The select can then show the stored choice from the first
  // render.
  const isOffered = !current || tracks?.some(({ id }) => id === current.id)
  const options = [...(isOffered ? [] : [current]), ...(tracks ?? [])]
  // The retry link has `type="button"`, as a button's default type would submit the form. The hint
  // about having no tracks waits for `tracks`, so it does not appear during loading or in place of
  // a load error.
  return (
    <FormSection title={t('addPage.sectionTrack', 'Track Information')} spacing={2}>
      <FormField>
        <SelectField
          label={t('editPage.labelTrack', 'Track')}
          required
          disabled={isPending}
          placeholder={t('addPage.selectTrackPlaceholder', 'Select a track...')}
          options={options.map(({ id, name }) => ({ value: id, label: name }))}
          error={formState.errors.trackId?.message}
          {...register('trackId')}
        />
        {error && (
          <FormHelperText>
            {t('addPage.tracksFailed', 'Your tracks could not be loaded.')}{' '}
            <Link component="button" type="button" onClick={() => void refetch()}>
              {t('common:button.retry', 'Retry')}
            </Link>
          </FormHelperText>
        )}
        {tracks && options.length === 0 && (
          <FormHelperText>
            <DetourLink to="/tracks" field="trackId">
              {t('addPage.noTracks', 'You have no tracks yet: add one first.')}
            </DetourLink>
          </FormHelperText>
        )}
      </FormField>
    </FormSection>
  )
}
