/*
 * Holds the state of the soldier form and offers it to the rows through context. One provider
 * starts from a new army conscript who enlists today, the other from a stored soldier; both work
 * out their defaults once and hand them to useForm. The rows then use the two hooks, one to change
 * or read values on demand, the other to follow a single field. The defaults matter after opening
 * too, since a field counts as dirty by comparison with them.
 */
import { type ReactNode, useState } from 'react';
import { FormProvider, type Path, useForm, useFormContext, useWatch } from 'react-hook-form';

import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import {
  type ClsCode,
  GeneralSoldierType,
  isGeneralSoldierType,
  isNoncomType,
  SoldierKind,
  type SoldierType,
} from '@/service-calendar/codes';
import { type ClsPromotionDates, Army, GeneralSoldier } from '@/service-calendar/general-soldier';
import { TIMEZONE_LOCAL } from '@/service-calendar/zone';
import { ThemeId } from '@/frame/soldier-record/theme-id';

import { createSoldierInstance, createSoldierInstanceFragment } from '../soldier-instance';
import { useTemporaryProfileImage } from '../temporary-profile-image';
import { themeIdOf } from '../themes';

import { getLocalMidnight } from './local-midnight';
import type { SoldierFormResult } from './soldier-form-schema';

/** What soldiers of every kind have. */
type CommonValues = Required<Pick<SoldierFormResult, keyof SoldierFormResult>>;

/** Dates are days on the device, whatever their time. What another kind left behind stays and is ignored. */
export interface SoldierFormValues extends CommonValues {
  /**
   * Which of these two must be present depends on the kind, and that is left to the schema when
   * the form is checked.
   */
  clsPromotionDates?: ClsPromotionDates;
  class?: ClsCode;
}

export const useSoldierForm = () => useFormContext<SoldierFormValues>();

/**
 * Subscribes the calling component to this one field, so it renders again when the field changes,
 * whereas getValues reads without following.
 */
export const useSoldierFormValue = <Name extends Path<SoldierFormValues>>(name: Name) =>
  useWatch<SoldierFormValues, Name>({ name });

function createDefaults(): SoldierFormValues {
  // The soldier is built only to compute the end and the promotion dates from the start, so the
  // three defaults agree.
  const soldier = new Army({ startDate: new Date(), timezone: TIMEZONE_LOCAL });
  return {
    name: '브람벨트',
    soldierKind: SoldierKind.GeneralSoldier,
    soldierType: GeneralSoldierType.Army,
    startDate: soldier.startDate(),
    endDate: soldier.endDate(),
    clsPromotionDates: soldier.getOriginalClsPromotionDates(),
    themeId: ThemeId.Main,
    profileImage: null,
    isCongratsNotificationOn: false,
  };
}

export function CreateSoldierFormProvider({ children }: { children: ReactNode }) {
  // The initializer runs once per mount. Calling createDefaults in each render would build another
  // soldier from another moment.
  const [defaultValues] = useState(createDefaults);
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}

/**
 * The soldier's type isn't named here although editDefaults reads it: it comes with the spread
 * fragment, which also feeds createSoldierInstance.
 */
export const editSoldierFormProviderFragment = graphql(
  `
    fragment EditSoldierFormProviderFragment on SoldierV2 @_unmask {
      id
      name
      startDate
      customedCls
      themeId
      profileImageUrl
      userSoldier {
        id
        isCongratsNotificationOn
      }
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

function editDefaults(
  stored: ResultOf<typeof editSoldierFormProviderFragment>,
  temporaryProfileImage: string | undefined,
): SoldierFormValues {
  const soldier = createSoldierInstance(stored);
  // A picture kept on the device for this soldier goes before the stored address. Either one
  // counts as uploaded, so the schema lets an untouched photo through.
  const photo = temporaryProfileImage ?? stored.profileImageUrl;
  // Stored days are midnights in Korea and the form wants days on the device: 2025-03-14T15:00Z
  // becomes local midnight of 15 March, in whatever zone the device is.
  const common = {
    name: stored.name,
    startDate: getLocalMidnight(soldier.startDate()),
    endDate: getLocalMidnight(soldier.endDate()),
    themeId: themeIdOf(stored.themeId),
    profileImage: photo ? { uri: photo, uploadedUrl: photo, status: 'SUCCESS' as const } : null,
    isCongratsNotificationOn: stored.userSoldier?.isCongratsNotificationOn ?? false,
  };

  // The instance decides whether this is a conscript; among the others, whatever isn't a noncom
  // type is taken as an officer. A stored rank of null becomes undefined, so no segment is
  // selected and the schema asks for one.
  if (!(soldier instanceof GeneralSoldier)) {
    const { soldierType } = stored;
    return {
      ...common,
      soldierKind: isNoncomType(soldierType) ? SoldierKind.Noncom : SoldierKind.Officer,
      soldierType: soldierType as SoldierType,
      class: stored.customedCls ?? undefined,
    };
  }
  // A type that isn't a known conscript type is replaced by the army, as with the unknown Navy2 in
  // the tests, so the form opens with a type that the schema accepts.
  const { promotionDate0, promotionDate1, promotionDate2 } = soldier.getClsPromotionDates();
  return {
    ...common,
    soldierKind: SoldierKind.GeneralSoldier,
    soldierType: isGeneralSoldierType(stored.soldierType) ? stored.soldierType : GeneralSoldierType.Army,
    clsPromotionDates: {
      promotionDate0: getLocalMidnight(promotionDate0),
      promotionDate1: getLocalMidnight(promotionDate1),
      promotionDate2: getLocalMidnight(promotionDate2),
    },
  };
}

interface EditSoldierFormProviderProps {
  /** Read once: a later answer of the server doesn't disturb what the person is changing. */
  data: FragmentOf<typeof editSoldierFormProviderFragment>;
  children: ReactNode;
}

export function EditSoldierFormProvider({ data, children }: EditSoldierFormProviderProps) {
  const stored = readFragment(editSoldierFormProviderFragment, data);
  const temporaryProfileImages = useTemporaryProfileImage();
  // The temporary pictures are looked up by the id as text. The lookup happens only in this
  // initializer, so a picture added later doesn't change an open form.
  const [defaultValues] = useState(() => editDefaults(stored, temporaryProfileImages.get(String(stored.id))));
  return <FormProvider {...useForm({ defaultValues })}>{children}</FormProvider>;
}
