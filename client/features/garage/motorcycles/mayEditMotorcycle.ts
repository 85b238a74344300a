import type { AnyMotorcycle } from '../motorcyclesService'

/** The user's own motorcycle, or a shared one with the permission, unless it is archived. */
export const mayEditMotorcycle = ({ isArchived, mechanicPermissions: may }: AnyMotorcycle) =>
  !isArchived && (!may || !!may.canWriteGarage)
