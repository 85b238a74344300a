/*
 * Lets the user divide the race among the riders with one slider each, in percent. The weights
 * belong to the parent; moving a slider sends a complete new list. The sliders are independent, so
 * the sum can differ from 100, which is reported below them but not corrected.
 */
import { Alert, Box, Slider, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useTeamMembers } from '@/client/features/teams/teamQueries'
import type { RiderWeight } from '@/contract/strategyConfig'

type Props = {
  weights: RiderWeight[]
  /**
   * Must be free of duplicates, as the ids serve as React keys and are summed up one by one.
   */
  riderIds: string[]
  onChange: (weights: RiderWeight[]) => void
}

/** Each rider's share of the race. */
export function RiderWeights({ weights, riderIds, onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { data: members } = useTeamMembers()
  if (riderIds.length === 0)
    return (
      <Alert severity="warning">
        {t('optimization.noRidersWarning', 'Add riders in Step 2 to configure weights')}
      </Alert>
    )

  // A rider added after the weights were set has no entry and counts as 0.
  const weightOf = (id: string) => weights.find(({ riderId }) => riderId === id)?.weight ?? 0
  // Rebuilds the list from the current riders, which drops entries of removed ones. With riders A
  // and B and stored weights A 50 and C 50, setting B to 30 gives A 50, B 30.
  const set = (id: string, weight: number) =>
    onChange(
      riderIds.map((riderId) => ({ riderId, weight: riderId === id ? weight : weightOf(riderId) })),
    )
  // Ignores stored weights of riders no longer in the race: in that example the total is 50 before
  // the change and 80 after it.
  const total = riderIds.reduce((sum, id) => sum + weightOf(id), 0)
  return (
    <>
      {riderIds.map((id, index) => {
        // Undefined while the members load or if the rider is not among them; the slider is then
        // labelled by its number, such as "Rider 1".
        const name = members?.find(({ userId }) => userId === id)?.name
        const rider = `${t('optimization.rider', 'Rider')} ${index + 1}`
        return (
          <Box key={id} sx={{ maxWidth: 480, mb: 1 }}>
            <Typography className="num" sx={{ fontWeight: 500 }}>
              {rider}: {weightOf(id)}%{' '}
              <Typography component="span" color="textSecondary">
                {name}
              </Typography>
            </Typography>
            <Box sx={{ px: 1.5 }}>
              <Slider
                aria-label={name ?? rider}
                value={weightOf(id)}
                step={5}
                marks={marks}
                onChange={(_, weight) => set(id, Array.isArray(weight) ? weight[0]! : weight)}
              />
            </Box>
          </Box>
        )
      })}
      {total !== 100 && (
        <Alert severity={total > 100 ? 'error' : 'warning'}>
          {t('optimization.weightSumWarning', 'Total: {{total}}% (must equal 100%)', { total })}
        </Alert>
      )}
    </>
  )
}

const marks = [0, 50, 100].map((value) => ({ value, label: `${value}%` }))
