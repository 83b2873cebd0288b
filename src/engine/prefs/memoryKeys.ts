/** Keys of `Memory` that several files use. */
export const MemoryKeys = { fanfaresPercentKey: 'fanfares.percent' } as const;
