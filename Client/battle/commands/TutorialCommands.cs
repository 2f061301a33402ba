/*
 * Passes the parts of a scripted tutorial to the tutorial controller: begin, items and end, and
 * between them hints, highlighted targets and checkers. Initiate stores plain values or ids in
 * Data, Apply builds the matching quest object from it and records it, and Destroy lets go of
 * Data. The controller receives the parts in the order in which the commands run, so that order
 * shapes the quest. One command bypasses the controller and shows its text directly.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>Hands one piece of a tutorial's step to the controller. All run last in their tick, and so in the script's order.</summary>
public abstract class TutorialCommand : LastCommand
{
    protected static GUIBattleTutorialController Tutorial => ClientBattleContext.TutorialController;

    /// <summary>
    /// Evaluated lazily, so callers must spread it into a collection within Initiate; otherwise the
    /// model's entities would be read only later.
    /// </summary>
    protected static IEnumerable<int> Ids(IEnumerable<Entity> entities) => entities.Select(entity => entity.Id);
}

/// <summary>With what it has copied from the model; the piece that it builds may keep that.</summary>
public abstract class TutorialCommand<TData> : TutorialCommand
{
    protected TData Data { get; set; } = default!;

    /// <summary>
    /// Replaces the reference and does not clear the collection, because a recorded piece may still
    /// hold the same list or set.
    /// </summary>
    public override void Destroy() => Data = default!;
}

/// <summary>For what needs no copying.</summary>
public abstract class TutorialValueCommand<TValue> : TutorialCommand<TValue>, IInitiate<TValue>
{
    /// <summary>
    /// Fits numbers, strings, rectangles and tuples of them; commands given model entities have
    /// their own Initiate that takes out the ids.
    /// </summary>
    public void Initiate(TValue value) => Data = value;
}

public sealed class LCTutorialBegin : TutorialValueCommand<(int Id, int Duration, int Mark, int TimeoutMark)>
{
    protected override void Apply() => Tutorial.RecordBegin(Data.Id, Data.Duration, Data.Mark, Data.TimeoutMark);
}

public sealed class LCTutorialItem : TutorialValueCommand<int>
{
    protected override void Apply() => Tutorial.RecordItem((GUIBattleLayoutType)Data);
}

public sealed class LCTutorialEnd : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordEnd();
}

public sealed class LCTutorialFinished : TutorialValueCommand<int>
{
    protected override void Apply() => Tutorial.TutorialFinished(Data);
}

public sealed class LCTutorialHint : TutorialValueCommand<int>
{
    /// <summary>
    /// The text is looked up now, so the recorded piece holds the finished string and not its id.
    /// </summary>
    protected override void Apply() => Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandHint(Texts.Get(Data)));
}

public sealed class LCTutorialMarkWidget : TutorialValueCommand<string>
{
    protected override void Apply() => Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandMarkWidget(Data));
}

public sealed class LCTutorialDarkenWidget : TutorialValueCommand<string>
{
    protected override void Apply() => Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandDarkenWidget(Data));
}

public sealed class LCTutorialDarkenUnit : TutorialCommand<int>, IInitiate<Unit>
{
    public void Initiate(Unit unit) => Data = unit.Id;

    /// <summary>
    /// The id is read back from the client's unit, so that unit has to exist on the client by the
    /// time this runs.
    /// </summary>
    protected override void Apply() => Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandDarkenEntity(ClientBattleContext.Units.GetValue(Data).Id));
}

public sealed class LCTutorialDarkenBuilding : TutorialCommand<int>, IInitiate<Building>
{
    public void Initiate(Building building) => Data = building.Id;

    /// <summary>
    /// As with units, the client's own building must be there when the command runs.
    /// </summary>
    protected override void Apply() =>
        Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandDarkenEntity(ClientBattleContext.Buildings.GetValue(Data).Id));
}

public sealed class LCTutorialDarkenMapArea : TutorialValueCommand<Recti>
{
    protected override void Apply() => Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandDarkenMapArea(Data));
}

public sealed class LCTutorialLongTapEnable : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandLongTapEnable());
}

public sealed class LCTutorialCheckBuildingSelection : TutorialCommand<HashSet<int>?>, IInitiate<List<Building>>
{
    /// <summary>
    /// Null and an empty list both become null, so the checker gets either null or a set with at
    /// least one id. Buildings 4, 7 and 4 give the set of 4 and 7.
    /// </summary>
    public void Initiate(List<Building> buildings) => Data = buildings is { Count: > 0 } ? [.. Ids(buildings)] : null;

    protected override void Apply() => Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerBuildingSelection(Data));
}

public sealed class LCTutorialCheckBuildingSetToPosition : TutorialValueCommand<Recti>
{
    protected override void Apply() => Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerBuildingSetToPosition(Data));
}

public sealed class LCTutorialCheckCameraOutsideRect : TutorialValueCommand<Recti>
{
    protected override void Apply() => Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerCameraOutsideRect(Data));
}

public sealed class LCTutorialCheckMinedArea : TutorialValueCommand<(Recti Rect, sbyte Filling)>
{
    /// <summary>
    /// The filling travels as an sbyte and becomes its enum only here.
    /// </summary>
    protected override void Apply() =>
        Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerMinedArea(Data.Rect, (TutorialCheckerMinedAreaFilling)Data.Filling));
}

public sealed class LCTutorialCheckObjectivesWindow : TutorialValueCommand<bool>
{
    protected override void Apply() => Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerObjectivesWindow(Data));
}

public sealed class LCTutorialCheckSelectedMine : TutorialValueCommand<int>
{
    protected override void Apply() => Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerSelectedMine(Data));
}

public sealed class LCTutorialCheckUnitsSelection : TutorialCommand<List<int>>, IInitiate<List<Unit>>
{
    /// <summary>
    /// Unlike the building check, an empty list stays an empty list, and a null one throws. Order
    /// and repeated ids are kept.
    /// </summary>
    public void Initiate(List<Unit> units) => Data = [.. Ids(units)];

    protected override void Apply() => Tutorial.RecordChecker(new GUIBattleTutorialQuestItemCheckerUnitsSelection(Data));
}

/// <summary>Shows a text in the banner of the input mode, at once; it is no part of a quest.</summary>
public sealed class LCTutorialShowMessage : InstantCommand, IInitiate<string?>
{
    private string? m_text;

    public void Initiate(string? text) => m_text = text;

    protected override void Apply()
    {
        // A null text shows nothing and leaves the banner as it is.
        if (m_text != null)
            Hud.GUI2D.ModeDescriptor.Show(m_text);
    }
}
