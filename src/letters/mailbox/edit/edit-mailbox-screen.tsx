/*
 * Loads the user's mailbox, lets its name and picture be edited in one form, and saves both with a
 * single mutation. Until the query has data, only a header with a disabled button and a waiting or
 * retry view are shown. Then the inner component mounts and takes the form's starting values from
 * that data. The two fields reach the form through context, while the header's button starts the
 * save: check the length, upload if needed, update, leave.
 */
import { useApolloClient, useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { useForm, useFormState, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Form } from '@/design/form/form';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useHandleFailure } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { uploadImage } from '@/frame/upload/upload-image';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { NAME_MAX_LENGTH } from '../../records/letter';

import { type EditMailboxFormValues, editMailboxFormSchema } from './form-schema';
import { ImageField } from './image-field';
import { NameField } from './name-field';

const editMailboxFormFragment = graphql(`
  fragment EditMailboxFormProviderFragment on Mailbox {
    id
    name
    profileImageUrl
  }
`);

const getMyMailboxQuery = graphql(
  `
    query GetMyMailbox {
      getMyMailbox {
        id
        ...EditMailboxFormProviderFragment
      }
    }
  `,
  [editMailboxFormFragment],
);

/**
 * The id comes back together with the changed fields, so Apollo's normalized cache can match the
 * answer to the stored mailbox and refresh other views of it without a refetch.
 */
const updateMailboxMutation = graphql(`
  mutation UpdateMailbox($input: UpdateMailboxInput!) {
    updateMailbox(input: $input) {
      id
      name
      profileImageUrl
    }
  }
`);

/** Where the owner changes the mailbox's name and picture. */
export function EditMailboxScreen() {
  const { data, loading, refetch } = useCustomQuery(getMyMailboxQuery);
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      {data ? (
        <EditMailbox data={data.getMyMailbox} />
      ) : (
        <>
          <Header />
          <View className="flex-1">
            <NotThereYet isLoading={loading} onRetry={refetch} />
          </View>
        </>
      )}
    </SafeAreaViewFixed>
  );
}

function EditMailbox({ data }: { data: FragmentOf<typeof editMailboxFormFragment> }) {
  const mailbox = readFragment(editMailboxFormFragment, data);
  // Kept in state so that the starting values are those of the first render. Newer query data
  // doesn't overwrite what the user has typed, and the form goes on being compared with these
  // values to tell whether it is dirty.
  const [defaultValues] = useState<EditMailboxFormValues>({
    name: mailbox.name,
    imageUri: mailbox.profileImageUrl,
  });
  const form = useForm({ defaultValues, reValidateMode: 'onSubmit' });
  const { control } = form;
  const { isDirty } = useFormState({ control });
  // The form has no resolver, so validity is worked out here from the watched values on every
  // change. A name of three spaces is trimmed to nothing and fails. The maximum length isn't in
  // the schema: too long a name leaves the button enabled and is refused during the save.
  const isValid = editMailboxFormSchema.safeParse(useWatch({ control })).success;

  const client = useApolloClient();
  const [updateMailbox] = useMutation(updateMailboxMutation);
  const handleFailure = useHandleFailure();
  const leaveScreen = useLeaveScreen();
  const { submit, isSubmitting } = useSubmitForm({
    schema: editMailboxFormSchema,
    getValues: form.getValues,
    save: async ({ name, imageUri }) => {
      // Takes away the message of an earlier attempt, so a corrected name isn't saved with the old
      // error still showing.
      form.clearErrors();
      if (name.length > NAME_MAX_LENGTH) {
        form.setError('name', { message: `${NAME_MAX_LENGTH}자 이내로 입력해 주세요.` });
        return;
      }
      try {
        // Null and web addresses go to the server as they are. Anything else, such as a file:
        // address from the phone, is uploaded first and replaced by the address that the upload
        // gives back.
        const isStored = imageUri === null || /^https?:/i.test(imageUri);
        const profileImageUrl = isStored ? imageUri : await uploadImage(client, imageUri);
        await updateMailbox({ variables: { input: { mailboxId: mailbox.id, name, profileImageUrl } } });
        leaveScreen();
      } catch (failure) {
        // A failed upload and a failed mutation both end here. The screen is left only after both
        // have succeeded, so on failure the user's input stays in the form.
        handleFailure(failure);
      }
    },
  });

  return (
    <Form {...form}>
      <Header isDisabled={!isDirty || !isValid} isLoading={isSubmitting} onSave={submit} />
      <CustomScrollView keyboardShouldPersistTaps="handled" contentContainerClassName="gap-8 px-4 py-8">
        <ImageField isDisabled={isSubmitting} />
        <NameField isDisabled={isSubmitting} />
      </CustomScrollView>
    </Form>
  );
}

interface HeaderProps {
  isDisabled?: boolean;
  isLoading?: boolean;
  onSave?: () => void;
}

/**
 * The defaults describe the bar before there is a form: with no props at all its button is
 * disabled and does nothing.
 */
function Header({ isDisabled = true, isLoading = false, onSave }: HeaderProps) {
  return (
    <PushedAppBar title="편지함 프로필">
      <SolidButton size="sm" isDisabled={isDisabled} isLoading={isLoading} onPress={onSave}>
        <SolidButtonText>완료</SolidButtonText>
      </SolidButton>
    </PushedAppBar>
  );
}
