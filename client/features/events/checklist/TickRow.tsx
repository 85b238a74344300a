import { Checkbox, FormControlLabel, Stack } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/failure'

type Props = {
  item: { name: string; isChecked: boolean }
  tick: (isChecked: boolean) => Promise<unknown>
  /** Why the reader may not tick. */
  refusal?: string
  children?: ReactNode
}

/** One item of a checklist. The tick shows at once, and goes again if the server did not take it. */
export function TickRow({ item, tick, refusal, children }: Props) {
  const { t } = useTranslation('checklists')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const { mutate, isPending, isError, variables } = useMutation({
    mutationFn: ({ wanted }: { wanted: boolean; of: Props['item'] }) => tick(wanted),
    onError: (error) =>
      enqueueSnackbar(textOf(error, t('updateErrorPrefix', 'Failed to update item: ')), {
        variant: 'error',
      }),
  })
  // on a slow line the list comes again long after the tick was taken
  const isAhead = variables?.of === item && !isError
  const isChecked = isAhead ? variables.wanted : item.isChecked
  function press() {
    if (refusal) enqueueSnackbar(refusal, { variant: 'error' })
    else if (!isPending) mutate({ wanted: !isChecked, of: item })
  }
  return (
    <Stack direction="row" sx={row}>
      <FormControlLabel
        control={<Checkbox checked={isChecked} onChange={press} aria-disabled={!!refusal} />}
        label={item.name}
        sx={[label, isChecked && done]}
      />
      {children}
    </Stack>
  )
}

const row = {
  alignItems: 'center',
  borderBottom: 1,
  borderColor: 'divider',
  '&:last-of-type': { borderBottom: 0 },
}
const label = {
  flexGrow: 1,
  minWidth: 0,
  minHeight: 48,
  mr: 1,
  '& .MuiFormControlLabel-label': { overflowWrap: 'anywhere' },
}
const done = {
  '& .MuiFormControlLabel-label': {
    overflowWrap: 'anywhere',
    color: 'text.secondary',
    textDecoration: 'line-through',
  },
}
