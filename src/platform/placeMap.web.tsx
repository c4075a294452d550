import { StyleSheet, View } from 'react-native'

import { type Ground, groundAround } from './mapGround'
import { type PlaceMapProps, USUAL_SPAN } from './placeMapTypes'

const Streets = ({ lines, width, color }: { lines: string[]; width: number; color: string }) => (
  <path d={lines.join(' ')} fill="none" stroke={color} strokeLinecap="round" strokeWidth={width} />
)

const Drawing = ({ parks, water, river, lanes, streets, avenues }: Ground) => (
  <svg
    aria-hidden
    height="100%"
    preserveAspectRatio="xMidYMid slice"
    style={{ position: 'absolute', inset: 0 }}
    viewBox="-300 -300 600 600"
    width="100%"
  >
    <rect fill="#f3f1ec" height="600" width="600" x="-300" y="-300" />
    {parks.map(park => (
      <path d={park} fill="#d5ead0" key={park} />
    ))}
    <Streets color="#ffffff" lines={lanes} width={3} />
    <path d={river} fill="none" stroke="#b5dcec" strokeLinecap="round" strokeWidth={water} />
    <Streets color="#e3ded4" lines={streets} width={9} />
    <Streets color="#ffffff" lines={streets} width={7} />
    <Streets color="#eecf8e" lines={avenues} width={12} />
    <Streets color="#fbe6b4" lines={avenues} width={9.5} />
  </svg>
)

/**
 * A map with one place in its middle. Give it a height. Real maps need a key in the browser, so this one only stands
 * for the place: its streets are drawn from the position, always the same for the same place.
 */
export const PlaceMap = ({ latitude, longitude, title, span = USUAL_SPAN, style }: PlaceMapProps) => (
  <View aria-label={title ? `Map of ${title}` : 'Map'} role="img" style={[styles.map, style]}>
    <Drawing {...groundAround(latitude, longitude, USUAL_SPAN / span)} />
    <svg
      aria-hidden
      height="44"
      style={{ position: 'absolute', left: '50%', top: '50%', margin: '-42px 0 0 -17px' }}
      width="34"
    >
      <ellipse cx="17" cy="41" fill="rgba(46, 46, 48, 0.25)" rx="6" ry="2.5" />
      <path
        d="M17 41C12 32 3 26 3 16a14 14 0 0 1 28 0c0 10-9 16-14 25z"
        fill="#f66200"
        stroke="#ffffff"
        strokeWidth="2"
      />
      <circle cx="17" cy="16" fill="#ffffff" r="5" />
    </svg>
    {title ? (
      <div style={label}>
        <span style={words}>{title}</span>
      </div>
    ) : null}
  </View>
)

const label = { position: 'absolute', left: 12, right: 12, top: 'calc(50% + 8px)', textAlign: 'center' } as const

const words = {
  background: 'rgba(255, 255, 255, 0.92)',
  borderRadius: 8,
  boxSizing: 'border-box',
  boxShadow: '0 1px 4px rgba(46, 46, 48, 0.2)',
  color: 'rgb(46, 46, 48)',
  display: 'inline-block',
  font: '600 13px/18px "Aktiv Grotesk", sans-serif',
  maxWidth: '100%',
  overflow: 'hidden',
  padding: '3px 10px',
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
} as const

const styles = StyleSheet.create({
  map: { overflow: 'hidden', position: 'relative' },
})
