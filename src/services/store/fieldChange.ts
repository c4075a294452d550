/** A field of a record with a matching value. */
export type FieldChange<Fields> = {
  [Name in keyof Fields]-?: { field: Name; value: Fields[Name] }
}[keyof Fields]
