import type { AnyMotorcycle } from '../motorcyclesService'

/** One's own, or a rider's who lets her mechanic. */
export const mayEditMotorcycle = ({ mechanicPermissions }: AnyMotorcycle) =>
  !mechanicPermissions || !!mechanicPermissions.canWriteGarage
