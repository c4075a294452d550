import { Hono } from 'hono'
import { html, raw } from 'hono/html'

import { DAY } from '@/services/utils/durations'
import { getReviewTextforhotels } from '@/services/utils/hotelTexts'

import { refuse, type Service } from '../frame'
import { seeded } from '../seeded'
import { type Hotel, hotelById } from './hotels/hotels'

const topics = ['Location', 'Service', 'Rooms', 'Cleanliness', 'Value for money'] as const

const guests = [
  'Amelia, family of four',
  'Jonas, with friends',
  'Priya, couple',
  'Mateo, traveling alone',
  'Grace, group of eight',
  'Hassan, couple',
  'Chloe, bachelorette party',
  'Daniel, on business',
  'Yuki, with parents',
  'Sofia, family reunion',
] as const

const praise = [
  'We booked five rooms and got all of them on one floor. Checking in took ten minutes for the whole group.',
  'The people at the front desk found us a table for twelve on a Saturday night. That saved the evening.',
  'Quiet at night, although everything we wanted to see was a short walk away.',
  'Beds were great and the shower was even better. We would come back for those alone.',
  'Our flight landed early and they had coffee, towels and a place for our bags ready.',
  'Just like the pictures, and the view in the morning is something else.',
  'Spotless, every single day. The kids are still talking about the breakfast.',
] as const

const blame = [
  'Nice place, but our room looked onto the parking lot. Ask for the other side.',
  'The elevator is slow when everybody wants to have breakfast at nine.',
  'Wi-Fi came and went on the top floor. Downstairs it was fine.',
  'Good for one night. For a longer stay we would have liked more room for our bags.',
  'The walls are thin, so bring earplugs if your neighbors like to sing.',
] as const

const reviewsOf = ({ id, rating = 0 }: Hotel, now: Date) => {
  const random = seeded(id * 3)
  const good = [...praise].sort(() => random() - 0.5)
  const poor = [...blame].sort(() => random() - 0.5)
  const happy = Math.min(5, Math.max(1, Math.round((rating - 2) * 2)))
  const texts = [...good.slice(0, happy), ...poor.slice(0, 6 - happy)]
  const shift = Math.floor(random() * guests.length)
  let age = 3
  return texts.map((text, index) => {
    age += 4 + Math.floor(random() * 25)
    const isHappy = index < happy
    return {
      text,
      guest: guests[(index + shift) % guests.length],
      score: Math.min(5, Math.max(1, isHappy ? Math.ceil(rating) : Math.floor(rating) - 1)),
      date: new Date(now.getTime() - age * DAY).toLocaleDateString('en-US', { month: 'long', year: 'numeric' }),
    }
  })
}

const style = `
  * { box-sizing: border-box }
  body { margin: 0; padding: 4px 16px 20px; color: #2e2e30; background: #fff; font: 15px/1.5 Inter, system-ui, sans-serif }
  header { display: flex; align-items: center; gap: 12px }
  .score { padding: 8px 10px; border-radius: 10px 10px 10px 0; color: #fff; background: #2f80ed; font-size: 22px; font-weight: 700 }
  strong { display: block; font-size: 17px }
  small, time { color: #6e7177 }
  dl { display: grid; grid-template-columns: auto 1fr 28px; gap: 6px 10px; margin: 18px 0; align-items: center }
  dd { margin: 0 }
  .bar { height: 6px; border-radius: 3px; background: #f1f2f3; overflow: hidden }
  .bar i { display: block; height: 100%; background: #019aa7 }
  article { padding: 14px 0; border-top: 1px solid #d5d7da }
  article p { margin: 4px 0 0 }
  article b { font-weight: 600 }
  .stars { color: #ffb600; letter-spacing: 1px }
`

const page = (hotel: Hotel, now: Date) => {
  const { name, rating = 0, reviews, id } = hotel
  const random = seeded(id * 5)
  const marks = topics.map(topic => ({ topic, mark: Math.min(5, Math.max(1, rating + (random() - 0.5) * 0.8)) }))
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta content="width=device-width, initial-scale=1" name="viewport" />
        <title>Reviews of ${name}</title>
        <style>
          ${raw(style)}
        </style>
      </head>
      <body>
        <header>
          <span class="score">${rating.toFixed(1)}</span>
          <span><strong>${getReviewTextforhotels(rating)}</strong><small>${reviews.toLocaleString('en-US')} guests on ${name}</small></span>
        </header>
        <dl>
          ${marks.map(
            ({ topic, mark }) =>
              html`<dt>${topic}</dt><dd class="bar"><i style="width: ${Math.round(mark * 20)}%"></i></dd><dd>${mark.toFixed(1)}</dd>`,
          )}
        </dl>
        ${reviewsOf(hotel, now).map(
          ({ text, guest, score, date }) => html`<article>
            <span aria-label="${score} of 5" class="stars" role="img">${'★'.repeat(score)}</span> <time>${date}</time>
            <p>${text}</p>
            <small>${guest}</small>
          </article>`,
        )}
      </body>
    </html>`
}

/** Mock of the review provider's pages. */
const service: Service = backend => {
  const routes = new Hono()
  routes.get('/hotels/:reviewId/meta_review.html', c => {
    const hotel = hotelById(Number(/^wenlow-(\d+)$/.exec(c.req.param('reviewId'))?.[1]))
    return c.html(page(hotel?.rating ? hotel : refuse(404, 'Nobody has reviewed this hotel yet.'), backend.now()))
  })
  return routes
}

export default service
