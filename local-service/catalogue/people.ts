/*
 * Supplies invented-looking variety from one fixed list of names, split into actors and directors,
 * and draws a crew for a title from a random sequence seeded with that title. The same title and
 * size therefore give the same crew in every run, as long as the list is unchanged.
 */
import { seededRandom } from './random'

/**
 * Split at commas, so the last name has none after it; one there would add an empty name.
 */
const NAMES = `
Ines Aldana, Tomas Wrenfield, Mira Oksavik, Jonas Feldhaar, Adela Prusik, Samir Belhadj-Roy, Livia Tornquay, Emeka Adeyoso,
Petra Vanderholm, Caspian Rook, Yuna Takemori, Oskar Lindqvarn, Noor Achterberg, Rafael Quintaro, Greta Solheimer,
Dario Venturelli-Moss, Hanne Kjelstrup, Amara Nwosule, Leopold Graylin, Sunniva Rask, Matteo Carbonari, Iris Halvorsdal,
Bartek Zielonka, Selma Oyelaran, Viktor Dunmarrow, Ayla Demirkent, Florian Abendroth-Lee, Naima Tazerout, Edwin Pollister,
Katarin Vesely-Horn, Idris Calloway-Bend, Rosalind Thackmore, Henrik Stoltvik, Paloma Iribarra, Gideon Larkspurr,
Zofia Marcinek-Dale, Anselm Whitby-Crane, Tove Ekdalen, Malik Osterhaus, Beatrix Lowenthorn, Ruben Castellmar,
Ilse Dragemark, Kofi Bramwell-Asante, Nadia Sorokhan, Cormac Ferrybank, Lotte Zwaanepoel, Aurelio Montebruno,
Saskia Vintergaard, Theo Marchbanks-Ito, Perpetua Nkemelu, Walter Ashgrove-Linn, Miriam Halloumand, Joren Vikastad,
Celestine Aubremont, Darius Kovalenkin, Maren Tidewell, Anton Brezhauer, Philippa Gorseland, Luca Ferravante,
Esme Thornycastle, Kaito Morizawa, Ragna Stromfeldt, Benedikt Orlowey, Clara Winterhaven-Diaz, Olu Fashanwe,
Irena Podhorska, Magnus Tarnby, Viola Sandereix, Jasper Kettlewick, Aneta Rybarova, Silas Underholt, Marguerite Dulacroix
`
  .split(',')
  .map(name => name.trim())

/** The last twenty people are directors, all others actors. */
export const ACTORS = NAMES.slice(0, -20)
/**
 * Counted from the end: a name appended to the list becomes a director and turns the first
 * director into an actor.
 */
export const DIRECTORS = NAMES.slice(-20)

export interface Crew {
  directors: string[]
  actors: string[]
}

/**
 * The set ignores repeated picks, so the loop runs until `size` different actors are found; `size`
 * must not exceed the number of actors. The director is drawn last, so another `size` can change
 * the director too.
 */
export const crewOf = (title: string, size = 5): Crew => {
  const random = seededRandom(`${title}-crew`)
  const actors = new Set<string>()
  while (actors.size < size) actors.add(random.pick(ACTORS))
  return { directors: [random.pick(DIRECTORS)], actors: [...actors] }
}
