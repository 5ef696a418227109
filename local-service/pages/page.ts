import { COLOURS } from '../operator/design'

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/** Escapes a text for HTML content and quoted attributes. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, character => ENTITIES[character] ?? '')

const STYLE = `
@font-face { font-family: Inter; src: url(/fonts/inter-latin.woff2) format("woff2"); font-weight: 100 900; font-display: swap }
* { box-sizing: border-box; margin: 0 }
html { color-scheme: dark; background: ${COLOURS.night}; color: ${COLOURS.paper};
  font: 17px/1.5 Inter, system-ui, -apple-system, "Segoe UI", Roboto, sans-serif; -webkit-text-size-adjust: 100% }
body { min-height: 100dvh; display: grid; place-items: center; padding: max(24px, env(safe-area-inset-top)) 24px 24px;
  background: radial-gradient(60rem 34rem at 50% -14rem, #cf4a1d59, transparent 70%) }
main { width: 100%; max-width: 25rem }
.logo { display: block; height: 34px; margin: 0 auto 40px }
h1 { font-size: 1.75rem; line-height: 1.2; letter-spacing: -.01em; text-wrap: balance }
h1 + p { margin-top: 10px; color: #b9b6b0; text-wrap: pretty }
form { display: grid; gap: 18px; margin-top: 30px }
label { display: grid; gap: 7px; font-size: .875rem; color: #b9b6b0 }
input { width: 100%; height: 54px; padding: 0 16px; border: 1px solid #343a46; border-radius: 12px; background: #171b22;
  color: ${COLOURS.white}; font: inherit; font-size: 1.0625rem; outline: 0 solid #ff8a5c55; transition: border-color .15s }
input:focus { border-color: ${COLOURS.glow}; outline-width: 4px }
input.code { height: 68px; text-align: center; font: 600 1.625rem/1 ui-monospace, SFMono-Regular, Menlo, monospace;
  letter-spacing: .14em; text-transform: uppercase }
input.code::placeholder { color: #4b525f }
button { height: 56px; margin-top: 8px; border: 0; border-radius: 12px; background: ${COLOURS.ember}; color: ${COLOURS.white};
  font: inherit; font-weight: 600; cursor: pointer; transition: filter .15s }
button:hover { filter: brightness(1.08) }
button:active { filter: brightness(.92) }
button:focus-visible { outline: 3px solid ${COLOURS.glow}; outline-offset: 3px }
.problem { margin-top: 22px; padding: 13px 16px; border-radius: 12px; background: #3a1a12; color: #ffc4ab; font-size: .9375rem }
.hint { margin-top: 26px; text-align: center; text-wrap: balance; font-size: .8125rem; color: #8b8f98 }
.done { width: 84px; height: 84px; margin: 0 auto 28px; display: block }
.done + h1, .done ~ p { text-align: center }
.done path { stroke-dasharray: 48; animation: draw .5s .15s ease-out backwards }
.price { display: flex; justify-content: space-between; margin-top: 28px; padding: 18px 0; border-block: 1px solid #262c36; font-weight: 600 }
@keyframes draw { from { stroke-dashoffset: 48 } }
@media (prefers-reduced-motion: reduce) { * { animation: none !important; transition: none !important } }
`

/** A page of the operator's, as a viewer opens it on a phone. `content` is markup. */
export const page = (title: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="theme-color" content="${COLOURS.night}">
<title>${escapeHtml(title)}</title>
<link rel="icon" href="/icon.svg">
<style>${STYLE}</style>
<main>
<img class="logo" src="/pictures/logo-lumo/title_logo" alt="Lumo">
${content}
</main>
</html>`

/** A success page. */
export const donePage = (title: string, message: string) =>
  page(
    title,
    `<svg class="done" viewBox="0 0 84 84" fill="none" aria-hidden="true"><circle cx="42" cy="42" r="40" fill="#cf4a1d33" stroke="${COLOURS.glow}" stroke-width="2"/><path d="m27 43 10.5 10.5L58 32" stroke="${COLOURS.glow}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></svg>
<h1>${escapeHtml(title)}</h1>
<p>${escapeHtml(message)}</p>`,
  )

export const problemNote = (problem?: string) =>
  problem ? `<p class="problem" role="alert">${escapeHtml(problem)}</p>` : ''

/** The user name and password fields. `hasFocus` gives them the initial focus. */
export const credentialFields = (username = '', hasFocus = true) => `
<label>E-mail or user name
<input name="username" autocomplete="username" autocapitalize="none" spellcheck="false" required value="${escapeHtml(username)}"${hasFocus && !username ? ' autofocus' : ''}></label>
<label>Password
<input name="password" type="password" autocomplete="current-password" required${hasFocus && username ? ' autofocus' : ''}></label>`

export const DEMO_HINT = '<p class="hint">Only trying it out? Sign in as alex, password demo.</p>'
