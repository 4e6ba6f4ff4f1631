import { graphql } from '../data/graphql';

export const currentUserFragment = graphql(`
  fragment CurrentUserFragment on User {
    id
    userName
    nickname
    suspensionEndDate
    email
    userType
    authProvider
    communityGroup {
      id
      name
    }
    createdAt
    representativeSoldier {
      id
    }
  }
`);

export const currentUserQuery = graphql(
  `
    query CurrentUser {
      user {
        id
        ...CurrentUserFragment
      }
    }
  `,
  [currentUserFragment],
);
