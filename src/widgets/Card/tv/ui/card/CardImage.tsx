import { memo } from 'react'
import { Picture } from '@/ui/images/Picture'

/** Without its picture the card's backdrop shows. */
export const CardImage = memo(Picture)
