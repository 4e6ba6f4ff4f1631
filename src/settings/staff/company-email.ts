/**
 * Makes the check whether an e-mail address is one of the company's. The setting names the product's mail domain and,
 * after a comma, the maker's, whose addresses are plainer.
 */
export function createCompanyEmailCheck(domains = '') {
  const [product, maker] = domains.split(',');
  return (email: string) => {
    const [, name = '', domain] = /^([^@]+)@([^@]+)$/.exec(email) ?? [];
    if (domain === undefined || email.includes('..')) return false;
    return (
      (domain === product && /^[A-Za-z0-9._%+-]+$/.test(name)) ||
      (domain === maker && /^[A-Za-z0-9.]+$/.test(name))
    );
  };
}
