import { Box } from '@mui/material'
import type { ReactNode } from 'react'

const withUnit = /^([^\p{L}]*\d)\s*(km\/h|mph|km|mi|m|s|ms|min|h|bar|psi)$/u

/** A key figure. Its unit has the text font, because the display font would show "km/h" as "KM/H". */
export function Figure({ children }: { children: ReactNode }) {
  const [, number, unit] = (typeof children === 'string' && withUnit.exec(children)) || []
  if (!number) return children
  return (
    <>
      {number}
      <Box component="span" sx={unitStyle}>
        {` ${unit}`}
      </Box>
    </>
  )
}

const unitStyle = {
  fontFamily: 'fontFamily',
  fontSize: '.5em',
  fontWeight: 500,
  letterSpacing: 0,
  color: 'text.secondary',
}
