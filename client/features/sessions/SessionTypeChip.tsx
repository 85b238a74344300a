/*
 * Shows a session type by its translated name, in a colour looked up by type.
 */
import { Chip } from '@mui/material'
import type { SessionType } from '@/contract/sessions'
import { useSessionTypeName } from './useSessionTypeName'

/**
 * The literal types from as const are what the chip's color prop accepts; plain strings would not
 * compile.
 */
export const sessionTypeColours = {
  race: 'error',
  qualifying: 'warning',
  practice: 'default',
} as const

export function SessionTypeChip({ type }: { type: SessionType }) {
  const nameOf = useSessionTypeName()
  return <Chip label={nameOf(type)} color={sessionTypeColours[type]} />
}
