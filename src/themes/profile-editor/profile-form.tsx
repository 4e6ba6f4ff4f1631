import { type ReactNode, useState } from 'react';
import { FormProvider, useForm, useFormContext, useFormState, useWatch } from 'react-hook-form';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useTemporaryProfileImage } from '@/soldiers/records/temporary-profile-image';

/** The id of the portrait that stands in for a missing photo. */
const DEFAULT_ID = 'DEFAULT';

export interface ProfileTheme {
  id: number;
  imageUrl: string;
  defaultImageUrl: string;
  isPurchased: boolean;
  name: string;
  enName: string;
  price: number;
}

export interface ProfileFormValues {
  /** Has no id when it doesn't come from the photo library, and no address when there is no photo. */
  profileImage: { id: string | null; uri: string | null };
  profileTheme: ProfileTheme | null;
}

export const NO_PHOTO: ProfileFormValues['profileImage'] = { id: DEFAULT_ID, uri: null };

/** Whether the photo lies in the phone's library. */
export const isLibraryPhoto = ({ id }: ProfileFormValues['profileImage']) => id !== null && id !== DEFAULT_ID;

/** Only what the form keeps: it is compared by value. */
export const toProfileTheme = (theme: ProfileTheme): ProfileTheme => ({
  id: theme.id,
  imageUrl: theme.imageUrl,
  defaultImageUrl: theme.defaultImageUrl,
  isPurchased: theme.isPurchased,
  name: theme.name,
  enName: theme.enName,
  price: theme.price,
});

export const useProfileForm = () => useFormContext<ProfileFormValues>();

export const useProfileFormValue = <Name extends keyof ProfileFormValues>(name: Name) =>
  useWatch<ProfileFormValues, Name>({ name });

export const useIsSaving = () => useFormState({ control: useProfileForm().control }).isSubmitting;

/** Whether there is anything to save. */
export function useHasChanges() {
  const { control } = useProfileForm();
  const { defaultValues } = useFormState({ control });
  const profileImage = useProfileFormValue('profileImage');
  const profileTheme = useProfileFormValue('profileTheme');
  return JSON.stringify([profileImage, profileTheme]) !== textOf(defaultValues);
}

const textOf = (values: Partial<Record<keyof ProfileFormValues, unknown>> = {}) =>
  JSON.stringify([values.profileImage, values.profileTheme]);

export const profileEditFormProviderFragment = graphql(`
  fragment ProfileEditFormProviderFragment on SoldierV2 {
    id
    profileImageUrl
    profileProduct {
      id
      defaultImageUrl
      imageUrl
      name
      enName
      price
      isPurchased
    }
  }
`);

interface ProfileEditFormProviderProps {
  /** Read once: a later answer of the server doesn't disturb what the person is changing. */
  data: FragmentOf<typeof profileEditFormProviderFragment>;
  children: ReactNode;
}

export function ProfileEditFormProvider({ data, children }: ProfileEditFormProviderProps) {
  const { id, profileImageUrl, profileProduct } = readFragment(profileEditFormProviderFragment, data);
  const temporaryProfileImages = useTemporaryProfileImage();
  const [defaultValues] = useState((): ProfileFormValues => {
    const uri = temporaryProfileImages.get(String(id)) ?? profileImageUrl;
    return {
      profileImage: uri ? { id: null, uri } : NO_PHOTO,
      profileTheme: profileProduct && toProfileTheme(profileProduct),
    };
  });
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}
