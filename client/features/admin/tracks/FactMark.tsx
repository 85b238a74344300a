import CheckCircle from '@mui/icons-material/CheckCircle'
import RemoveCircle from '@mui/icons-material/RemoveCircleOutlineOutlined'

/** A check mark or a cross: whether a track has this data. */
export const FactMark = ({ isKnown }: { isKnown: boolean }) =>
  isKnown ? (
    <CheckCircle color="success" fontSize="small" titleAccess="Yes" />
  ) : (
    <RemoveCircle color="disabled" fontSize="small" titleAccess="No" />
  )
