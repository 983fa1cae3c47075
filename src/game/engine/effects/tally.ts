/** Adds to a number in an object, such as the statistics of a turn. A missing number counts as 0. */
export const addToCount = (record: Record<string, any>, key: string, num = 1): void => {
  record[key] = (record[key] ?? 0) + num
}
