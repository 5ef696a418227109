import { donePage, escapeHtml, page } from './page'

const PRICE = new Intl.NumberFormat('en', { style: 'currency', currency: 'EUR' })

/** The bank wants the viewer to confirm a payment. */
export const paymentPage = (id: string, title: string, amount: number) =>
  page(
    'Confirm your payment',
    `<h1>Confirm your payment</h1>
<p>Your bank wants to know that it is you.</p>
<div class="price"><span>${escapeHtml(title)}</span><span>${PRICE.format(amount)}</span></div>
<form method="post" action="/pay/${escapeHtml(id)}">
<button autofocus>Pay</button>
</form>`,
  )

export const paidPage = () => donePage('Thank you', 'It is paid. Your television has it in a moment.')

export const unknownPaymentPage = () =>
  page('Nothing to pay', '<h1>Nothing to pay</h1><p>There is no such payment.</p>')
