// On phones and tablets a card's image is the kit's fading image.
export { FadeInImage as CardImage } from '@/ui/FadeInImage'
export { useFadeInImage as useCardImage } from '@/ui/useFadeInImage'
