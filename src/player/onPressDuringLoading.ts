export const onPressDuringLoading = (onPress: () => void, isBlocked?: boolean): void => {
  if (!isBlocked) onPress()
}
