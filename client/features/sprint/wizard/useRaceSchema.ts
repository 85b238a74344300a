/*
 * Builds the race schema with translated messages. Each render makes a new schema from the current
 * translations, so a resolver built from it reports errors in the language of that render.
 */
import { useTranslation } from 'react-i18next'
import { raceSchema } from './raceFields'

export function useRaceSchema() {
  const { t } = useTranslation('sprintRaces')
  // The parameter's type demands a text for each field listed in Messages; a rule for a further
  // field needs an entry there and here.
  return raceSchema({
    raceName: t('validation.raceNameRequired', 'Race name is required'),
    trackId: t('validation.trackRequired', 'Track is required'),
    raceDate: t('validation.raceDateRequired', 'Race date is required'),
    numberOfLaps: t('validation.numberOfLapsRequired', 'Number of laps must be greater than 0'),
    raceDuration: t('validation.raceDurationRequired', 'Race duration must be greater than 0'),
    qualifyingDuration: t(
      'validation.qualifyingDurationInvalid',
      'Qualifying duration must be greater than 0',
    ),
    targetQualifyingPosition: t(
      'validation.targetQualifyingPositionInvalid',
      'Target qualifying position must be greater than 0',
    ),
    targetRacePosition: t(
      'validation.targetRacePositionInvalid',
      'Target race position must be greater than 0',
    ),
  })
}
