/*
 * Builds the privacy policy as four pieces of markup, so that a page can choose which of them to
 * show. Each piece is a template literal that is filled in once, on import, with the operator's
 * data from `settings` and the shared links from `contacts`; later changes to the settings don't
 * reach it. Together the pieces hold 15 headings, 21 links and 3 phone numbers, which are the
 * counts that `legalTexts.test.tsx` expects of the policy before sign-in.
 */
import { settings } from '@/platform/settings'

import { link, phone, site } from './contacts'

/**
 * The fields go into the text as they are. One that is missing doesn't stop the import but appears
 * as the word “undefined”, which the test looks for in the rendered pages.
 */
const { operator } = settings

const mail = (to: string) => link(to, to)
/**
 * The partner is named once, in the section on who receives data, and is the only link there that
 * leads to another company.
 */
const hotelPartner = link(operator.hotelPartnerName, operator.hotelPartner)

/**
 * Blank lines part the address because single line breaks don't: the texts below are wrapped in
 * the middle of sentences. The string has no line break at its start or end, since `privacyRights`
 * already sets blank lines around both places where it inserts it.
 */
const postalAddress = `Privacy Officer, ${operator.name}

${operator.street}

${operator.city}`

/**
 * Has to stand above `privacyIntroduction`, which refers to “the date above”. The last part of
 * `privacyRights` promises a new date with each new text, so a change to any of the pieces calls
 * for a change here. The line break after the opening backtick puts `#` at the beginning of a
 * line.
 */
export const privacyHead = `
# Privacy Policy and Responsibility to Our Users

Effective date: July 30, 2021
`

/**
 * Has no heading of its own and relies on the one in `privacyHead`. It mentions the site three
 * times, and each mention is a link that the test counts.
 */
export const privacyIntroduction = `
When you use ${site}, you trust us with your data and with that of the people you travel with. We keep what we need to
plan and book your trips, and we tell you here what that is.

This is the privacy policy of ${operator.name}, which runs ${site}. We may change it; the date above tells you when we
last did so. The terms of use of ${site} hold as well.
`

/**
 * Adds 5 headings and 14 links: 12 to the site, one to the hotel partner and one for
 * unsubscribing. Two of the headings contain a link themselves, so the renderer has to handle
 * links inside headings, or the counts no longer fit. The text describes what the app does, for
 * example that card numbers aren't stored and that newsletters are switched off under Menu and
 * Notifications. These are plain words without a tie to the code, so a change to such behavior or
 * names must be repeated here by hand.
 */
export const privacyOfBookings = `
## Why does ${site} need personal data for a booking?

Hotels, airlines, car rental companies and tour operators must know who is coming. For a booking we therefore ask for
the names and dates of birth of the travelers, for the address, telephone number and e-mail address of the person who
books, and for the data of the card that pays.

All of this is encrypted on its way from your device to us. Card data goes to our payment provider, and we don’t store
the number of your card.

We send your confirmation and your travel documents to your e-mail address. Please make sure that it is right and that
only you can read what arrives there.

## What happens when you book by telephone or in person?

Our agents ask for the same data as the app does, and enter it into the same system. They don’t write card data down.

We may record calls to train our agents and to settle questions about a booking. We tell you so at the beginning of
the call.

Some browsers can send a signal that asks sites not to track you. There is no common rule for what a site has to do
then, so we don’t react to this signal.

## Who receives data from ${site}?

People you travel with see your name, and as much more of your profile as you allow them. Suppliers get the data that
they need for your booking: if you book a hotel on ${site}, it may go to the hotel through a partner such as
${hotelPartner}. Our payment provider gets what it needs to charge your card.

We don’t sell personal data. We hand it to authorities only if the law obliges us to.

## How do we take care of sensitive data?

Everything that you send to ${site} is encrypted. Of our staff, only those who work on a booking at ${site} may open
its file.

We charge your card only for what you have confirmed. If something has to be charged later, for example because you
change a booking from ${site}, we ask you first.

## E-mails, contests and advertising

We send you news and offers from ${site} only if you have agreed to get them. If you take part in a contest on
${site}, we use your data to draw the winners and to tell them.

Our newsletter may hold a tiny picture that tells ${site} whether the newsletter was opened. We use this to write
about what our readers care for.

If you don’t want any more newsletters, write to ${mail(operator.unsubscribeMail)}, and we take you off the list.

You can also switch them off in the app, under Menu and Notifications. You still get e-mails about your bookings,
because you need them to travel.

Each contest on ${site} has rules of its own. They say who may take part and what happens to the data afterwards.

When you open ${site}, we see the type of your browser and your IP address. They help us to find faults and to keep
attackers out.

We may advertise ${site} on the sites of other companies. These companies may see that you came from there, but they
don’t learn from us who you are.

We link to sites of other companies and to social platforms. What you enter or post there follows their privacy
policies, not ours.
`

