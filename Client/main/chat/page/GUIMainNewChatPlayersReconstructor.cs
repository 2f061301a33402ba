/*
 * Lists the people of the open tab, one row for each player id. Show has to come first: it sets
 * the tab that new rows are given and removes the rows of the former one. The tab then feeds in
 * members and the people found in posts, and each row gets a name that serves as its sort key.
 * Later bans and mutes reach a row through its player's id.
 */
namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Who has written in the channel or was written to; in the clan's, all its members. The best stand above.</summary>
public sealed class GUIMainNewChatPlayersReconstructor : PlayerList<GUIMainNewChatPlayer>
{
    private GUIMainNewChatTab m_chatTab = null!;

    public void Show(GUIMainNewChatTab tab)
    {
        m_chatTab = tab;
        foreach (var row in Rows.ToList())
            Remove(row);
        SceneObject.SetActive(true);
    }

    /// <summary>
    /// A post may lack a sender or a receiver; OfType drops those nulls.
    /// </summary>
    public void TryToAddParticipantList(IEnumerable<ChatPost> posts) =>
        TryToAddParticipantList(posts.SelectMany(post => new[] { ChatRules.SenderOf(post), ChatRules.ReceiverOf(post) }).OfType<PublicProfile>());

    public void TryToAddParticipantList(IEnumerable<PublicProfile> players)
    {
        // Where is lazy: Find runs for each player only after the row before has been added and
        // given its profile. A player who occurs twice in one batch therefore gets one row;
        // turning the query into a list first would give him two.
        foreach (var player in players.Where(player => Find(player.Id) == null))
            Add().Initiate(m_chatTab, player);
        Reposition();
    }

    public void Remove(PublicProfile player)
    {
        if (!Find(player.Id).IsAlive(out var row))
            return;
        Remove(row);
        Reposition();
    }

    public void UpdateProfileName(int profileId)
    {
        if (Find(profileId).IsAlive(out var row))
            row.UpdateName();
    }
}

/// <summary>A participant. A press opens his card.</summary>
public sealed class GUIMainNewChatPlayer : PlayerRow
{
    /// <summary>
    /// Eleven nines, compared as text with stars padded to ten digits: 1250 stars become
    /// "0000001250". So the clan's leader ranks beyond any member, however many stars that one has.
    /// </summary>
    private const string LeaderKey = "99999999999";

    [FromTemplate] private UILabel m_labelPlayerName = null!, m_labelLvl = null!;
    [FromTemplate] private UISprite m_spriteFlag = null!, m_iconPremium = null!;
    private GUIMainNewChatTab m_chatTab = null!;

    public void Initiate(GUIMainNewChatTab tab, PublicProfile profile)
    {
        (m_chatTab, Profile) = (tab, profile);
        Name = tab is GUIMainNewChatClanTab && profile.Clan?.Leader?.Id == profile.Id ? LeaderKey : profile.Stars.ToString("D10");
        m_spriteFlag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        m_iconPremium.SceneObject.SetActive(profile.ShowPremium);
        m_labelLvl.Text = profile.Rank.Id.ToString();
        UpdateName();
    }

    /// <summary>
    /// Needs the tab and the profile, so Initiate sets both before calling it. In a tab that isn't
    /// ICanComplaint nobody counts as banned.
    /// </summary>
    public override void UpdateName()
    {
        bool isBanned = m_chatTab is ICanComplaint tab && tab.IsProfileBanned(Profile);
        m_labelPlayerName.Text = isBanned
            ? ChatRules.Grey($"{ProfileInfoHelper.ProfileSymbol(Profile)} {MainUI.NameOf(Profile)}")
            : $"{ProfileInfoHelper.MarkOf(Profile, State)} {ChatRules.NameOf(Profile)}";
        m_spriteFlag.Color = m_iconPremium.Color = isBanned ? ChatRules.BannedTint : Color.White;
    }

    public void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        (m_chatTab as ICanShowInfo)?.ShowPlayerInfoPanel(Profile, State);
    }
}
