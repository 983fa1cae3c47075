/**
 * Keeps a record as a dictionary. For records that come with ever different fields, like events and the definitions of skills:
 * the browser learns a way to the fields of each form that it meets, and forgets it among hundreds; dictionaries are all read alike.
 */
export const asDictionary = <T extends object>(record: T): T => {
  const fields: Record<string, unknown> = Object.assign(record, { ' ': 0, '  ': 0 })
  // A record that loses a field which is not its newest becomes one.
  delete fields[' ']
  delete fields['  ']
  return record
}
