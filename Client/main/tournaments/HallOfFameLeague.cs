namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The best of a league, one below the other. Leagues that a contest doesn't have are hidden.</summary>
public abstract class HallOfFameLeague<TView, TEntry> : SceneComponent
    where TView : HallOfFameEntry<TEntry>
    where TEntry : PlainRecord
{
    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private SceneObject m_nobody = null!;
    [FromTemplate] private TView[] m_entries = [];

    public void Initiate(string name, IReadOnlyList<TEntry>? best)
    {
        SceneObject.SetActive(best != null);
        m_header.Text = name;
        m_nobody.SetActive(best is { Count: 0 });
        foreach (var (index, view) in m_entries.Index())
            view.Initiate(best?.ElementAtOrDefault(index));
    }
}

public abstract class HallOfFameEntry<TEntry> : SceneComponent
    where TEntry : PlainRecord
{
    /// <summary>The category of the ratings that a click opens.</summary>
    protected const int Rating = 7;

    protected TEntry? Entry { get; private set; }

    public void Initiate(TEntry? entry)
    {
        Entry = entry;
        SceneObject.SetActive(entry != null);
        if (entry != null)
            Fill();
    }

    protected static string Colored(PublicProfile player) => Colored(MainUI.NameOf(player), player.Fraction);

    /// <summary>In the colour of the faction.</summary>
    protected static string Colored(string name, Fraction fraction) => $"[{(fraction.Id == Fraction.CONFEDERATION_ID ? "60c4da" : "d08466")}]{name}[-]";

    protected abstract void Fill();
}
