/** One field of a record with a value that fits it. */
export type FieldChange<Fields> = {
  [Name in keyof Fields]-?: { field: Name; value: Fields[Name] }
}[keyof Fields]
