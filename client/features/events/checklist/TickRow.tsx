import { Checkbox, FormControlLabel, Stack } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useFailureText } from '@/client/ui/loading/failureText'

type Props = {
  item: { name: string; isChecked: boolean }
  tick: (isChecked: boolean) => Promise<unknown>
  /** For shared checklists: why the user may not tick items. */
  refusal?: string
  done?: string
  failed?: string
  children?: ReactNode
}

/**
 * One item of a checklist. The tick is an optimistic update, which is reverted if saving fails. On
 * shared checklists it waits for the reply, because the owner may be ticking the same item.
 */
export function TickRow({ item, tick, children, ...others }: Props) {
  const { t } = useTranslation('checklists')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const { refusal, done: said, failed = t('updateErrorPrefix', 'Failed to update item: ') } = others
  const { mutate, isPending, isError, variables } = useMutation({
    mutationFn: ({ wanted }: { wanted: boolean; of: Props['item'] }) => tick(wanted),
    onSuccess: () => said && enqueueSnackbar(said, { variant: 'success' }),
    onError: (error) => enqueueSnackbar(textOf(error, failed), { variant: 'error' }),
  })
  // keep the optimistic value until the refetched list has arrived, which takes long on a slow
  // connection
  const isAhead = variables?.of === item && !isError && !(said && isPending)
  const isChecked = isAhead ? variables.wanted : item.isChecked
  function press() {
    if (refusal) enqueueSnackbar(refusal, { variant: 'error' })
    else if (!isPending) mutate({ wanted: !isChecked, of: item })
  }
  return (
    <Stack direction="row" aria-busy={isPending} sx={[row, !!said && isPending && waiting]}>
      <FormControlLabel
        control={
          <Checkbox
            color="success"
            checked={isChecked}
            onChange={press}
            aria-disabled={!!refusal}
          />
        }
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
  '& > .row-actions': { flexGrow: 0 }, // aligns the chips in a column
}
const waiting = { opacity: 0.6 }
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
