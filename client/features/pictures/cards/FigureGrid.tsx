/*
 * Lays out labelled figures as white boxes in two equal columns. The label is also the React key,
 * so labels within one grid must differ.
 */
import type { ReactNode } from 'react'
import { fittingSize } from './lettering'
import { ink, whiteBox } from './ink'

type Props = { figures: { label: string; value: string | number; icon?: ReactNode }[] }

/** Four figures in two rows. */
export const FigureGrid = ({ figures }: Props) => (
  <div style={grid}>
    {figures.map(({ label, value, icon }) => (
      <div key={label} style={{ ...whiteBox, padding: '28px 16px 24px' }}>
        <div style={{ ...figure, fontSize: fittingSize(String(value), 76, 400) }}>
          {icon}
          {value}
        </div>
        <div style={{ marginTop: 8, color: ink.grey }}>{label}</div>
      </div>
    ))}
  </div>
)

const grid = { display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 28 }
/**
 * The minimum height holds the line at 80px even when fittingSize picks a small font for a long
 * value.
 */
const figure = {
  display: 'flex',
  justifyContent: 'center',
  alignItems: 'center',
  gap: 16,
  minHeight: 80,
  fontWeight: 700,
  lineHeight: 1.05,
}
