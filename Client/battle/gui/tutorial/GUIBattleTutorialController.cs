/*
 * Turns a stream of script commands into a tutorial quest and runs it. RecordBegin opens a record,
 * RecordItem and the other Record methods add to it, and RecordEnd checks it and makes it the
 * active quest. OnLateUpdate then drives the quest until it reports its end through
 * OnQuestFinished, which deactivates it and sends the result to the logic. TutorialFinished ends a
 * quest from the other side, by order of the logic. Interface elements register here as well, so
 * that commands can find them by name.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// Records a step of a mission's tutorial piece by piece, as the script's commands arrive, and then runs it. A piece that doesn't
/// fit is logged and dropped.
/// </summary>
public class GUIBattleTutorialController : SceneComponent
{
    private const string Self = nameof(GUIBattleTutorialController);

    [FromTemplate] private SceneObject m_darkenPanelPrefab = null!;

    /// <summary>
    /// In order of registration, which decides between two elements of the same name.
    /// </summary>
    private readonly List<GUIBattleTutorialWidget> m_tutorialWidgets = [];
    private readonly HashSet<string> m_suppressErrorAboutWidgetNotFount = [];
    /// <summary>
    /// A record and an active quest never exist side by side: RecordBegin opens one only without an
    /// active quest, and RecordEnd clears it before it activates the quest.
    /// </summary>
    private GUIBattleTutorialQuest? m_currentRecordQuest;
    /// <summary>
    /// Null until the first RecordItem, and so long conditions and commands go to the quest itself.
    /// Afterwards they go to the latest item until the record ends.
    /// </summary>
    private GUIBattleTutorialQuestItem? m_currentRecordItem;

    /// <summary>A step that has ended while the battle caught up. The order for it comes later in the record, unless it was lost with the last client.</summary>
    private (int QuestId, int Gotomark)? m_unconfirmed;

    [field: FromTemplate] public SceneObject ArrowPrefab { get; private set; } = null!;

    /// <summary>Made when a script first darkens the screen.</summary>
    public GUIDarkenPanel DarkenPanel =>
        field != null ? field : field = LoomTools.AddChild(Hud.Screen.Root, m_darkenPanelPrefab)!.GetComponent<GUIDarkenPanel>()!;
    public GUIBattleTutorialQuest? ActiveQuest { get; private set; }
    public bool IsQuestRecording => m_currentRecordQuest != null;

    /// <summary>A quest whose time is up makes room: after a hang the next one may begin in the very frame in which that is noticed.</summary>
    public void RecordBegin(int questId, int duration, int gotomark, int gotoTimeoutMark)
    {
        // The record has moved on to a new step, so the one before is settled and must not be sent
        // any more.
        m_unconfirmed = null;
        if (ActiveQuest is { IsTimeUp: true })
            DeactivateActiveQuest();
        // After this refusal no record is open, so the pieces that follow are refused as well.
        if (ActiveQuest != null)
            Refuse($"RecordBegin::Quest is already executed (executedQuestId={ActiveQuest.QuestId}, recordedQuestId={questId})");
        else if (m_currentRecordQuest != null)
            Refuse($"RecordBegin::Quest is already recorded (prevQuestId={m_currentRecordQuest.QuestId}, nextQuestId={questId})");
        else
            m_currentRecordQuest = new(this, questId, duration, gotomark, gotoTimeoutMark, OnQuestFinished);
    }

    public void RecordItem(GUIBattleLayoutType layout)
    {
        if (m_currentRecordQuest == null)
            Refuse($"RecordItem::Now the quest is not recorded (layout={layout})");
        else
            m_currentRecordItem = m_currentRecordQuest.AddItem(layout);
    }

    public void RecordFinishCondition(GUIBattleTutorialQuestFinishCondition condition)
    {
        if (m_currentRecordQuest == null)
            Refuse($"RecordFinishCondition::Now the quest is not recorded (finishCondition={condition.GetType().Name})");
        else
            (m_currentRecordItem?.FinishConditions ?? m_currentRecordQuest.FinishConditions).Add(condition);
    }

    public void RecordChecker(GUIBattleTutorialQuestItemChecker checker)
    {
        if (m_currentRecordItem == null)
            Refuse("RecordChecker::Quest item has not started record yet "
                + $"(questId={m_currentRecordQuest?.QuestId.ToString() ?? "none"}, checker={checker.GetType().Name})");
        else
            m_currentRecordItem.Checkers.Add(checker);
    }

    public void RecordCommand(GUIBattleTutorialQuestItemCommand command)
    {
        string name = command.GetType().Name;
        // Decides which scope the command must allow. A hint before the first RecordItem is
        // refused, since its scope is QuestItem alone.
        bool isInItem = m_currentRecordItem != null;
        if (m_currentRecordQuest == null)
            Refuse($"RecordCommand::Now the quest is not recorded (command={name})");
        else if (!command.Scope.HasFlag(isInItem ? GUIBattleTutorialQuestItemCommandScope.QuestItem : GUIBattleTutorialQuestItemCommandScope.Quest))
            Refuse($"RecordCommand::Command can not be used {(isInItem ? "within" : "outside")} the quest item "
                + $"(questId={m_currentRecordQuest.QuestId}, command={name})");
        else
            (m_currentRecordItem?.Commands ?? m_currentRecordQuest.Commands).Add(command);
    }

    public void RecordEnd()
    {
        // The record is cleared whatever the outcome, or a rejected quest would keep the next
        // RecordBegin from starting.
        GUIBattleTutorialQuest? quest = m_currentRecordQuest;
        (m_currentRecordQuest, m_currentRecordItem) = (null, null);
        if (quest == null)
            Refuse("RecordEnd::Now the quest is not recorded");
        else if (FindLack(quest) is { } lack)
            Refuse($"CheckQuest::Recorded quest does not contain {lack} (questId={quest.QuestId})");
        else
        {
            // Set before the activation, because OnQuestFinished accepts only the active quest and
            // the report of a missing widget names its id.
            ActiveQuest = quest;
            quest.Initiate();
            quest.OnActivate();
        }
    }

    public void TutorialFinished(int tutorialId)
    {
        m_unconfirmed = null;
        // An order for another quest, or for one that has already ended here, changes nothing.
        if (ActiveQuest?.QuestId == tutorialId)
            DeactivateActiveQuest();
    }

    public void DeactivateActiveQuest()
    {
        GUIBattleTutorialQuest? quest = ActiveQuest;
        // Cleared before OnDeactivate, so that a nested call finds no quest and doesn't deactivate
        // it twice.
        ActiveQuest = null;
        quest?.OnDeactivate();
    }

    public void RegisterTutorialWidget(GUIBattleTutorialWidget widget)
    {
        if (!m_tutorialWidgets.Contains(widget))
            m_tutorialWidgets.Add(widget);
    }

    /// <summary>
    /// Goes by identity, and an element that was never registered is simply not found.
    /// </summary>
    public void UnregisterTutorialWidget(GUIBattleTutorialWidget widget) => m_tutorialWidgets.RemoveAll(other => ReferenceEquals(other, widget));

    /// <summary>The first shown element of that name. A missing name is reported once a battle.</summary>
    public GUIBattleTutorialWidget? GetTutorialWidget(string widgetName, bool showError)
    {
        const string error = Self + "::Widget is not found by name";
        foreach (GUIBattleTutorialWidget widget in m_tutorialWidgets)
            if (widget.Names.Contains(widgetName))
                return widget;
        // Add is false for a name already reported. A search with showError false doesn't reach it
        // and so leaves the report for a later one.
        if (showError && m_suppressErrorAboutWidgetNotFount.Add(widgetName))
            SCDebug.Error($"{error} (questId={ActiveQuest?.QuestId.ToString() ?? "null"}, widgetName='{widgetName}')", error);
        return null;
    }

    protected override void OnFirstUpdate()
    {
        if (Hud.Screen != null)
            CheckWidgetNames();
    }

    protected override void OnLateUpdate()
    {
        ActiveQuest?.Update();
        // Comes after Update, which may just have ended the quest. While the battle catches up the
        // step waits, since RecordBegin or TutorialFinished may still settle it.
        if (m_unconfirmed is not { } step || ClientBattleContext.IsResumption)
            return;
        // Cleared first, so that the step is sent once.
        m_unconfirmed = null;
        AICommandHelper.SendTutorialFinished(step.QuestId, step.Gotomark);
    }

    private static void Refuse(string reason) => SCDebug.Error($"{Self}.{reason}", Self + "::Invalid command quest");

    /// <summary>Some item must be able to run in every situation, and something must end the quest.</summary>
    private static string? FindLack(GUIBattleTutorialQuest quest) =>
        !quest.Items.TryGetValue(GUIBattleLayoutType.Any, out var always) ? "items with layer=Any"
        : always.TrueForAll(item => item.Checkers.Count > 0) ? "any item without checkers"
        : quest.FinishConditions.Count == 0 && quest.AllItems.All(item => item.FinishConditions.Count == 0) ? "any finish conditions"
        : null;

    private static void CheckWidgetNames()
    {
        HashSet<string> seen = [];
        foreach (GUIBattleTutorialWidget widget in Hud.Screen.Root.GetComponentsInChildren<GUIBattleTutorialWidget>(true))
            foreach (string name in widget.Names)
            {
                // Names with a brace may occur more than once without being reported.
                string? error = string.IsNullOrEmpty(name) ? Self + "::Tutorial widget with invalid name"
                    : !seen.Add(name) && !name.Contains('{') ? Self + "::Duplicate tutorial widget name" : null;
                if (error != null)
                    SCDebug.ErrorContext($"{error} (widgetName='{name}', hierarchy='{EmberUtils.GetHierarchy(widget)}')", error, widget);
            }
    }

    /// <summary>The quest ends at once; the logic's confirmation finds nothing left to do.</summary>
    private void OnQuestFinished(GUIBattleTutorialQuest quest, int gotomark)
    {
        const string error = "OnQuestFinished::Inconsistent quest";
        // A quest that is no longer the active one is logged, and its result isn't sent.
        if (quest != ActiveQuest)
        {
            SCDebug.Error($"{error} (m_activeQuest={ActiveQuest.ToStringNullable()}, quest={quest})", error);
            return;
        }
        DeactivateActiveQuest();
        // If quest 5 ends with mark 2 during the catch-up, (5, 2) is kept instead of sent, as the
        // record may already hold the order for it. If none turns up, OnLateUpdate sends it
        // afterwards.
        if (ClientBattleContext.IsResumption)
            m_unconfirmed = (quest.QuestId, gotomark);
        else
            AICommandHelper.SendTutorialFinished(quest.QuestId, gotomark);
    }
}
