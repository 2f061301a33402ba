/*
 * Keeps a filtered copy of the current selection and tells its owner when that copy changes. The
 * constructor fills it once without a callback; after that the owner calls Update, which collects
 * again, raises Version and calls back on a difference.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>The selected units that have one of some abilities, in the order of the selection.</summary>
public class ObserverSelectedUnits
{
    private readonly int m_specTypes;
    private readonly Action? m_onObservableUnitsChanged;
    private readonly List<ClientUnit> m_observableUnits = [];

    public ObserverSelectedUnits(int specTypes, Action? onObservableUnitsChanged)
    {
        (m_specTypes, m_onObservableUnitsChanged) = (specTypes, onObservableUnitsChanged);
        if (ClientBattleContext.Selection.SelectedUnits.Count == 0)
            SCDebug.Error("ObserverSelectedUnits::No selected units");
        if (!Collect())
            SCDebug.Error("ObserverSelectedUnits::No observable units");
    }

    public IReadOnlyList<ClientUnit> ObservableUnits => m_observableUnits;
    /// <summary>
    /// Lets a reader that remembers the last number notice a change without the callback.
    /// </summary>
    public int Version { get; private set; } = 1;

    /// <summary>Calls back only when the list has changed.</summary>
    public void Update()
    {
        if (!Collect())
            return;
        Version++;
        m_onObservableUnitsChanged?.Invoke();
    }

    private bool Collect()
    {
        var selected = ClientBattleContext.Selection.SelectedUnits;
        var (count, isChanged) = (0, false);
        for (var i = 0; i < selected.Count; i++)
        {
            // One shared bit with the mask is enough to be taken.
            if ((selected[i].PrototypeState.Spec & m_specTypes) == 0)
                continue;
            // Edits the old list in place. With [A, B, C] and a selection of A, C, the C is
            // inserted before B, giving [A, C, B, C]; count ends at 2 and RemoveRange cuts the
            // rest.
            if (count == m_observableUnits.Count || m_observableUnits[count] != selected[i])
            {
                m_observableUnits.Insert(count, selected[i]);
                isChanged = true;
            }
            count++;
        }
        isChanged |= count < m_observableUnits.Count;
        m_observableUnits.RemoveRange(count, m_observableUnits.Count - count);
        return isChanged;
    }
}
