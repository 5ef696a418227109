import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class RegistrySettingsListAction extends action(
  'registrysettings',
  'list',
  {},
  o('RevudaRegistrySettingsListResponse'),
) {}
