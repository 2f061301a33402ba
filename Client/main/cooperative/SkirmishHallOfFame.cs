/*
 * Fills one past contest's entry in the hall of fame: its title, a block for each league and in
 * these the pairs. Show hands each block the pairs at the same position, and
 * GUIMainSkirmishHallOfFameItemPlayer writes one pair's names and ranks from its Entry.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>One cooperative contest with the fastest pairs of each league.</summary>
public sealed class GUIMainSkirmishHallOfFameItem : SceneComponent
{
    private const int TitleText = 2169;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private GUIMainSkirmishHallOfFameItemLeague[] m_leagues = [];

    public void Show(SkirmishStandings standings)
    {
        m_header.Text = Texts.Format(TitleText, Texts.Get(standings.Name), standings.Dt);
        // The template sets the number of blocks: with three blocks and two lists of pairs, the
        // third block gets null.
        foreach (var (index, league) in m_leagues.Index())
            league.Initiate("", standings.Profiles.ElementAtOrDefault(index));
        // Comes after the blocks are filled, so that the grid arranges them with their final
        // content.
        m_table.Reposition();
    }
}

public sealed class GUIMainSkirmishHallOfFameItemLeague : HallOfFameLeague<GUIMainSkirmishHallOfFameItemPlayer, SkirmishProfile>;

/// <summary>A pair, or who is left of it.</summary>
public sealed class GUIMainSkirmishHallOfFameItemPlayer : HallOfFameEntry<SkirmishProfile>
{
    [FromTemplate] private UILabel m_name = null!, m_rank = null!, m_name2 = null!, m_rank2 = null!;
    [FromTemplate] private SceneObject m_player2 = null!;

    /// <summary>
    /// Entry must be set before this runs. Without a second player his half is hidden, and its
    /// labels keep their former text unseen.
    /// </summary>
    protected override void Fill()
    {
        var (first, second) = (Entry!.ProfileFirst, Entry.ProfileSecond);
        (m_name.Text, m_rank.Text) = (Colored(first), first.Rank.Id.ToString());
        m_player2.SetActive(second != null);
        if (second != null)
            (m_name2.Text, m_rank2.Text) = (Colored(second), second.Rank.Id.ToString());
    }
}
