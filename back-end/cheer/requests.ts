import { isGeneralSoldierType } from '../../src/service-calendar/codes';
import { now } from '../clock';
import { requireWriter } from '../community/rules';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { invalidInput, notFound, refusal } from '../refusals';
import { nextId } from '../store';
import { imageName } from '../uploads';

import { celebrityCategories } from './celebrities';
import { textsOf } from './messages';
import type { CheerMessageRecord } from './records';

export const requests = {
  Mutation: {
    createCelebrityRegistrationRequest(
      _: unknown,
      { data: input }: { data: Input<'CreateCelebrityRegistrationRequestInput'> },
      context: Context,
    ) {
      const user = requireUser(context);
      const { celebrities, celebrityRequests } = context.store.data;
      imageName(context, input.profileImageUrl);
      if (!celebrityCategories.some(({ id }) => id === input.celebrityCategoryId)) throw notFound('Category');
      if (!isGeneralSoldierType(input.soldierType)) throw invalidInput('No such service type.');
      if (input.endDate <= input.startDate) throw invalidInput('The end must come after the start.');
      if (
        [input.name, input.englishName, input.birthName, input.groupName].some((text) => text.trim() === '')
      ) {
        throw invalidInput('A name is missing.');
      }
      if (celebrities.some(({ name }) => name === input.name)) {
        // The code means something else, but this is the one that the service gives.
        throw refusal('USER_ALREADY_UNSUSPENDED_ERROR', 'The celebrity is registered already.');
      }
      const request = { ...input, id: nextId(celebrityRequests), userId: user.id };
      celebrityRequests.push(request);
      return request;
    },

    createFirstCheerMessage(
      _: unknown,
      { data: input }: { data: Input<'CreateFirstCheerMessageInput'> },
      context: Context,
    ) {
      const user = requireWriter(context);
      const { celebrityRequests, cheerMessages } = context.store.data;
      const requestId = input.celebrityRegistrationRequestId;
      if (!celebrityRequests.some(({ id, userId }) => id === requestId && userId === user.id)) {
        throw notFound('Request');
      }
      const message: CheerMessageRecord = {
        id: nextId(cheerMessages),
        userId: user.id,
        celebrityId: null,
        requestId,
        status: 'ACTIVE',
        ...textsOf(input),
        createdAt: now().toISOString(),
        likeCount: 0,
      };
      cheerMessages.push(message);
      return message;
    },
  },
};
