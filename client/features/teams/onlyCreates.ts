/** For a form whose record is never changed by it: sent again, it is sent whole. */
export const onlyCreates = <Draft>(create: (draft: Draft) => Promise<unknown>) => ({
  async create(draft: Draft) {
    await create(draft)
  },
  update: () => Promise.reject(new Error('This form only creates')),
})
