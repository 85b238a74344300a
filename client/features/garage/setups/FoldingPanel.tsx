/*
 * Wraps content in an accordion that the user can fold, and that stays open for as long as it
 * holds an error.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Accordion, AccordionDetails, AccordionSummary, Typography } from '@mui/material'
import { type ReactNode, useId, useState } from 'react'

type Props = {
  title: string
  children: ReactNode
  isOpenAtFirst?: boolean
  /** Expands the panel to show a validation error inside. */
  hasError?: boolean
}

/** A collapsible panel. */
export function FoldingPanel({ title, children, isOpenAtFirst = false, hasError = false }: Props) {
  // The prop counts only at the first render. The error is not copied into this state, so a panel
  // that only an error opened folds again once the error is gone.
  const [isOpen, setIsOpen] = useState(isOpenAtFirst)
  // Links the heading to its body for screen readers, and stays unique with several panels on a
  // page.
  const id = useId()
  return (
    <Accordion
      className="glass-panel"
      disableGutters
      slotProps={{ heading: { component: 'h2' } }}
      expanded={isOpen || hasError}
      onChange={(_event, next) => setIsOpen(next)}
      sx={panel}
    >
      <AccordionSummary
        id={id}
        aria-controls={`${id}-body`}
        expandIcon={<ExpandMore />}
        sx={heading}
      >
        <Typography variant="h6" component="span">
          {title}
        </Typography>
      </AccordionSummary>
      <AccordionDetails sx={body}>{children}</AccordionDetails>
    </Accordion>
  )
}

/**
 * The doubled `&&` makes the dialog rule more specific than `& + &`, whose bottom margin would
 * otherwise win.
 */
const panel = {
  px: { xs: 2, sm: 3 },
  '&, & + &': { mt: 0, mb: 2 },
  '.MuiDialog-root &&': { mb: 0, borderTop: 1, borderColor: 'divider', borderRadius: 0 }, // in a dialog, the panel has no frame of its own
}
const heading = { px: 0, minHeight: 56 }
const body = { px: 0, pt: 0.5, pb: 2.5 }
