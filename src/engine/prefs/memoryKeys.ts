/** Keys of the run's memory that more than one file uses. */
export const MemoryKeys = { fanfaresPercentKey: 'fanfares.percent' } as const;
