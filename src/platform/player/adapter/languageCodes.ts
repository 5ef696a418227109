/** ISO 639-1 with the three-letter codes of ISO 639-2 that streams use for the same language. */
const CODES = `
  ar ara, az aze, be bel, bg bul, bn ben, bs bos, ca cat, cs ces cze, cy cym wel, da dan, de deu ger, el ell gre,
  en eng, es spa, et est, eu eus baq, fa fas per, fi fin, fr fra fre, ga gle, gd gla, gl glg, he heb, hi hin, hr hrv,
  hu hun, hy hye arm, id ind, is isl ice, it ita, ja jpn, ka kat geo, kk kaz, ko kor, ku kur, lb ltz, lt lit, lv lav,
  mk mkd mac, ms msa may, mt mlt, nb nob, nl nld dut, nn nno, no nor, pa pan, pl pol, pt por, rm roh, ro ron rum,
  ru rus, sk slk slo, sl slv, sq sqi alb, sr srp, sv swe, sw swa, ta tam, te tel, th tha, tl tgl, tr tur, uk ukr,
  ur urd, vi vie, zh zho chi`

const TWO_LETTER_CODES = new Map(
  CODES.split(',').flatMap(entry => {
    const [short = '', ...long] = entry.trim().split(' ')
    return long.map(code => [code, short] as const)
  }),
)

/** "ger" and "de-AT" give "de". A code without a two-letter form, such as "mul", stays. */
export const toLanguageCode = (language: string | undefined): string => {
  const base = language?.toLowerCase().split(/[-_]/)[0] || 'und'
  return TWO_LETTER_CODES.get(base) ?? base
}
