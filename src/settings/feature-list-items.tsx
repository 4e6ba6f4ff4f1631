/*
 * Two settings rows that the server switches on separately. Each runs its own query and draws
 * nothing while there is no data, so a row appears late instead of showing and vanishing.
 */
import { useTranslation } from 'react-i18next';

import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { LinkListItem } from '@/frame/routing/link-list-item';

const deliveryQuery = graphql(`
  query GetFeatureDeliveryRemoteConfig {
    remoteConfig(key: "feature_delivery")
  }
`);
const letterQuery = graphql(`
  query GetFeatureLetterRemoteConfig {
    remoteConfig(key: "feature_letter")
  }
`);

export function DeliveryListItem() {
  const { t } = useTranslation();
  const { data } = useCustomQuery(deliveryQuery);
  // The flag arrives as text, and 'false' would count as true, hence the exact comparison.
  if (data?.remoteConfig !== 'true') return null;
  return <LinkListItem title={`🚚 ${t('브람벨트 택배')}`} href="/delivery" />;
}

export function LetterListItem() {
  const { t } = useTranslation();
  const { data } = useCustomQuery(letterQuery);
  if (data?.remoteConfig !== 'true') return null;
  return <LinkListItem title={`📮 ${t('브람벨트 편지')}`} href="/(authenticated)/(letter)/mailbox" />;
}
