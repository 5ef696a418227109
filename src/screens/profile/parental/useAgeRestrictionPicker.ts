import { useRef, useState } from 'react'
import { showFailure } from '@/errors/useFailures'
import { getParentalControlStore, getParentalPinStore } from '@/parental/parentalStores'
import { ACCESS_LEVEL_NOT_RESTRICTED, AGE_THRESHOLD_NONE } from '@/parental/pinConstants'
import { sessionStore } from '@/parental/sessionStore'

const readAges = (): string[] => [
  AGE_THRESHOLD_NONE,
  ...(getParentalControlStore()?.parentalAgeGroups ?? []).map(age => age.trim()),
]

const readThreshold = (): number => getParentalPinStore().ageThreshold ?? ACCESS_LEVEL_NOT_RESTRICTED

const toListedAge = (ages: string[]): string => ages.find(age => age === String(readThreshold())) ?? AGE_THRESHOLD_NONE

export const useAgeRestrictionPicker = () => {
  const [ages] = useState(readAges)
  const [value, setShownValue] = useState(() => toListedAge(ages))
  const pendingAge = useRef<string>(undefined)

  const setValue = async (age: string): Promise<void> => {
    if (pendingAge.current === age) return
    pendingAge.current = age
    setShownValue(age)
    await getParentalControlStore()?.setAgeThresholdValue(age)
    const threshold = readThreshold()
    const isSaved = threshold === (Number(age) || ACCESS_LEVEL_NOT_RESTRICTED)
    // It also ends whatever a PIN has unlocked before.
    if (isSaved) sessionStore.ageRestrictionLevel = threshold
    if (pendingAge.current !== age) return
    pendingAge.current = undefined
    if (isSaved) return
    setShownValue(toListedAge(ages))
    showFailure()
  }
  return { ages, value, setValue }
}
