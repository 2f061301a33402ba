/*
 * Fills the place beside the rating lists with one of three panels: the info panel with the own
 * place and the search by name, a player's card, or a clan's card. Show of each stores its
 * subject, calls the window's ShowBeside, which hides the other two, and then draws. Control
 * returns to the lists through their Show, FindProfile, FindClan and Choose. The buttons of both
 * cards are bound once in OnCreated and read the stored subject when pressed.
 */
namespace com.stonecrow.vyr.scenes.main.gui.rating;

/// <summary>Beside the list: the player's own place, and the way to others.</summary>
public sealed class GUIMainRatingsInfoPanel : SceneComponent, ILocalizable
{
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private GUIMainRatingsFindSelfPanel m_findSelfPanel = null!;
    [FromTemplate] private GUISwitch m_choice = null!;
    [FromTemplate] private UILabel[] m_choiceLabels = [];
    [FromTemplate] private UITable m_table = null!;
    private RatingTabPartition m_partition;
    private List<int> m_categories = [];
    private int m_categoryGroup;

    [field: FromTemplate] public GUIMainRatingsFindByNamePanel FindByNamePanel { get; private set; } = null!;

    private static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    /// <summary>
    /// Text ids by category. They follow m_partition, which must therefore be set before a title is
    /// looked up.
    /// </summary>
    private OrderedDictionary<int, int> Titles => m_partition == RatingTabPartition.Clan
        ? ClientMainContext.RatingConfiguration.RatingClanInfo : ClientMainContext.RatingConfiguration.RatingPersonalInfo;

    public void Show(RatingTabPartition partition, int position, int group, int category, List<int> categories)
    {
        (m_partition, m_categoryGroup, m_categories) = (partition, group, categories);
        Window.ShowBeside(this);
        // A single category leaves nothing to switch. With 11, 12 and 13 and category 12 the
        // switch stands at 1; the category has to be in the list, or IndexOf gives -1.
        m_choice.SetActive(categories.Count > 1);
        if (categories.Count > 1)
            m_choice.Value = categories.IndexOf(category);
        m_findSelfPanel.Show(partition, Titles.TryGetValue(category, out var title) ? Texts.Get(title) : "ERROR", position);
        FindByNamePanel.Show(partition, category);
        OnLocalizationChange();
        // Comes last, once texts and visibility are settled, since both can change the room the
        // parts take.
        m_table.Reposition();
    }

    public void OnLocalizationChange()
    {
        m_labelHeader.Text = GUIMainRatingsTab.NameOf(m_categoryGroup).ToUpperIgnoreTurkish();
        // There can be more labels than categories: with three labels and two categories the third
        // is left blank.
        foreach (var (index, label) in m_choiceLabels.Index())
            label.Text = index < m_categories.Count && Titles.TryGetValue(m_categories[index], out var title) ? Texts.Get(title) : "";
    }

    protected override void OnCreated() => m_choice.Changed = OnCategoryClick;

    /// <summary>Another category of the same tab.</summary>
    private void OnCategoryClick(int selected)
    {
        // A position of the switch beyond the last category is ignored.
        if (selected >= m_categories.Count)
            return;
        // The same group and categories are handed back, so the switch keeps its choices; null
        // asks for the first page.
        if (m_partition == RatingTabPartition.Clan)
            Window.ClanItemsReconstructor.Show(m_categoryGroup, m_categories[selected], m_categories, null);
        else
            Window.ItemsReconstructor.Show(m_categoryGroup, m_categories[selected], m_categories, null);
    }
}

public sealed class GUIMainRatingsFindSelfPanel : SceneComponent
{
    private const int NoClanText = 1500, UnratedClanText = 783, UnratedText = 784, RankNeededText = 785, PlaceText = 786, ClanPlaceText = 799;
    private const int FindSelfText = 787, FindClanText = 793;

    [FromTemplate] private UILabel m_labelName = null!, m_labelText = null!;
    [FromTemplate] private GUIMainActionButton m_button = null!;

    private static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    public void Show(RatingTabPartition partition, string title, int position)
    {
        var isClan = partition == RatingTabPartition.Clan;
        m_labelName.Text = title;
        // Place 12 is put into the text for clans or players; 0 and below give the reason why
        // there is none.
        m_labelText.Text = position > 0 ? Texts.Format(isClan ? ClanPlaceText : PlaceText, position) : isClan ? ExplainClan() : ExplainPlayer();
        m_button.SetText(0, Texts.Get(isClan ? FindClanText : FindSelfText));
        // Without a place there is no page to jump to. Otherwise the player or his clan is read at
        // the click, not now.
        if (position < 1)
            m_button.ShowHidden();
        else
            m_button.Show(isClan ? () => Window.ClanItemsReconstructor.FindClan(MainUI.Player.Clan) : () => Window.ItemsReconstructor.FindProfile(MainUI.Player));
    }

