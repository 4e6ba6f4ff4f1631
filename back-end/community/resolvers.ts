/*
 * Gathers the resolvers of notifications, posts, replies and reports into one list.
 */
import { notifications } from './notifications';
import { posts } from './posts';
import { replies } from './replies';
import { reports } from './reports';

export const community = [notifications, posts, replies, reports];
