/*
 * Builds the terms and conditions in two variants that differ in a single paragraph, the one that
 * says how to buy travel insurance. The function `terms` holds the whole text and takes that
 * paragraph as its argument; the two exports at the end are its results. Both are computed once,
 * on import, so they keep the settings of that moment. The calls have to stay below the constants,
 * because the template reads `app`, `mail`, `privacyPage` and `pages` while it runs and would
 * throw if they weren't initialized yet. Site, phone number and link syntax come from `contacts`,
 * as they do for the privacy policy.
 */
import { settings } from '@/platform/settings'
import { unbroken } from '@/services/utils/texts'

import { link, page, phone, site } from './contacts'

/**
 * `website` is needed only for the label of `privacyPage`, which puts the scheme in front of it,
 * so the setting must not contain a scheme itself. The targets of links come from `operator`. City
 * and phone numbers pass through `unbroken` before they go into the text, while the street and the
 * name go in as they are. A field that is missing would be printed as “undefined” in the middle of
 * a sentence, without any error on import.
 */
const { operator, website } = settings

/**
 * The text repeats this link wherever it names the app: 108 times in `terms`, out of 130 links
 * that both variants share. Each mention counts in `legalTexts.test.tsx`, so rewording a sentence
 * so that it names the app once more or once less changes the expected number of links for both
 * pages. One mention stands inside bold text, in the title of section 4, so the renderer has to
 * find links within `**` as well. If it didn't, the link would be missing from the count and its
 * brackets would show up in the text.
 */
const app = `[Wenlow Circle Mobile App](${operator.site})`
/**
 * Takes the bare address: it is shown as the label, and the target gets the scheme in front. A
 * setting that already began with `mailto:` would show the scheme to the reader and have it twice
 * in the target. The scheme is also what the test needs, because it parses each target as a URL
 * and accepts only web and mail protocols. The shared text uses this 7 times, 4 of them for the
 * support address, and the variant before sign-in once more for the insurance address.
 */
const mail = (to: string) => link(to, `mailto:${to}`)
/**
 * Label and target come from different settings: the reader sees the plain website name with a
 * scheme and the path, while the link opens the path below `operator.site`. Both get `/privacy`
 * appended as it is, so neither setting may end in a slash, or the address would contain two in a
 * row. Sections 2 and 3 insert it, which makes 2 of the 130 shared links. The terms thus point to
 * the policy on the web and don't depend on the strings in `privacyText`.
 */
const privacyPage = link(`https://${website}/privacy`, `${operator.site}/privacy`)

/** Government information for travelers. */
const pages = {
  security: page('https://www.tsa.gov/travel'),
  enrollment: page('https://mytravel.state.gov/s/step'),
  passports: page('https://travel.state.gov/content/travel/en/passports.html'),
  travel: page('https://travel.state.gov'),
  countries: page(
    'https://travel.state.gov/content/travel/en/international-travel/International-Travel-Country-Information-Pages.html',
  ),
  disinsection: page('https://www.transportation.gov/airconsumer/spray'),
}

/**
 * Section numbers are typed by hand, so a new section means renumbering those after it. Sections 1
 * to 4 have bold titles inside paragraphs, which aren't headings; 5 to 29 use `##`. With the title
 * and the three `###` parts under Health, that makes 1 + 25 + 3 = 29 headings. Blank lines part
 * paragraphs, and single line breaks only wrap the source, so the postal address at the end needs
 * `<br>`. `howToBuyInsurance` stands between blank lines and should bring none at its ends. The
 * phone number appears 7 times, as the test expects of both variants.
 */
