/*
 * Renders one action as a labelled button or, on narrow screens, as a bare icon that keeps the
 * label as its accessible name and tooltip.
 */
import { Button, IconButton } from '@mui/material'
import type { ReactNode } from 'react'
import { useIsNarrow } from '@/client/ui/theme/breakpoints'

type Props = { label: string; icon: ReactNode; onClick: () => void }

/** A secondary action of the page header; on narrow screens an icon button. */
export function HeaderTool({ label, icon, onClick }: Props) {
  const isNarrow = useIsNarrow()
  return isNarrow ? (
    <IconButton aria-label={label} title={label} onClick={onClick} sx={outlined}>
      {icon}
    </IconButton>
  ) : (
    <Button variant="outlined" startIcon={icon} onClick={onClick}>
      {label}
    </Button>
  )
}

/**
 * Can stand below its use, because the component reads it only when rendering.
 */
const outlined = {
  color: 'primary.main',
  bgcolor: 'rgba(255,255,255,.6)',
  border: '1px solid var(--edge)',
  borderRadius: 2,
}
