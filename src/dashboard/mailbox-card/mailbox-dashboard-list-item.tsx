export function MailboxDashboardListItem() {
  return null;
}
