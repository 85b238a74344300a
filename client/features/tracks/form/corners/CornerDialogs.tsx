/*
 * Mounts the add, edit and recalculation dialogs according to the editor's state and passes their
 * results back to it. The add and edit dialogs exist only while there is a new or a selected
 * corner, so closing them drops their local input.
 */
import { AddCornerDialog } from './AddCornerDialog'
import { CornerReanalysisDialog } from './CornerReanalysisDialog'
import { EditCornerDialog } from './EditCornerDialog'
import type { CornerEditor } from './useCornerEditor'

/** Dialogs of the corner editor. */
export function CornerDialogs({ editor }: { editor: CornerEditor }) {
  // The edit dialog's key joins number, direction and name, as in 3RHairpin, so another corner or
  // changed facts restart the form. A moved apex doesn't, and typed input survives it.
  const { adding, selected, reanalysed, isSaving } = editor
  return (
    <>
      {adding && (
        <AddCornerDialog
          open
          apexLat={adding.apex.lat}
          apexLng={adding.apex.lng}
          suggestedNumber={adding.suggestedNumber}
          takenNumbers={editor.taken}
          isSuggestionConfirm={adding.isSuggestion}
          isSaving={isSaving}
          onClose={editor.cancelAdding}
          onConfirm={(corner) => void editor.saveNew(corner)}
        />
      )}
      {selected && (
        <EditCornerDialog
          key={`${selected.cornerNumber}${selected.direction}${selected.cornerName}`}
          open
          corner={selected}
          isSaving={isSaving}
          onClose={editor.deselect}
          onSave={(facts) => void editor.saveSelected(facts)}
          onDelete={() => void editor.deleteSelected()}
        />
      )}
      <CornerReanalysisDialog
        open={reanalysed.length > 0}
        sessionIds={reanalysed}
        onClose={editor.endReanalysis}
      />
    </>
  )
}
