/*
 * Keeps a column of tabs in step with the player's quests and decides which one is selected. The
 * window calls Initiate once and then reports each quest that is added, changed or removed.
 * Selection runs through the ActiveTab setter, which deselects the other tabs and then calls
 * OnTabSelect on the new one, and that fills the area beside the column. Each quest tab writes its
 * sort key into its object's name, so a change of state also moves the tab, and SelectFirst picks
 * the smallest name.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>The column of tabs: one for each quest, those with a reward first, and one for the contracts.</summary>
public sealed class GUIMainQuestTabsReconstructor : SceneComponent
{
    /// <summary>When one of these comes, the player stays where he is.</summary>
    private static readonly int[] QuestsWhereWeDoNotMove = [266, 267, 268, 1266, 1267, 1268];

    /// <summary>
    /// Keyed by the entry of the player's list. The contract tab isn't in here, so code that means
    /// all tabs has to add it.
    /// </summary>
    private readonly Dictionary<AvailableQuest, GUIMainQuestTab> m_tabs = [];

    [FromTemplate] private SceneObject m_tabTemplate = null!;
    [FromTemplate] private SceneObject m_nothing = null!;
    private GUIMainQuestTabInterface? m_activeTab;

    [field: FromTemplate] public GUIMainContractTab ContractTab { get; private set; } = null!;

    public GUIMainQuestTabInterface? ActiveTab
    {
        get => m_activeTab;
        set
        {
            // Choosing the selected tab again does nothing, not even a redraw. That is why
            // GUIMainQuestTab.ChangeState refreshes the details itself when its tab is active.
            if (m_activeTab == value)
                return;
            // Stored before the callbacks run, so whatever reads ActiveTab during them already
            // sees the new tab.
            m_activeTab = value;
            foreach (var other in m_tabs.Values.Append<GUIMainQuestTabInterface>(ContractTab).Where(tab => tab != value))
                other.OnTabDeselect();
            if (value != null)
                value.OnTabSelect();
            m_nothing.SetActive(value == null);
        }
    }

    private static GUIMainQuestWindow Page => MainUI.Screen.GUIDispatcher.QuestWindow!;

    /// <summary>
    /// Meant to run once, since AddTab uses Dictionary.Add, which throws for a quest that already
    /// has a tab. The contract tab starts hidden and returns only if there are contracts; selection
    /// comes after both steps because it needs to know which tabs exist.
    /// </summary>
    public void Initiate()
    {
        ContractTab.Hide();
        foreach (var quest in MainUI.Player.Quests.Where(quest => QuestStates.visible(quest.State)))
            AddTab(quest);
        UpdateContractsTab();
        SelectFirst();
        Reposition();
    }

    /// <summary>One that is there already only changes.</summary>
    public void AddQuest(AvailableQuest quest)
    {
        SCDebug.Assert(QuestStates.visible(quest.State), $"Id = {quest.Description.Id} State = {quest.State}");
        if (m_tabs.ContainsKey(quest))
        {
            ChangeQuest(quest);
            return;
        }
        AddTab(quest);
        // With a tab open, the arrival of quest 266 adds its tab and leaves the selection alone.
        // Any id outside the list moves the player to the first tab, which need not be the new
        // one.
        if (m_activeTab == null || !QuestsWhereWeDoNotMove.Contains(quest.Description.Id))
            SelectFirst();
        Reposition();
    }

    public void ChangeQuest(AvailableQuest quest)
    {
        if (m_tabs.TryGetValue(quest, out var tab))
            tab.ChangeState();
        // ChangeState may have renamed the tab, so the column has to be laid out again.
        Reposition();
    }

    /// <summary>After the last quest the contracts are shown, or that there is nothing.</summary>
    public void RemoveQuest(AvailableQuest quest)
    {
        // The tab leaves the dictionary before SelectFirst runs; otherwise the destroyed tab could
        // be picked again or told to deselect.
        if (!m_tabs.Remove(quest, out var tab))
            return;
        SceneObject.Destroy(tab.SceneObject);
        SelectFirst();
        Reposition();
    }

    public void UpdateContractsTab()
    {
        if (!ContractTab.IsShown && GUIMainWindowTabQuests.HasContracts)
        {
            ContractTab.Show();
            Reposition();
        }
        ContractTab.UpdateView();
    }

    /// <summary>
    /// Ordinal comparison puts digits before the lower-case letters of the hexadecimal id, so names
    /// compare in the order Rename intends. Without quest tabs the result is null.
    /// </summary>
    public GUIMainQuestTab? GetTabWithMinId() => m_tabs.Values.MinBy(tab => tab.SceneObject.Name, StringComparer.Ordinal);

    public void SelectFirst()
    {
        if (GetTabWithMinId().IsAlive(out var first))
            ActiveTab = first;
        else if (ContractTab.IsShown)
            ActiveTab = ContractTab;
        else
        {
            ActiveTab = null;
            // Needed besides the setter, which returns early when no tab was active before, as on
            // a first start without quests or contracts.
            m_nothing.SetActive(true);
            Page.QuestDetails.Hide();
        }
    }

    /// <summary>
    /// The template only serves for copying, which is why AddTab has to switch each copy on.
    /// </summary>
    protected override void OnCreated() => m_tabTemplate.SetActive(false);

    protected override void OnEnabled() => Reposition();

    private void AddTab(AvailableQuest quest)
    {
        var tab = LoomTools.AddChild(SceneObject, m_tabTemplate)!.GetComponent<GUIMainQuestTab>()!;
        tab.SetActive(true);
        tab.Initiate(quest);
        m_tabs.Add(quest, tab);
    }

    private void Reposition()
    {
        // While the column is hidden the layout is skipped; OnEnabled makes up for it when it
        // appears.
        if (SceneObject.ActiveInHierarchy)
            StartRoutine(LateReposition());
    }

    private IEnumerator LateReposition()
    {
        // Waiting for the end of the frame lets tabs that are added, renamed or removed together
        // be laid out in their final state.
        yield return Yielders.EndOfFrame;
        GetComponent<UIGrid>()!.Reposition();
        GetComponent<UIScrollView>()!.ResetPosition();
    }
}

public abstract class GUIMainQuestTabInterface : SceneComponent
{
    [FromTemplate] protected UILabel m_caption = null!;

    protected static GUIMainQuestWindow Page => MainUI.Screen.GUIDispatcher.QuestWindow!;

    private UIToggle Toggle => GetComponent<UIToggle>()!;

    public virtual void OnTabSelect() => Toggle.Value = true;

    public virtual void OnTabDeselect() => Toggle.Value = false;

    /// <summary>
    /// A click only sets ActiveTab; the setter then takes care of deselecting the others.
    /// </summary>
    protected override void OnCreated() => PointerListener.Of(SceneObject).Click += _ => Page.TabsReconstructor.ActiveTab = this;
}

public sealed class GUIMainQuestTab : GUIMainQuestTabInterface
{
    private const string SmallPortrait = "_mini";

    [FromTemplate] private UILabel m_personName = null!;
    [FromTemplate] private SceneObject m_spriteindicatorExecuted = null!, m_spriteIndicatorRead = null!, m_anchorPersonAvatar = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    /// <summary>
    /// The same object that the window changes, so ChangeState needs no argument to see the new
    /// state.
    /// </summary>
    private AvailableQuest m_quest = null!;

    public void Initiate(AvailableQuest quest)
    {
        m_quest = quest;
        GUIMainQuestDetails.ShowPortrait(m_anchorPersonAvatar, quest.Description.Person.Prefab + SmallPortrait);
        m_tutorialAnchor.Initiate($"quest_item_{quest.Description.Id}");
        var texts = ClientMainContext.LocalizationContext.GetLocalizedQuest(quest.Description);
        (m_personName.Text, m_caption.Text) = (texts.PersonName, texts.Name);
        ChangeState();
    }

    public void ChangeState()
    {
        // AVAILABLE and EXECUTED each light their own mark; a quest in state READ shows neither.
        m_spriteindicatorExecuted.SetActive(m_quest.State == QuestStates.EXECUTED);
        m_spriteIndicatorRead.SetActive(m_quest.State == QuestStates.AVAILABLE);
        if (Page.TabsReconstructor.ActiveTab == this)
            Page.QuestDetails.Show(m_quest);
        Rename();
    }

    public override void OnTabSelect()
    {
        base.OnTabSelect();
        Page.ContractsList.Hide();
        Page.QuestDetails.Show(m_quest);
        // Sending the request leaves the state as it is. The mark goes out when the window
        // receives the answer and calls ChangeQuest.
        if (m_quest.State == QuestStates.AVAILABLE)
            MainUI.Send(new QuestReadRequest { QuestDescription = m_quest.Description });
    }

    /// <summary>The column stands in the order of its names: rewards first, then by what leads away and by number.</summary>
    private void Rename()
    {
        var (quest, place) = (m_quest.Description, m_quest.Description.Location);
        if (place.Length == 0)
        {
            SCDebug.Error("Empty location in Quest. Id=" + quest.Id, "Empty selector list");
            return;
        }
        // Quest 266 (hexadecimal 10a), EXECUTED, with SortFirst 5 and an ordinary place, becomes
        // "item_0_5_10a". Quest 1267, not yet done and with the place "skip", becomes
        // "item_1_9_4f3". Key 8 requires "battle" with exactly two elements; a longer path uses
        // SortFirst.
        string key = place[0] == "skip" ? "9" : place[0] == "battle" && place.Length == 2 ? "8" : $"{quest.SortFirst}";
        SceneObject.Name = $"item_{(m_quest.State == QuestStates.EXECUTED ? 0 : 1)}_{key}_{quest.Id:x3}";
    }
}

public sealed class GUIMainContractTab : GUIMainQuestTabInterface
{
    private const int NameText = 1675;

    [FromTemplate] private UILabel m_progress = null!;
    [FromTemplate] private SceneObject m_getReward = null!, m_newContracts = null!;

    /// <summary>
    /// SelectFirst and ForcedStart ask this before they choose the contract tab.
    /// </summary>
    public bool IsShown { get; private set; }

    private static GUIMainWindowTabQuests MenuTab => (GUIMainWindowTabQuests)Page.WindowTab;

    public void Show()
    {
        IsShown = true;
        SceneObject.SetActive(true);
    }

    public void Hide()
    {
        IsShown = false;
        SceneObject.SetActive(false);
    }

    public override void OnTabSelect()
    {
        base.OnTabSelect();
        // Set before UpdateView, which reads it to put out the mark for new contracts.
        MenuTab.ContractsRead = true;
        UpdateView();
        Page.QuestDetails.Hide();
        Page.ContractsList.Show();
    }

    public void UpdateView()
    {
        m_caption.Text = Texts.Get(NameText);
        var contracts = ClientMainContext.DailyConfiguration.Dailies;
        // Only contracts whose reward was taken count as progress: with five contracts, two taken
        // and one complete, the text is "2/5" and the reward mark is lit.
        m_progress.Text = $"{contracts.Count(daily => daily.State == Daily.STATE_REWARD_TAKEN)}/{contracts.Count}";
        m_getReward.SetActive(contracts.Exists(daily => daily.State == Daily.STATE_COMPLETE));
        m_newContracts.SetActive(!MenuTab.ContractsRead);
    }
}
