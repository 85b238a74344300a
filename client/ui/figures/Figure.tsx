import { Box } from '@mui/material'
import type { ReactNode } from 'react'

const withUnit = /^([^\p{L}]*\d)\s*(km\/h|mph|km|mi|m|s|ms|min|h|bar|psi)$/u

/** A key figure: the number in the display face, its unit as it is written ("km/h", not "KM/H"). */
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