    private static string ExplainClan() => Texts.Get(MainUI.Player.Clan != null ? UnratedClanText : NoClanText);

    private static string ExplainPlayer()
    {
        // With a lowest rank of 5, a player of rank 4 is told that he needs 5; one of rank 5
        // already gets the plain text for the unrated.
        var lowest = ClientMainContext.RatingConfiguration.RatingRankMin;
        return MainUI.Player.Rank.Id < lowest ? Texts.Format(RankNeededText, lowest) : Texts.Get(UnratedText);
    }
}

public sealed class GUIMainRatingsFindByNamePanel : SceneComponent, ILocalizable
{
    /// <summary>
    /// 789 is also the text with which the lists warn when somebody isn't found.
    /// </summary>
    private const int FindText = 788, HintText = 790, NobodyText = 789;

    [FromTemplate] private UILabel m_header = null!, m_warning = null!;
    [FromTemplate] private GUIMainActionButton m_button = null!;
    [FromTemplate] private UITextField m_input = null!;
    [FromTemplate] private GUIMainRatingsFindByNameResultsList m_findList = null!;
    private RatingTabPartition m_partition;
    private int m_category;

    private static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    public void Show(RatingTabPartition partition, int category)
    {
        // The info panel is shown again when a card is closed, so this call leaves the typed name
        // alone unless partition or category has changed.
        if ((m_partition, m_category) != (partition, category))
            ClearInput();
        (m_partition, m_category) = (partition, category);
        m_input.CharacterLimit = ClientMainContext.ClanConfiguration.NameMaxLen;
    }

    public void ClearInput()
    {
        m_input.Value = "";
        m_warning.SetActive(false);
        m_findList.Hide();
    }

    public void OnLocalizationChange()
    {
        MainUI.Caption((m_header, FindText), (m_warning, NobodyText));
        m_input.DefaultText = Texts.Get(HintText);
        m_button.SetText(0, Texts.Get(FindText));
    }

    protected override void OnCreated()
    {
        m_button.Show(OnFindClick);
        m_input.Submitted = OnFindClick;
        OnLocalizationChange();
    }

    /// <summary>A single letter finds too many.</summary>
    private void OnFindClick()
    {
        // Trimmed before it is counted, so " a " is one letter and no request goes out.
        var name = m_input.Value.Trim();
        if (name.Length < 2)
            return;
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        // Both branches turn the answer into names with an action. Clicking one makes the list
        // fetch the page with that clan or player and choose its row.
        if (m_partition == RatingTabPartition.Clan)
            MainUI.AskWhenFree<FindClansByNameAnswer>(this, new FindClansByNameRequest { Name = name, RatingId = m_category }, answer =>
                ShowFound(answer.Clans.ConvertAll(clan => (MainUI.NameOf(clan), (Action)(() => Window.ClanItemsReconstructor.FindClan(clan))))));
        else
            MainUI.AskWhenFree<FindProfilesByNameAnswer>(this, new FindProfilesByNameRequest { Name = name, RatingId = m_category }, answer =>
                ShowFound(answer.Profiles.ConvertAll(profile => (MainUI.NameOf(profile), (Action)(() => Window.ItemsReconstructor.FindProfile(profile))))));
    }

    /// <summary>
    /// Either the warning or the list is seen, never both: the list hides itself when there is
    /// nothing in it.
    /// </summary>
    private void ShowFound(List<(string Name, Action Open)> found)
    {
        m_warning.SetActive(found.Count == 0);
        m_findList.Show(found);
    }
}

/// <summary>The names that were found. Each leads to its place.</summary>
public sealed class GUIMainRatingsFindByNameResultsList : SceneComponent
{
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UILayout m_grid = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    private CellList<GUIMainRatingsFindByNameResultsListItem>? m_items;

    public void Show(List<(string Name, Action Open)> found)
    {
        SceneObject.SetActive(found.Count > 0);
        // Made at the first search and kept; later searches fill the same CellList anew, also with
        // none.
        m_items ??= new(m_itemPrefab, m_grid);
        m_items.Fill(found, (row, entry) => row.Initiate(entry.Name, entry.Open));
        // Otherwise a list scrolled down after the last search could open in the middle.
        m_scrollView.ResetPosition();
    }

    public void Hide() => SceneObject.SetActive(false);
}