/**
 * Adds 9 headings, 4 links and all 3 phone numbers of the policy. The five `###` headings belong
 * to the section on California; the `#` after them ends that section and starts a part on the
 * level of the title. The items of the lists are paragraphs of their own, parted by blank lines
 * and without bullets, so removing a blank line would run two items together. The address is
 * inserted twice, for requests and for questions, and both places follow `postalAddress`.
 */
export const privacyRights = `
## Who may buy on ${site}?

Only adults may buy from us. We don’t knowingly collect data from children, except for what a supplier needs when
adults book for them.

If you enter data of other travelers, they must have agreed to it. Please show them this policy.

We compare payments with earlier ones to find fraud. If we suspect it, we may stop a booking and pass its data on to
the card’s bank and to the police.

## What else do we use your data for?

We use it to show your trips, circles and alerts on all your devices, to invite the people whom you choose from your
contacts, to answer your questions, to find faults in the app, and to keep the books that the law asks for.

## Your rights under the California Consumer Privacy Act

### Learning what we know about you

If you live in California, you can ask us what data about you we have collected, used and passed on in the last 12
months. We then tell you:

which kinds of data we have collected about you;

where we got them from;

what we collected them for;

with whom we shared them, and which kinds of data each of them got;

which kinds we passed on to suppliers for your bookings;

whether we sold any, which we don’t do;

the data itself, piece by piece, if you ask for it.

You get the data in a form that you can take to another company.

### Having your data deleted

You can ask us to delete the data that we have collected from you. We then also ask those who work for us to delete
it. We may refuse this for data that we need:

to carry out a booking that you have made, or to refund it;

to answer a claim about a booking;

to find attacks and fraud, and to act against those responsible;

to find and mend faults in the app;

to protect the free speech of others, or another right that the law gives them;

to follow the law of California on requests by authorities;

for research in the public interest to which you have agreed;

for uses within our company that you would expect after what you have done in the app;

to fulfill a duty that the law gives us, such as keeping invoices;

for other lawful uses that fit the reason for which you gave us the data.

### How to use these rights

You can send us your request in one of these ways:

by telephone: **${phone}**;

by e-mail: ${mail(operator.privacyMail)};

by post, to this address:

${postalAddress}

Only you, or somebody whom you have authorized in writing, may ask for your data. You may also ask for your child.

You can ask us what we know about you twice within 12 months.

Please tell us enough for us to be sure that you are the person whose data we hold, or that you may act for that
person.

Please also describe what you want to know or to have deleted, so that we can understand and answer it.

We compare what you tell us with what we have stored. If the two don’t match, we can’t give you any data.

You don’t need an account to send a request.

We use what you tell us in a request only to check who you are and to answer you.

### When and how we answer

We answer within 45 days. If we need longer, up to 90 days in all, we write to you and tell you why.

If you have an account, we answer to its e-mail address. Otherwise we answer by post or by e-mail, as you prefer.

Our answer covers the 12 months before your request. If we can’t fulfill a request, we explain the reasons.

We charge nothing for this, unless requests are repeated very often or plainly without reason. In that case we tell
you the cost before we begin.

### No worse treatment

You have no disadvantage if you use these rights. Unless the law allows it, we don’t:

refuse to sell you something;

ask you for other prices, or take away discounts;

give you a worse service;

hint that you might get another price or a worse service.

We may offer you a benefit for data that you give us freely. You then learn the terms first, must agree to them, and
can withdraw at any time.

# Changes to this policy and questions

When we change this policy, we publish the new text here with a new date. If you go on using the app afterwards, the
new text holds.

If you have a question about this policy, please call us: **${phone}**.

You can also ask us through ${site}, or write to our privacy officer: ${mail(operator.privacyMail)}.

If you need this policy in another form, for example read aloud or in large print, please call **${phone}**.

You can also write by post, to this address:

${postalAddress}
`