const terms = (howToBuyInsurance: string) => `
# ${operator.name}: Terms and Conditions of Use of the Mobile Application

${operator.name} runs the ${app}. These terms hold for everybody who opens the ${app}, plans a trip with others or
books something.

Please read these terms before you use the ${app}. Hotels, airlines, car rental companies and tour operators have
terms of their own. You find them with each offer, and they hold for your booking too.

If you don’t agree with these terms or with those of a supplier, please don’t use the ${app} and don’t book.

In these terms, “we”, “us” and “our” stand for the company that runs the ${app}. “You” stands for everybody who uses
the ${app}, and for everybody for whom you book.

**1. Use of the app and bookings:** The texts, pictures and software of the ${app} belong to us or to those who let us
use them. You may use the ${app} for yourself and the people you travel with. You may not copy it, sell what it shows,
or have programs read the ${app}.

Suppliers may change schedules, rooms and vehicles after you have booked. When a supplier tells us of a change, we
pass it on to the contact details that you gave in the ${app}. Please look at your booking in the ${app} again shortly
before you leave.

When you book in the ${app}, you ask us to book with the supplier in your name. The ${app} shows the amount before you
pay, and your card is charged when you confirm. Some suppliers charge a part themselves when you arrive; that part
isn’t paid through the ${app}.

**2. Who may book:** You may book in the ${app} if you have reached the age of majority where you live. You may also
book for younger people whom you are responsible for.

${operator.name} is a licensed travel agent and acts for the suppliers whose offers you see in the ${app}. We take
your booking and your payment; the supplier provides the flight, the room, the car or the activity.

What we do with the data that you enter in the ${app} is written in our privacy policy: ${privacyPage}. Please read it
before you create an account in the ${app}.

**3. Law, data and messages:** These terms follow the law of the state in which ${operator.name} has its office, and
claims against ${operator.name} go to the courts of that place. If the law where you live gives you another court, you
may use that one for claims about the ${app}.

To book for you, we pass the travelers’ names, dates of birth and contact details on to the suppliers as you entered
them in the ${app}. More about this is written here: ${privacyPage}.

When a booking is confirmed, the ${app} shows it and we send you an e-mail. This e-mail is part of the booking, so it
can’t be switched off in the ${app}.

Please give an e-mail address and a telephone number that reach you, and keep them up to date in the ${app}. We can’t
answer for messages that miss you because the contact details in the ${app} are wrong.

**4. Prices and content of the ${app}:**

Prices in the ${app} are in US dollars unless another currency stands beside them. If a supplier charges you in
another currency, your bank sets the exchange rate and may add a fee that the ${app} doesn’t know.

Hotels and car rental companies may ask for a deposit when you arrive, and for charges that are paid on the spot, such
as city taxes, resort fees or parking. They aren’t part of the price in the ${app} unless it says so.

## 5. Airport check-in:

Airlines close check-in and boarding well before departure. Plan to be at the airport two hours before a flight within
the country and three hours before any other.

Flight times change. Please reconfirm each flight with the airline one to three days before departure. Your booking in
the ${app} names the airline and the flight number.

## 6. Baggage:

Checked and carry-on baggage:

Each airline decides how many pieces you may take, how large and heavy they may be, and what more of them costs.

The lowest fares often include no checked baggage, and some include only a small bag that fits under the seat.

If several airlines carry you on one trip, each may have its own rules. Follow the strictest.

Keep medicines, keys, travel papers and money with you in the cabin.

If your baggage is lost or damaged, tell the airline before you leave the airport and ask for a written report.

Liquids, aerosols and gels:

At airports in the United States, each container of liquid, aerosol or gel in your carry-on baggage may hold 3.4
ounces (100 milliliters) at most.

All containers together must fit into one clear bag of one quart (about one liter) that can be closed. Each traveler
may take one such bag.

Larger containers belong in checked baggage. What may travel in which bag is listed here: ${pages.security}.

There are exceptions for medicines, and for food, formula and breast milk for small children, in the amounts that the
journey needs.

Show these things to the officers before your baggage is screened. They may test them.

Liquids from a duty-free shop may be larger if they stay in the sealed bag of the shop, together with the receipt.

If you change planes, the bag must still be sealed when you pass the next checkpoint.

Other countries have rules of their own. For flights from and within the United States, please look up the rules
shortly before you leave: ${pages.security}.

## 7. Seats:

The airline gives out the seats. A seat that you have chosen is a wish until the airline confirms it, and the airline
may still change it.

Many airlines charge for choosing a seat, and more for a seat with additional room for the legs.

Where the ${app} offers no choice of seats, you choose them with the airline, in most cases at check-in.

If you have to sit beside somebody, for example beside a child, please call us before you book: **${phone}**.

## 8. Flight restrictions:

Some connections arrive at one airport and go on from another. The ${app} shows the airports of each flight. The way
between them is yours to arrange and to pay.

Leave enough time to collect your baggage, to reach the other airport and to check in again. In some countries you
need a visa for this.

If we charge a service fee for a booking, the ${app} shows it before you pay. It isn’t refunded when you cancel.

A round trip may consist of two one-way tickets, also when the ${app} shows it as one trip. Each ticket then has its
own terms: if you change or cancel one, the other stays as it is.

## 9. Cancellations, changes and refunds:

Whether you may cancel or change a booking, until when, and what you get back depends on the supplier’s terms, which
the ${app} shows before you pay. To cancel or change a booking, please contact us. Refunds go back to the card that
was charged.

## 10. Car rentals:

The driver named in the ${app} must come to the counter in person, with a valid driver’s license and a credit card in
their own name. Rental companies set a minimum age, often charge more for drivers under 25, and block a deposit on the
card until the car is back.

## 11. Children traveling alone:

Each airline decides from what age children may fly alone, on which flights, and what it costs to have them looked
after.

The ${app} doesn’t arrange this care. Please ask the airline before you book a flight for a child who will travel
alone.

## 12. Cruises:

The ${app} lists no cruises. This section holds for cruises that our agents book for you by telephone, also when you
add stays or flights from the ${app}.

Flights and departure times:

Flights to and from the port are booked apart from the cruise, unless your confirmation says otherwise. Please arrive
at least one day before the ship leaves.

Ships don’t wait. Cruise lines may change their departure times, and the ${app} doesn’t know of such a change.

What a cruise includes:

A cruise includes what your confirmation lists. Drinks, tips and trips on land cost extra unless they are listed
there.

The cruise line may change the route or leave out a port, for example because of the weather. Its own terms say
whether you get money back.

Each cruise line sets a minimum age and the number of people in a cabin. Please tell our agent the age of everybody
who comes along. The agent doesn’t see the travelers of your trip in the ${app}.

Deck plans, pictures and descriptions come from the cruise lines. We pass them on as we get them, as we do with the
pictures of hotels in the ${app}.

You can still plan the days around a cruise in the ${app}: create a trip for it, invite the others, and look for stays
before and after the cruise.

## 13. After you have booked:

Confirmation and tickets:

As soon as a booking is confirmed, the ${app} shows it, and we send a confirmation by e-mail. If it hasn’t come after
24 hours, please look into your spam folder and then write to ${mail(operator.supportMail)}.

Airline tickets are electronic, so nothing comes by post. If you have a question about a ticket, please write to
${mail(operator.ticketingMail)}.

Please check at once:

Compare the names, dates, times and places with your travel papers as soon as you get the confirmation. Names must be
spelled as in the passport.

If something is wrong, please call us at once: **${phone}**. Later corrections can cost money or be impossible.

Cruise lines ask their passengers to check in online before the cruise. Please do so as soon as your confirmation
allows it.

We may pause the ${app} to maintain it, and we may close accounts that are used for fraud or to harm others. Confirmed
bookings stay valid while the ${app} is paused.

## 14. Passports, visas and other travel papers:

Every traveler needs the papers that the countries along the way ask for. The ${app} doesn’t check them.

Many countries want a passport that is valid for six more months after the trip. How to get or renew a passport of the
United States is explained here: ${pages.passports}.

Citizens of the United States can register a trip with their government, which then reaches them in an emergency:
${pages.enrollment}.

If you are refused boarding or entry because a paper is missing, you bear the costs yourself. This holds for everybody
for whom you book in the ${app}. Children need papers of their own too: ${pages.passports}.

## 15. Payment:

Payment by card:

In the ${app} you pay by credit or debit card. The payment page of the ${app} shows which cards it takes.

Your card data goes from the ${app} to our payment provider in encrypted form. The ${app} doesn’t store the number of
your card.

The card must be yours, or its owner must have agreed. Please enter the billing address in the ${app} as your bank
knows it.

Your bank may ask you to confirm a payment. The booking goes on in the ${app} when you have done so.

If your card is declined, nothing is booked. You can try again in the ${app} with another card.

We check payments to keep stolen cards out, and may ask you for a proof of identity. Until this is settled, the ${app}
doesn’t show the booking as confirmed.

If we can’t accept a payment, we cancel the booking and refund what was charged. For questions about this, please
write to ${mail(operator.supportMail)} or call **${phone}**.

Terms of payment and fees:

The amount that the ${app} shows is due when you confirm the booking, unless the ${app} names a later day.

In a group trip, the planner chooses in the ${app} whether everybody pays their own share or the planner pays for all.
An offer in the group plan isn’t booked until somebody has paid for it in the ${app}.

You can’t pay in the ${app} with cash, checks or bank transfers. Your bank may add fees of its own, which the ${app}
can’t show you.

On your card statement, a booking from the ${app} stands under the name of ${operator.name} or of the supplier.

## 16. Claims:

If something is wrong with a booking from the ${app}, please tell the supplier at once, while it can still be put
right. If that doesn’t help, write to ${mail(operator.customerServiceMail)} or by post* within 30 days after the trip,
and name the booking number that the ${app} shows.

Please add copies of receipts and pictures. We pass your claim on to the supplier, and we answer for our own mistakes,
such as a booking that the ${app} passed on wrongly. You can send us complaints about the ${app} itself in the same
way, also if you haven’t booked anything in the ${app}.

* Customer Service, ${operator.street}, ${unbroken(operator.city)}

## 17. Departure taxes:

Some countries charge a tax when you leave, which you pay at the airport, often in cash. It isn’t part of your ticket.
Who pays it and who is exempt is written on the page of each country: ${pages.countries}.

## 18. Hotels:

Most hotels let you into your room from 3 p.m. and ask you to leave it by 11 a.m. The times of your hotel stand on its
page and in your booking.

At check-in, hotels ask for an identity card or passport, and many block a deposit on a credit card.

Hotels may charge more on the spot, for example for parking, pets, additional guests or the use of a pool.

## 19. Early-booking bonuses:

Some suppliers give a discount or a gift to people who book early. It holds only for the days and terms that the
supplier names, can’t be added to other discounts, and can’t be claimed for earlier bookings.

## 20. Health:

Please ask a doctor at least eight weeks before you leave which vaccinations you need. The health rules of each
country are listed here: ${pages.travel}.

Some countries have airplane cabins sprayed against insects. Which countries do so is listed here:
${pages.disinsection}.

If you are ill or have had an operation, please ask your doctor and the airline before you book a flight in the
${app}.

Airlines must agree before you bring medical devices or oxygen into the cabin. The ${app} doesn’t ask for this on your
behalf.

### Pregnancy

Airlines and cruise lines take pregnant travelers only up to a certain week, and may ask for a letter from a doctor.
Please look up their rules before you book in the ${app}.

### COVID-19

Countries and suppliers may ask for a test, a vaccination or a form, and may change their rules at short notice.
Please look them up shortly before you leave: ${pages.travel}.

If you fall ill or have to stay in quarantine, the terms of cancellation stay as the ${app} showed them when you
booked.

### Zika

Zika is carried by mosquitoes and can harm unborn children. Please look up whether it occurs where you are going:
${pages.travel}.

The ${app} shows nothing about health risks. That a place appears in the ${app} doesn’t mean that it is free of them.

## 21. Local customs and holidays:

On public and religious holidays, shops, restaurants and sights may be closed, and some places expect a certain dress
or behavior. The page of each country tells you more: ${pages.countries}.

## 22. Stays without a flight:

This section holds for stays that you book by themselves, without a flight.

Stays that you book in the ${app} are prepaid: your card is charged when you book.

The price covers the room for the nights and the guests that you entered.

What the hotel charges on the spot is not prepaid. You pay it there.

Our agents can also book hotels that you pay when you are there. Your card then only guarantees the room.

Such a hotel charges you in its own currency, and the amount in dollars may differ a little from the one that we
named.

If you will arrive late, please tell the hotel. If nobody arrives on the first night, it may give the room to others
and still charge the whole stay.

If you want other days, more guests or another room, the price of the day of the change holds, and the hotel must
agree.

To cancel a stay, please look at its cancellation policy in the ${app} first. Then write to
${mail(operator.supportMail)} or call **${phone}**.

A stay is canceled when we have confirmed it to you. Please keep this confirmation.

## 23. Price changes:

Prices can change at any time until you book. This is why the ${app} asks the supplier for the price again before you
pay.

If the price has changed by then, the ${app} shows you the new one, and you decide whether to book.

Saving an offer to a wishlist or a group plan in the ${app} doesn’t reserve it and doesn’t keep its price.

Once the ${app} shows a booking as confirmed, its price stays, unless a government raises a tax.

If the ${app} shows a price that is plainly a mistake, such as a suite for one dollar, we may cancel the booking. You
then get all your money back.

The same room, seat or car can cost less or more elsewhere than in the ${app}. We don’t refund the difference.

## 24. Descriptions, stars and reviews:

Suppliers provide the descriptions and pictures in the ${app}. Rooms, cars and airplanes can look different from those
that the ${app} shows.

The stars of a hotel in the ${app} are those that the hotel or its country states. They mean different things in
different countries.

Guest reviews in the ${app} are the opinions of guests, collected by another company. We don’t change what you read
there in the ${app}.

Distances in the ${app} are measured in a straight line, so the way on foot or by car is longer.

## 25. Travel insurance:

We advise every traveler to buy travel insurance. The protection that the ${app} offers with rental cars covers the
car and its driver, not your trip.

Travel insurance can cover illness, lost baggage and trips that you have to cancel. Please read what it leaves out.

Buy it soon after you have booked in the ${app}. Some insurances only cover everything if you buy them within a few
days.

${howToBuyInsurance}

The insurance is a contract between you and the insurer. We can’t change it or decide about claims.

The insurer’s terms, and the way to report a claim, are written here: ${page(operator.insuranceTermsPage)}.

Without insurance you bear such costs yourself, also for bookings in the ${app} that can’t be refunded.

## 26. Minimum ages:

Many hotels give rooms only to guests of 18 or 21 years and more, and most car rental companies want drivers to be at
least 21 or 25. Cruise lines want at least one person of 21 or more in each cabin.

If somebody in your group is younger, please call us before you book: **${phone}**.

## 27. Special requests:

If you wish for a high floor, a crib or a certain bed, you can tell the supplier when you book in the ${app}, wherever
the ${app} has a field for it.

A request isn’t part of the booking. The supplier decides about it when you are there, and the ${app} can’t tell you
the answer beforehand.

## 28. Travelers with special needs:

If somebody in your group needs an accessible room, a wheelchair or other help, please tell us before you book in the
${app}: call **${phone}** or write to ${mail(operator.supportMail)}. You also find us at ${site}.

## 29. Suppliers and our liability:

The tour operators, airlines, cruise lines, hotels and car rental companies are independent of us. They don’t work for
the company that runs the ${app}, and the ${app} doesn’t run them.

Each supplier provides its services on its own terms. When you book in the ${app}, you agree to them as well.

We answer for our own work: the ${app} must pass on your booking and your payment as you entered them.

We don’t answer for what a supplier does or fails to do, such as delays, overbooked rooms, accidents or lost baggage,
even if you booked in the ${app}.

Nor do we answer for storms, strikes, wars, epidemics and other events that nobody can prevent, whether they stop a
trip that you planned in the ${app} or the ${app} itself.

If a supplier can’t provide what you booked in the ${app}, we help you to get your money back or to find something
else in the ${app}. The rights that the law gives you stay yours, whatever these terms or the ${app} say.

LINKS TO OTHER INTERNET SITES:

The ${app} links to sites of other companies and of governments. We don’t run these sites and don’t answer for what
they show. AS FAR AS THE LAW ALLOWS IT, WHAT WE OWE YOU FOR ANY CLAIM IS LIMITED TO THE AMOUNT THAT YOU PAID US FOR
THE BOOKING CONCERNED.

You can also book by telephone: **${phone}**. These terms hold for such bookings as they do for bookings in the
${app}.

If you want to know what data the ${app} holds about you, or want it corrected or deleted, please write to our privacy
officer: ${mail(operator.privacyMail)}. Please use the e-mail address of your account in the ${app}.

You can also write by post:<br>
Privacy Officer, ${operator.name}<br>
${operator.street}, ${unbroken(operator.city)}
`

/** Before sign-in, the paragraph on insurance names agents instead of a web page. */
export const termsBeforeSignIn = terms(
  `Our agents sell travel insurance during business hours: call **${unbroken(operator.officePhone)}** or, free of charge,
**${unbroken(operator.insurancePhone)}**, or write to ${mail(operator.insuranceMail)}. You can also open the site of the ${app}
and choose “Travel Insurance” there.`,
)

/**
 * Brings one link, whose label is the address itself, where the variant before sign-in brings two:
 * the insurance mail address and the app. Added to the 130 links of the shared text, this gives
 * 131 here and 132 there, the numbers in `legalTexts.test.tsx`. The expected phone numbers stay at
 * 7 for both, because the other variant names the office and insurance numbers, which the test
 * doesn't count as `phone`. A further link in either paragraph changes the number for that page
 * alone, while one in `terms` changes both.
 */
export const termsInMenu = terms(`We recommend this travel insurance: ${page(operator.insurancePage)}.`)
