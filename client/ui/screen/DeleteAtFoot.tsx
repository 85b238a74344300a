import Delete from '@mui/icons-material/DeleteOutlined'
import { Button } from '@mui/material'

type Props = { onClick: () => void; children: string }

/** Ends the page of a record, far from what is pressed every day. */
export const DeleteAtFoot = (props: Props) => (
  <Button variant="outlined" color="error" startIcon={<Delete />} {...props} sx={style} />
)

const style = { mt: 3, width: { xs: '100%', sm: 'auto' }, borderColor: 'error.main' }
