/*
 * Declares email send, which takes one RevudaEmailMessage and results in b.
 */
import { action } from '../core/action'
import { b, o } from '../core/properties'

export class EmailSendAction extends action('email', 'send', { emailMessage: o('RevudaEmailMessage') }, b) {}
