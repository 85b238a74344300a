/*
 * Leads the rider from the disclaimer through the choice of a category to the question form. The
 * chosen category is local state, so switching between list and form doesn't change the address or
 * the history. Another screen can skip the list by passing a category, and if it likes a question,
 * in the router state. That state is copied on the first render and then removed from the history
 * entry.
 */
import { Alert, Box, ButtonBase, Typography } from '@mui/material'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import type { AiCoachCategory } from '@/contract/aiCoach'
import { AICoachDisclaimerDialog } from '../AICoachDisclaimerDialog'
import { isAvailable, useAiCoachHealth } from '../aiCoachService'
import { aiCoachCategories } from '../categories'
import { hasAcceptedAiCoachDisclaimer } from '../disclaimer'
import { QuestionForm } from './QuestionForm'

/** Router state with which other screens can preselect a category or a question. */
type Prefill = { category?: AiCoachCategory; customQuestion?: string }

export default function AICoach() {
  const { t } = useTranslation('aiCoach')
  const prefill = usePrefill()
  // Starts with the category of the other screen, if there is one. Its question is handed on only
  // while that same category is open, so choosing another one gives an empty form.
  const [category, setCategory] = useState(prefill.category)
  // Undefined until the first check has finished, and no warning is shown until then. The warning
  // doesn't lock the form.
  const { data: health } = useAiCoachHealth()
  const back = category && (() => setCategory(undefined))
  return (
    <>
      <Disclaimer />
      <PageHeader
        title={t('title', 'AI Racing Coach')}
        intro={t('dashboard.description', 'Get personalized coaching powered by AI')}
        onBack={back}
      />
      {health && !isAvailable(health) && (
        <Alert severity="warning" sx={{ mb: 2 }}>
          {t('serverOffline', 'AI Racing Coach is currently offline. Please try again later.')}
        </Alert>
      )}
      {category ? (
        <QuestionForm
          key={category}
          category={category}
          prefilled={category === prefill.category ? prefill.customQuestion : undefined}
        />
      ) : (
        <Categories onChoose={setCategory} />
      )}
    </>
  )
}

/**
 * Applies the router state once; after a reload or a step back in the history, the form is empty.
 */
function usePrefill() {
  const navigate = useNavigate()
  const location = useLocation()
  const state = location.state as Prefill | null // set only by our own screens
  // Kept in state because the effect below clears the router state. The category is looked up in
  // the list, so an unknown one becomes undefined and the page starts with the choice of
  // categories.
  const [prefill] = useState<Prefill>({
    category: aiCoachCategories.find(({ id }) => id === state?.category)?.id,
    customQuestion: state?.customQuestion,
  })
  const hasState = !!state
  useEffect(() => {
    // Replaces the current entry, so "back" still leads to the screen the rider came from.
    // Afterwards `hasState` is false and the effect does nothing more.
    if (hasState) void navigate('/ai-coach', { replace: true, state: null })
  }, [hasState, navigate])
  return prefill
}

/** Goes back to the previous screen if the disclaimer is not accepted. */
function Disclaimer() {
  const navigate = useNavigate()
  const { key } = useLocation()
  // The stored consent is read only once, when the page opens. Accepting closes the dialog through
  // this state.
  const [isOpen, setOpen] = useState(() => !hasAcceptedAiCoachDisclaimer())
  // React Router gives the key 'default' to the location with which the app was opened. There may
  // be no earlier screen of the app then, so going back leads to the dashboard.
  const isFirstPage = key === 'default'
  return (
    <AICoachDisclaimerDialog
      open={isOpen}
      onAccept={() => setOpen(false)}
      onClose={() => void (isFirstPage ? navigate('/dashboard') : navigate(-1))}
    />
  )
}

function Categories({ onChoose }: { onChoose: (category: AiCoachCategory) => void }) {
  // The names of the categories have no default text here, so each id needs an entry in the
  // translations.
  const { t } = useTranslation('aiCoach')
  return (
    <>
      <Typography variant="h5" component="h2" sx={{ mb: 1.5 }}>
        {t('selectCategory', 'What would you like help with?')}
      </Typography>
      <Box sx={grid}>
        {aiCoachCategories.map(({ id, colour, icon: Icon }) => (
          <ButtonBase key={id} className="glass-panel" onClick={() => onChoose(id)} sx={card}>
            <Icon sx={{ fontSize: 36, color: colour }} />
            <Typography sx={{ fontWeight: 600 }}>{t(`categories.${id}`)}</Typography>
          </ButtonBase>
        ))}
      </Box>
    </>
  )
}

/**
 * `minmax(0, 1fr)` lets columns become narrower than their content, so a long name can't make the
 * grid wider than the screen.
 */
const grid = {
  display: 'grid',
  gap: { xs: 1.5, sm: 2 },
  gridTemplateColumns: {
    xs: 'repeat(2, minmax(0, 1fr))',
    sm: 'repeat(3, minmax(0, 1fr))',
    md: 'repeat(4, minmax(0, 1fr))',
  },
}
const card = {
  flexDirection: 'column',
  gap: 1,
  minHeight: 112,
  p: 2,
  bgcolor: 'rgba(255,255,255,.8)',
  borderRadius: '12px',
  '&:hover': { bgcolor: '#fff' },
}
