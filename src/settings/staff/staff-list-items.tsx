import { Alert } from '@/device/alert';
import { reportMessage } from '@/device/crash-reports';
import { ChevronListItem, LinkListItem } from '@/frame/routing/link-list-item';
import { resetDeviceStorage } from '@/frame/storage/reset-device-storage';

const reset = () =>
  resetDeviceStorage().then(
    () => Alert.alert('완료'),
    () => Alert.alert('실패'),
  );

function testCrashReports() {
  reportMessage('Sentry Test');
  Alert.alert('Sentry Test 완료!');
}

/** What the settings offer in test mode. Staff read Korean. */
export function StaffListItems() {
  return (
    <>
      <ChevronListItem title="[TEST] 기기 저장소 초기화" onPress={() => void reset()} />
      <ChevronListItem title="[TEST] 센트리 에러 테스트" onPress={testCrashReports} />
      <LinkListItem title="[TEST] 유저타입 변경" href="/test-mode/change-user-type" />
      <LinkListItem title="[TEST] 노션 뷰어" href="/test-notion-viewer" />
      <LinkListItem title="[TEST] 미발행 혜택" href="/benefit/unpublished" />
    </>
  );
}
