type Writable<T> = { -readonly [Field in keyof T]: T[Field] }

/** The plain record from which an object of the service client is built. */
export type FieldsOf<Class extends abstract new (...args: never) => unknown> = Writable<
  NonNullable<ConstructorParameters<Class>[0]>
>
