/** For the browser's map; phones have the system's pins. */
export const MapPin = ({ title }: { title?: string }) => (
  <>
    <svg aria-hidden height="44" style={{ display: 'block', marginBottom: -2 }} width="34">
      <ellipse cx="17" cy="41" fill="rgba(46, 46, 48, 0.25)" rx="6" ry="2.5" />
      <path
        d="M17 41C12 32 3 26 3 16a14 14 0 0 1 28 0c0 10-9 16-14 25z"
        fill="#f66200"
        stroke="#ffffff"
        strokeWidth="2"
      />
      <circle cx="17" cy="16" fill="#ffffff" r="5" />
    </svg>
    {title ? <span style={label}>{title}</span> : null}
  </>
)

const label = {
  position: 'absolute',
  left: '50%',
  top: '100%',
  transform: 'translate(-50%, 8px)',
  background: 'rgba(255, 255, 255, 0.92)',
  borderRadius: 8,
  boxShadow: '0 1px 4px rgba(46, 46, 48, 0.2)',
  color: 'rgb(46, 46, 48)',
  font: '600 13px/18px "Aktiv Grotesk", sans-serif',
  maxWidth: 260,
  overflow: 'hidden',
  padding: '3px 10px',
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
} as const
