import type { AnyMotorcycle } from '../motorcyclesService'

/** One's own, or a rider's who lets her mechanic; not one that was deleted. */
export const mayEditMotorcycle = ({ isArchived, mechanicPermissions: may }: AnyMotorcycle) =>
  !isArchived && (!may || !!may.canWriteGarage)
