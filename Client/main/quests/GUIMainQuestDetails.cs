/*
 * Draws one quest at a time. The details object receives an AvailableQuest, fills in the names and
 * the dialogue, and passes the same quest on to the briefing and the reward panel. Both panels
 * keep the description from the latest Show, because their button handlers run later and read it
 * from there. Whether the state is EXECUTED decides the dialogue, the start button and the reward
 * button, so a change of state becomes visible only through another Show. Quest state is only read
 * here; taking a reward sends a request, and the window that hears the answer updates the list.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>The selected quest: who asks, in his own words, what is to be done and what it brings.</summary>
public sealed class GUIMainQuestDetails : SceneComponent
{
    [FromTemplate] private GUIMainQuestBriefing m_questBriefing = null!;
    [FromTemplate] private GUIMainQuestAwardInfo m_questAwardInfo = null!;
    [FromTemplate] private SceneObject m_detailsObject = null!, m_anchorPersonAvatar = null!;
    [FromTemplate] private UILabel m_questName = null!, m_personName = null!, m_questDescriptionText = null!;

    /// <summary>
    /// Replace drops each "- " in the name, not just a leading one: "- Patrol" becomes "Patrol" and
    /// "A - B" becomes "A B".
    /// </summary>
    public static string NameOf(AvailableQuest quest) =>
        ClientMainContext.LocalizationContext.GetLocalizedQuest(quest.Description).Name.Replace("- ", "");

    /// <summary>A person without a portrait has none.</summary>
    public static void ShowPortrait(SceneObject place, string? template)
    {
        // Clearing comes first, so a person with no template, or with one that isn't found, leaves
        // the place empty instead of keeping the previous face.
        place.Transform.DestroyChildrens();
        if (!string.IsNullOrEmpty(template) && Templates.Find(template).IsAlive(out var portrait))
            LoomTools.AddChild(place, portrait);
    }

    public void Show(AvailableQuest quest)
    {
        m_detailsObject.SetActive(true);
        var texts = ClientMainContext.LocalizationContext.GetLocalizedQuest(quest.Description);
        (m_questName.Text, m_personName.Text) = (NameOf(quest), texts.PersonName);
        // AVAILABLE and READ share the start dialogue; only EXECUTED switches to the closing one.
        m_questDescriptionText.Text = quest.State == QuestStates.EXECUTED ? texts.FinishDialog : texts.StartDialog;
        ShowPortrait(m_anchorPersonAvatar, quest.Description.Person.Prefab);
        m_questBriefing.Show(quest);
        m_questAwardInfo.Show(quest);
    }

    public void Hide() => m_detailsObject.SetActive(false);
}

/// <summary>What is to be done, and the way there.</summary>
public sealed class GUIMainQuestBriefing : SceneComponent
{
    private const int StartText = 657, HeaderText = 652, SearchingText = 1954;

    [FromTemplate] private UILabel m_labelHeader = null!, m_labelBriefing = null!;
    [FromTemplate] private GUIMainActionButton m_startButton = null!;

    /// <summary>
    /// Set at the start of Show, before the button gets its handler, since OnStartClick takes its
    /// destination from here.
    /// </summary>
    private QuestDescription m_quest = null!;

    public void Show(AvailableQuest quest)
    {
        m_quest = quest.Description;
        // The pattern matches a location of exactly one element, "skip". An empty location still
        // gets the button, and OnStartClick then reports it.
        if (quest.State == QuestStates.EXECUTED || m_quest.Location is ["skip"])
            m_startButton.Hide();
        else
            m_startButton.Show(OnStartClick);
        m_startButton.SetText(0, Texts.Get(StartText));
        m_labelHeader.Text = Texts.Get(HeaderText);
        m_labelBriefing.Text = ClientMainContext.LocalizationContext.GetLocalizedQuest(m_quest).Briefing;
    }

    private void OnStartClick()
    {
        // The length is tested first because the next condition reads element 0. A running PvP
        // search blocks only destinations that begin with "battle"; the others open as usual.
        if (m_quest.Location.Length == 0)
            SCDebug.Error("Empty location in Quest. Id=" + m_quest.Id, "Empty selector list");
        else if (MainUI.Map.SearchingPvp && m_quest.Location[0] == "battle")
            MainUI.Hint(Texts.Get(SearchingText));
        else
            GUIMainWindowHelper.SelectMainMenu(m_quest.Location);
    }
}

/// <summary>The reward, to be taken when the quest is fulfilled.</summary>
public sealed class GUIMainQuestAwardInfo : SceneComponent
{
    private const int ClaimText = 650, HeaderText = 651, NotYetText = 1585, MuchGold = 50;
    private const float Dimmed = 0.3f;

    [FromTemplate] private UILabel m_labelHeader = null!, m_moneyValue = null!;
    [FromTemplate] private GUIMainActionButton m_awardButton = null!;
    [FromTemplate] private SceneObject m_awardButtonEffect = null!;
    [FromTemplate] private UIWidget m_awardWidget = null!;
    [FromTemplate] private UISprite m_spriteCurrency = null!;
    [FromTemplate] private string m_iconCreditsName = "", m_iconGoldName = "";
    [FromTemplate] private TweenPlayer m_goldEffect = null!;
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;

    private QuestDescription m_questDescription = null!;

    public void Show(AvailableQuest quest)
    {
        m_questDescription = quest.Description;
        (m_labelHeader.Text, var (value, icon)) = (Texts.Get(HeaderText), RewardOf(m_questDescription));
        (m_moneyValue.Text, m_spriteCurrency.SpriteName) = ($"{value}", icon);
        m_awardButton.SetText(0, Texts.Get(ClaimText));
        // Until the quest is EXECUTED the button carries the handler that answers with a hint, and
        // the widget is dimmed to 0.3.
        bool isDone = quest.State == QuestStates.EXECUTED;
        if (isDone)
            m_awardButton.Show(OnAwardClick);
        else
            m_awardButton.ShowHiddenWithAction(OnAwardBlockedClick);
        m_awardButtonEffect.SetActive(isDone);
        m_awardWidget.Alpha = isDone ? 1 : Dimmed;
        // The threshold is inclusive: a finished quest with RewardG 50 plays the effect, one with
        // 49 doesn't.
        if (isDone && m_questDescription.RewardG >= MuchGold)
            m_goldEffect.Play(true);
        m_tutorialAnchor.Initiate($"quest_award_{m_questDescription.Id}");
    }

    /// <summary>The rest of a double click isn't meant for the quest that has moved up.</summary>
    private static void OnAwardBlockedClick()
    {
        if (!Pointer.IsSecondClick)
            MainUI.Hint(Texts.Get(NotYetText));
    }

    /// <summary>
    /// One currency is shown, the first that reaches 1 in the order C, G, T. With C 0, G 5 and T 3
    /// the result is 5 and the gold icon; with zeros throughout it is 0 and the token icon.
    /// </summary>
    private (int Value, string Icon) RewardOf(QuestDescription quest) =>
        quest.RewardC >= 1 ? (quest.RewardC, m_iconCreditsName) : quest.RewardG >= 1 ? (quest.RewardG, m_iconGoldName) : (quest.RewardT, GUIUtils.SpriteNameTokens);

    /// <summary>The page hears the answer.</summary>
    private void OnAwardClick()
    {
        // Without this test a double click would send the request twice. The callback is empty
        // because GUIMainQuestWindow.OnFinished listens for the same answer and removes the quest.
        if (!Pointer.IsSecondClick)
            MainUI.Ask<QuestFinishedAnswer>(new QuestFinishRequest { QuestDescription = m_questDescription }, MainUI.OptionalWithRing, _ => { });
    }
}
