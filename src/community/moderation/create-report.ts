import { useApolloClient } from '@apollo/client/react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { graphql, type VariablesOf } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

export const createReportMutation = graphql(`
  mutation CreateReport($data: ReportInput!) {
    createReport(data: $data) {
      id
    }
  }
`);

/** Reports a post, a reply or a cheer message. Works on after its sheet has gone. */
export function useCreateReport() {
  const client = useApolloClient();
  const handleError = useCreateMutationErrorHandler();
  return (data: VariablesOf<typeof createReportMutation>['data']) =>
    void client
      .mutate({ mutation: createReportMutation, variables: { data } })
      .then(() => AlertDialog.success({ title: '신고되었어요.' }), handleError);
}
