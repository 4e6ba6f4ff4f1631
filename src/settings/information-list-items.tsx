/*
 * Draws the settings rows for notices, legal pages, inquiries, the store and the app's version.
 * The page rows share `PageListItem`, which translates the title and opens the address. A page or
 * store link that fails to open is passed over in silence, while a mail that can't be written
 * brings a warning, because `openMail` reports its result.
 */
import { useTranslation } from 'react-i18next';

import { VERSION } from '@/device/app-info';
import { openMail } from '@/device/mail';
import { openLink } from '@/device/open-link';
import { SYSTEM_VERSION } from '@/device/system-version';
import { List, ListBody, ListRightText, ListTitle } from '@/design/list/list';
import { tabularDigits } from '@/design/text/tabular-digits';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { windowSize } from '@/design/window-size';
import { PRIVACY_URL, TERMS_URL } from '@/frame/browser/legal-pages';
import { openBrowser } from '@/frame/browser/open-browser';
import { STORE_URL } from '@/frame/gates/store-page';
import { useLanguage } from '@/frame/languages/use-language';
import { ChevronListItem } from '@/frame/routing/link-list-item';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import type { KoreanText } from '@/translations/korean-text';

import { NOTICE_URL, PATCH_NOTES_URL, SUPPORT_MAIL } from './addresses';

/**
 * Handed to `catch`, so that a failed opening doesn't end as an unhandled rejection.
 */
const ignore = () => undefined;

/**
 * Expects the Korean text itself as the title and translates it here; a caller that translated
 * first would pass a string that is no longer a key.
 */
function PageListItem({ title, url }: { title: KoreanText; url: string }) {
  const { t } = useTranslation();
  return <ChevronListItem title={t(title)} onPress={() => void openBrowser({ url }).catch(ignore)} />;
}

export const NoticeListItem = () => <PageListItem title="공지사항" url={NOTICE_URL} />;
export const PatchNoteListItem = () => <PageListItem title="패치노트" url={PATCH_NOTES_URL} />;

/**
 * The legal pages are picked from two languages, so any active language but 'ko' leads to the 'en'
 * page. It is a hook, so it has to be called while the row renders, not inside a press.
 */
const useLegalLanguage = () => (useLanguage().activeLanguage === 'ko' ? 'ko' : 'en');

export const TermsOfUseListItem = () => <PageListItem title="이용약관" url={TERMS_URL[useLegalLanguage()]} />;
export const PrivacyPolicyListItem = () => (
  <PageListItem title="개인정보 처리방침" url={PRIVACY_URL[useLegalLanguage()]} />
);

/**
 * Twenty hyphens, placed before and after the device details to set them apart from the person's
 * own words.
 */
const RULE = '-'.repeat(20);

/** Room for the person's own words, then what helps to answer them. */
const inquiryOf = (email: string) =>
  [
    ...Array<string>(5).fill(''),
    RULE,
    `* Email: ${email}`,
    `* App Version: ${VERSION}`,
    `* Resolution: ${Math.floor(windowSize.width)} x ${Math.floor(windowSize.height)}`,
    '* Platform: android',
    `* Platform Version: ${SYSTEM_VERSION}`,
    RULE,
  ]
    .map((line) => `${line}\n`)
    .join('');

export function InquireListItem() {
  const { t } = useTranslation();
  // Without a user or an address this is empty, and the mail still has its "* Email: " line.
  const email = useCurrentUser()?.email ?? '';
  const write = async () => {
    // Built at the press, so the window size is the one of that moment. The subject and body skip
    // `t` and therefore read the same in every language of the app.
    const mail = { to: SUPPORT_MAIL, subject: '[브람벨트] 문의사항입니다.', body: inquiryOf(email) };
    // A falsy result means that no mail could be opened, and only then does the warning follow.
    if (await openMail(mail)) return;
    AlertDialog.warning({ title: t('이메일을 보낼 수 없어요. 기기 설정을 확인해주세요.') });
  };
  return <ChevronListItem title={t('문의하기')} onPress={() => void write()} />;
}

export function CheerBramveltListItem() {
  const { t } = useTranslation();
  return (
    <ChevronListItem
      title={t('브람벨트 응원하기')}
      onPress={() => void openLink(STORE_URL.ANDROID_REVIEW).catch(ignore)}
    />
  );
}

/** Held for a second, it leads to the staff's test mode. */
export function VersionListItem() {
  const { t } = useTranslation();
  // Used by the long press alone; the row has no handler for a short tap.
  const openScreen = useOpenScreen();
  return (
    <List
      delayLongPress={1000}
      onLongPress={() => openScreen('/settings/version-password')}
      // A browser would mark the text under the finger and end the press.
      className="web:select-none"
    >
      <ListBody>
        <ListTitle>{t('버전')}</ListTitle>
      </ListBody>
      <ListRightText style={tabularDigits}>{VERSION}</ListRightText>
    </List>
  );
}
