import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import CheckIcon from 'lucide-react-native/icons/check';
import { useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { z } from 'zod';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { cn } from '@/design/cn';
import { Form, FormField } from '@/design/form/form';
import { TextField, TextFieldInput } from '@/design/form/text-field';
import {
  List,
  ListBody,
  ListDivider,
  ListRightCheckIcon,
  ListRightIcon,
  ListTitle,
  ListTitleLoading,
} from '@/design/list/list';
import { BOTTOM_SHEET_FOOTER_VERTICAL_PADDING, BottomSheetFooter } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useSubmitForm } from '@/frame/forms/use-submit-form';

const MAX_REPORT_REASON_TEXT_LENGTH = 300;
/** The reason that the user writes. */
const OWN_WORDS = { id: -1, name: '직접입력' } as const;

const reportReasonFormSchema = z.object({
  reportReason: z.object({
    id: z.number().nullable(),
    text: z.string().max(MAX_REPORT_REASON_TEXT_LENGTH).trim(),
  }),
});
type ReportReasonFormValues = z.infer<typeof reportReasonFormSchema>;

const getReportReasonListQuery = graphql(`
  query GetReportReasonListInCelebrityDetail {
    getReportReasonList {
      id
      name
    }
  }
`);

export interface ReportReasonFormProps {
  /** Sends the report and tells how that went. */
  onSubmit: (values: ReportReasonFormValues) => Promise<unknown>;
}

export function ReportReasonFormFetcher({ onSubmit }: ReportReasonFormProps) {
  const { data, loading, refetch } = useCustomQuery(getReportReasonListQuery);
  if (!data) {
    return (
      <View className="flex-1">
        <NotThereYet isLoading={loading} onRetry={refetch} placeholder={<ReportReasonFormLoading />} />
      </View>
    );
  }
  return <ReportReasonForm reasons={data.getReportReasonList} onSubmit={onSubmit} />;
}

function ReportReasonFormLoading() {
  const { t } = useTranslation();
  return (
    <>
      <View className="flex-1 overflow-hidden">
        {Array.from({ length: 7 }, (_, index) => (
          <List key={index}>
            <ListDivider />
            <ListBody>
              <ListTitleLoading />
            </ListBody>
          </List>
        ))}
      </View>
      <BottomSheetFooter>
        <SolidButton size="xl" isDisabled>
          <SolidButtonText>{t('확인')}</SolidButtonText>
        </SolidButton>
      </BottomSheetFooter>
    </>
  );
}

interface ReportReason {
  id: number;
  name: string;
}

function ReportReasonForm({
  reasons,
  onSubmit,
}: ReportReasonFormProps & { reasons: readonly ReportReason[] }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  const input = useRef<TextInput>(null);
  const [isWriting, setIsWriting] = useState(false);
  const form = useForm<ReportReasonFormValues>({ defaultValues: { reportReason: { id: null, text: '' } } });
  const { id: chosenId, text } = useWatch({ control: form.control, name: 'reportReason' });
  const { submit, isSubmitting } = useSubmitForm({
    schema: reportReasonFormSchema,
    getValues: form.getValues,
    save: onSubmit,
  });
  const choose = (id: number) => form.setValue('reportReason.id', id);
  const isComplete = chosenId === OWN_WORDS.id ? text !== '' : chosenId !== null;

  return (
    <Form {...form}>
      <BottomSheetScrollView ref={scrollView} keyboardShouldPersistTaps="handled">
        {reasons.map((reason) => (
          <ReasonRow
            key={reason.id}
            name={reason.name}
            isChosen={chosenId === reason.id}
            onPress={() => choose(reason.id)}
          />
        ))}
        <ReasonRow
          name={OWN_WORDS.name}
          isChosen={chosenId === OWN_WORDS.id}
          onPress={() => {
            choose(OWN_WORDS.id);
            input.current?.focus();
          }}
        />
        <View className="px-4 pb-3">
          <FormField<ReportReasonFormValues, 'reportReason.text'>
            name="reportReason.text"
            render={({ field: { value, onChange, onBlur } }) => (
              <TextField isBottomSheet className="h-40">
                <TextFieldInput
                  ref={input}
                  multiline
                  maxLength={MAX_REPORT_REASON_TEXT_LENGTH}
                  textAlignVertical="top"
                  aria-label={t(OWN_WORDS.name)}
                  placeholder={t('신고 내용을 입력해주세요. (최대 {{count}}자)', {
                    count: MAX_REPORT_REASON_TEXT_LENGTH,
                  })}
                  value={value}
                  onChange={onChange}
                  onFocus={() => {
                    setIsWriting(true);
                    choose(OWN_WORDS.id);
                    scrollView.current?.scrollToEnd();
                  }}
                  onBlur={() => {
                    setIsWriting(false);
                    onBlur();
                  }}
                  className="py-3"
                />
              </TextField>
            )}
          />
          <Text
            className={cn(
              'mt-1 text-right text-caption1 text-semantic-text-alternative',
              text.length >= MAX_REPORT_REASON_TEXT_LENGTH && 'text-semantic-text-danger',
            )}
          >
            {`${text.length} / ${MAX_REPORT_REASON_TEXT_LENGTH}`}
          </Text>
        </View>
      </BottomSheetScrollView>
      <BottomSheetFooter
        // Above the keyboard there is no edge to keep clear of.
        style={{ paddingBottom: (isWriting ? 0 : bottom) + BOTTOM_SHEET_FOOTER_VERTICAL_PADDING }}
      >
        <SolidButton size="xl" isDisabled={!isComplete} isLoading={isSubmitting} onPress={submit}>
          <SolidButtonText>{t('확인')}</SolidButtonText>
        </SolidButton>
      </BottomSheetFooter>
    </Form>
  );
}

function ReasonRow({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <List onPress={onPress}>
      <ListBody>
        <ListTitle className={cn(isChosen && 'text-semantic-text-primary')}>{t(name, name)}</ListTitle>
      </ListBody>
      {isChosen ? (
        <ListRightCheckIcon />
      ) : (
        <ListRightIcon as={CheckIcon} className="text-semantic-icon-disable" />
      )}
      {name !== OWN_WORDS.name && <ListDivider />}
    </List>
  );
}
