import { NamedField, type NamedFieldProps } from './NamedField'

/** A field that a booking can't do without, under its name. */
export const RequiredField = (props: Omit<NamedFieldProps, 'isRequired'>) => <NamedField {...props} isRequired />
