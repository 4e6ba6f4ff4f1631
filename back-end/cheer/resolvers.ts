import { celebrities } from './celebrities';
import { messages } from './messages';
import { requests } from './requests';

export const cheer = [celebrities, messages, requests];
