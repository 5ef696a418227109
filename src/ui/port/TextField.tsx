/** The platform's own text field. */
export { TextInput as TextField } from 'react-native'
