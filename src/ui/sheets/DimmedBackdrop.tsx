import { SheetBackdrop, type SheetBackdropProps } from '@/platform/sheet'

export const DimmedBackdrop = (props: SheetBackdropProps) => (
  <SheetBackdrop {...props} appearsOnIndex={1} disappearsOnIndex={-1} opacity={0.6} />
)

export const HalfDimmedBackdrop = (props: SheetBackdropProps) => (
  <SheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.5} />
)
