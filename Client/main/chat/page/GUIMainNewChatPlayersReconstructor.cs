namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Who has written in the channel or was written to; in the clan's, all its members. The best stand above.</summary>
public sealed class GUIMainNewChatPlayersReconstructor : SceneComponent, ILocalizable
{
    private const int CaptionText = 667;

    private readonly List<GUIMainNewChatPlayer> m_items = [];
    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UILabel m_labelCaption = null!;
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    private GUIMainNewChatTab m_chatTab = null!;

    public void Show(GUIMainNewChatTab tab)
    {
        m_chatTab = tab;
        foreach (var item in m_items)
            SceneObject.Destroy(item.SceneObject);
        m_items.Clear();
        SceneObject.SetActive(true);
    }

    public void AddWriters(IEnumerable<ChatPost> posts) =>
        Add(posts.SelectMany(post => new[] { ChatRules.SenderOf(post), ChatRules.ReceiverOf(post) }).OfType<PublicProfile>());

    public void Add(IEnumerable<PublicProfile> players)
    {
        foreach (var player in players.Where(player => Find(player.Id) == null))
        {
            var item = LoomTools.AddChild(m_table.SceneObject, m_itemPrefab)!;
            item.SetActive(true);
            m_items.Add(item.GetComponent<GUIMainNewChatPlayer>()!);
            m_items[^1].Initiate(m_chatTab, player);
        }
        m_table.RepositionNext = true;
    }

    public void Remove(PublicProfile player)
    {
        if (!Find(player.Id).IsAlive(out var item))
            return;
        m_items.Remove(item);
        SceneObject.Destroy(item.SceneObject);
        m_table.RepositionNext = true;
    }

    public void UpdateProfileName(int profileId)
    {
        if (Find(profileId).IsAlive(out var item))
            item.UpdateName();
    }

    public void ChangeProfileState(PublicProfile profile, int state)
    {
        if (Find(profile.Id).IsAlive(out var item))
            item.ChangeState(state);
    }

    public void OnLocalizationChange() => m_labelCaption.Text = Texts.Get(CaptionText);

    protected override void OnCreated()
    {
        m_itemPrefab.SetActive(false);
        OnLocalizationChange();
    }

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            m_listeners.AddStates(ChangeProfileState);
    }

    protected override void OnDisabled() => m_listeners.Clear();

    private GUIMainNewChatPlayer? Find(int profileId) => m_items.Find(item => item.Profile.Id == profileId);
}

/// <summary>A participant. A press opens his card.</summary>
public sealed class GUIMainNewChatPlayer : SceneComponent
{
    private const string BannedColor = "646464", LeaderKey = "99999999999";

    [FromTemplate] private UILabel m_labelPlayerName = null!, m_labelLvl = null!;
    [FromTemplate] private UISprite m_spriteFlag = null!, m_iconPremium = null!;
    private GUIMainNewChatTab m_chatTab = null!;
    private int m_profileState;

    public PublicProfile Profile { get; private set; } = null!;

    public void Initiate(GUIMainNewChatTab tab, PublicProfile profile)
    {
        (m_chatTab, Profile) = (tab, profile);
        // The table sorts by name.
        Name = tab is GUIMainNewChatClanTab && profile.Clan?.Leader?.Id == profile.Id ? LeaderKey : profile.Stars.ToString("D10");
        m_spriteFlag.SpriteName = ClientContext.GetCountryFlag(profile.Fraction);
        m_iconPremium.SceneObject.SetActive(profile.ShowPremium);
        m_labelLvl.Text = profile.Rank.Id.ToString();
        UpdateName();
    }

    public void ChangeState(int state)
    {
        m_profileState = state;
        UpdateName();
    }

    public void UpdateName() => m_labelPlayerName.Text = m_chatTab is ICanComplaint tab && tab.IsProfileBanned(Profile)
        ? $"[{BannedColor}]{ProfileInfoHelper.ProfileSymbol(Profile)} {MainUI.NameOf(Profile)}[-]"
        : $"{ProfileInfoHelper.MarkOf(Profile, m_profileState)} {ChatRules.NameOf(Profile)}";

    public void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        (m_chatTab as ICanShowInfo)?.ShowPlayerInfoPanel(Profile, m_profileState);
    }
}
