import { NamedField, type NamedFieldProps } from './NamedField'

export const RequiredField = (props: Omit<NamedFieldProps, 'isRequired'>) => <NamedField {...props} isRequired />
