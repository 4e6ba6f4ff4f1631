/*
 * Fetches the reasons for a report and lets the user choose one and confirm it. The fetcher picks
 * between a skeleton, an error with a retry, and the list. Skeleton and list share the same frame
 * with its confirm button, so the layout stays alike when the reasons arrive.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  List,
  ListBody,
  ListDivider,
  ListRightCheckIcon,
  ListTitle,
  ListTitleLoading,
} from '@/design/list/list';
import { BottomSheetBody, BottomSheetFooter } from '@/design/sheet/bottom-sheet';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';

const reportReasonFormContainerFragment = graphql(`
  fragment ReportReasonFormContainerFragment on ReportReason {
    id
    name
  }
`);

/**
 * Selects id for itself and leaves the rest to the container's fragment.
 */
export const getReportReasonListQuery = graphql(
  `
    query GetReportReasonList {
      getReportReasonList {
        id
        ...ReportReasonFormContainerFragment
      }
    }
  `,
  [reportReasonFormContainerFragment],
);

export interface ReportReasonFormProps {
  onSubmit: (values: { reportReasonId: string }) => void;
}

export function ReportReasonFormFetcher({ onSubmit }: ReportReasonFormProps) {
  const { data, loading, refetch } = useCustomQuery(getReportReasonListQuery);
  // Loading is checked before the data, so the error can't show while a request is reported as
  // running.
  if (loading) return <ReportReasonFormLoading />;
  if (!data) {
    return (
      <View className="px-4 py-10">
        <CommonError onPress={() => refetch()} />
      </View>
    );
  }
  return <ReportReasonFormContainer data={data.getReportReasonList} onSubmit={onSubmit} />;
}

/**
 * A missing onConfirm is what disables the button. The handler is spread in only if there is one,
 * so the prop is left out rather than passed as undefined.
 */
function Reasons({ children, onConfirm }: { children: ReactNode; onConfirm?: (() => void) | undefined }) {
  return (
    <>
      <BottomSheetBody>{children}</BottomSheetBody>
      <BottomSheetFooter>
        <SolidButton size="xl" isDisabled={!onConfirm} {...(onConfirm && { onPress: onConfirm })}>
          <SolidButtonText>확인</SolidButtonText>
        </SolidButton>
      </BottomSheetFooter>
    </>
  );
}

/**
 * Passes no onConfirm, so the button is there but disabled. The rows never change places, so their
 * index will do as a key.
 */
function ReportReasonFormLoading() {
  return (
    <Reasons>
      {Array.from({ length: 6 }, (_, index) => (
        <List key={index}>
          <ListBody>
            <ListTitleLoading />
          </ListBody>
          <ListDivider />
        </List>
      ))}
    </Reasons>
  );
}

interface ReportReasonFormContainerProps extends ReportReasonFormProps {
  data: readonly FragmentOf<typeof reportReasonFormContainerFragment>[];
}

export function ReportReasonFormContainer({ data, onSubmit }: ReportReasonFormContainerProps) {
  const reasons = readFragment(reportReasonFormContainerFragment, data);
  // No reason is chosen at first. The choice is kept as a string, the type onSubmit wants, so ids
  // are converted both when set and when compared: id 3 is held as "3".
  const [reportReasonId, setReportReasonId] = useState('');
  // Confirming is possible only once a row was pressed. Pressing another row replaces the choice,
  // so there is at most one.
  return (
    <Reasons onConfirm={reportReasonId === '' ? undefined : () => onSubmit({ reportReasonId })}>
      {reasons.map(({ id, name }) => (
        <List key={id} onPress={() => setReportReasonId(String(id))}>
          <ListBody>
            <ListTitle>{name}</ListTitle>
          </ListBody>
          {reportReasonId === String(id) && <ListRightCheckIcon />}
          <ListDivider />
        </List>
      ))}
    </Reasons>
  );
}
