/** The texts of one area by key. Each key needs both languages. */
export type Texts = Record<string, [english: string, german: string]>
