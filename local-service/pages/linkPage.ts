import { credentialFields, DEMO_HINT, donePage, escapeHtml, page, problemNote } from './page'

interface LinkForm {
  code: string
  username?: string
  problem?: string
  isCodeWrong?: boolean
}

/** Where the viewer enters the code that their television shows. */
export const linkPage = ({ code, username, problem, isCodeWrong = !code }: LinkForm) =>
  page(
    'Connect your television',
    `<h1>Connect your television</h1>
<p>Enter the code on your television and sign in. It goes on by itself.</p>
${problemNote(problem)}
<form method="post" action="/link">
<label>Code on your television
<input class="code" name="code" autocomplete="off" autocapitalize="characters" spellcheck="false" maxlength="12" placeholder="XXXX-XXXX" required value="${escapeHtml(code)}"${isCodeWrong ? ' autofocus' : ''}></label>
${credentialFields(username, !isCodeWrong)}
<button>Connect</button>
</form>
${DEMO_HINT}`,
  )

export const linkedPage = (name: string) =>
  donePage(`Welcome, ${name}`, 'Your television is signed in. You can put the phone away.')
