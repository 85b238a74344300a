import CheckCircle from '@mui/icons-material/CheckCircle'
import RemoveCircle from '@mui/icons-material/RemoveCircleOutlineOutlined'

/** Whether a track has something. */
export const FactMark = ({ isKnown }: { isKnown: boolean }) =>
  isKnown ? (
    <CheckCircle color="success" fontSize="small" titleAccess="Yes" />
  ) : (
    <RemoveCircle color="disabled" fontSize="small" titleAccess="No" />
  )
