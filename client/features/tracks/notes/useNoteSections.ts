import { useTranslation } from 'react-i18next'
import { colours } from '@/client/ui/theme/colours'

/** The four sections of an advanced note in riding order, with their colours. */
export function useNoteSections() {
  const { t } = useTranslation('tracks')
  return [
    {
      field: 'brakeMarker',
      label: t('cornerNotes.fields.brakeMarker', 'Brake Marker'),
      placeholder: t(
        'cornerNotes.placeholders.brakeMarker',
        'e.g., 100m board, end of curb, tree on left',
      ),
      colour: colours.red600,
      tint: colours.red50,
    },
    {
      field: 'cornerEntry',
      label: t('cornerNotes.fields.cornerEntry', 'Corner Entry'),
      placeholder: t(
        'cornerNotes.placeholders.cornerEntry',
        'e.g., Trail brake, turn-in point at curb',
      ),
      colour: '#e07b1a',
      tint: colours.amber50,
    },
    {
      field: 'apex',
      label: t('cornerNotes.fields.apex', 'Apex'),
      placeholder: t('cornerNotes.placeholders.apex', 'e.g., Late apex, clip the inside curb'),
      colour: colours.green700,
      tint: colours.green50,
    },
    {
      field: 'cornerExit',
      label: t('cornerNotes.fields.cornerExit', 'Corner Exit'),
      placeholder: t(
        'cornerNotes.placeholders.cornerExit',
        'e.g., Full throttle at exit curb, use all the track',
      ),
      colour: colours.blue700,
      tint: colours.blue50,
    },
  ] as const
}