public sealed class GUIMainRatingsFindByNameResultsListItem : SceneComponent
{
    [FromTemplate(Name = "label")] private UILabel m_name = null!;
    private Action? m_open;

    /// <summary>
    /// The action is read at the click, so a row that is filled again leads to its new entry.
    /// </summary>
    public void Initiate(string name, Action open) => (m_name.Text, m_open) = (name, open);

    private void OnClick() => m_open.SCSafeInvoke();
}

/// <summary>The card of a chosen player, or of a member of the chosen clan.</summary>
public sealed class GUIMainRatingsPlayerInfoPanel : SceneComponent
{
    [FromTemplate] private GUIMainPlayerInfoSub m_playerInfoSubPanel = null!;
    [FromTemplate] private GUIMainMedalsSubPanel m_medalsSubPanel = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    private PublicProfile m_profile = null!;
    /// <summary>
    /// Null when he was chosen in the list itself; decides where the back button leads.
    /// </summary>
    private PublicClan? m_returnPoint;

    private static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    /// <param name="returnPoint">The clan from whose members he was chosen.</param>
    public void Show(PublicProfile profile, PublicClan? returnPoint)
    {
        (m_profile, m_returnPoint) = (profile, returnPoint);
        Window.ShowBeside(this);
        ShowPlayer();
    }

    protected override void OnCreated() => m_playerInfoSubPanel.PreInitialize(m_scrollView, new PlayerInfoSubActions
    {
        BackAction = OnBackButtonClick,
        GoPrivateAction = () => GUIMainNewChatWindow.Talk(m_profile),
        GoToBattleAction = () => MainUI.Screen.CustomBattleSelectType.ShowWithCheckAssetBundles(m_profile, null),
        ShowMedalsAction = OnMedalsButtonClick,
    });

    /// <summary>
    /// Also the way back from the medals, so it hides them itself. It relies on ShowWithBasicInfo
    /// to bring back the sub-panel that OnMedalsButtonClick has turned off.
    /// </summary>
    private void ShowPlayer()
    {
        m_medalsSubPanel.Hide();
        m_playerInfoSubPanel.ShowWithBasicInfo(m_profile);
        m_scrollView.ResetPosition();
    }

    private void OnMedalsButtonClick()
    {
        m_playerInfoSubPanel.SetActive(false);
        m_medalsSubPanel.Show(m_profile.Medals, ShowPlayer);
        m_scrollView.ResetPosition();
    }

    private void OnBackButtonClick()
    {
        // For a member only the card changes, and the clan's row stays chosen. Otherwise
        // Choose(null) releases the player's row and brings up the info panel.
        if (m_returnPoint != null)
            Window.ClanInfoPanel.Show(m_returnPoint);
        else
            Window.ItemsReconstructor.Choose(null);
    }
}

public sealed class GUIMainRatingsClanInfoPanel : SceneComponent
{
    [FromTemplate] private GUIMainClanInfoSub m_clanInfoSub = null!;
    [FromTemplate] private GUIMainMedalsSubPanel m_medalsSubPanel = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    private PublicClan m_clan = null!;

    private static GUIMainRatingWindow Window => MainUI.Screen.GUIDispatcher.RatingWindow!;

    public void Show(PublicClan clan)
    {
        m_clan = clan;
        Window.ShowBeside(this);
        ShowClan();
    }

    /// <summary>
    /// ShowClan goes along as a callback and reads m_clan when it runs, so it draws the clan stored
    /// at that moment. A member's card gets m_clan too, to find the way back.
    /// </summary>
    protected override void OnCreated() => m_clanInfoSub.PreInitialize(m_scrollView, new ClanInfoSubActions
    {
        BackAction = () => Window.ClanItemsReconstructor.Choose(null),
        ApplyAction = () => ClanCalls.Apply(m_clan, ShowClan),
        CancelAction = () => ClanCalls.Withdraw(m_clan, ShowClan),
        ParticipantSelect = member => Window.PlayerInfoPanel.Show(member.Profile, m_clan),
        ShowMedalsAction = OnMedalsButtonClick,
    });

    private void ShowClan()
    {
        m_medalsSubPanel.Hide();
        m_clanInfoSub.Show(m_clan);
        m_scrollView.ResetPosition();
    }

    /// <summary>
    /// The clan's part is turned off while its medals are shown; ShowClan is handed over to undo
    /// this.
    /// </summary>
    private void OnMedalsButtonClick()
    {
        m_clanInfoSub.SetActive(false);
        m_medalsSubPanel.Show(m_clan.Medals, ShowClan);
        m_scrollView.ResetPosition();
    }
}
