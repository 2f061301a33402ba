/*
 * Holds the rows of a player list for its subclasses, which add, find and remove them through the
 * helpers here. While the list is enabled, state changes reach ChangeProfileState, which has the
 * row redraw itself and then lets the subclass recount. Adding and removing don't lay out the
 * table, so finish with Reposition or ScrollTo.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Players below each other, each of them once. The server tells what they are doing.</summary>
public abstract class PlayerList<TRow> : SceneComponent
    where TRow : PlayerRow
{
    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;

    protected List<TRow> Rows { get; } = [];

    public void ChangeProfileState(PublicProfile profile, int state)
    {
        // News of players who have no row here is ignored.
        if (!Find(profile.Id).IsAlive(out var row))
            return;
        row.ChangeState(state);
        UpdateLineCount();
    }

    /// <summary>
    /// The template itself stays hidden, which is why Add switches each copy on.
    /// </summary>
    protected override void OnCreated() => m_itemPrefab.SetActive(false);

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_listeners.AddStates(ChangeProfileState);
    }

    protected override void OnDisabled() => m_listeners.Clear();

    protected virtual void UpdateLineCount()
    {
    }

    protected TRow? Find(int profileId) => Rows.Find(row => row.Profile.Id == profileId);

    /// <summary>
    /// Doesn't look for an existing row, so call Find first to keep each player once. No Profile is
    /// set here either; give the row one before the next Find, which reads it from each row.
    /// </summary>
    protected TRow Add()
    {
        var row = LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!.GetComponent<TRow>()!;
        row.SetActive(true);
        Rows.Add(row);
        return row;
    }

    protected void Remove(TRow row)
    {
        Rows.Remove(row);
        SceneObject.Destroy(row.SceneObject);
    }

    protected void Reposition() => m_table.RepositionNext = true;

    protected void ScrollTo(TRow row)
    {
        // Laid out at once rather than by the flag, since scrolling needs the row's final place.
        m_table.Reposition();
        GUIMainWindowHelper.ScrollToItemSmooth(m_table.SceneObject, row.SceneObject);
    }
}

/// <summary>The table sorts its rows by their names.</summary>
public abstract class PlayerRow : SceneComponent
{
    public PublicProfile Profile { get; protected set; } = null!;

    /// <summary>One of <see cref="ProfileChangeState"/>.</summary>
    public int State { get; private set; }

    public void ChangeState(int state)
    {
        // Set before UpdateName, which draws the state.
        State = state;
        UpdateName();
    }

    /// <summary>Shows the player's name, and what he is doing.</summary>
    public abstract void UpdateName();
}
