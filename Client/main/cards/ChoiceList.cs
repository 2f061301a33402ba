namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A row that can be chosen.</summary>
public abstract class ChoiceRow<TEntry> : SceneComponent
{
    [FromTemplate] private SceneObject m_chosen = null!;

    private Action? m_onClick;

    public TEntry Entry { get; private set; } = default!;

    public bool IsChosen { set => m_chosen.SetActive(value); }

    public void Initiate(TEntry entry, int place, Action onClick)
    {
        (Entry, m_onClick) = (entry, onClick);
        IsChosen = false;
        Fill(place);
    }

    protected void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        m_onClick?.Invoke();
    }

    /// <param name="place">From 1 on.</param>
    protected abstract void Fill(int place);
}

/// <summary>A list of which one row may be chosen. Rows are made when they are first needed.</summary>
public abstract class ChoiceList<TRow, TEntry> : SceneComponent, ILocalizable
    where TRow : ChoiceRow<TEntry>
{
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UIScrollView m_rows = null!;
    [FromTemplate(Optional = true)] private SceneObject? m_header;
    [FromTemplate] private UILabel m_noRequestFound = null!;

    public TRow? ActiveItem
    {
        get;
        set
        {
            if (value != null && field == value)
                return;
            if (field != null)
                field.IsChosen = false;
            field = value;
            if (value != null)
                value.IsChosen = true;
            OnChosen(value);
        }
    }

    public bool HasVisibleItems => Entries.Count > 0;

    protected IReadOnlyList<TEntry> Entries { get; private set; } = [];

    /// <summary>What an empty list says.</summary>
    protected virtual int NothingText => 830;

    private CellList<TRow> m_items => field ??= new(m_itemPrefab, m_rows);

    public virtual void Hide() => SceneObject.SetActive(false);

    public virtual void OnLocalizationChange() => m_noRequestFound.Text = Texts.Get(NothingText);

    protected abstract void OnChosen(TRow? row);

    /// <param name="idOf">By this the chosen one is found again, and stays chosen. Without it, or when it is gone, none is.</param>
    protected void ShowEntries(IReadOnlyList<TEntry> entries, Func<TEntry, int>? idOf = null)
    {
        int? chosen = ActiveItem == null ? null : idOf?.Invoke(ActiveItem.Entry);
        Entries = entries;
        if (m_header != null)
            m_header.SetActive(entries.Count > 0);
        m_noRequestFound.SetActive(entries.Count == 0);
        m_items.Fill(entries.Index(), (row, entry) => row.Initiate(entry.Item, entry.Index + 1, () => ActiveItem = row));
        m_rows.ResetPosition();
        ActiveItem = chosen == null ? null : m_items.Shown.FirstOrDefault(row => idOf!(row.Entry) == chosen);
        // It may be the same row as before, which has just been filled anew.
        if (ActiveItem != null)
            ActiveItem.IsChosen = true;
    }

    protected void Remove(Predicate<TEntry> isGone) => ShowEntries([.. Entries.Where(entry => !isGone(entry))]);

    protected override void OnCreated()
    {
        OnLocalizationChange();
        m_noRequestFound.SetActive(false);
        if (m_header != null)
            m_header.SetActive(false);
    }
}
