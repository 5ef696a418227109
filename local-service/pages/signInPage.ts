import { credentialFields, DEMO_HINT, escapeHtml, page, problemNote } from './page'

interface SignInForm {
  /** The parameters of the authorization request, posted back as hidden fields. */
  request?: Record<string, string>
  username?: string
  problem?: string
}

/** Where the application sends a viewer who signs in at the operator. */
export const signInPage = ({ request, username, problem }: SignInForm) =>
  page(
    'Sign in',
    `<h1>Sign in to Lumo</h1>
<p>Your channels, films and recordings are waiting.</p>
${problemNote(problem)}
${
  request
    ? `<form method="post" action="/oauth/authorize">
${Object.entries(request)
  .map(([name, value]) => `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`)
  .join('')}
${credentialFields(username)}
<button>Sign in</button>
</form>
${DEMO_HINT}`
    : ''
}`,
  )
