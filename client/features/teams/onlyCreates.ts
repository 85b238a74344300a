/**
 * For forms that only create records: wraps `create` in the interface that `useRecordForm` expects.
 */
export const onlyCreates = <Draft>(create: (draft: Draft) => Promise<unknown>) => ({
  async create(draft: Draft) {
    await create(draft)
  },
  update: () => Promise.reject(new Error('This form only creates')),
})
