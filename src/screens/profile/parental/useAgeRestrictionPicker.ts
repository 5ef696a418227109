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

/** For a view that is an observer: while no choice is being stored, it shows the limit that holds. */
export const useAgeRestrictionPicker = () => {
  const [ages] = useState(readAges)
  const [chosenAge, setChosenAge] = useState<string>()
  const latest = useRef<{ age: string }>(undefined)

  const setValue = async (age: string): Promise<void> => {
    if (latest.current?.age === age) return
    const choice = { age }
    latest.current = choice
    setChosenAge(age)
    await getParentalControlStore()?.setAgeThresholdValue(age)
    const threshold = readThreshold()
    const isSaved = threshold === (Number(age) || ACCESS_LEVEL_NOT_RESTRICTED)
    // It also ends whatever a PIN has unlocked before.
    if (isSaved) sessionStore.ageRestrictionLevel = threshold
    if (latest.current !== choice) return
    latest.current = undefined
    setChosenAge(undefined)
    if (!isSaved) showFailure()
  }
  return { ages, value: chosenAge ?? toListedAge(ages), setValue }
}
