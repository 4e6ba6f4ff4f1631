/*
 * Opens the writing screen for a reply, or tells why it can't. The letter's two mailboxes are
 * compared with myMailboxId to find the partner, whose secureId then serves both the check for a
 * letter sent today and the route. A press ends in an error message, the limit dialog or the
 * writing screen.
 */
import ReplyIcon from 'lucide-react-native/icons/reply';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { DailyLimitDialog } from '../daily-limit/daily-limit-dialog';
import { useCheckLetterSentToday } from '../daily-limit/use-check-letter-sent-today';

import { FooterButton } from './footer-button';

export const footerReplyButtonFragment = graphql(`
  fragment FooterReplyButtonFragment on Letter {
    id
    toMailbox {
      id
      secureId
    }
    fromMailbox {
      id
      secureId
    }
  }
`);

interface FooterReplyButtonProps {
  data: FragmentOf<typeof footerReplyButtonFragment> | undefined;
  myMailboxId: number | undefined;
}

/** Writes to the other side, whoever of the two wrote this letter. */
export function FooterReplyButton({ data, myMailboxId }: FooterReplyButtonProps) {
  const { t } = useTranslation();
  const letter = readFragment(footerReplyButtonFragment, data);
  // With myMailboxId 5, a letter from 5 to 9 gives mailbox 9, and so does one from 9 to 5. While
  // there is no letter, either branch gives undefined.
  const partner = letter?.fromMailbox.id === myMailboxId ? letter?.toMailbox : letter?.fromMailbox;
  const { checkLetterSentToday } = useCheckLetterSentToday({ mailboxSecureId: partner?.secureId });
  const [isLimitDialogOpen, setIsLimitDialogOpen] = useState(false);
  const openScreen = useOpenScreen();

  // The partner is checked first: the daily check is about that mailbox, and the route below reads
  // its secureId without a further test.
  const reply = () => {
    if (!partner) {
      AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    } else if (checkLetterSentToday()) {
      setIsLimitDialogOpen(true);
    } else {
      openScreen({
        pathname: '/(authenticated)/(letter)/[secureId]/create',
        params: { secureId: partner.secureId, type: 'reply' },
      });
    }
  };

  return (
    <>
      <FooterButton icon={ReplyIcon} label="답장" onPress={reply} />
      <DailyLimitDialog open={isLimitDialogOpen} onOpenChange={setIsLimitDialogOpen} />
    </>
  );
}
