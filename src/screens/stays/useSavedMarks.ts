import { useAppSelector } from '@/services/store/hooks'
import { savedMarksOf } from '@/services/store/staysSlice'

export const useSavedMarks = (offer: Parameters<typeof savedMarksOf>[1]) => ({
  isWished: useAppSelector(({ stays }) => savedMarksOf(stays, offer).isWished),
  isPlanned: useAppSelector(({ stays }) => savedMarksOf(stays, offer).isPlanned),
})
