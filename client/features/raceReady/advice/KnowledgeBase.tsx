/*
 * Renders a panel of advice topics in three headed groups, each topic a card whose link opens the
 * coach with a question about it. The cards come from the nested `groups` table: its keys select
 * the translated texts and its values are the icons. The race type only decides whether the
 * endurance card appears.
 */
import { Box, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { RaceType } from '@/contract/raceReady'
import { CoachLink } from './CoachLink'

/** Topics by group, with their icons. */
const groups: Record<string, Record<string, string>> = {
  body: { physicalConditioning: '💪', strengthTraining: '🏋️', flexibility: '🧘' },
  planning: { periodization: '📅', raceWeek: '🏁', recovery: '🔄', endurancePrep: '⏱️' },
  mind: { mentalPrep: '🧠', nutrition: '🥤', commonIssues: '🩹' },
}

/**
 * Topics to ask the coach about. The group on endurance races is shown only to endurance riders.
 */
export function KnowledgeBase({ raceType }: { raceType: RaceType | undefined }) {
  // The texts of groups and cards have no fallback here, so a new topic needs a title, a summary
  // and a question in the translations as well as an entry in `groups`.
  const { t } = useTranslation('raceReady')
  // An undefined race type counts as not endurance, which leaves three of the four planning cards.
  const ridesLong = raceType === 'endurance' || raceType === 'both'
  return (
    <Panel title={t('knowledgeBase.title', 'Training Coach Studio')}>
      <Typography color="textSecondary">
        {t(
          'knowledgeBase.subtitle',
          'Tap a topic to chat with the AI Coach about it. To generate or regenerate your weekly training plan, use the plan card above — these cards are for advice and explanations, not plan generation.',
        )}
      </Typography>
      {Object.entries(groups).map(([group, topics]) => (
        <section key={group}>
          <Typography variant="subtitle2" component="h3" sx={heading}>
            {t(`knowledgeBase.groups.${group}`)}
          </Typography>
          <Box sx={grid}>
            {Object.entries(topics)
              .filter(([topic]) => topic !== 'endurancePrep' || ridesLong)
              .map(([topic, icon]) => (
                <Stack key={topic} sx={card}>
                  <Typography variant="h6" component="h4">
                    <span aria-hidden>{icon}</span> {t(`knowledgeBase.cards.${topic}.title`)}
                  </Typography>
                  <Typography color="textSecondary">
                    {t(`knowledgeBase.cards.${topic}.summary`)}
                  </Typography>
                  <CoachLink
                    question={t(`knowledgeBase.cards.${topic}.question`)}
                    label={t('knowledgeBase.askCoachAbout', 'Ask Coach about this')}
                  />
                </Stack>
              ))}
          </Box>
        </section>
      ))}
    </Panel>
  )
}

const heading = { mt: 2.5, mb: 1, textTransform: 'uppercase', color: 'text.secondary' }
/**
 * The zero minimum lets columns become narrower than their longest word, which a plain `1fr` would
 * not allow.
 */
const grid = {
  display: 'grid',
  gap: 1.5,
  gridTemplateColumns: {
    xs: 'minmax(0, 1fr)',
    sm: 'repeat(2, minmax(0, 1fr))',
    md: 'repeat(3, minmax(0, 1fr))',
  },
}
/**
 * Cards in one row stretch to the same height, and the automatic top margin in `CoachLink` then
 * lines up their links at the bottom.
 */
const card = { gap: 0.75, p: 1.5, border: 1, borderColor: 'divider', borderRadius: 2 }
