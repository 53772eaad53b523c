/** The fixed words with which a chapter opens, before its own first paragraph. */
export const openingText = (own: string) => `بسم الله الرحمن الرحيم

الحمد لله الذي هدانا للدين وما كنا لنهتدي لولا أن هدانا الله والصلاة والسلام على نبينا محمد وآله وصحبه.

أما بعد:

${own}`;
