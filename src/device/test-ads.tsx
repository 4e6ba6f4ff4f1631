import { Text, View, type ViewProps } from 'react-native';

import { Alert } from './alert';
import { standIns } from './browser-stand-ins';

/** Answers a request for an ad as the stand-ins are set: by default there is none. */
export function answerAdRequest(onLoaded: () => void, onFailed: () => void) {
  setTimeout(() => {
    if (standIns.ads === 'fill') onLoaded();
    if (standIns.ads === 'fail') onFailed();
  });
}

export const TestBanner = ({ style }: Pick<ViewProps, 'style'>) => (
  <View style={[{ alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffe9a8' }, style]}>
    <Text className="font-regular text-caption2">테스트 광고</Text>
  </View>
);

/** Says what the space is for, which would look broken without a word. */
export const EmptyBanner = () => (
  <Text className="font-regular text-caption2 text-semantic-text-alternative">광고</Text>
);

/** Covers the app until it is closed; answers whether the reward was earned. */
export const playTestAd = (canEarn: boolean) =>
  new Promise<boolean>((resolve) => {
    Alert.alert('테스트 광고', undefined, [
      { text: '닫기', style: 'cancel', onPress: () => resolve(false) },
      ...(canEarn ? [{ text: '끝까지 보기', onPress: () => resolve(true) }] : []),
    ]);
  });
