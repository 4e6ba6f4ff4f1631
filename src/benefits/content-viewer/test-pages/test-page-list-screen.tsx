/*
 * Lists test pages whose ids and titles come as a JSON string from the remote config, and links
 * each to its viewer screen. The string is parsed on each render, and the outcome decides between
 * the list and an error text.
 */
import { Link } from 'expo-router';
import { View } from 'react-native';
import { z } from 'zod';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';

const getTestNotionViewerPageIdsQuery = graphql(`
  query GetTestNotionViewerPageIdsQuery {
    remoteConfig(key: "test_content_viewer_page_ids")
  }
`);

const pagesSchema = z.array(z.object({ id: z.string(), title: z.string() }));

/**
 * Answers null for broken JSON as well as for a wrong shape. One entry without a title is enough
 * to reject the whole list.
 */
function parsePages(value: string) {
  try {
    return pagesSchema.parse(JSON.parse(value));
  } catch {
    return null;
  }
}

/** For staff: content pages to try the viewer with. */
export function TestPageListScreen() {
  const { data, loading } = useCustomQuery(getTestNotionViewerPageIdsQuery);
  // A config without a value counts as an empty list and shows no error. Without data, pages stays
  // empty too, which after loading reads as an error.
  const pages = data && parsePages(data.remoteConfig ?? '[]');

  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <View className="px-5 py-2">
        {loading && <Text>Loading...</Text>}
        {!loading && !pages && <Text>Error</Text>}
        {pages?.map(({ id, title }) => (
          <Link key={id} href={`/test-notion-viewer/pages/${encodeURIComponent(id)}`}>
            <Text className="py-3 text-title3">{title}</Text>
          </Link>
        ))}
      </View>
    </SafeAreaViewFixed>
  );
}
