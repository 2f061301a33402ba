/*
 * Runs one step of the battle tutorial: it picks the item to show and reports when the step is
 * over. Once items are added, Initiate hands the quest to every condition and command, OnActivate
 * starts the clock, Update keeps choosing the item, and OnDeactivate undoes what was started. A
 * met condition or the time limit ends the step through the callback, with the mark to go on to.
 * All these paths share m_isOver, so only the first end is reported.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// One step of a tutorial. Of its items the latest one runs that fits the layout on the screen and whose checkers pass, so what the
/// step shows follows where the player is.
/// </summary>
/// <param name="duration">In ticks; 0 for no limit.</param>
public sealed class GUIBattleTutorialQuest(
    GUIBattleTutorialController controller, int questId, int duration, int gotomark, int gotoTimeoutMark,
    GUIBattleTutorialQuest.OnQuestFinishedDelegate onQuestFinished)
{
    public delegate void OnQuestFinishedDelegate(GUIBattleTutorialQuest quest, int gotomark);

    private int m_startTick;
    private bool m_isQuestCommandActivated, m_isOver;

    public GUIBattleTutorialController TutorialController => controller;
    public int QuestId => questId;
    public int Gotomark => gotomark;
    public Dictionary<GUIBattleLayoutType, List<GUIBattleTutorialQuestItem>> Items { get; } = [];
    public List<GUIBattleTutorialQuestFinishCondition> FinishConditions { get; } = [];
    public List<GUIBattleTutorialQuestItemCommand> Commands { get; } = [];
    public GUIBattleTutorialQuestItem? ActiveItem { get; private set; }
    /// <summary>
    /// Strictly more than the limit: with a duration of 50 and a start at tick 100, tick 150 is
    /// still in time and 151 is not.
    /// </summary>
    public bool IsTimeUp => duration != 0 && ClientBattleContext.CurrentTick - m_startTick > duration;
    public IEnumerable<GUIBattleTutorialQuestItem> AllItems => Items.Values.SelectMany(items => items);

    /// <summary>
    /// The order of adding is the rank: FindItem takes the last fitting item, so general ones go
    /// first.
    /// </summary>
    public GUIBattleTutorialQuestItem AddItem(GUIBattleLayoutType layout)
    {
        Items.TryAdd(layout, []);
        Items[layout].Add(new());
        return Items[layout][^1];
    }

    public void Initiate()
    {
        foreach (var condition in FinishConditions.Concat(AllItems.SelectMany(item => item.FinishConditions)))
            condition.Initiate(this);
        foreach (var command in Commands.Concat(AllItems.SelectMany(item => item.Commands)))
            command.Initiate(this);
    }

    public void OnActivate()
    {
        m_startTick = ClientBattleContext.CurrentTick;
        FinishConditions.ForEach(condition => condition.OnActivate());
        // A condition may hold from the start; the quest then ends here and its own commands are
        // not run.
        CheckQuestFinished();
        m_isQuestCommandActivated = !m_isOver;
        if (m_isQuestCommandActivated)
            Commands.ForEach(command => command.OnActivate());
    }

    public void Update()
    {
        if (IsMet(FinishConditions))
        {
            Finish(gotomark);
            return;
        }
        SetActiveItem(FindItem(Hud.Dispatcher.ActiveLayout!.LayoutType) ?? FindItem(GUIBattleLayoutType.Any));
        // Asked again because the item chosen just now may bring a condition that already holds.
        // It comes before the time limit, so a met condition wins when both fall in one update.
        CheckQuestFinished();
        if (IsTimeUp)
            Finish(gotoTimeoutMark);
    }

    public void CheckQuestFinished()
    {
        if (IsMet(FinishConditions) || (ActiveItem != null && IsMet(ActiveItem.FinishConditions)))
            Finish(gotomark);
    }

    public void OnDeactivate()
    {
        // Set first, so that nothing met while the parts are taken down is reported as an end.
        m_isOver = true;
        SetActiveItem(null);
        Deactivate(m_isQuestCommandActivated ? Commands : [], FinishConditions);
    }

    public override string ToString() => $"GUIBattleTutorialQuest{{QuestId: {questId}}}";

    /// <summary>
    /// One met condition is enough, and an empty list is never met.
    /// </summary>
    private static bool IsMet(List<GUIBattleTutorialQuestFinishCondition> conditions) => conditions.Exists(static condition => condition.Check());

    private static void Deactivate(List<GUIBattleTutorialQuestItemCommand> commands, List<GUIBattleTutorialQuestFinishCondition> conditions)
    {
        for (int i = commands.Count - 1; i >= 0; i--)
            commands[i].OnDeactivate();
        for (int i = conditions.Count - 1; i >= 0; i--)
            conditions[i].OnDeactivate();
    }

    /// <summary>Once: several conditions may be met by the same order.</summary>
    private void Finish(int mark)
    {
        if (Hud.Changed(ref m_isOver, true))
            onQuestFinished(this, mark);
    }

    private GUIBattleTutorialQuestItem? FindItem(GUIBattleLayoutType layout) =>
        Items.GetValueOrDefault(layout)?.FindLast(static item => item.CheckCanActivate());

    private void SetActiveItem(GUIBattleTutorialQuestItem? item)
    {
        // Update comes here again and again; activating the same item anew would reset its order
        // conditions and repeat its commands.
        if (item == ActiveItem)
            return;
        if (ActiveItem != null)
            Deactivate(ActiveItem.Commands, ActiveItem.FinishConditions);
        // Set before the activation, since a condition met meanwhile makes the quest look at
        // ActiveItem.
        ActiveItem = item;
        item?.FinishConditions.ForEach(condition => condition.OnActivate());
        item?.Commands.ForEach(command => command.OnActivate());
    }
}

public sealed class GUIBattleTutorialQuestItem
{
    public List<GUIBattleTutorialQuestFinishCondition> FinishConditions { get; } = [];
    public List<GUIBattleTutorialQuestItemChecker> Checkers { get; } = [];
    public List<GUIBattleTutorialQuestItemCommand> Commands { get; } = [];

    /// <summary>
    /// An item without checkers always fits.
    /// </summary>
    public bool CheckCanActivate() => Checkers.TrueForAll(static checker => checker.Check());
}
