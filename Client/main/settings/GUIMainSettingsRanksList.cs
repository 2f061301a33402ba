/*
 * Lists the ranks with one row each and describes the chosen one beside them. Show creates missing
 * rows, refreshes them all and selects a rank; a click on a row finds the list among its parents
 * and calls the same Select. Select moves the mark and fills the info panel, so the two stay in
 * step. Icons come from RankIcons for both.
 */
namespace com.stonecrow.vyr.scenes.main.gui.setting;

/// <summary>All ranks, the player's own marked, and what the chosen one is.</summary>
public sealed class GUIMainSettingsRanksList : SceneComponent
{
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private GUIMainSettingsRanksListItem m_itemPrefab = null!;
    [FromTemplate] private GUIMainSettingsRankInfo m_info = null!;

    /// <summary>
    /// Rows are kept between openings and reused, keyed by their rank.
    /// </summary>
    private readonly Dictionary<ProfileRank, GUIMainSettingsRanksListItem> m_items = [];

    public void Show(ProfileRank? rank)
    {
        SceneObject.SetActive(true);
        // The filter is evaluated lazily, row by row, so a rank that occurs twice in Ranks still
        // gets one row.
        foreach (var listed in ClientMainContext.Ranks.Where(listed => !m_items.ContainsKey(listed)))
            m_items[listed] = LoomTools.AddChild(m_table.SceneObject, m_itemPrefab.SceneObject)!.GetComponent<GUIMainSettingsRanksListItem>()!;
        // Old rows are filled again too, because the player's rank may have changed since the last
        // opening.
        foreach (var (listed, row) in m_items)
            row.Initiate(listed);
        m_table.Reposition();
        // Without a wish the first rank is taken, so Ranks must not be empty.
        rank ??= ClientMainContext.Ranks[0];
        Select(rank);
        // A rank without a row is still described in the info panel, but there is nothing to
        // scroll to. Scrolling comes after Reposition, which gives new rows their places.
        if (m_items.TryGetValue(rank, out var chosen))
            GUIMainWindowHelper.ScrollToItemSmooth(m_table.SceneObject, chosen.SceneObject);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void Select(ProfileRank rank)
    {
        foreach (var (listed, row) in m_items)
            row.SetChosen(listed == rank);
        m_info.Show(rank);
    }
}

public sealed class GUIMainSettingsRanksListItem : SceneComponent
{
    [FromTemplate] private UILabel m_rankName = null!, m_rankNumber = null!, m_rankStars = null!;
    [FromTemplate] private UISprite m_rankIcon = null!;
    [FromTemplate] private SceneObject m_selfSign = null!, m_chosen = null!;

    private ProfileRank m_profileRank = null!;

    public void Initiate(ProfileRank rank)
    {
        var player = ClientContext.ActiveProfile!.Profile;
        m_profileRank = rank;
        SceneObject.SetActive(true);
        // Four hexadecimal digits make the names sort like the ids: rank 9 is item_0009, rank 10
        // item_000a, rank 16 item_0010.
        Name = $"item_{rank.Id:x4}";
        m_rankName.Text = Texts.Expand(rank.Name);
        m_rankNumber.Text = rank.Id.ToString();
        m_rankStars.Text = rank.Stars.ToString();
        m_rankIcon.SpriteName = RankIcons.Of(rank);
        // Compares ids, so the profile may hold a different object for the same rank.
        m_selfSign.SetActive(rank.Id == player.Rank.Id);
    }

    public void SetChosen(bool isChosen) => m_chosen.SetActive(isChosen);

    private void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        // A row must stay somewhere below its list, or there is nothing to find here.
        GetComponentInParent<GUIMainSettingsRanksList>()!.Select(m_profileRank);
    }
}

public sealed class GUIMainSettingsRankInfo : SceneComponent
{
    [FromTemplate] private UILabel m_labelHeader = null!, m_labelDescription = null!;
    [FromTemplate] private UISprite m_icon = null!;

    public void Show(ProfileRank rank)
    {
        m_labelHeader.Text = Texts.Expand(rank.Name);
        m_labelDescription.Text = Texts.Expand(rank.Desc);
        m_icon.SpriteName = RankIcons.Of(rank);
    }
}

/// <summary>
/// The prefix is f2_ for the Resistance and f1_ for any other faction: an Icon "major" becomes
/// "f2_major" or "f1_major". Both sprites must exist for a new rank. Needs an active profile.
/// </summary>
public static class RankIcons
{
    /// <summary>In the look of the player's faction.</summary>
    public static string Of(ProfileRank rank) => (ClientContext.ActiveProfile!.Fraction.Id == Fraction.RESISTANCE_ID ? "f2_" : "f1_") + rank.Icon;
}
