import { action } from '../core/action'
import { o } from '../core/properties'

export class RegistrySettingsListAction extends action(
  'registrysettings',
  'list',
  {},
  o('RevudaRegistrySettingsListResponse'),
) {}
