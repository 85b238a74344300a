/*
 * Shows five warnings about AI answers in a modal dialog and asks the rider to accept them or go
 * back. Accepting stores the consent through `acceptAiCoachDisclaimer` and then calls the parent,
 * while going back calls the parent and stores nothing. The dialog keeps no state of its own: it
 * stays visible until the parent changes `open` or unmounts it. The closing sentence is a
 * translation whose `termsLink` tag is replaced by `TermsLink`.
 */
import Balance from '@mui/icons-material/Balance'
import Engineering from '@mui/icons-material/Engineering'
import ErrorOutlined from '@mui/icons-material/ErrorOutlined'
import GppMaybe from '@mui/icons-material/GppMaybeOutlined'
import TwoWheeler from '@mui/icons-material/TwoWheeler'
import WarningAmber from '@mui/icons-material/WarningAmber'
import {
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  Link,
  Stack,
  type SvgIconProps,
  Typography,
} from '@mui/material'
import type { ElementType } from 'react'
import { Trans, useTranslation } from 'react-i18next'
import { env } from '@/client/api/env'
import { acceptAiCoachDisclaimer } from './disclaimer'

/**
 * `onAccept` runs after the consent has been stored, `onClose` when the rider presses "Go Back".
 * Neither hides the dialog by itself.
 */
type Props = { open: boolean; onAccept: () => void; onClose: () => void }

/**
 * The text doubles as the React key of its list item, so two points must not have the same text in
 * any language.
 */
type Point = [text: string, icon: ElementType<SvgIconProps>, color: SvgIconProps['color']]

/** Shown before the first question on a device. Can be closed only with its buttons. */
export function AICoachDisclaimerDialog({ open, onAccept, onClose }: Props) {
  const { t } = useTranslation('aiCoach')
  // Built on each render because the texts depend on the current language. The order matters:
  // positions 0 and 3 are printed in bold below, so a point inserted before them moves the
  // emphasis to another text.
  const points: Point[] = [
    [
      t(
        'disclaimer.point1',
        'AI CAN BE WRONG - Responses may contain errors, inaccuracies, or outdated information',
      ),
      ErrorOutlined,
      'error',
    ],
    [
      t(
        'disclaimer.point2',
        'NOT PROFESSIONAL ADVICE - This is not a substitute for qualified mechanics, coaches, or instructors',
      ),
      Engineering,
      'warning',
    ],
    [
      t(
        'disclaimer.point3',
        'YOUR RESPONSIBILITY - You must verify all technical information before applying it',
      ),
      Balance,
      'info',
    ],
    [
      t(
        'disclaimer.point4',
        'SAFETY CRITICAL - Never blindly follow AI recommendations for tire pressures, suspension settings, or other safety-critical parameters',
      ),
      GppMaybe,
      'error',
    ],
    [
      t(
        'disclaimer.point5',
        'INHERENT RISK - Motorcycle racing is dangerous. AI recommendations do not make it safer',
      ),
      TwoWheeler,
      'warning',
    ],
  ]
  // Stores first, so that a parent which checks the stored consent in its callback already finds
  // it.
  const accept = () => {
    acceptAiCoachDisclaimer()
    onAccept()
  }
  // `Dialog` gets no `onClose`, so the Escape key and a click on the backdrop have no effect. The
  // rider has to decide with one of the two buttons.
  return (
    <Dialog open={open} maxWidth="sm" fullWidth aria-labelledby="ai-coach-disclaimer">
      <DialogTitle id="ai-coach-disclaimer" sx={title}>
        <WarningAmber />
        {t('disclaimer.modalTitle', 'Important: AI Coach Disclaimer')}
      </DialogTitle>
      <DialogContent>
        <Typography sx={{ my: 2 }}>
          {t(
            'disclaimer.content1',
            'The AI Racing Coach uses artificial intelligence to provide suggestions and recommendations. Before using this feature, please understand:',
          )}
        </Typography>
        <Stack component="ul" sx={{ gap: 1.5, p: 0, m: 0, listStyle: 'none' }}>
          {points.map(([text, Icon, color], index) => (
            <Stack component="li" direction="row" key={text} sx={{ gap: 1.5 }}>
              <Icon color={color} />
              <Typography sx={{ fontWeight: [0, 3].includes(index) ? 700 : 400 }}>
                {text}
              </Typography>
            </Stack>
          ))}
        </Stack>
        <Typography sx={box}>
          <Trans
            t={t}
            i18nKey="disclaimer.content2"
            defaults="By using the AI Coach, you acknowledge that you have read and understood the full <termsLink>AI Coach disclaimer in our Terms of Service</termsLink>, and you accept full responsibility for how you use any AI-generated information."
            components={{ termsLink: <TermsLink /> }}
          />
        </Typography>
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose}>
          {t('disclaimer.cancelButton', 'Go Back')}
        </Button>
        <Button variant="contained" color="warning" onClick={accept}>
          {t('disclaimer.acceptButton', 'I Understand and Accept')}
        </Button>
      </DialogActions>
    </Dialog>
  )
}

/** The words come from the translation. Plain text if no address for the terms is configured. */
function TermsLink({ children }: { children?: string }) {
  const { termsUrl } = env()
  // An empty address takes this branch as well as a missing one. The sentence stays complete, only
  // without a link.
  if (!termsUrl) return <strong>{children}</strong>
  // Opens in a new tab, so the terms can be read while the dialog stays open in this one.
  return (
    <Link href={termsUrl} target="_blank" rel="noopener noreferrer" sx={{ fontWeight: 700 }}>
      {children}
    </Link>
  )
}

/**
 * Declared after the components that use it, which works because they read it only when they
 * render, after the module has loaded.
 */
const title = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  bgcolor: 'warning.main',
  color: 'warning.contrastText',
}
const box = { mt: 2, p: 2, borderRadius: 1, bgcolor: 'var(--navy-50)' }
