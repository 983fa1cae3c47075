/** Adds to a number of a record, such as the statistics of a turn, where it may not stand yet. */
export const tally = (record: Record<string, any>, key: string, num = 1): void => {
  record[key] = (record[key] ?? 0) + num
}
