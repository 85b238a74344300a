/*
 * Shows form fields in a panel, laid out by FormRow. On phones, a section with a title that is
 * marked collapsible gets a button as its heading, which opens and closes the fields. In the other
 * cases the heading is plain and the fields stay visible.
 */
import ExpandLess from '@mui/icons-material/ExpandLess'
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Box, ButtonBase, Collapse, Typography } from '@mui/material'
import { type ReactNode, useId, useState } from 'react'
import { FormRow } from './FormRow'
import { useIsPhone } from '../theme/breakpoints'

type Props = {
  title?: ReactNode
  children: ReactNode
  /** Lets users collapse the section on phones, where forms are long. */
  collapsible?: boolean
  defaultExpanded?: boolean
  /** The margin below, in steps of 8 px. */
  spacing?: number
}

/** A panel with related fields of a form. */
export function FormSection({ title, children, spacing = 3, ...props }: Props) {
  // The prop counts for the first render only; later changes to it do not open or close the
  // section.
  const [isOpen, setIsOpen] = useState(props.defaultExpanded ?? true)
  const isPhone = useIsPhone()
  // Ties the button to the body it controls, with an id that differs between sections.
  const bodyId = useId()
  const heading = (
    <Typography variant="h6" component="h2">
      {title}
    </Typography>
  )

  // A title is required because it labels the button. Collapse keeps its children mounted while
  // closed, so the fields keep their input.
  if (title && isPhone && props.collapsible)
    return (
      <Box component="section" className="glass-panel" sx={{ ...panel, mb: spacing }}>
        <ButtonBase
          aria-expanded={isOpen}
          aria-controls={bodyId}
          onClick={() => setIsOpen(!isOpen)}
          sx={[header, isOpen && { borderBottom: 1, borderColor: 'divider' }]}
        >
          {heading}
          {isOpen ? <ExpandLess /> : <ExpandMore />}
        </ButtonBase>
        <Collapse in={isOpen} id={bodyId}>
          <Box sx={{ pt: 2 }}>
            <FormRow>{children}</FormRow>
          </Box>
        </Collapse>
      </Box>
    )
  // isOpen plays no part here, so a section collapsed on a narrow screen shows its fields again
  // once the screen is wider.
  return (
    <Box component="section" className="glass-panel" sx={{ ...panel, mb: spacing }}>
      {title && <Box sx={{ mb: 2 }}>{heading}</Box>}
      <FormRow>{children}</FormRow>
    </Box>
  )
}

const panel = { px: { xs: 2, sm: 3 }, py: { xs: 2, sm: 2.5 } }
const header = { width: '100%', minHeight: 48, mt: -1, justifyContent: 'space-between' }
