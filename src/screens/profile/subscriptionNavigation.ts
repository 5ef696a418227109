/*
 * Turns a package id or a provider name into navigation to its screen, passing it on as the route
 * parameter.
 */
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'

export const openSubscriptionDetails = (packageID: number | string): void =>
  navigationServices.navigate(Screens.PurchaseScreen, { packageID })

export const openProviderEntitlementsModal = (providerName: string): void =>
  navigationServices.navigate(Screens.ProviderEntitlementsModal, { providerName })
