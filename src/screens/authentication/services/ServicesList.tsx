import type { OperatorService } from '@integration'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { focusRegistry } from '@/focus/focusRegistry'
import { dip } from '@/platform/device'
import { ButtonTV } from '@/ui/buttons/ButtonTV'
import { Placeholder } from '@/ui/placeholders'
import type { Theme } from '@/ui/theme/Theme'
import { getServiceTitle } from './useServicesAuth'

const PLACEHOLDER_KEYS = [...Array(10).keys()]

export const servicesListFocusableId = (index: number) => ({ group: 'ServicesList', id: String(index) })

interface ServicesListProps {
  services: OperatorService[] | undefined
  disabled: boolean
  theme: Theme
  onSelectServicePress: (id: string) => unknown
}

export const ServicesList = ({ services, disabled, theme, onSelectServicePress }: ServicesListProps) => {
  // Disabled buttons lose the focus; after a failed selection they get it back.
  useEffect(() => {
    if (!disabled) focusRegistry.restoreFocus()
  }, [disabled])

  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {services?.map((service, index) => (
        <ButtonTV
          key={service.id}
          theme={theme}
          focusableId={servicesListFocusableId(index)}
          requestFocus={index === 0}
          disabled={disabled}
          title={getServiceTitle(service)}
          onPress={() => onSelectServicePress(service.id)}
          containerStyle={styles.row}
        />
      )) ?? PLACEHOLDER_KEYS.map(key => <Placeholder key={key} style={styles.row} />)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, width: dip(600) },
  content: { gap: dip(16) },
  row: { height: dip(80), paddingHorizontal: dip(30) },
})
