import Delete from '@mui/icons-material/DeleteOutlined'
import { Button } from '@mui/material'

type Props = { onClick: () => void; children: string }

/** The delete button at the end of a record's page, far from the buttons of daily use. */
export const DeleteRecordButton = (props: Props) => (
  <Button variant="outlined" color="error" startIcon={<Delete />} {...props} sx={style} />
)

const style = { mt: 3, width: { xs: '100%', sm: 'auto' }, borderColor: 'error.main' }
