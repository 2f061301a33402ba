/*
 * Applies quest messages from the server to the player's list and passes them on to the tabs.
 * Listeners are registered on creation, while the tabs are built at the first update or earlier by
 * ForcedStart; m_started separates the two phases. Before the start a message changes only the
 * list, and Initiate later reads the list as it then stands. After it, each handler changes the
 * list or the state first and then tells the tab column, which redraws from that data.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>Quests and daily contracts: a column of tabs, and beside it what is selected. It keeps the player's list of quests, whether it is shown or not.</summary>
public sealed class GUIMainQuestWindow : GUIMainAbstractWindow, ILinkTarget
{
    private const int DoneText = 869, RulesText = 270000, HelpText = 41104;

    private readonly MessageListeners m_listeners = new();
    /// <summary>
    /// True once the tabs are built. Calls to the tab column have to wait for it, because Initiate
    /// creates a tab for each visible quest and a tab added earlier would collide.
    /// </summary>
    private bool m_started;

    [field: FromTemplate] public GUIMainQuestTabsReconstructor TabsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainQuestDetails QuestDetails { get; private set; } = null!;
    [field: FromTemplate] public GUIMainContractsList ContractsList { get; private set; } = null!;

    protected override bool HasHelp => true;

    private static List<AvailableQuest> Quests => MainUI.Player.Quests;

    /// <summary>
    /// Compares ids rather than objects, since a message brings a description of its own. The
    /// result is null for an unknown quest.
    /// </summary>
    public static AvailableQuest? GetQuestFromList(QuestDescription quest) => Quests.Find(own => own.Description.Id == quest.Id);

    /// <summary>Redraws the contracts and their tab; tells whether the player has them in sight.</summary>
    public bool UpdateContracts()
    {
        if (!m_started)
            return false;
        TabsReconstructor.UpdateContractsTab();
        // The tab has been refreshed by now even if the list is closed; false only says that the
        // player didn't see the contracts change.
        if (!ContractsList.IsActive())
            return false;
        ContractsList.UpdateView();
        return true;
    }

    /// <summary>"0" leads to the contracts, "1" to the first quest.</summary>
    public void FollowLink(string[] selectors) => ForcedStart(selectors[0] == "0", selectors[0] == "1");

    public void ForcedStart(bool toContracts, bool toFirstQuest)
    {
        // A link can arrive before the first update, when there are no tabs to select yet.
        if (!m_started)
            StartProcedure();
        // Contracts take precedence if both flags are set. If their tab is hidden, toFirstQuest
        // decides; with the link "0" that flag is false, so the selection stays where it was.
        if (toContracts && TabsReconstructor.ContractTab.IsShown)
            TabsReconstructor.ActiveTab = TabsReconstructor.ContractTab;
        else if (toFirstQuest)
            TabsReconstructor.SelectFirst();
    }

    public override void OnClickHelp() => ClickHelp();

    public void ClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(RulesText, HelpText);

    protected override void OnCreated()
    {
        m_listeners.Add<AvailableQuestNotification>(OnAvailable);
        m_listeners.Add<ExecutedQuestNotification>(OnExecuted);
        m_listeners.Add<QuestReadAnswer>(OnRead);
        m_listeners.Add<QuestFinishedAnswer>(OnFinished);
        EventManager.AddListener(EventID.MessageLevelUp, OnLevelUp);
    }

    /// <summary>
    /// Mirrors OnCreated: each subscription made there is dropped here, so a destroyed window
    /// receives no more messages.
    /// </summary>
    protected override void OnDestroyed()
    {
        m_listeners.Clear();
        EventManager.SafeRemoveListener(EventID.MessageLevelUp, OnLevelUp);
    }

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        if (!m_started)
            StartProcedure();
    }

    private void StartProcedure()
    {
        m_started = true;
        TabsReconstructor.Initiate();
    }

    /// <summary>
    /// GUIMainNewRankWindow.OnOkClick dispatches this event after raising the rank, so the
    /// contracts are redrawn with the new rank in place.
    /// </summary>
    private void OnLevelUp(Dictionary<string, object?>? args) => UpdateContracts();

    private void OnAvailable(AvailableQuestNotification news)
    {
        var quest = GetQuestFromList(news.QuestDescription);
        if (quest == null)
            Quests.Add(quest = new AvailableQuest(news.QuestDescription, QuestStates.AVAILABLE));
        // A new entry has this state already; the line matters for a known quest, which is set
        // back to AVAILABLE. AddQuest then creates a tab or refreshes the existing one.
        quest.State = QuestStates.AVAILABLE;
        if (m_started)
            TabsReconstructor.AddQuest(quest);
    }

    private void OnExecuted(ExecutedQuestNotification news)
    {
        // A quest missing from the list is only reported, not added.
        if (GetQuestFromList(news.QuestDescription) is { } quest)
        {
            MainUIEventHelper.InfoFeed.AddMessageFmt(
                DoneText, InfoFeedIconNames.Check, InfoFeedIconColors.White, FeedbackNotificatorHelper.IFMain, GUIMainQuestDetails.NameOf(quest));
            Change(quest, QuestStates.EXECUTED);
        }
        else
            ReportUnknown("Finished", news.QuestDescription);
    }

    private void OnRead(QuestReadAnswer answer)
    {
        // A refusal because the quest was already read counts as success: it leaves a warning and
        // the quest still becomes READ. Any other refusal ends here and the state stays as it was.
        if (!answer.Confirm && answer.Status != QuestReadAnswer.STATUS_QUEST_ALREADY_READ)
        {
            SCDebug.Error($"Can't read quest (questId={answer.QuestDescription?.Id}, status={answer.Status})", "Can't read quest");
            return;
        }
        if (!answer.Confirm)
            SCDebug.Warning($"Quest already read (questId={answer.QuestDescription.Id})");
        if (GetQuestFromList(answer.QuestDescription) is { } quest)
            Change(quest, QuestStates.READ);
        else
            ReportUnknown("Read", answer.QuestDescription);
    }

    private void OnFinished(QuestFinishedAnswer answer)
    {
        if (!answer.Confirm)
        {
            SCDebug.Error($"Can't finish quest (questId={answer.QuestDescription?.Id}, status={answer.Status})", "Can't finish quest");
            return;
        }
        if (GetQuestFromList(answer.QuestDescription) is { } quest)
        {
            // Leaves the list first, then its tab. RemoveQuest goes on to select the first
            // remaining tab, or the contracts.
            Quests.Remove(quest);
            if (m_started)
                TabsReconstructor.RemoveQuest(quest);
        }
    }

    private void Change(AvailableQuest quest, int state)
    {
        // The state must be set before ChangeQuest, because the tab reads it for its marks, its
        // name and the details.
        quest.State = state;
        if (m_started)
            TabsReconstructor.ChangeQuest(quest);
    }

    private static void ReportUnknown(string what, QuestDescription quest) =>
        SCDebug.Error($"{what} quest received. But it is not in list. Quest id = {quest.Id}", $"{what} quest received. But it is not in list.");
}
