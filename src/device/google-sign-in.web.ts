/*
 * Stands a modal dialog in for Google sign-in and settles a promise from how that dialog closes.
 * An account button closes it with the account as return value; the email form closes it with
 * none, so a mark set on submit tells a typed address from a dismissal. The chosen address goes
 * through developmentToken to become the id token.
 */
import { DEVELOPMENT_ACCOUNTS, developmentToken } from './development-accounts';
import type { GoogleAnswer } from './google-sign-in';

const FORM = `
  <form method="dialog" style="display:flex;flex-direction:column;gap:8px;font:16px 'Pretendard-Regular',sans-serif">
    <h2 style="margin:0 0 4px;font:18px 'Pretendard-Bold',sans-serif">개발용 계정 선택</h2>
    ${DEVELOPMENT_ACCOUNTS.map((account) => `<button value="${account}" formnovalidate>${account}</button>`).join('')}
    <label style="display:flex;flex-direction:column;gap:4px;margin-top:8px;font-size:12px">이메일
      <input type="email" required placeholder="new@example.com"
        style="height:44px;border:1px solid #dcdcdc;border-radius:8px;padding:0 12px;font:inherit;font-size:16px" />
    </label>
    <button data-own style="background:#3fb382;color:#fff">로그인</button>
  </form>`;

/** The browser signs in to the development back-end only: with one of its accounts or a new one. */
export function signInWithGoogle(): Promise<GoogleAnswer> {
  if (process.env.EXPO_PUBLIC_DEV_SIGN_IN !== 'true' || process.env.EXPO_PUBLIC_APP_ENV !== 'development') {
    return Promise.reject(new Error('Google sign-in is not available in the browser'));
  }
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', '개발용 계정 선택');
  dialog.style.cssText =
    'border:0;border-radius:16px;padding:20px;width:min(320px,88vw);max-height:88vh;box-sizing:border-box';
  dialog.innerHTML = FORM;
  for (const button of dialog.querySelectorAll('button')) {
    // The button's own declarations come last, so the green of the one marked data-own wins over
    // the shared background.
    button.style.cssText = `height:40px;border:0;border-radius:8px;font:inherit;cursor:pointer;background:#f2f2f2;${button.style.cssText}`;
  }
  document.body.append(dialog);
  dialog.showModal();
  return new Promise((resolve) => {
    dialog.addEventListener('close', () => {
      const email = dialog.returnValue || (dialog.querySelector('input')?.value ?? '');
      // Escape leaves the return value empty and sets no mark, which is a cancel. An empty value
      // with the mark means that the typed address counts.
      const isCancelled = dialog.returnValue === '' && dialog.dataset['sent'] === undefined;
      dialog.remove();
      resolve(isCancelled ? { isCancelled } : { isCancelled: false, idToken: developmentToken(email) });
    });
    // Submit fires before the dialog closes, so the mark is there when the close handler looks for
    // it.
    dialog.querySelector('form')?.addEventListener('submit', () => {
      dialog.dataset['sent'] = '';
    });
  });
}
