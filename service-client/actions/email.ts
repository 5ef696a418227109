import { b, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class EmailSendAction extends action('email', 'send', { emailMessage: o('RevudaEmailMessage') }, b) {}
