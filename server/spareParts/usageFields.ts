import { z } from 'zod'
import { maintenanceDraft } from '../maintenance/maintenanceFields'

const text = z.string().trim().max(2000, 'This text is too long').nullable()
const amount = z.number().min(0, 'Enter 0 or more').max(1e9).nullable()

export const usageDraft = z.object({
  sparePartId: z.uuid('Choose a part'),
  quantity: z.int('Quantities are whole numbers').min(1, 'Quantity must be positive'),
  usedAt: z
    .union([z.iso.date(), z.iso.datetime({ offset: true })], 'Invalid date')
    .transform((date) => new Date(date).toISOString()),
  useOwnInventory: z.boolean(),
  reason: text,
  notes: text,
  performedBy: text,
  cost: amount,
  billablePrice: amount,
  serviceCost: amount,
  maintenanceRecordId: z.uuid().nullable(),
  createMaintenanceRecord: z.boolean(),
  maintenanceData: maintenanceDraft.pick({
    motorcycleId: true,
    type: true,
    date: true,
    description: true,
    odometer: true,
    serviceProvider: true,
  }),
})

export const newUsage = usageDraft
  .partial()
  .required({ sparePartId: true, quantity: true, usedAt: true })
  .refine(
    ({ createMaintenanceRecord, maintenanceData }) => !createMaintenanceRecord || maintenanceData,
    'Motorcycle is required when creating maintenance record',
  )
  .refine(
    ({ createMaintenanceRecord, maintenanceRecordId }) =>
      !createMaintenanceRecord || !maintenanceRecordId,
    'Choose an existing maintenance record or create a new one, not both',
  )
